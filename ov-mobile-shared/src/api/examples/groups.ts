import type { Connection, GroupDetails, GroupMeeting, GroupSummary } from '../records.ts';
import { makeConnection } from './connections.ts';
import { groupIds } from './people.ts';

export const makeMeeting = (fields: Partial<GroupMeeting> = {}): GroupMeeting => ({
  day: 'Sunday',
  meetingStartTime: 1800,
  meetingEndTime: 1930,
  ...fields,
});

/** One group in its three forms. */
export const makeGroupDetails = (fields: Partial<GroupDetails> = {}): GroupDetails => ({
  channelUrl: groupIds.soberSundays,
  name: 'Sober Sundays',
  profilePicture: 'groups/sober-sundays.png',
  groupAnonymous: false,
  tags: ['Recovery', 'Weekend'],
  groupDescription: 'The long afternoon of the week, spent together.',
  whoCanBenefits: ['Anybody who finds Sundays long'],
  meetings: [makeMeeting()],
  groupTypePublic: true,
  groupOrganizer: 'maya-okafor',
  joinedGroup: true,
  isAdmin: false,
  members: [
    { userId: 'maya-okafor', name: 'Maya Okafor', userType: 'PRACTITIONER' },
    { userId: 'alex', name: 'Alex', userType: 'PATIENT' },
  ],
  pendingMembers: [],
  rulesEnabled: false,
  groupRuleSettings: null,
  donationsEnabled: false,
  groupDonationSettings: null,
  ...fields,
});
export const makeGroupSummary = (fields: Partial<GroupSummary> = {}): GroupSummary => ({
  channelUrl: groupIds.soberSundays,
  name: 'Sober Sundays',
  groupImage: 'groups/sober-sundays.png',
  isGroupAnonymous: false,
  groupTags: ['Recovery', 'Weekend'],
  groupDescription: 'The long afternoon of the week, spent together.',
  meetings: [makeMeeting()],
  joinedMembersCount: 2,
  joinedGroup: true,
  attendanceCount: 0,
  ...fields,
});
export const makeGroupConnection = (fields: Partial<Connection> = {}): Connection =>
  makeConnection({
    connectionId: groupIds.soberSundays,
    name: 'Sober Sundays',
    type: 'CHAT_GROUP',
    profilePicture: 'groups/sober-sundays.png',
    channelUrl: fields.connectionId ?? groupIds.soberSundays,
    groupCallActive: false,
    ...fields,
  });
