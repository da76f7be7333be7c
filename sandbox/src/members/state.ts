import {
  groupIds,
  oldContacts,
  type Person,
  peers,
  providers,
  staff,
} from 'ov-mobile-shared/src/api/examples/people.ts';
import type { Id, ServerEvents } from 'ov-mobile-shared/src/api/records.ts';
import { refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { keepJournal } from './journal.ts';
import type { Group, GroupCall, Member } from './records.ts';
import { seedGroups } from './seeds/groups.ts';
import { seedMembers } from './seeds/members.ts';

export interface MembersState {
  byId: Map<Id, Member>;
  groups: Map<Id, Group>;
  /** Running calls of groups and care teams, by their channel. */
  calls: Map<Id, GroupCall>;
  /** Who seems to be online without an app of his own. */
  online: Set<Id>;
  /** People who were added to fill the world. */
  crowd: Map<Id, Person>;
  /** Who has been online since the last reset. */
  welcomed: Set<Id>;
  /** How the older video session of an appointment stands. */
  visits: Map<Id, ServerEvents['check-session-response']['code']>;
}

declare module '../core/world.ts' {
  interface States {
    members: MembersState;
  }
}

export function makeMembersState(world: World): MembersState {
  const groups = seedGroups();
  const online = [...providers, ...staff, ...peers.slice(0, 5), ...oldContacts.slice(0, 2)].map(({ id }) => id);
  const byId = seedMembers(groups);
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

export const memberOf = (world: World, memberId: Id): Member =>
  world.members.byId.get(memberId) ?? refuse('This member has left.', 'NOT_FOUND');
