import type { KelvoContext, KelvoOnBoardingContext, KelvoQuestion, KelvoValueOption } from '../records.ts';

type Activity = KelvoContext['activities'][number];
type PlanItemContext = KelvoContext['plan']['planItemsContexts'][number];

export const makeOption = (name: string, fields: Partial<KelvoValueOption> = {}): KelvoValueOption => ({
  name,
  subText: '',
  colorCode: '',
  exampleText: '',
  placeholder: '',
  icon: '',
  ...fields,
});

/** A question on a screen of its own, with no answers to choose from. */
export const makeKelvoQuestion = (
  id: string,
  name: string,
  { description, ...settings }: Partial<KelvoQuestion['kelvoMetaData']> = {},
): KelvoQuestion => ({
  id,
  name,
  kelvoMetaData: { renderType: 'SCREEN', description: { type: 'ONE_LINER', values: [], ...description }, ...settings },
});

/** The programme as it begins. */
export const makeKelvoOnBoardingContext = (fields: Partial<KelvoOnBoardingContext> = {}): KelvoOnBoardingContext => ({
  onBoardingStatus: 'IN_PROGRESS',
  marker: '',
  typeInProgressId: '',
  typeInProgressName: 'Reward',
  kelvoTypesContexts: [],
  ...fields,
});

export const makeActivity = (name: string, fields: Partial<Activity> = {}): Activity => ({
  activity: makeOption(name),
  scheduled: false,
  checkIns: [],
  ...fields,
});

export const makePlanItem = (
  planItem: Partial<PlanItemContext['planItem']> = {},
  fields: Partial<Omit<PlanItemContext, 'planItem'>> = {},
): PlanItemContext => ({
  planItem: { id: 'plan-1', name: 'Take a walk', type: 'ACTIVITY', ...planItem },
  status: 'NOT_STARTED',
  priority: false,
  ...fields,
});

export const makeKelvoContext = (fields: Partial<KelvoContext> = {}): KelvoContext => ({
  values: [],
  tokens: 0,
  activities: [],
  plan: { planItemsContexts: [] },
  ...fields,
});
