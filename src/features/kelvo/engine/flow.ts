import type {
  Id,
  KelvoActionButton,
  KelvoPopup,
  KelvoQuestion,
  KelvoQuestionContext,
  KelvoValueOption,
  ProfileElement,
} from 'ov-mobile-shared/src/api/records';
import { type Answers, answersTo, given, isAnswered } from './answers';
import { type Course, chosen, followUpOf, inlineOf, offered, type Run, withoutSheets } from './course';

/** What was answered to a question, as the onboarding keeps it. */
export interface Answered extends KelvoQuestionContext {
  /** Typed: then even nothing takes the place of what was there. */
  isTyped: boolean;
}

/** What is to be done after a press, in this order. */
export type Effect =
  | { kind: 'saveElements'; elements: ProfileElement[] }
  | { kind: 'saveProgress'; marker: Id; answered: Answered[] }
  | { kind: 'saveChoice'; options: KelvoValueOption[] }
  | { kind: 'schedule' | 'checkIn'; question: KelvoQuestion; activity: string }
  | { kind: 'share'; question: KelvoQuestion; button: KelvoActionButton }
  /** Shows the question of the new run. */
  | { kind: 'next' }
  /** The last question is answered. */
  | { kind: 'finish' };

export interface Step {
  run: Run;
  effects: Effect[];
}

/** What the flow has to know of the member. */
export interface Circumstances {
  /** An activity has a schedule or a check-in: nobody needs to be prompted for one. */
  hasBegunActivity?: boolean;
}

/** A press on a button of a question. Those of a popup belong to the question that shows. */
export function press(
  course: Course,
  run: Run,
  question: KelvoQuestion,
  button: KelvoActionButton,
  circumstances: Circumstances = {},
): Step {
  const { popups, inputType } = question.kelvoMetaData;
  if (!popups?.length) return pass(course, run, question, button);
  if (run.popup) return pressInPopup(course, run, run.popup, question, button);
  const hasAnswer = isAnswered(run.answers, question);
  const popup = popups.findLast(({ behaviour }) => (behaviour === 'PROMPT') !== hasAnswer);
  const isOff = inputType === 'BOOLEAN' && answersTo(run.answers, question)[0] === false;
  const isPromptNeedless =
    course.name === 'Activities' && !!circumstances.hasBegunActivity && popup?.behaviour === 'PROMPT';
  if (!popup || isOff || isPromptNeedless) return pass(course, run, question, button);
  return { run: { ...run, popup }, effects: [] };
}

function pressInPopup(
  course: Course,
  run: Run,
  popup: KelvoPopup,
  question: KelvoQuestion,
  button: KelvoActionButton,
): Step {
  const { action } = button;
  const { behaviour } = popup;
  const closed = { ...run, popup: undefined };
  if (action === 'NEXT' || (action === 'SKIP' && behaviour === 'PROMPT')) return pass(course, run, question, button);
  if (action === 'CLOSE' && behaviour === 'PROMPT') return { run: closed, effects: [] };
  if (action === 'SHARE' && behaviour === 'RESPONSE_BASED_PROMPT')
    return { run: closed, effects: [{ kind: 'share', question, button }] };
  if ((action === 'SCHEDULE_ACTIVITY' || action === 'CHECK_IN_ACTIVITY') && behaviour === 'SHOW_SELECTION') {
    const kind = action === 'SCHEDULE_ACTIVITY' ? 'schedule' : 'checkIn';
    const activity = String(answersTo(run.answers, question)[0] ?? '');
    return { run: closed, effects: [{ kind, question, activity }] };
  }
  return { run, effects: [] };
}

/** Leaves a question: to its follow-up, the next one, or the end. */
export function pass(
  course: Course,
  run: Run,
  question: KelvoQuestion,
  button?: Pick<KelvoActionButton, 'action'>,
): Step {
  const { questions } = course;
  const isSkipped = button?.action === 'SKIP';
  const elements = isSkipped ? [] : elementsOf(question, run.answers);
  const effects: Effect[] = elements.length ? [{ kind: 'saveElements', elements }] : [];
  // A follow-up is noted too, but it is the question that it belongs to that tells the place.
  const marker = questions[run.index]?.id ?? question.id;
  effects.push({ kind: 'saveProgress', marker, answered: answeredIn(course, run, question) });
  const options = question.kelvoMetaData.significantQuestion ? chosen(course, run, question) : [];
  if (options.length) effects.push({ kind: 'saveChoice', options });

  const closed = withoutSheets(run);
  const followUp = followUpOf(question, run.answers);
  if (followUp) return { run: { ...closed, followUp }, effects };
  if (run.index >= questions.length - 1) return { run: closed, effects: [...effects, { kind: 'finish' }] };

  const next = { ...closed, index: run.index + 1 };
  // Who has chosen nothing is not asked how it was.
  const after = questions[next.index];
  if (isSkipped && after?.kelvoMetaData.responseBased && !offered(course, next).length) {
    const onward = pass(course, next, after, button);
    return { run: onward.run, effects: [...effects, ...onward.effects] };
  }
  const narrowed = narrowedAlready(course, run, question);
  if (!narrowed) return { run: next, effects: [...effects, { kind: 'next' }] };
  const answers = { ...run.answers, [narrowed.id]: answersTo(run.answers, question) };
  const rest = pass(course, { ...next, answers }, narrowed);
  return { run: rest.run, effects: [...effects, ...rest.effects] };
}

/** Whoever has chosen just five values need not choose five of them once more. */
function narrowedAlready({ name, questions }: Course, { index, answers }: Run, question: KelvoQuestion) {
  const next = questions[index + 1];
  if (name !== 'Values' || index !== 0 || !next || answersTo(answers, question).length !== 5) return undefined;
  const { minSelection, maxSelection, responseBased } = next.kelvoMetaData;
  return minSelection === 5 && maxSelection === 5 && responseBased ? next : undefined;
}

/** The answers that go into the member's profile. */
export function elementsOf(question: KelvoQuestion, answers: Answers): ProfileElement[] {
  return [...inlineOf(question), question].flatMap((one) => {
    const { profileElement } = one.kelvoMetaData;
    if (!profileElement) return [];
    const value = given(answers, one).map((answer) =>
      profileElement.type === 'YES_NO' && typeof answer === 'boolean' ? (answer ? 'Yes' : 'No') : answer,
    );
    return [{ profileElementKey: profileElement.key, profileElementValue: value }];
  });
}

const answeredIn = (course: Course, run: Run, question: KelvoQuestion): Answered[] =>
  [...(question.kelvoMetaData.children ?? []), question].map((one) => ({
    questionId: one.id,
    majorQuestion: one.kelvoMetaData.majorQuestion ?? false,
    responses: chosen(course, run, one),
    isTyped: one.kelvoMetaData.inputType === 'TEXT_INPUT',
  }));
