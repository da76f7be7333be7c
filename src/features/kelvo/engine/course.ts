import type { KelvoActionButton, KelvoPopup, KelvoQuestion, KelvoValueOption } from 'ov-mobile-shared/src/api/records';
import { type Answers, answersTo, given, isAnswered, optionsOf, ownOption } from './answers';

/** The questions that are asked one after the other, and where the member is among them. */
export interface Course {
  /** Of the part of the programme: some parts have rules of their own. */
  name: string;
  questions: readonly KelvoQuestion[];
}

export interface Run {
  /** Of the question that shows. */
  index: number;
  answers: Answers;
  /** The follow-up question in the sheet. */
  followUp?: KelvoQuestion;
  popup?: KelvoPopup;
}

/** With what lies over the question closed. */
export const withoutSheets = ({ index, answers }: Run): Run => ({ index, answers });

const chosenAmong = (options: readonly KelvoValueOption[], answers: Answers, question: KelvoQuestion) =>
  options.filter(({ name }) => answersTo(answers, question).includes(name));

/**
 * What a question offers. One without options of its own, that builds on the question before it, offers what was chosen
 * there.
 */
export function offered(
  { questions }: Course,
  { index, answers }: Run,
  question = questions[index],
): KelvoValueOption[] {
  if (!question) return [];
  const own = optionsOf(question);
  const before = questions[index - 1];
  if (own.length || !question.kelvoMetaData.responseBased || !before) return own;
  return chosenAmong(offered({ name: '', questions }, { index: index - 1, answers }), answers, before);
}

/** The options that an answer stands for. */
export function chosen(course: Course, run: Run, question: KelvoQuestion): KelvoValueOption[] {
  if (question.kelvoMetaData.inputType === 'TEXT_INPUT')
    return given(run.answers, question).map((text) => ownOption(String(text)));
  return chosenAmong(offered(course, run, question), run.answers, question);
}

/**
 * The option that a typed answer belongs to: the first field to the first one chosen before, and so on, in the order in
 * which the first question lists them.
 */
export function linkedOption({ questions }: Course, { index, answers }: Run, question: KelvoQuestion, place: number) {
  const [first, before] = [questions[0], questions[index - 1]];
  if (!question.kelvoMetaData.responseBased || !first || !before) return undefined;
  return chosenAmong(optionsOf(first), answers, before)[place];
}

/** The follow-up question that an answer opens in a sheet. */
export const followUpOf = (question: KelvoQuestion, answers: Answers): KelvoQuestion | undefined =>
  question.kelvoMetaData.children?.findLast(
    ({ kelvoMetaData: { renderType, mappedValue } }) =>
      renderType === 'DIALOG' && !!mappedValue && answersTo(answers, question).includes(mappedValue),
  );

export const inlineOf = ({ kelvoMetaData }: KelvoQuestion) =>
  kelvoMetaData.children?.filter((child) => child.kelvoMetaData.renderType === 'INLINE') ?? [];

/** Whether a button waits for an answer. One below a question with fields in it waits for all of them. */
export function isDisabled({ position }: KelvoActionButton, question: KelvoQuestion, answers: Answers): boolean {
  const fields = inlineOf(question);
  if (position === 'DISABLED_BELOW' && fields.length) return !fields.every((field) => isAnswered(answers, field));
  return ['DISABLED_BELOW', 'DISABLED_FLOATING', 'DISABLED_END'].includes(position) && !isAnswered(answers, question);
}

/** What the main button says: some have other words once there is an answer. */
export const labelOf = (
  { name, primary, primarySelectedText }: KelvoActionButton,
  question: KelvoQuestion,
  answers: Answers,
) => (primary && isAnswered(answers, question) && primarySelectedText) || name;

export const belowOf = ({ kelvoMetaData }: KelvoQuestion) =>
  kelvoMetaData.actionButtons?.filter(({ position }) => position.endsWith('_BELOW')) ?? [];

/** The buttons that stay at the bottom of the screen. */
export function fixedOf(question: KelvoQuestion, answers: Answers): KelvoActionButton[] {
  const { minSelection, maxSelection, actionButtons } = question.kelvoMetaData;
  const count = answersTo(answers, question).length;
  const isEnough = count >= (minSelection ?? 0) && (!maxSelection || maxSelection <= 0 || count === maxSelection);
  return (actionButtons ?? []).filter(
    ({ position }) => !position.endsWith('_BELOW') && (position !== 'HIDDEN_FLOATING' || isEnough),
  );
}

/** How many answers there are, and how many it takes, where that matters. */
export function counterOf({ name, questions }: Course, { index, answers }: Run) {
  const question = questions[index];
  const { minSelection, maxSelection, renderType } = question?.kelvoMetaData ?? {};
  const [min, max] = [minSelection ?? 0, maxSelection ?? 0];
  const isCounted = min > 1 || (name === 'Activities' && (index === 0 || index === 2));
  if (!question || renderType === 'DIALOG' || !isCounted) return undefined;
  const count = answersTo(answers, question).length;
  if (min > 1 && max > 1) return { isEnough: count === max, text: `${count} of ${max} Selected` };
  if (count >= min && count > 0) return { isEnough: true, text: `${count} values Selected` };
  return { isEnough: count >= min, text: count ? `Select at least ${min - count} more` : `Select at least ${min}` };
}
