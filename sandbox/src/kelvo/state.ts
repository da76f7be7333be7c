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
import { PerMember } from '../core/perMember.ts';
import type { World } from '../core/world.ts';
import { completedItems } from './plan.ts';
import { keepStatements, seedProgramme } from './seeds.ts';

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

const SPIN = 5;

declare module '../core/world.ts' {
  interface States {
    kelvo: KelvoState;
  }
}

export function makeKelvoState(world: World): KelvoState {
  const programmes = new PerMember(seedProgramme);
  keepStatements(world);
  for (const [memberId, programme] of programmes.entries())
    programme.paidItems = completedItems(world, memberId, programme).map(({ planItem }) => planItem.id);
  world.on('rewarded', ({ memberId, reward }) => {
    if (reward.type !== 'KELVO') return;
    const programme = programmes.of(memberId);
    programme.tokens = Math.max(0, programme.tokens - SPIN);
  });
  world.on('topicCompleted', ({ memberId, entryId }) => {
    programmes.of(memberId).topics.push({ entryId, completedAt: new Date().toISOString() });
  });
  world.on('accountDeleted', ({ memberId }) => programmes.delete(memberId));
  return programmes;
}
