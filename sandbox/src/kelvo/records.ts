import type {
  Answered,
  Id,
  Iso,
  KelvoContext,
  KelvoOnBoardingContext,
  KelvoValueOption,
  Ms,
  Schedule,
  SundayCheckIn,
} from 'ov-mobile-shared/src/api/records.ts';
import type { PerMember } from '../core/perMember.ts';

export interface CheckIn {
  checkInDate: Iso;
  questionAnswers: Answered[];
}
export interface Activity {
  activity: KelvoValueOption;
  /** Newest first. The earlier ones tell what was planned in past weeks. */
  schedules: { schedule: Schedule; since: Iso }[];
  checkIns: CheckIn[];
}
/** The status of an item follows from what the member has done: it is worked out when asked for. */
export type PlanItem = Omit<KelvoContext['plan']['planItemsContexts'][number], 'status'>;

export interface Week extends Pick<SundayCheckIn, 'id' | 'progress' | 'mindAndBody' | 'plan'> {
  /** A moment in its middle, so that it is the same week in every time zone. */
  weekly: Ms;
  completed: boolean;
}

/** All that a member has in the Kelvo programme. */
export interface Programme {
  /** Nothing until the member begins. */
  onBoarding: KelvoOnBoardingContext | null;
  reward?: KelvoValueOption;
  values: KelvoValueOption[];
  tokens: number;
  tokensEarned: { count: number; at: Iso }[];
  activities: Activity[];
  plan: PlanItem[];
  /** The plan's items that have brought their tokens. */
  paidItems: Id[];
  /** Topics read to the end. */
  topics: { entryId: Id; completedAt: Iso }[];
  /** The week in which the member began. */
  start: Pick<Week, 'weekly'> | null;
  /** Newest first. */
  weeks: Week[];
}

export type KelvoState = PerMember<Programme>;
