import { makeKelvoOnBoardingContext, makeOption } from 'ov-mobile-shared/src/api/examples/kelvo.ts';
import {
  activityGroups,
  optionNamed,
  rewardGroups,
  valueGroups,
} from 'ov-mobile-shared/src/api/examples/kelvoOptions.ts';
import { kelvoTypes, statementKeys } from 'ov-mobile-shared/src/api/examples/kelvoProgramme.ts';
import { chatbotIds, groupIds } from 'ov-mobile-shared/src/api/examples/people.ts';
import { DAY, fromNow, HOUR } from 'ov-mobile-shared/src/api/examples/time.ts';
import type {
  Answered,
  Id,
  KelvoType,
  KelvoTypeContext,
  Schedule,
  SundayCheckIn,
} from 'ov-mobile-shared/src/api/records.ts';
import type { World } from '../core/world.ts';
import { memberOf } from '../members/state.ts';
import { planOf, suggestedPlan } from './plan.ts';
import type { Activity, CheckIn, PlanItem, Programme, Week } from './records.ts';
import { weeksAgo } from './weeks.ts';

const HOME = 'America/New_York';

const emptyProgramme = (): Programme => ({
  onBoarding: null,
  values: [],
  tokens: 0,
  tokensEarned: [],
  activities: [],
  plan: [],
  paidItems: [],
  topics: [],
  start: null,
  weeks: [],
});

/** What the member answered in one part, question by question. */
function typeContext(type: KelvoType, typeStatus: 'IN_PROGRESS' | 'COMPLETED', answers: string[][]): KelvoTypeContext {
  const groups = type.children.flatMap(({ kelvoMetaData }) => kelvoMetaData.valuesGroups ?? []);
  const known = groups.flatMap(({ values }) => values);
  return {
    typeId: type.id,
    typeStatus,
    questionsContexts: answers.flatMap((names, index) => {
      const question = type.children[index];
      if (!question) return [];
      const responses = names.map((name) => ({ ...(known.find((one) => one.name === name) ?? makeOption(name)) }));
      return { questionId: question.id, majorQuestion: question.kelvoMetaData.majorQuestion ?? false, responses };
    }),
  };
}

const [rewardType, valuesType, activitiesType, mindAndBodyType, planType] = kelvoTypes;

const answered = (question: string, answer: string | number): Answered => ({
  question,
  // Numbers travel in the place of a name.
  answers: [{ ...makeOption(''), name: answer as string }],
});

/** How it was, so many days ago. */
const checkIn = (days: number, pleasure: number, aligned: string, closer: string): CheckIn => ({
  checkInDate: fromNow(-days * DAY),
  questionAnswers: [
    answered('How much pleasure did this activity bring you?', pleasure),
    answered('Do you think this activity aligns with your values?', aligned),
    answered('Do you think you are getting closer to your reward?', closer),
  ],
});

const activity = (name: string, checkIns: CheckIn[] = [], schedule?: Partial<Schedule>): Activity => ({
  activity: optionNamed(activityGroups, name),
  checkIns,
  schedules: schedule
    ? [{ schedule: { type: 'RECURRING', days: [], timeZoneId: HOME, ...schedule }, since: fromNow(-100 * DAY) }]
    : [],
});

const alexActivities = (): Activity[] => [
  activity(
    'Walking',
    [
      checkIn(2, 8, 'Aligned', 'Yes'),
      checkIn(9, 6, 'Aligned', 'Yes'),
      checkIn(11, 5, "I'm not sure", "I don't know"),
      checkIn(23, 3, 'Not Aligned', 'No'),
    ],
    {
      timeslot: 1030,
      days: ['MONDAY', 'THURSDAY'],
      questionAnswers: [
        answered('How much pleasure do you think this activity will bring to you?', 7),
        answered('Do you think this activity aligns with your values?', 'Aligned'),
        answered('Do you think doing this activity will bring you closer to your reward?', 'Yes'),
        answered('Is there anything that could prevent you from doing this activity?', 'Yes, possibly'),
      ],
    },
  ),
  activity('Reading', [], { type: 'ONCE', scheduledAt: fromNow(DAY + 4 * HOUR) }),
  activity('Journaling', [checkIn(10, 7, 'Aligned', 'Yes')]),
  activity('Calling a friend'),
  activity('Slow breathing', [checkIn(16, 6, 'Aligned', "I don't know")], { timeslot: 2130, days: ['SUNDAY'] }),
  activity('Gardening'),
];

const alexPlan = (): PlanItem[] => {
  const priorities = ['plan-1', 'plan-3', 'plan-7', 'plan-11'];
  const items = planOf([
    ['SERVICE', 'Have a full evaluation', 'full-evaluation', 3],
    ['PROVIDER', 'Get to know Maya Okafor', 'maya-okafor', 1],
    ['EDUCATION', 'Read “One wake-up time”', 'article-one-wake-up-time', 1],
    ['PROVIDER_TYPE', 'Talk to a coach', 'Coach', 1],
    ['GROUP', 'Spend your Sundays with others', groupIds.soberSundays, 1],
    // It was closed after the plan was made.
    ['GROUP', 'Join the Winter Swimmers', groupIds.deleted, 1],
    ['ACTIVITY', 'Keep a journal', 'Journaling', 1],
    ['TOPIC', 'Learn about sleep', 'topic-sleep', 3],
    ['CONVERSATION', 'Look at your nights', chatbotIds.sleepCheck, 1],
    ['CONVERSATION', 'Keep a mood diary', chatbotIds.moodDiary, 1],
    ['CONVERSATION', 'Finish a chatbot'],
    ['ACTIVITY', 'Do one thing that you enjoy'],
    ['GROUP', 'Join a group', undefined, 1],
    ['EDUCATION', 'Read something new'],
    ['SERVICE', 'Have a session'],
    ['PROVIDER', 'Get to know a provider'],
    ['PROVIDER_TYPE', 'Find out who could help'],
    ['TOPIC', 'Look into a new topic'],
  ]);
  return items.map((item) => ({ ...item, priority: priorities.includes(item.planItem.id) }));
};

type Answers = NonNullable<SundayCheckIn['mindAndBody']['questionsAnswers']>;

const weeklyQuestions = [
  'In the last week, have you slept well most nights?',
  'In the last week, have you felt like you were concentrating well most days?',
  'In the last week, have you been eating well and felt good about your appetite most of the time?',
  'In the last week, have you felt accomplished and worthy most of the time?',
  'In the last week, have you felt energized most of the time?',
  'In the last week, have you felt relaxed or at peace more than not?',
  'In the last week, have you felt mostly in control of your worries and concerns?',
  'In the last week, have you felt interest or pleasure in doing things you typically enjoy?',
  'In the last week, have you felt hopeful and generally pretty good?',
  'In the last week, have you felt physically comfortable and healthy?',
];

/** One letter for each question: yes, no, and N for a no that weighed on the week. */
const answersOf = (letters: string): Answers =>
  [...letters].map((letter, index) => ({
    question: weeklyQuestions[index] ?? '',
    answer: letter === 'y',
    negativeImpact: letter === 'N',
  }));

/** Last week first: the progress that the member saw, and the answers; whoever gave all ten finished the check-in. */
const alexWeeks = (): Week[] =>
  (
    [
      [34, 'yyNy'],
      [30, 'yynyyNyyyy'],
      [29, 'ynnyyyNyyn'],
      [0, 'yn'],
      [26, 'nyNyyNnyyy'],
      [24, 'nyyyNNnyyn'],
      [0, ''],
      [20, 'nnyyNNNyyy'],
      [18, 'NnyyNNnnyy'],
      [0, 'Nn'],
      [12, 'NNynNNnnyn'],
      [10, 'NNynNNNnny'],
      [0, 'N'],
      [5, 'NNNnNNNnnn'],
    ] as const
  ).map(([rewardProgress, letters], index) => {
    const completed = letters.length === weeklyQuestions.length;
    const status = completed ? { status: 'COMPLETED' } : {};
    return {
      id: `week-${index + 1}`,
      weekly: weeksAgo(index + 1, HOME),
      completed,
      progress: { ...status, ...(rewardProgress && { rewardProgress, howCanWeHelp: ['Talk to a coach'] }) },
      mindAndBody: { ...status, questionsAnswers: answersOf(letters) },
      plan: status,
    };
  });

const coreValues = ['Family', 'Honesty', 'Nature', 'Curiosity', 'Rest'];
const statements: Record<Id, string[]> = {
  alex: [
    'I have breakfast with my sister’s kids on Saturdays.',
    'I say so when I am not well.',
    'I go outside before I look at my phone.',
    'I ask one more question.',
    'I stop before I am empty.',
  ],
  sam: [
    'I am home for dinner.',
    'I tell the truth, gently.',
    'I walk the long way round.',
    'I try the new thing first.',
    'I let Sunday be Sunday.',
  ],
};

const programmes: Record<Id, () => Partial<Programme>> = {
  alex: () => ({
    onBoarding: makeKelvoOnBoardingContext({
      onBoardingStatus: 'COMPLETED',
      typeInProgressName: '',
      kelvoTypesContexts: [
        typeContext(rewardType, 'COMPLETED', [['Sleep well most nights'], ['I would look forward to the day']]),
        typeContext(valuesType, 'COMPLETED', [coreValues, coreValues]),
        typeContext(activitiesType, 'COMPLETED', [['Walking', 'Reading', 'Journaling'], [], ['Walking']]),
        typeContext(mindAndBodyType, 'COMPLETED', [['No'], ['Yes'], ['Yes']]),
        typeContext(planType, 'COMPLETED', []),
      ],
    }),
    reward: optionNamed(rewardGroups, 'Sleep well most nights'),
    values: coreValues.map((name) => optionNamed(valueGroups, name)),
    tokens: 7,
    tokensEarned: [2, 9, 10, 11, 13, 16, 23].map((days) => ({ count: 1, at: fromNow(-days * DAY) })),
    activities: alexActivities(),
    plan: alexPlan(),
    start: { weekly: weeksAgo(14, HOME) },
    weeks: alexWeeks(),
  }),
  sam: () => ({
    onBoarding: makeKelvoOnBoardingContext({
      marker: activitiesType.children[0]?.id ?? '',
      typeInProgressId: activitiesType.id,
      typeInProgressName: activitiesType.name,
      kelvoTypesContexts: [
        typeContext(rewardType, 'COMPLETED', [['Be present with my family'], ['I would have more patience']]),
        typeContext(valuesType, 'COMPLETED', [coreValues, coreValues]),
        typeContext(activitiesType, 'IN_PROGRESS', [['Cycling', 'Cooking for somebody', 'Playing a game']]),
      ],
    }),
    reward: optionNamed(rewardGroups, 'Be present with my family'),
    values: coreValues.map((name) => optionNamed(valueGroups, name)),
    tokens: 2,
    tokensEarned: [5, 1].map((days) => ({ count: 1, at: fromNow(-days * DAY) })),
    activities: [activity('Cycling'), activity('Cooking for somebody'), activity('Playing a game')],
    plan: suggestedPlan(),
    start: { weekly: weeksAgo(1, HOME) },
  }),
};

export const seedProgramme = (memberId: Id): Programme => ({ ...emptyProgramme(), ...programmes[memberId]?.() });

/** What members said about their values stands among their other answers. */
export function keepStatements(world: World): void {
  for (const [memberId, texts] of Object.entries(statements))
    memberOf(world, memberId).elements.push(
      ...statementKeys.map((profileElementKey, index) => ({
        profileElementKey,
        profileElementValue: [texts[index]],
        value: [texts[index]],
      })),
    );
}
