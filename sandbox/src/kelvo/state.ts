import type { World } from '../core/world.ts';

export type KelvoState = object;

export function makeKelvoState(_world: World): KelvoState {
  return {};
}
