import type { Id, KelvoOnBoardingContext, KelvoType } from 'ov-mobile-shared/src/api/records';
import { KELVO_TYPES } from '../../../services/constants/kelvo';

/** The parts of the programme in their order: what is said of the one in hand, and what its button says. */
export const parts = [
  {
    name: KELVO_TYPES.Reward,
    text: 'Core values guide behavior and action. Identify the “reward” that you’ll be working toward in Orvanta, then we’ll help you build a plan to achieve it.',
    button: 'Select Reward',
  },
  {
    name: KELVO_TYPES.Values,
    text: 'Core values guide behavior and action. Reflect on and narrow down your core values. This will create a guide to your best life.',
    button: 'Define Values',
  },
  {
    name: KELVO_TYPES.Activities,
    text: 'Our days are made up of activities. Can you identify some activities that will help you reach your reward?',
    button: 'Select Activities',
  },
  {
    name: KELVO_TYPES.Mind_And_Body,
    text: 'Your plan also depends on your physical and mental wellbeing. Let us know how you’re doing.',
    button: 'Assess Mind & Body',
  },
  {
    name: KELVO_TYPES.Plan,
    text: 'Finally, customize your plan to ensure it will work for you and then you can get started!',
    button: 'Review Plan',
  },
] as const;

export type Look = 'done' | 'current' | 'later';

/** How each part stands. The back end says which one is in hand; the plan is done when none is left. */
export function looksOf(types: readonly KelvoType[], context: KelvoOnBoardingContext | null): Look[] {
  const isDone = parts.map(({ name }) => {
    const id = types.find((type) => type.name === name)?.id;
    return !!context?.kelvoTypesContexts.some(({ typeId, typeStatus }) => typeId === id && typeStatus === 'COMPLETED');
  });
  const inHand = context?.typeInProgressName;
  return parts.map(({ name }, place) => {
    if (name === 'Plan') return inHand === 'Plan' ? 'current' : inHand === '' ? 'done' : 'later';
    if (isDone[place]) return 'done';
    return place === 0 || isDone[place - 1] ? 'current' : 'later';
  });
}

/** How many of the questions that count are answered in a part. */
export function countAnswered(types: readonly KelvoType[], context: KelvoOnBoardingContext | null, typeId: Id) {
  const major = types
    .find(({ id }) => id === typeId)
    ?.children.filter(({ kelvoMetaData }) => kelvoMetaData.majorQuestion);
  const answered = context?.kelvoTypesContexts.find((one) => one.typeId === typeId)?.questionsContexts ?? [];
  const total = major?.length ?? 0;
  const count = major?.filter(({ id }) => answered.some(({ questionId }) => questionId === id)).length ?? 0;
  return { count, total, percent: total && Math.round((count / total) * 100) };
}
