import type { World } from '../core/world.ts';

export type ChatbotsState = object;

export function makeChatbotsState(_world: World): ChatbotsState {
  return {};
}
