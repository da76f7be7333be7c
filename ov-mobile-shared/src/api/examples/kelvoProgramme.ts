// The Kelvo programme's questions. Together they use every way of asking that the app can draw.

import type {
  Id,
  KelvoActionButton,
  KelvoQuestion,
  KelvoType,
  KelvoValueOption,
  KelvoValuesGroup,
} from '../records.ts';
import { makeKelvoQuestion, makeOption } from './kelvo.ts';
import { activityGroups, rewardGroups, valueGroups } from './kelvoOptions.ts';

type Settings = KelvoQuestion['kelvoMetaData'];
type AnswerType = NonNullable<Settings['profileElement']>['type'];

/** 24 hexadecimal digits: the last six name the type, its question and the follow-up. */
const idOf = (type: number, question = 0, child = 0): Id =>
  `61b8a0d4c3e2f1b790${[type, question, child].map((part) => String(part).padStart(2, '0')).join('')}`;

const button = (
  name: string,
  position: KelvoActionButton['position'],
  fields: Partial<KelvoActionButton> = {},
): KelvoActionButton => ({
  name,
  action: 'NEXT',
  primary: true,
  primarySelectedText: '',
  position,
  ...fields,
});
const subtitle = (text: string): Settings['description'] => ({ type: 'ONE_LINER', subtitle: text, values: [] });
const ungrouped = (...values: KelvoValueOption[]): KelvoValuesGroup[] => [{ name: 'NO_GROUP', icon: '', values }];
const names = (...texts: string[]) => ungrouped(...texts.map((text) => makeOption(text)));
const storedAs = (key: string, type: AnswerType = 'USER_DEFINED_VALUES'): Settings['profileElement'] => ({
  id: key.toLowerCase().replace(/\W+/g, '-'),
  key,
  type,
  values: type === 'YES_NO' ? ['Yes', 'No'] : [],
  method: 'Most Recent Response',
});

/** The member's own words for each of the five values. */
export const statementKeys = [1, 2, 3, 4, 5].map((number) => `Kelvo Core value I statement ${number}`);

const reward = [
  makeKelvoQuestion(idOf(1, 1), 'What are you working toward?', {
    description: subtitle('Picture it. If it makes you smile, it is the right one.'),
    inputType: 'SINGLE_SELECT',
    displayType: 'GROUPED_LIST',
    majorQuestion: true,
    significantQuestion: true,
    valuesGroups: rewardGroups,
    actionButtons: [button('Continue', 'DISABLED_FLOATING')],
    profileElement: storedAs('Kelvo Reward'),
  }),
  makeKelvoQuestion(idOf(1, 2), 'What would change once you are there?', {
    description: subtitle('Good reasons are worth having on slow days.'),
    inputType: 'MULTI_SELECT',
    displayType: 'CHECK_LIST',
    valuesGroups: names(
      'I would look forward to the day',
      'I would have more patience',
      'I would say yes more often',
      'I would say no without guilt',
      'I would be proud of myself',
      'The people around me would notice',
    ),
    actionButtons: [
      button('Continue', 'ENABLED_FLOATING'),
      button('Skip this one', 'ENABLED_BELOW', { action: 'SKIP', primary: false }),
    ],
    profileElement: storedAs('Kelvo Reward Reasons'),
  }),
];

const values = [
  makeKelvoQuestion(idOf(2, 1), 'What matters to you?', {
    description: subtitle('Choose five or more. Torn between two? Take both, we narrow it down next.'),
    inputType: 'MULTI_SELECT',
    displayType: 'GROUPED_CHIPS',
    majorQuestion: true,
    significantQuestion: true,
    minSelection: 5,
    maxSelection: 0,
    valuesGroups: valueGroups,
    actionButtons: [button('Continue', 'HIDDEN_FLOATING')],
    profileElement: storedAs('Kelvo Values'),
  }),
  makeKelvoQuestion(idOf(2, 2), 'Which five would you never give up?', {
    description: subtitle('There is no wrong answer, and you can change your mind later.'),
    inputType: 'MULTI_SELECT',
    displayType: 'CHECK_LIST',
    responseBased: true,
    minSelection: 5,
    maxSelection: 5,
    valuesGroups: ungrouped(),
    actionButtons: [button('Continue', 'HIDDEN_FLOATING')],
    profileElement: storedAs('Kelvo Core values'),
  }),
  makeKelvoQuestion(idOf(2, 3), 'Now say it in your own words', {
    description: subtitle('One sentence each is enough. Begin with “I”.'),
    inputType: 'NO_INPUT',
    majorQuestion: true,
    actionButtons: [button('Continue', 'DISABLED_BELOW')],
    children: statementKeys.map((key, index) =>
      makeKelvoQuestion(idOf(2, 3, index + 1), `Statement ${index + 1}`, {
        inputType: 'TEXT_INPUT',
        displayType: 'INPUT_FIELD',
        renderType: 'INLINE',
        responseBased: true,
        valuesGroups: ungrouped(makeOption('', { placeholder: 'I …' })),
        profileElement: storedAs(key, 'TEXT_INPUT'),
      }),
    ),
  }),
  makeKelvoQuestion(idOf(2, 4), 'This is what you stand for', {
    description: {
      type: 'NUMERIC_LIST',
      subtitle: 'You will meet these sentences again when you plan your week.',
      values: statementKeys,
    },
    inputType: 'NO_INPUT',
    actionButtons: [button('Continue', 'ENABLED_END')],
  }),
  makeKelvoQuestion(idOf(2, 5), 'Would you like to make yourself a promise?', {
    description: subtitle('Nobody checks. It is a reminder from you to you.'),
    inputType: 'BOOLEAN',
    displayType: 'SWITCH',
    valuesGroups: names('I want to live by my values'),
    actionButtons: [button('Continue', 'ENABLED_END')],
    popups: [
      {
        name: 'A good promise',
        description: 'Some people like to tell a friend. You can also keep it to yourself.',
        behaviour: 'RESPONSE_BASED_PROMPT',
        promptOptions: [
          button('Tell a friend', 'ENABLED_BELOW', { action: 'SHARE', primary: false }),
          button('Continue', 'ENABLED_BELOW'),
        ],
      },
    ],
    profileElement: storedAs('Kelvo Values Promise', 'YES_NO'),
  }),
];

const chooseActivities = (id: Id, name: string, text: string, more: KelvoActionButton[] = []) =>
  makeKelvoQuestion(id, name, {
    description: subtitle(text),
    inputType: 'MULTI_SELECT',
    displayType: 'GROUPED_CHIPS',
    majorQuestion: true,
    significantQuestion: true,
    minSelection: 1,
    maxSelection: 0,
    valuesGroups: activityGroups,
    actionButtons: [...more, button('Continue', 'DISABLED_FLOATING')],
  });

/** A chosen activity leads to a screen of its own; without one, a prompt lets the member go on all the same. */
const takeUpActivity = (
  id: Id,
  name: string,
  text: string,
  lead: KelvoActionButton,
  prompt: [name: string, text: string],
) =>
  makeKelvoQuestion(id, name, {
    description: subtitle(text),
    inputType: 'SINGLE_SELECT',
    displayType: 'TILED_IMAGE_BUTTON_LIST',
    responseBased: true,
    valuesGroups: [],
    actionButtons: [button('Continue', 'ENABLED_FLOATING')],
    popups: [
      {
        name: prompt[0],
        description: prompt[1],
        behaviour: 'PROMPT',
        promptOptions: [
          button('Not now', 'ENABLED_BELOW', { action: 'SKIP', primary: false }),
          button('Choose one', 'ENABLED_BELOW', { action: 'CLOSE' }),
        ],
      },
      {
        name: 'Good choice',
        description: '',
        behaviour: 'SHOW_SELECTION',
        promptOptions: [button('Maybe later', 'ENABLED_BELOW', { primary: false }), lead],
      },
    ],
  });

const activities = [
  chooseActivities(idOf(3, 1), 'What does you good?', 'Take what you like already, or what you would like to try.'),
  takeUpActivity(
    idOf(3, 2),
    'Give one of them a place in your week',
    'What has a time is more likely to happen.',
    button('Schedule it', 'ENABLED_BELOW', { action: 'SCHEDULE_ACTIVITY' }),
    ['Nothing planned yet', 'One activity is a good start, and you can always move it.'],
  ),
  chooseActivities(
    idOf(3, 3),
    'What have you done this week already?',
    'Give yourself credit, for the short ones as well.',
    [button('Nothing yet', 'ENABLED_FLOATING', { action: 'SKIP', primary: false })],
  ),
  takeUpActivity(
    idOf(3, 4),
    'How was it?',
    'Looking back shows you what helps. It takes less than a minute.',
    button('Check in', 'ENABLED_BELOW', { action: 'CHECK_IN_ACTIVITY' }),
    ['No check-in yet', 'Would you like to look back at one activity?'],
  ),
];

const mindAndBodyQuestion = (number: number, name: string, key: string) =>
  makeKelvoQuestion(idOf(4, number), name, {
    inputType: 'SINGLE_SELECT',
    displayType: 'BUTTON_LIST',
    majorQuestion: true,
    minSelection: 1,
    maxSelection: 1,
    backgroundImage: `kelvo/mindandbody${number}.png`,
    valuesGroups: names('Yes', 'No'),
    actionButtons: [button('Continue', 'DISABLED_END')],
    profileElement: storedAs(key, 'YES_NO'),
    children: [
      makeKelvoQuestion(idOf(4, number, 1), 'Has this negatively affected your life?', {
        inputType: 'SINGLE_SELECT',
        displayType: 'TILED_BUTTON_LIST',
        renderType: 'DIALOG',
        mappedValue: 'No',
        minSelection: 1,
        maxSelection: 1,
        valuesGroups: names('Yes', 'No'),
        actionButtons: [button('Continue', 'DISABLED_BELOW')],
        profileElement: storedAs(`${key} negative effect on life`, 'YES_NO'),
      }),
    ],
  });

const mindAndBody = [
  mindAndBodyQuestion(1, 'In the last week, have you slept well most nights?', 'Kelvo Slept well'),
  mindAndBodyQuestion(
    2,
    'In the last week, have you felt like you were concentrating well most days?',
    'Kelvo Concentrating well',
  ),
  mindAndBodyQuestion(
    3,
    'In the last week, have you been eating well and felt good about your appetite most of the time?',
    'Kelvo Eating well',
  ),
];

const kelvoType = (number: number, name: KelvoType['name'], entry: string, children: KelvoQuestion[]): KelvoType => ({
  id: idOf(number),
  name,
  contentfulEntryId: `kelvo-${entry}`,
  type: 'KELVO_TYPE',
  parent: idOf(0),
  children,
});

/** The five parts, in the order in which members take them. */
export const kelvoTypes = [
  kelvoType(1, 'Reward', 'reward', reward),
  kelvoType(2, 'Values', 'values', values),
  kelvoType(3, 'Activities', 'activities', activities),
  kelvoType(4, 'Mind & Body', 'mind-and-body', mindAndBody),
  kelvoType(5, 'Plan', 'plan', []),
] as const;
