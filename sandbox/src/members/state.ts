import { demoMembers } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { Id } from 'ov-mobile-shared/src/api/records.ts';
import type { World } from '../core/world.ts';

export interface MembersState {
  profiles: Map<Id, { userId: Id }>;
}

export function makeMembersState(_world: World): MembersState {
  return { profiles: new Map(demoMembers.map((userId) => [userId, { userId }])) };
}
