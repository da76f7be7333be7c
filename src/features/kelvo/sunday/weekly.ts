import type { KelvoQuestion, SundayCheckIn } from 'ov-mobile-shared/src/api/records';
import { type Answer, type Answers, answersTo, firstAnswers } from '../engine/answers';

// The record of a week's check-in: where its sections begin, and what their answers change in it.

/** A section that asks questions. */
export interface WeeklySection {
  name: 'Progress' | 'Mind & Body';
  children: readonly KelvoQuestion[];
}

export const isDone = (part: { status?: string | null } | null | undefined) => part?.status === 'COMPLETED';

export const isWeekDone = ({ progress, mindAndBody, plan }: SundayCheckIn) =>
  [progress, mindAndBody, plan].every(isDone);

/** The question that a section goes on with. */
export function startOf({ name, children }: WeeklySection, { progress, mindAndBody }: SundayCheckIn): number {
  if (name === 'Progress') return Number((progress?.rewardProgress ?? 0) > 0);
  return Math.min(mindAndBody?.questionsAnswers?.length ?? 0, children.length - 1);
}

/** Progress begins with what the member said before, the rest with nothing. */
export const storedAnswers = ({ children }: WeeklySection, checkIn: SundayCheckIn | null): Answers =>
  firstAnswers(children, ({ kelvoMetaData: { inputType } }): readonly Answer[] => {
    if (inputType === 'RATING_SCALE') return [checkIn?.progress?.rewardProgress || 52];
    if (inputType === 'MULTI_SELECT') return checkIn?.progress?.howCanWeHelp ?? [];
    return [];
  });

/** Takes the answer to a question, or to its follow-up, into the record. */
export function noteWeekly(
  draft: SundayCheckIn,
  { name, children }: WeeklySection,
  index: number,
  answers: Answers,
  followUp?: KelvoQuestion,
) {
  const question = children[index];
  if (!question) return;
  const given = answersTo(answers, question);
  const section = name === 'Progress' ? draft.progress : draft.mindAndBody;
  if (name === 'Mind & Body') noteYesOrNo(draft.mindAndBody, question, answers, followUp);
  else if (index === 0) draft.progress.rewardProgress = Number(given[0]);
  else draft.progress.howCanWeHelp = given.map(String);
  if (index === children.length - 1) section.status = 'COMPLETED';
  closeWeek(draft);
}

function noteYesOrNo(
  section: SundayCheckIn['mindAndBody'],
  question: KelvoQuestion,
  answers: Answers,
  followUp: KelvoQuestion | undefined,
) {
  section.questionsAnswers ??= [];
  const entry = {
    question: question.name,
    answer: answersTo(answers, question)[0] === 'Yes',
    negativeImpact: !!followUp && answersTo(answers, followUp)[0] === 'Yes',
  };
  const known = section.questionsAnswers.find((one) => one.question === entry.question);
  if (known) Object.assign(known, entry);
  else section.questionsAnswers.push(entry);
}

/** The week is done with its last section. */
export function closeWeek(draft: SundayCheckIn) {
  if (isWeekDone(draft)) draft.sundayCheckInStatus = 'COMPLETED';
}
