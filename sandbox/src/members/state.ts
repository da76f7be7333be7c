/*
 * Sets up the members' part of a new world and looks members up in it. Groups are seeded before
 * members, who refer to them, and the same group objects go into the state.
 */
import { groupIds, oldContacts, peers, providers, staff } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { Id } from 'ov-mobile-shared/src/api/records.ts';
import { refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { keepJournal } from './journal.ts';
import type { Member, MembersState } from './records.ts';
import { seedGroups } from './seeds/groups.ts';
import { seedMembers } from './seeds/members.ts';

export function makeMembersState(world: World): MembersState {
  const groups = seedGroups();
  const online = [...providers, ...staff, ...peers.slice(0, 5), ...oldContacts.slice(0, 2)].map(({ id }) => id);
  const byId = seedMembers(groups);
  // Gets byId directly, since the state that will hold it hasn't been returned yet.
  keepJournal(world, byId);
  return {
    byId,
    groups: new Map(groups.map((group) => [group.channelUrl, group])),
    calls: new Map([[groupIds.soberSundays, { sessionId: 'call-sober-sundays-group', callers: ['jonah', 'rosa'] }]]),
    online: new Set(online.filter((id) => id !== 'daniel-reyes')),
    crowd: new Map(),
    welcomed: new Set(),
    visits: new Map(),
  };
}

/**
 * For callers that can't go on without the member; a missing one ends in a NOT_FOUND refusal.
 */
export const memberOf = (world: World, memberId: Id): Member =>
  world.members.byId.get(memberId) ?? refuse('This member has left.', 'NOT_FOUND');
