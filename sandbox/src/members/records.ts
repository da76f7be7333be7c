import type { Person } from 'ov-mobile-shared/src/api/examples/people.ts';
import type {
  Connection,
  DctCompletion,
  GroupDetails,
  GroupMeeting,
  GroupMember,
  GroupSummary,
  Id,
  Iso,
  NotificationSettings,
  OutcomeDetail,
  PatientProfile,
  PendingConnection,
  RecentActivity,
  ServerEvents,
  StoredProfileElement,
} from 'ov-mobile-shared/src/api/records.ts';

export interface Member {
  profile: PatientProfile;
  onboarded: boolean;
  timeZone: string;
  /** Where push messages would go to. */
  playerIds: Id[];
  settings: NotificationSettings;
  elements: StoredProfileElement[];
  careTeam: Id[];
  access: { allowedProviders: Id[]; deniedProviders: Id[] };
  connections: { active: Connection[]; past: Connection[]; requested: Connection[]; pending: PendingConnection[] };
  learning: { bookmarked: Id[]; completed: Id[]; assigned: Assignment[] };
  /** Newest first; how long ago is said when asked. */
  activities: Activity[];
  questionnaires: Questionnaire[];
  riskTags: string[];
}
export interface Assignment {
  contentSlug: Id;
  assigneeName: string;
  assignedAt: Iso;
}
export type Activity = Omit<RecentActivity, 'activityTimeDifference'>;
export interface Questionnaire {
  dctId: Id;
  title: string;
  scorable: boolean;
  /** Newest first. */
  completions: (DctCompletion & { answers: OutcomeDetail['outcomeDetailsList'] })[];
}

export interface Group
  extends Pick<
    GroupDetails,
    | 'channelUrl'
    | 'name'
    | 'profilePicture'
    | 'groupAnonymous'
    | 'tags'
    | 'groupDescription'
    | 'whoCanBenefits'
    | 'groupTypePublic'
    | 'groupOrganizer'
    | 'groupRuleSettings'
    | 'groupDonationSettings'
  > {
  meetings: GroupMeeting[];
  admins: Id[];
  /** In an anonymous group each has another name. */
  members: GroupMember[];
  pendingMembers: { userId: Id }[];
  attendance: Record<Id, NonNullable<GroupSummary['attendanceCount']>>;
}
/** A running call of a group or care team, by its channel. */
export interface GroupCall {
  sessionId: Id;
  callers: Id[];
}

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
