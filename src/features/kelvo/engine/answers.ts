import type { Id, KelvoQuestion, KelvoValueOption } from 'ov-mobile-shared/src/api/records';

/** The name of a chosen option, a typed text, a switch or a number of a scale. */
export type Answer = string | boolean | number;
/** What the member has answered, by question; follow-up questions included. */
export type Answers = Readonly<Record<Id, readonly Answer[]>>;

type InputType = NonNullable<KelvoQuestion['kelvoMetaData']['inputType']>;

/** Where flows of questions differ in how answers combine. */
export interface AnswerRules {
  /** A new answer to these takes the place of the one before; other questions take any number. */
  single: readonly InputType[];
  /** The same answer given once more takes these back; a value on a scale stays. */
  kept?: readonly InputType[];
}

const RULES: AnswerRules = {
  single: ['SINGLE_SELECT', 'TEXT_INPUT', 'BOOLEAN', 'RATING_SCALE', 'DATE_TIME', 'DAY_TIME'],
  kept: ['RATING_SCALE'],
};

export const answersTo = (answers: Answers, { id }: Pick<KelvoQuestion, 'id'>) => answers[id] ?? [];

/** All questions, each followed by those that belong to it. */
export const withFollowUps = (questions: readonly KelvoQuestion[]): KelvoQuestion[] =>
  questions.flatMap((question) => [question, ...withFollowUps(question.kelvoMetaData.children ?? [])]);

/** The answers at the beginning: `stored` gives what was answered earlier. Switches start off. */
export const firstAnswers = (
  questions: readonly KelvoQuestion[],
  stored: (question: KelvoQuestion) => readonly Answer[] = () => [],
): Answers =>
  Object.fromEntries(
    withFollowUps(questions).map((question) => [
      question.id,
      question.kelvoMetaData.inputType === 'BOOLEAN' ? [false] : stored(question),
    ]),
  );

/** The answers after a tap on one of them. */
export function answer(answers: Answers, question: KelvoQuestion, value: Answer, rules = RULES): Answers {
  const { inputType } = question.kelvoMetaData;
  const before = answersTo(answers, question);
  const isAmong = (types: readonly InputType[] | undefined) => !!inputType && !!types?.includes(inputType);
  const after = before.includes(value)
    ? isAmong(rules.kept)
      ? before
      : before.filter((one) => one !== value)
    : isAmong(rules.single)
      ? [value]
      : [...before, value];
  return { ...answers, [question.id]: after };
}

/** Typed text is the answer as it stands; blanks alone are none. */
export const type = (answers: Answers, question: KelvoQuestion, text: string): Answers => ({
  ...answers,
  [question.id]: text ? [text] : [],
});

export const isAnswered = (answers: Answers, question: KelvoQuestion) =>
  answersTo(answers, question).some((one) => typeof one !== 'string' || one.trim() !== '');

/** What was answered; typed text without the blanks around it. */
export const given = (answers: Answers, question: KelvoQuestion): readonly Answer[] => {
  if (!isAnswered(answers, question)) return [];
  const isTyped = question.kelvoMetaData.inputType === 'TEXT_INPUT';
  return answersTo(answers, question).map((one) => (isTyped ? String(one).trim() : one));
};

export const optionsOf = ({ kelvoMetaData }: KelvoQuestion): KelvoValueOption[] =>
  kelvoMetaData.valuesGroups?.flatMap(({ values }) => values) ?? [];

/** An option that the member has written. */
export const ownOption = (name: string): KelvoValueOption => ({
  name,
  subText: '',
  colorCode: '',
  exampleText: '',
  placeholder: '',
  icon: '',
});
