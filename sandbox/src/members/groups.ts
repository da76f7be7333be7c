import { makeGroupConnection } from 'ov-mobile-shared/src/api/examples/groups.ts';
import { careTeamChannel } from 'ov-mobile-shared/src/api/examples/people.ts';
import { fromNow } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { GroupDetails, GroupMember, GroupSummary, Id } from 'ov-mobile-shared/src/api/records.ts';
import type { Handlers } from '../core/handlers.ts';
import { check, checkSelf, refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { noteActivity } from './activities.ts';
import { joinCall, leaveCall } from './calls.ts';
import { connect, disconnect, findConnection, personOf } from './contacts.ts';
import { sendNotification } from './notifications.ts';
import type { Group } from './records.ts';
import { makeGroup } from './seeds/groups.ts';
import { memberOf } from './state.ts';

const findGroup = (world: World, channelUrl: Id): Group =>
  world.members.groups.get(channelUrl) ?? refuse('This group does not exist anymore.', 'NOT_FOUND');
const isIn = ({ members }: Group, id: Id) => members.some(({ userId }) => userId === id);

const ALIASES = ['Green Finch', 'Silver Birch', 'Little Fox', 'North Wind', 'Wild Thyme', 'Gray Seal'];

/** The member as the others of the group see him. */
function asGroupMember(world: World, id: Id, group: Group): GroupMember {
  const { name, picture, type } = personOf(world, id) ?? refuse('This person could not be found.', 'NOT_FOUND');
  const userType = type === 'PRACTITIONER' || type === 'MATCH_MAKER' ? type : 'PATIENT';
  if (!group.groupAnonymous) return { userId: id, name, userType, ...(picture && { profilePicture: picture }) };
  const free = ALIASES.find((alias) => !group.members.some((one) => one.name === alias));
  return { userId: id, name: free ?? `Guest ${group.members.length}`, userType };
}

/** Tells the others of a group who came or went. */
function announce(world: World, group: Group, id: Id, notificationType: string, what: string): void {
  const name = group.members.find(({ userId }) => userId === id)?.name ?? 'Somebody';
  for (const { userId } of group.members)
    if (userId !== id)
      sendNotification(world, userId, {
        title: group.name,
        subtitle: `${name} ${what}`,
        notificationType,
        metadata: { channelUrl: group.channelUrl, name: group.name, type: 'CHAT_GROUP' },
      });
}

export function joinGroup(world: World, channelUrl: Id, memberId: Id): void {
  const group = findGroup(world, channelUrl);
  if (isIn(group, memberId)) return;
  group.members.push(asGroupMember(world, memberId, group));
  group.pendingMembers = group.pendingMembers.filter(({ userId }) => userId !== memberId);
  const member = world.members.byId.get(memberId);
  if (member) {
    const { name, profilePicture = null } = group;
    const now = { joinedDate: fromNow(0), lastModified: fromNow(0) };
    connect(world, memberId, makeGroupConnection({ connectionId: channelUrl, name, profilePicture, ...now }));
    noteActivity(member, 'JOINED_GROUP', name, channelUrl);
  }
  announce(world, group, memberId, 'GROUP_MEMBER_ADDED', 'has joined');
  world.tell('groupJoined', { memberId, channelUrl });
}

export function leaveGroup(world: World, channelUrl: Id, memberId: Id, notificationType = 'GROUP_MEMBER_LEFT'): void {
  const group = findGroup(world, channelUrl);
  if (!isIn(group, memberId)) return;
  announce(world, group, memberId, notificationType, 'has left');
  group.members = group.members.filter(({ userId }) => userId !== memberId);
  leaveCall(world, memberId, channelUrl);
  const member = world.members.byId.get(memberId);
  if (member) {
    if (findConnection(world, memberId, channelUrl)) disconnect(world, memberId, channelUrl);
    if (notificationType === 'GROUP_MEMBER_REMOVED')
      world.notify(memberId, 'app-refresh-update', { shouldUpdateConnections: true });
    noteActivity(member, 'LEFT_GROUP', group.name, channelUrl);
  }
  world.tell('groupLeft', { memberId, channelUrl });
}

/** Somebody else puts a person into the group; tells whether the notification of it was let through. */
export function putIntoGroup(world: World, channelUrl: Id, id: Id): boolean {
  const group = findGroup(world, channelUrl);
  if (isIn(group, id)) return true;
  joinGroup(world, channelUrl, id);
  const { name } = group;
  return sendNotification(world, id, {
    title: 'A new group',
    subtitle: `You are part of ${name}.`,
    notificationType: 'GROUP_CREATED',
    metadata: { channelUrl, name, type: 'CHAT_GROUP' },
  });
}

/** A new group that only its members know of; gives its channel. */
export function createGroup(
  world: World,
  group: Pick<Group, 'name' | 'groupOrganizer'> & Partial<Group>,
  others: Id[],
): Id {
  const channelUrl = `group-${crypto.randomUUID().slice(0, 8)}`;
  world.members.groups.set(channelUrl, makeGroup({ ...group, channelUrl, groupTypePublic: false }));
  joinGroup(world, channelUrl, group.groupOrganizer);
  for (const id of others) putIntoGroup(world, channelUrl, id);
  return channelUrl;
}

const summaryOf = (group: Group, memberId: Id): GroupSummary => ({
  channelUrl: group.channelUrl,
  name: group.name,
  ...(group.profilePicture && { groupImage: group.profilePicture }),
  isGroupAnonymous: group.groupAnonymous,
  groupTags: group.tags,
  groupDescription: group.groupDescription,
  meetings: group.meetings,
  joinedMembersCount: group.members.length,
  joinedGroup: isIn(group, memberId),
  attendanceCount: group.attendance[memberId] ?? 0,
});

function detailsOf(world: World, { admins, attendance, ...group }: Group, memberId: Id): GroupDetails {
  const asNow = (member: GroupMember) =>
    group.groupAnonymous || !world.members.byId.has(member.userId)
      ? member
      : { ...member, ...asGroupMember(world, member.userId, { ...group, admins, attendance }) };
  return {
    ...group,
    members: group.members.map(asNow),
    joinedGroup: group.members.some(({ userId }) => userId === memberId),
    isAdmin: admins.includes(memberId),
    rulesEnabled: group.groupRuleSettings !== null,
    donationsEnabled: group.groupDonationSettings !== null,
  };
}

/** The care team has a channel like a group, and answers like one. */
function careTeamDetails(world: World, memberId: Id): GroupDetails {
  const channelUrl = careTeamChannel(memberId);
  const group = makeGroup({
    channelUrl,
    name: 'Care Team',
    groupOrganizer: memberId,
    groupTypePublic: false,
    admins: [],
  });
  const people = [...memberOf(world, memberId).careTeam, memberId];
  return detailsOf(world, { ...group, members: people.map((id) => asGroupMember(world, id, group)) }, memberId);
}

export const groupHandlers = {
  GET_ALL_GROUP_DETAILS({ world, memberId, params }) {
    checkSelf(params.userId, memberId);
    return [...world.members.groups.values()]
      .filter((group) => group.groupTypePublic || isIn(group, memberId))
      .map((group) => summaryOf(group, memberId));
  },

  GET_GROUP_DETAILS: ({ world, memberId, params: { channelUrl } }) =>
    channelUrl === careTeamChannel(memberId)
      ? careTeamDetails(world, memberId)
      : detailsOf(world, findGroup(world, channelUrl), memberId),

  JOIN_PUBLIC_GROUP({ world, memberId, params: { channelUrl } }) {
    const group = findGroup(world, channelUrl);
    const isInvited = group.pendingMembers.some(({ userId }) => userId === memberId);
    if (!group.groupTypePublic && !isInvited) refuse('This group is by invitation only.');
    joinGroup(world, channelUrl, memberId);
    return {};
  },

  REMOVE_GROUP_MEMBER({ world, memberId, params: { channelUrl, userId } }) {
    const isOther = userId !== memberId;
    if (isOther && !findGroup(world, channelUrl).admins.includes(memberId)) refuse('Only an admin can do this.');
    leaveGroup(world, channelUrl, userId, isOther ? 'GROUP_MEMBER_REMOVED' : undefined);
    return {};
  },

  DELETE_GROUP({ world, memberId, params: { channelUrl } }) {
    const group = findGroup(world, channelUrl);
    if (!group.admins.includes(memberId)) refuse('Only an admin can do this.');
    for (const [id, { connections }] of world.members.byId) {
      connections.active = connections.active.filter(({ connectionId }) => connectionId !== channelUrl);
      connections.pending = connections.pending.filter(({ connectionId }) => connectionId !== channelUrl);
      if (id !== memberId) world.notify(id, 'app-refresh-update', { shouldUpdateConnections: true });
    }
    world.members.groups.delete(channelUrl);
    world.members.calls.delete(channelUrl);
    world.tell('groupDeleted', { channelUrl });
    return {};
  },

  CREATE_GROUP({ world, memberId, body, file }) {
    check(body, { group: { groupName: '', selectedConnections: [''] } });
    const { groupName, selectedConnections } = body.group;
    const profilePicture = file && world.keepFile('groups', file);
    const group = { name: groupName, profilePicture, groupOrganizer: memberId };
    const channelUrl = createGroup(world, group, selectedConnections);
    return { channelUrl, profilePicture: profilePicture ?? null };
  },

  ADD_GROUP_MEMBERS({ world, memberId, body }) {
    check(body, { channelUrl: '', selectedConnections: [''] });
    if (!findGroup(world, body.channelUrl).admins.includes(memberId)) refuse('Only an admin can do this.');
    for (const id of body.selectedConnections) putIntoGroup(world, body.channelUrl, id);
    return {};
  },

  START_OR_JOIN_GROUP_CALL({ world, memberId, params: { channelUrl } }) {
    if (channelUrl !== careTeamChannel(memberId)) {
      const group = findGroup(world, channelUrl);
      if (!isIn(group, memberId)) refuse('Please join the group first.');
      if (!world.members.calls.get(channelUrl)?.callers.includes(memberId)) {
        group.attendance[memberId] = (group.attendance[memberId] ?? 0) + 1;
        noteActivity(memberOf(world, memberId), 'JOINED_GROUP_SESSION', group.name, channelUrl);
      }
    }
    const { sessionId } = joinCall(world, channelUrl, memberId);
    return { sessionId, sessionToken: `call-${crypto.randomUUID()}` };
  },
} satisfies Partial<Handlers>;
