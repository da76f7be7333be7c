/*
 * Builds the groups that a sandbox world starts with, as plain data over a set of defaults. Ids of
 * example people are turned into member records, under their own names or under an alias, and
 * every group is then completed by the same factory. The result is made anew on each call, so
 * worlds can change their groups without touching each other's. The same list is later handed to
 * the member seeds and kept in the members' state, which looks groups up by channelUrl.
 */
import { makeMeeting } from 'ov-mobile-shared/src/api/examples/groups.ts';
import { groupIds, personById } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { GroupMember, Id } from 'ov-mobile-shared/src/api/records.ts';
import type { Group } from '../records.ts';

/**
 * With an alias the record carries neither the real name nor the picture, though userId still
 * tells who it is. An empty alias counts as none, so the real name would show.
 */
export function groupMember(id: Id, alias?: string): GroupMember {
  const { name, picture, type } = personById(id);
  // Only these two types are kept; a person of another type counts as a patient.
  const userType = type === 'PRACTITIONER' || type === 'MATCH_MAKER' ? type : 'PATIENT';
  // Spreading a null picture adds nothing, so profilePicture is absent rather than null.
  return alias
    ? { userId: id, name: alias, userType }
    : { userId: id, name, userType, ...(picture && { profilePicture: picture }) };
}
/**
 * The arrow passes the id alone. Handing groupMember straight to map would also pass the index as
 * alias.
 */
const people = (...ids: Id[]) => ids.map((id) => groupMember(id));

/**
 * The three picked fields have no default and must be given. The rest is replaced whole by what
 * fields holds, and a field given as undefined would wipe out its default. The organizer becomes
 * the only admin unless admins are given, but isn't added to members, so each seed has to list him
 * there as well.
 */
export const makeGroup = (fields: Partial<Group> & Pick<Group, 'channelUrl' | 'name' | 'groupOrganizer'>): Group => ({
  groupAnonymous: false,
  tags: [],
  whoCanBenefits: [],
  groupTypePublic: true,
  groupRuleSettings: null,
  groupDonationSettings: null,
  meetings: [],
  admins: [fields.groupOrganizer],
  members: [],
  pendingMembers: [],
  attendance: {},
  ...fields,
});

/**
 * Meeting times are clock times written as numbers: 1500 to 1630 is an hour and a half, 930 is
 * half past nine. attendance is keyed by member id. groupAnonymous doesn't hide names here, so
 * each member of Quiet Courage gets an alias by hand; adding somebody through people would show
 * the real name.
 */
export const seedGroups = (): Group[] => [
  makeGroup({
    channelUrl: groupIds.soberSundays,
    name: 'Sober Sundays',
    profilePicture: 'groups/sober-sundays.png',
    groupOrganizer: 'maya-okafor',
    tags: ['Recovery', 'Weekend'],
    groupDescription:
      'Sunday afternoons can be long. We spend them together: an hour of talking, half an hour of something nice.',
    whoCanBenefits: ['Anybody in recovery, from day one on', 'People who find weekends harder than weekdays'],
    meetings: [makeMeeting({ day: 'Sunday', meetingStartTime: 1500, meetingEndTime: 1630 })],
    members: people('maya-okafor', 'alex', 'jonah', 'rosa', 'kwame', 'theo', 'amara'),
    attendance: { alex: 6 },
    groupRuleSettings: {
      description: 'We keep this a place where everybody can breathe out.',
      rules: [
        { ruleId: 'rule-1', description: 'What is said here stays here.' },
        { ruleId: 'rule-2', description: 'One person speaks, the others listen.' },
        { ruleId: 'rule-3', description: 'We speak of ourselves and give advice only when asked.' },
      ],
    },
    groupDonationSettings: { suggestedAmount: 20 },
  }),
  makeGroup({
    channelUrl: groupIds.quietCourage,
    name: 'Quiet Courage',
    profilePicture: 'groups/quiet-courage.png',
    groupAnonymous: true,
    groupOrganizer: 'ines-laurent',
    tags: ['Anxiety', 'Anonymous'],
    groupDescription: 'For those who would like to say something without saying who they are.',
    whoCanBenefits: ['People who are new to groups'],
    meetings: [
      makeMeeting({ day: 'Tuesday', meetingStartTime: 930, meetingEndTime: 1030 }),
      makeMeeting({ day: 'Thursday', meetingStartTime: 2130, meetingEndTime: 2230 }),
    ],
    members: [
      groupMember('ines-laurent', 'Morning Lark'),
      groupMember('alex', 'Blue Heron'),
      groupMember('hannah', 'Quiet Otter'),
      groupMember('lucia', 'Red Maple'),
      groupMember('theo', 'River Stone'),
    ],
    attendance: { alex: 2 },
  }),
  makeGroup({
    channelUrl: groupIds.eveningWalkers,
    name: 'Evening Walkers',
    profilePicture: 'groups/evening-walkers.png',
    groupOrganizer: 'alex',
    tags: ['Outdoors', 'Habits'],
    groupDescription: 'Twenty minutes before dinner, each on our own street, all on the phone together.',
    whoCanBenefits: ['Everybody who walks better with company'],
    meetings: ['Monday', 'Wednesday', 'Friday'].map((day) =>
      makeMeeting({ day, meetingStartTime: 1800, meetingEndTime: 1830 }),
    ),
    members: people('alex', 'mei-lin', 'kwame', 'rosa'),
  }),
  makeGroup({
    channelUrl: groupIds.newParents,
    name: 'New Parents',
    groupOrganizer: 'priya-raman',
    tags: ['Family'],
    groupDescription: 'Tired, happy, both or neither: bring the baby, or come alone.',
    whoCanBenefits: ['Parents in the first two years'],
    members: people('priya-raman', 'lucia', 'hannah'),
  }),
  makeGroup({
    channelUrl: groupIds.bookAndTea,
    name: 'Book and Tea',
    profilePicture: 'groups/book-and-tea.png',
    groupOrganizer: 'amara',
    tags: ['Low mood', 'Company'],
    groupDescription: 'One chapter a week. Reading it beforehand is allowed, not required.',
    whoCanBenefits: ['People who miss good company'],
    meetings: [makeMeeting({ day: 'Saturday', meetingStartTime: 1100, meetingEndTime: 1200 })],
    members: people('amara', 'jonah', 'mei-lin', 'rosa', 'hannah', 'theo'),
  }),
  makeGroup({
    channelUrl: groupIds.familyCircle,
    name: 'Family Circle',
    profilePicture: 'groups/family-circle.png',
    groupTypePublic: false,
    groupOrganizer: 'owen-carter',
    tags: ['Family'],
    groupDescription: 'For families who were invited by their care team.',
    meetings: [makeMeeting({ day: 'Wednesday', meetingStartTime: 1900, meetingEndTime: 2000 })],
    members: people('owen-carter', 'kwame'),
  }),
];
