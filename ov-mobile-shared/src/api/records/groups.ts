/*
 * Describes groups: a short form, a full form with members, rules and donations, and the request
 * that creates one. Both forms share the meeting type, but name some facts differently, such as
 * isGroupAnonymous and groupAnonymous.
 */
import type { FileRef, Id, Key, Money } from './common.ts';

export interface GroupMeeting {
  day: string;
  /**
   * Hours times 100 plus minutes, so 930 is 9:30. Split it before calculating: 1030 minus 945
   * gives 85, though only 45 minutes lie between.
   */
  meetingStartTime: number;
  meetingEndTime: number;
  /** 930, 2230. */
}
export interface GroupSummary {
  channelUrl: Id;
  name: string;
  groupImage?: Key | null;
  isGroupAnonymous: boolean;
  groupTags?: string[] | null;
  groupDescription?: string | null;
  meetings?: GroupMeeting[] | null;
  joinedMembersCount: number;
  joinedGroup: boolean;
  /** Sessions attended. */
  attendanceCount?: number | null;
}
export interface GroupMember {
  userId: Id;
  name: string;
  profilePicture?: Key | null;
  userType: 'PRACTITIONER' | 'MATCH_MAKER' | 'PATIENT';
}
export interface GroupDetails {
  channelUrl: Id;
  name: string;
  profilePicture?: Key | null;
  groupAnonymous: boolean;
  tags: string[] | null;
  groupDescription?: string | null;
  whoCanBenefits: string[] | null;
  meetings: GroupMeeting[] | null;
  groupTypePublic: boolean;
  groupOrganizer: Id;
  joinedGroup: boolean;
  isAdmin: boolean;
  members: GroupMember[] | null;
  /**
   * Only ids, without the names and pictures that members have.
   */
  pendingMembers: { userId: Id }[] | null;
  rulesEnabled: boolean;
  groupRuleSettings: { description: string; rules: { ruleId: Id; description: string }[] } | null;
  donationsEnabled: boolean;
  groupDonationSettings: { suggestedAmount: Money } | null;
}
export interface CreateGroupRequest {
  group: { groupName: string; selectedConnections: Id[] };
  file?: FileRef;
}
