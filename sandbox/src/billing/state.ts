import type { World } from '../core/world.ts';

export type BillingState = object;

export function makeBillingState(_world: World): BillingState {
  return {};
}
