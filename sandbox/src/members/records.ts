import type {
  Connection,
  DctDetails,
  GroupDetails,
  GroupMeeting,
  GroupMember,
  GroupSummary,
  Id,
  Iso,
  NotificationSettings,
  PatientProfile,
  PendingConnection,
  RecentActivity,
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
  completions: (DctDetails['DCTCompletionsList'][number] & { answers: { question: string; answer: string }[] })[];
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
