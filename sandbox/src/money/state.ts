/*
 * Gives each world a new, empty object as money state.
 */
import type { World } from '../core/world.ts';

export type MoneyState = object;

export function makeMoneyState(_world: World): MoneyState {
  return {};
}
