/*
 * The content service keeps nothing of its own in a world, so its state is an empty object.
 */
import type { World } from '../core/world.ts';

export type ContentState = object;

export function makeContentState(_world: World): ContentState {
  return {};
}
