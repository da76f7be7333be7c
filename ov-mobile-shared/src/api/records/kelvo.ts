import type { Id, Iso, Key, Money } from './common.ts';
import type { ProfileElement } from './member.ts';

export interface KelvoValueOption {
  /** Its identity. */
  name: string;
  subText: string;
  colorCode: string;
  exampleText: string;
  placeholder: string;
  icon: Key | '';
}
export interface KelvoType {
  /** 24 hex digits, as all ids here. */
  id: Id;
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
      | 'RATING_SCALE'
      | null;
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
      | 'RATING_SCALE'
      | null;
    renderType?: 'SCREEN' | 'INLINE' | 'DIALOG' | 'TAB' | null;
    description: {
      type?: 'ONE_LINER' | 'NUMERIC_LIST' | 'RESPONSE_BASED' | null;
      subtitle?: string | null;
      /** Profile-element keys, bare. */
      values: string[];
    };
    majorQuestion?: boolean | null;
    significantQuestion?: boolean | null;
    responseBased?: boolean | null;
    minSelection?: number | null;
    maxSelection?: number | null;
    backgroundImage?: Key | '' | null;
    /** DIALOG child: the answer that opens it. */
    mappedValue?: string | null;
    valuesGroups?: KelvoValuesGroup[] | null;
    actionButtons?: KelvoActionButton[] | null;
    popups?: KelvoPopup[] | null;
    profileElement?: { id: Id; key: string; type: ProfileElement['type']; values: string[]; method: string } | null;
    /** About an activity: its name takes the place of "selectedActivity" in the key. */
    dynamicProfileElement?: (Required<Pick<ProfileElement, 'type' | 'method'>> & { key: string }) | null;
    children?: KelvoQuestion[] | null;
  };
}
export interface KelvoValuesGroup {
  name: string;
  icon?: Key | '' | null;
  colorCode?: string | null;
  /** The ends of a scale. */
  lowLabel?: string | null;
  highLabel?: string | null;
  values: KelvoValueOption[];
}
export interface KelvoPopup {
  name: string;
  description: string;
  behaviour: 'SHOW_SELECTION' | 'PROMPT' | 'RESPONSE_BASED_PROMPT';
  promptOptions: KelvoActionButton[];
}
export interface KelvoActionButton {
  name: string;
  primary: boolean;
  primarySelectedText: string;
  action:
    | 'NEXT'
    | 'SKIP'
    | 'SHARE'
    | 'FOCUS_VALUE'
    | 'CLOSE'
    | 'SCHEDULE_ACTIVITY'
    | 'CHECK_IN_ACTIVITY'
    /** The app's own: on with the onboarding after a schedule, and after a check-in. */
    | 'START_CHECKIN'
    | 'BACK';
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
  /** Set by the server only. */
  onBoardingStatus: 'IN_PROGRESS' | 'COMPLETED';
  /** Never left out. */
  marker: Id | '';
  typeInProgressId: Id | '';
  typeInProgressName: string;
  kelvoTypesContexts: KelvoTypeContext[];
}
export interface KelvoTypeContext {
  typeId: Id;
  typeStatus: 'IN_PROGRESS' | 'COMPLETED';
  questionsContexts: KelvoQuestionContext[];
}
export interface KelvoQuestionContext {
  questionId: Id;
  majorQuestion: boolean;
  responses: KelvoValueOption[];
}
export interface KelvoContext {
  reward?: KelvoValueOption | null;
  values: KelvoValueOption[];
  tokens: number;
  /** Only counted. */
  activities: {
    activity: KelvoValueOption;
    scheduled: boolean;
    schedule?: Schedule | null;
    checkIns?: unknown[] | null;
  }[];
  plan: {
    planItemsContexts: {
      status: 'IN_PROGRESS' | 'SCHEDULED' | 'NOT_STARTED' | 'COMPLETED';
      /** Never left out. */
      priority: boolean;
      planItem: { id: Id; name: string; type: PlanItemType; referenceId?: Id | '' | null; planToken?: number | null };
    }[];
  };
}
export type PlanItemType =
  /** Refers to a service's id. */
  | 'SERVICE'
  /** Refers to a providerId. */
  | 'PROVIDER'
  /** Refers to a designation. */
  | 'PROVIDER_TYPE'
  /** Refers to a channelUrl. */
  | 'GROUP'
  | 'TOPIC'
  /** Refers, like a topic, to a content entry's id. */
  | 'EDUCATION'
  | 'ACTIVITY'
  /** Refers to a chatbot's id, which is its connectionId too. */
  | 'CONVERSATION';
export interface Schedule {
  type: 'ONCE' | 'RECURRING';
  scheduledAt?: Iso | null;
  /** 1030. */
  timeslot?: number | null;
  /** "MONDAY". */
  days: string[];
  timeZoneId: string;
  questionAnswers?: Answered[] | null;
}
export interface Answered {
  question: string;
  /** One; name = the answer: text, number or absent. */
  answers: KelvoValueOption[];
}

export interface SundayCheckIn {
  id: Id;
  userAccountId: Id;
  startDateTime: Iso;
  endDateTime: Iso;
  sundayCheckInStatus: 'IN_PROGRESS' | 'COMPLETED' | 'LOCKED';
  /** 0–100. */
  progress: { status?: string | null; rewardProgress?: number | null; howCanWeHelp?: string[] | null }; // the three objects always exist
  mindAndBody: {
    status?: string | null;
    questionsAnswers?: { question: string; answer: boolean; negativeImpact: boolean }[] | null;
  };
  plan: { status?: string | null };
}
export interface Count {
  completedCount: number;
  totalCount: number;
}
/** One week in the list of all: how it went, in figures. */
export interface WeekEntry
  extends Pick<SundayCheckIn, 'id' | 'userAccountId' | 'startDateTime' | 'endDateTime' | 'sundayCheckInStatus'> {
  progress: { rewardProgress: number };
  planCount: Count;
  tokensEarned?: number | null;
  dollarsEarned?: Money | null;
  /** % positive. */
  mindAndBodyCount: number;
  mindAndBody?: {
    questionsAnswers: {
      keyword: string;
      currentWeekOutcome: 'BETTER' | 'WORSE' | 'POSITIVE' | 'NEGATIVE' | 'NONE';
      weeklyOutcomes: { startDateTime: Iso; endDateTime: Iso; weeklyOutcome: 'POSITIVE' | 'NEGATIVE' | 'NONE' }[];
    }[];
  } | null;
  activityCount: number;
  activity?: {
    overallStats: Count;
    towardsGoal: Count;
    aligned: Count;
    activityCheckIns?:
      | {
          activity: { name: string; icon: Key | '' };
          checkInDate: Iso;
          pleasure?: number | null;
          aligned?: 'POSITIVE' | 'NEGATIVE' | null;
        }[]
      | null;
  } | null;
  appointmentCount: Count;
  groupSessionCount: number;
  chatBotCount: Count;
}
