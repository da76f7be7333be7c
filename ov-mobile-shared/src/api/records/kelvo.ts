import type { Id, Iso, Key, Money } from './common.ts';
import type { ProfileElement } from './member.ts';

export interface Option {
  name: string /* its identity */;
  subText: string;
  colorCode: string;
  exampleText: string;
  placeholder: string;
  icon: Key | '';
}
export interface KelvoType {
  id: Id /* 24 hex digits, as all ids here */;
  name: 'Reward' | 'Values' | 'Activities' | 'Mind & Body' | 'Plan';
  contentfulEntryId: Id;
  type: 'KELVO_TYPE';
  parent: Id;
  children: KelvoQuestion[];
}
export interface KelvoQuestion {
  id: Id;
  name: string;
  kelvoMetaData: {
    inputType?:
      | 'SINGLE_SELECT'
      | 'MULTI_SELECT'
      | 'BOOLEAN'
      | 'DATE'
      | 'DATE_TIME'
      | 'DAY_TIME'
      | 'TEXT_INPUT'
      | 'NO_INPUT'
      | 'RATING_SCALE';
    displayType?:
      | 'CHECK_LIST'
      | 'BUTTON_LIST'
      | 'TILED_BUTTON_LIST'
      | 'TILED_LIST'
      | 'TILED_IMAGE_BUTTON_LIST'
      | 'GROUPED_LIST'
      | 'GROUPED_CHIPS'
      | 'SWITCH'
      | 'INPUT_FIELD'
      | 'DATE_TIME_PICKER'
      | 'DAY_TIME_PICKER'
      | 'TABS'
      | 'RATING_SCALE';
    renderType?: 'SCREEN' | 'INLINE' | 'DIALOG' | 'TAB';
    description: {
      type?: 'ONE_LINER' | 'NUMERIC_LIST' | 'RESPONSE_BASED';
      subtitle?: string;
      values: string[] /* profile-element keys, bare */;
    };
    majorQuestion?: boolean;
    significantQuestion?: boolean;
    responseBased?: boolean;
    minSelection?: number;
    maxSelection?: number;
    backgroundImage?: Key | '';
    mappedValue?: string; // DIALOG child: the answer that opens it
    valuesGroups?: {
      name: string;
      icon?: Key | '';
      colorCode?: string;
      lowLabel?: string;
      highLabel?: string;
      values: Option[];
    }[];
    actionButtons?: KelvoButton[];
    popups?: {
      name: string;
      description: string;
      behaviour: 'SHOW_SELECTION' | 'PROMPT' | 'RESPONSE_BASED_PROMPT';
      promptOptions: KelvoButton[];
    }[];
    profileElement?: { id: Id; key: string; type: ProfileElement['type']; values: string[]; method: string };
    children?: KelvoQuestion[];
  };
}
export interface KelvoButton {
  name: string;
  primary: boolean;
  primarySelectedText: string;
  action: 'NEXT' | 'SKIP' | 'SHARE' | 'FOCUS_VALUE' | 'CLOSE' | 'SCHEDULE_ACTIVITY' | 'CHECK_IN_ACTIVITY';
  position:
    | 'DISABLED_END'
    | 'ENABLED_END'
    | 'DISABLED_BELOW'
    | 'ENABLED_BELOW'
    | 'DISABLED_FLOATING'
    | 'ENABLED_FLOATING'
    | 'HIDDEN_FLOATING';
}

export interface KelvoOnBoardingContext {
  onBoardingStatus: 'IN_PROGRESS' | 'COMPLETED' /* set by the server only */;
  marker: Id | '' /* never left out */;
  typeInProgressId: Id | '';
  typeInProgressName: string;
  kelvoTypesContexts: {
    typeId: Id;
    typeStatus: 'IN_PROGRESS' | 'COMPLETED';
    questionsContexts: { questionId: Id; majorQuestion: boolean; responses: Option[] }[];
  }[];
}
export interface KelvoContext {
  reward?: Option;
  values: Option[];
  tokens: number;
  activities: { activity: Option; scheduled: boolean; schedule?: Schedule; checkIns?: unknown[] /* only counted */ }[];
  plan: {
    planItemsContexts: {
      status: 'IN_PROGRESS' | 'SCHEDULED' | 'NOT_STARTED' | 'COMPLETED';
      priority: boolean /* never left out */;
      planItem: { id: Id; name: string; type: PlanItemType; referenceId?: Id | ''; planToken?: number };
    }[];
  };
}
export type PlanItemType =
  | 'SERVICE' /* ServiceOffering.id */
  | 'PROVIDER' /* providerId */
  | 'PROVIDER_TYPE' /* designation */
  | 'GROUP' /* channelUrl */
  | 'TOPIC'
  | 'EDUCATION' /* entry ids */
  | 'ACTIVITY'
  | 'CONVERSATION'; /* Chatbot.id and its connectionId: must be equal */
export interface Schedule {
  type: 'ONCE' | 'RECURRING';
  scheduledAt?: Iso;
  timeslot?: number /* 1030 */;
  days: string[] /* "MONDAY" */;
  timeZoneId: string;
  questionAnswers?: Answered[];
}
export interface Answered {
  question: string;
  answers: Option[] /* one; name = the answer: text, number or absent */;
}

export interface SundayCheckIn {
  id: Id;
  userAccountId: Id;
  startDateTime: Iso;
  endDateTime: Iso;
  sundayCheckInStatus: 'IN_PROGRESS' | 'COMPLETED' | 'LOCKED';
  progress: { status?: string; rewardProgress?: number /* 0–100 */; howCanWeHelp?: string[] }; // the three objects always exist
  mindAndBody: { status?: string; questionsAnswers?: { question: string; answer: boolean; negativeImpact: boolean }[] };
  plan: { status?: string };
}
export interface Count {
  completedCount: number;
  totalCount: number;
}
export interface WeekEntry {
  // GET_SUNDAY_CHECKINS: the first five fields of SundayCheckIn and
  progress: { rewardProgress: number };
  planCount: Count;
  tokensEarned?: number;
  dollarsEarned?: Money;
  mindAndBodyCount: number /* % positive */;
  mindAndBody?: {
    questionsAnswers: {
      keyword: string;
      currentWeekOutcome: 'BETTER' | 'WORSE' | 'POSITIVE' | 'NEGATIVE' | 'NONE'; // not the record's shape
      weeklyOutcomes: { startDateTime: Iso; endDateTime: Iso; weeklyOutcome: 'POSITIVE' | 'NEGATIVE' | 'NONE' }[];
    }[];
  };
  activityCount: number;
  activity?: {
    overallStats: Count;
    towardsGoal: Count;
    aligned: Count;
    activityCheckIns?: {
      activity: { name: string; icon: Key | '' };
      checkInDate: Iso;
      pleasure?: number;
      aligned?: 'POSITIVE' | 'NEGATIVE';
    }[];
  };
  appointmentCount: Count;
  groupSessionCount: number;
  chatBotCount: Count;
}
