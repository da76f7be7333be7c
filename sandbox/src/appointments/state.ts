import type { World } from '../core/world.ts';

export type AppointmentsState = object;

export function makeAppointmentsState(_world: World): AppointmentsState {
  return {};
}
