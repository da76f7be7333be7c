import type {
  Id,
  KelvoContext,
  KelvoOnBoardingContext,
  KelvoType,
  KelvoTypeContext,
  KelvoValueOption,
} from 'ov-mobile-shared/src/api/records';
import type { OpenAnswers } from '../../../store/kelvo/types';
import { type Answer, firstAnswers, isAnswered } from './answers';
import { chosen, followUpOf, type Run } from './course';
import type { Answered } from './flow';

// Changes of the programme's documents. They get a draft, as `updateKelvoContext` hands it to them.

type Part = Pick<KelvoType, 'id' | 'name'>;

/** The record of a part, made when it is missing. */
export function contextOf(draft: KelvoOnBoardingContext, typeId: Id): KelvoTypeContext {
  const known = draft.kelvoTypesContexts.find((one) => one.typeId === typeId);
  if (known) return known;
  draft.kelvoTypesContexts.push({ typeId, typeStatus: 'IN_PROGRESS', questionsContexts: [] });
  return draft.kelvoTypesContexts.at(-1) as KelvoTypeContext;
}

/** Notes where the member is, and what was answered. A choice that is empty leaves the one before. */
export function noteProgress(draft: KelvoOnBoardingContext, part: Part, marker: Id, answered: readonly Answered[]) {
  const { questionsContexts } = contextOf(draft, part.id);
  for (const { questionId, majorQuestion, responses, isTyped } of answered) {
    const known = questionsContexts.find((one) => one.questionId === questionId);
    if (!known) questionsContexts.push({ questionId, majorQuestion, responses });
    else if (responses.length || isTyped) known.responses = responses;
  }
  Object.assign(draft, { marker, typeInProgressId: part.id, typeInProgressName: part.name });
}

/** Takes what was chosen into the programme. */
export function noteChoice(draft: KelvoContext, part: Part, index: number, options: readonly KelvoValueOption[]) {
  if (part.name === 'Reward' && index === 0) draft.reward = options[0];
  if (part.name === 'Values') draft.values = [...options];
  if (part.name === 'Activities') addActivities(draft, options);
}

/** Takes all that was chosen in a part into the programme: it may have been refused the first time. */
export function noteChoices(draft: KelvoContext, part: KelvoType, { answers }: Run) {
  const course = { name: part.name, questions: part.children };
  for (const [index, question] of part.children.entries()) {
    const options = question.kelvoMetaData.significantQuestion ? chosen(course, { index, answers }, question) : [];
    if (options.length) noteChoice(draft, part, index, options);
  }
}

/** Adds those that the member does not have yet. */
export function addActivities(draft: KelvoContext, options: readonly KelvoValueOption[]) {
  for (const activity of options)
    if (!draft.activities.some((one) => one.activity.name === activity.name))
      draft.activities.push({ activity, scheduled: false });
}

/** What the record says of a part: its answers, and how many questions are done with. One waits for its follow-up. */
function read({ id: typeId, children }: KelvoType, context: KelvoOnBoardingContext | null) {
  const stored = context?.kelvoTypesContexts.find((one) => one.typeId === typeId)?.questionsContexts;
  const answers = firstAnswers(
    children,
    ({ id }): readonly Answer[] =>
      stored?.find(({ questionId }) => questionId === id)?.responses.map(({ name }) => name) ?? [],
  );
  const place = context?.marker ? children.findIndex(({ id }) => id === context.marker) : -1;
  const followUp = children[place] && followUpOf(children[place], answers);
  return { answers, done: followUp && !isAnswered(answers, followUp) ? place : place + 1 };
}

/**
 * Where the member goes on in a part, with the answers given so far, also those to a question that was left open. The
 * last question shows once more.
 */
export function resume(type: KelvoType, context: KelvoOnBoardingContext | null, open: OpenAnswers | null = null): Run {
  const { answers, done } = read(type, context);
  const index = Math.min(done, Math.max(0, type.children.length - 1));
  const isOpen = open?.typeId === type.id && open.index === index;
  return { index, answers: isOpen ? { ...answers, ...open.answers } : answers };
}

/** Whether the last question has been passed before: its token is there already, however the member came back to it. */
export const hasFinished = (
  type: KelvoType,
  context: KelvoOnBoardingContext | null,
  open: OpenAnswers | null = null,
): boolean =>
  (open?.typeId === type.id && open.hasToken) ||
  (type.children.length > 0 && read(type, context).done === type.children.length);
