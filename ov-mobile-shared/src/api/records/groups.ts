import type { Id, Key, Money } from './common.ts';

export interface Meeting {
  day: string;
  meetingStartTime: number;
  meetingEndTime: number;
  /** 930, 2230. */
}
export interface GroupSummary {
  channelUrl: Id;
  name: string;
  groupImage?: Key;
  isGroupAnonymous: boolean;
  groupTags?: string[];
  groupDescription?: string;
  meetings?: Meeting[];
  joinedMembersCount: number;
  joinedGroup: boolean;
  /** Sessions attended. */
  attendanceCount?: number;
}
export interface GroupDetails {
  channelUrl: Id;
  name: string;
  profilePicture?: Key;
  groupAnonymous: boolean;
  tags: string[];
  groupDescription?: string;
  whoCanBenefits: string[];
  meetings: Meeting[];
  groupTypePublic: boolean;
  groupOrganizer: Id;
  joinedGroup: boolean;
  isAdmin: boolean;
  members: { userId: Id; name: string; profilePicture?: Key; userType: 'PRACTITIONER' | 'MATCH_MAKER' | 'PATIENT' }[];
  pendingMembers: { userId: Id }[];
  rulesEnabled: boolean;
  groupRuleSettings: { description: string; rules: { ruleId: Id; description: string }[] } | null;
  donationsEnabled: boolean;
  groupDonationSettings: { suggestedAmount: Money } | null;
}
