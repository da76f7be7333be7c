import { makeKelvoOnBoardingContext, makeKelvoQuestion, makeOption } from 'ov-mobile-shared/src/api/examples/kelvo';
import { kelvoTypes } from 'ov-mobile-shared/src/api/examples/kelvoProgramme';
import type { KelvoActionButton, KelvoQuestion, KelvoType } from 'ov-mobile-shared/src/api/records';
import { type Answer, answer, answersTo, firstAnswers, optionsOf, type } from './answers';
import { type Course, counterOf, fixedOf, isDisabled, linkedOption, type Run } from './course';
import { type Effect, press, type Step } from './flow';
import { hasFinished, noteChoice, noteChoices, noteProgress, resume } from './records';

const [reward, values, activities, mindAndBody] = kelvoTypes;
const courseOf = ({ name, children }: KelvoType): Course => ({ name, questions: children });

function at(type: KelvoType, index: number, ...given: Answer[][]): Run {
  const answers = { ...firstAnswers(type.children) };
  given.forEach((one, place) => {
    const question = type.children[place];
    if (question) answers[question.id] = one;
  });
  return { index, answers };
}

const button = (action: KelvoActionButton['action'] = 'NEXT'): KelvoActionButton => ({
  ...{ name: 'Go', primary: true, primarySelectedText: '', position: 'ENABLED_END' },
  action,
});
const shown = (type: KelvoType, run: Run) => (run.followUp ?? type.children[run.index]) as KelvoQuestion;
const pressed = (type: KelvoType, run: Run, action?: KelvoActionButton['action'], hasBegunActivity = false) =>
  press(courseOf(type), run, shown(type, run), button(action), { hasBegunActivity });
const kinds = ({ effects }: Step) => effects.map(({ kind }) => kind).join(' ');
const effect = <Kind extends Effect['kind']>(step: Step, wanted: Kind) =>
  step.effects.find(({ kind }) => kind === wanted) as Extract<Effect, { kind: Kind }>;

test.each<[KelvoQuestion['kelvoMetaData']['inputType'], Answer[], Answer[]]>([
  ['MULTI_SELECT', ['A', 'B', 'A'], ['B']],
  ['SINGLE_SELECT', ['A', 'B'], ['B']],
  ['SINGLE_SELECT', ['A', 'B', 'B'], []],
  ['RATING_SCALE', [3, 4, 4], [4]],
  ['BOOLEAN', [true], [true]],
])('%s takes the taps %j as %j', (inputType, taps, answers) => {
  const question = makeKelvoQuestion('1', 'Which?', { inputType });
  const all = taps.reduce<Run['answers']>((now, tap) => answer(now, question, tap), firstAnswers([question]));
  expect(answersTo(all, question)).toEqual(answers);
});

const five = ['Family', 'Friendship', 'Love', 'Kindness', 'Belonging'];

test.each<[string, Step, string, Partial<Run>]>([
  [
    'a chosen reward is kept, and the next question comes',
    pressed(reward, at(reward, 0, ['Sleep well most nights'])),
    'saveElements saveProgress saveChoice next',
    { index: 1 },
  ],
  ['a skipped question saves no answer', pressed(reward, at(reward, 1, [], []), 'SKIP'), 'saveProgress finish', {}],
  [
    'a choice that is skipped is still offered, so it is kept',
    pressed(activities, at(activities, 0, ['Walking']), 'SKIP'),
    'saveProgress saveChoice next',
    { index: 1 },
  ],
  [
    'just five values need no narrowing',
    pressed(values, at(values, 0, five)),
    'saveElements saveProgress saveChoice saveElements saveProgress next',
    { index: 2 },
  ],
  [
    'six values do',
    pressed(values, at(values, 0, [...five, 'Rest'])),
    'saveElements saveProgress saveChoice next',
    { index: 1 },
  ],
  [
    'a follow-up opens over its question',
    pressed(mindAndBody, at(mindAndBody, 0, ['No'])),
    'saveElements saveProgress',
    { index: 0, followUp: mindAndBody.children[0]?.kelvoMetaData.children?.[0] },
  ],
  [
    'a follow-up leads on, or to the end',
    pressed(mindAndBody, {
      ...at(mindAndBody, 2, [], [], ['No']),
      followUp: mindAndBody.children[2]?.kelvoMetaData.children?.[0],
    }),
    'saveElements saveProgress finish',
    { index: 2 },
  ],
  ['a switch that is off needs no popup', pressed(values, at(values, 4)), 'saveElements saveProgress finish', {}],
  [
    'one that is on brings it',
    pressed(values, at(values, 4, [], [], [], [], [true])),
    '',
    { popup: values.children[4]?.kelvoMetaData.popups?.[0] },
  ],
  [
    'without an activity there is a prompt',
    pressed(activities, at(activities, 1)),
    '',
    { popup: activities.children[1]?.kelvoMetaData.popups?.[0] },
  ],
  [
    'but not for those who have begun one',
    pressed(activities, at(activities, 1), 'NEXT', true),
    'saveProgress next',
    { index: 2 },
  ],
])('%s', (_, step, effects, run) => {
  expect(kinds(step)).toBe(effects);
  expect(step.run).toMatchObject(run);
});

test.each<[KelvoActionButton['action'], string, boolean]>([
  ['SCHEDULE_ACTIVITY', 'schedule', false],
  ['NEXT', 'saveProgress next', false],
  ['FOCUS_VALUE', '', true],
])('in the popup for an activity, %s does "%s"', (action, effects, staysOpen) => {
  const run = at(activities, 1, ['Walking', 'Reading'], ['Walking']);
  const step = pressed(activities, { ...run, popup: activities.children[1]?.kelvoMetaData.popups?.[1] }, action);
  expect(kinds(step)).toBe(effects);
  expect(!!step.run.popup).toBe(staysOpen);
});

test('a question that none of its popups is meant for is passed', () => {
  const question = makeKelvoQuestion('1', 'Which?', {
    popups: [{ name: 'Nothing yet?', description: '', behaviour: 'PROMPT', promptOptions: [] }],
  });
  const run: Run = { index: 0, answers: { 1: ['A'] } };
  expect(kinds(press({ name: 'Reward', questions: [question] }, run, question, button()))).toBe('saveProgress finish');
});

test('a significant question keeps what was chosen of the answers before it, and no empty choice', () => {
  const narrowing = { ...(values.children[1] as KelvoQuestion) };
  narrowing.kelvoMetaData = { ...narrowing.kelvoMetaData, significantQuestion: true };
  const type: KelvoType = {
    ...values,
    children: [values.children[0] as KelvoQuestion, narrowing, ...values.children.slice(2)],
  };
  const step = pressed(type, at(type, 1, [...five, 'Rest'], ['Rest', 'Love']));
  expect(effect(step, 'saveChoice').options.map(({ name }) => name)).toEqual(['Love', 'Rest']);
  expect(kinds(pressed(type, at(type, 1, five, [])))).toBe('saveElements saveProgress next');
});

test('fields wait for words, and belong to the values in the order of the first question', () => {
  const [, , question] = values.children as [KelvoQuestion, KelvoQuestion, KelvoQuestion];
  const fields = question.kelvoMetaData.children as KelvoQuestion[];
  const run = at(values, 2, five, ['Love', 'Family']);
  expect(linkedOption(courseOf(values), run, fields[1] as KelvoQuestion, 1)?.name).toBe('Love');
  const [go] = question.kelvoMetaData.actionButtons as [KelvoActionButton];
  const typed = (text: string) => fields.reduce((answers, field) => type(answers, field, text), run.answers);
  expect(isDisabled(go, question, typed('  '))).toBe(true);
  expect(isDisabled(go, question, typed('I listen. '))).toBe(false);
  const step = press(courseOf(values), { ...run, answers: typed('I listen. ') }, question, go);
  expect(effect(step, 'saveElements').elements[0]?.profileElementValue).toEqual(['I listen.']);
});

test.each([
  [0, 0, 0, undefined, 1],
  [2, 0, 0, 'Select at least 2', 0],
  [2, 0, 1, 'Select at least 1 more', 0],
  [2, 0, 2, '2 values Selected', 1],
  [3, 5, 2, '2 of 5 Selected', 0],
  [5, 5, 6, '6 of 5 Selected', 0],
])('from %i to %i answers, %i given: %s', (minSelection, maxSelection, count, text, buttons) => {
  const question = makeKelvoQuestion('1', 'Which?', {
    ...{ minSelection, maxSelection },
    actionButtons: [{ ...button(), position: 'HIDDEN_FLOATING' }],
  });
  const answers = { 1: Array.from({ length: count }, (_, place) => `${place}`) };
  expect(counterOf({ name: 'Reward', questions: [question] }, { index: 0, answers })?.text).toBe(text);
  expect(fixedOf(question, answers)).toHaveLength(buttons);
});

test('what was answered is there again, and the question after it comes', () => {
  const context = makeKelvoOnBoardingContext();
  const [first, second] = reward.children as [KelvoQuestion, KelvoQuestion];
  const note = (...names: string[]) => {
    const { marker, answered } = effect(pressed(reward, at(reward, 0, names)), 'saveProgress');
    noteProgress(context, reward, marker, answered);
  };
  expect(resume(reward, context).index).toBe(0);
  note('Sleep well most nights');
  note('Feel calm more often');
  note();
  const run = resume(reward, context);
  expect(run).toMatchObject({ index: 1, answers: { [first.id]: ['Feel calm more often'], [second.id]: [] } });
  expect(resume(values, context).index).toBe(0);
  expect(resume(reward, { ...context, marker: second.id }).index).toBe(1);

  const open = { typeId: reward.id, index: 1, answers: { [second.id]: ['More patience'] }, hasToken: false };
  expect(resume(reward, context, open).answers).toMatchObject({ ...run.answers, ...open.answers });
  expect(resume(reward, context, { ...open, index: 0 })).toEqual(run);
});

test('a question is done with its follow-up, and its token is not given again', () => {
  const context = makeKelvoOnBoardingContext();
  const last = mindAndBody.children.length - 1;
  const followUp = mindAndBody.children[last]?.kelvoMetaData.children?.[0] as KelvoQuestion;
  const note = (run: Run) => {
    const { marker, answered } = effect(pressed(mindAndBody, run), 'saveProgress');
    noteProgress(context, mindAndBody, marker, answered);
    return [resume(mindAndBody, context).index, hasFinished(mindAndBody, context)];
  };
  expect(note(at(mindAndBody, 0, ['No']))).toEqual([0, false]);
  const run = at(mindAndBody, last, [], [], ['No']);
  expect(note(run)).toEqual([last, false]);
  expect(note({ ...run, answers: { ...run.answers, [followUp.id]: ['Yes'] }, followUp })).toEqual([last, true]);
  // Also when the progress could not be saved.
  const open = { typeId: mindAndBody.id, index: last, answers: {}, hasToken: true };
  expect(hasFinished(mindAndBody, null, open)).toBe(true);
});

test.each([reward, values, activities])('what was chosen in $name is noted once more at its end', (part) => {
  const context = { values: [], tokens: 0, activities: [], plan: { planItemsContexts: [] } };
  const index = part.children.findIndex(({ kelvoMetaData }) => kelvoMetaData.significantQuestion);
  const names = optionsOf(part.children[0] as KelvoQuestion)
    .slice(0, 1)
    .map(({ name }) => name);
  noteChoices(context, part, at(part, part.children.length - 1, ...Array(index + 1).fill(names)));
  expect(JSON.stringify(context)).toContain(names[0]);
});

test('an activity is added once', () => {
  const context = { values: [], tokens: 0, activities: [], plan: { planItemsContexts: [] } };
  for (const name of ['Walking', 'Reading', 'Walking']) noteChoice(context, activities, 0, [makeOption(name)]);
  expect(context.activities).toHaveLength(2);
});
