import type { Answered, KelvoQuestion, ProfileElement } from 'ov-mobile-shared/src/api/records';
import { type Answers, firstAnswers, given, ownOption } from '../engine/answers';

/** A scale that nobody moves stands in its middle; the records hold that as a text. */
export const firstReflection = (questions: readonly KelvoQuestion[]): Answers =>
  firstAnswers(questions, ({ kelvoMetaData }) => (kelvoMetaData.inputType === 'RATING_SCALE' ? ['5'] : []));

/** The answers as the activity's records hold them; whatever they are, they stand in the place of a name. */
export const toAnswered = (questions: readonly KelvoQuestion[], answers: Answers): Answered[] =>
  questions.map((question) => {
    const [name] = given(answers, question);
    return { question: question.name, answers: [{ ...ownOption(''), name: name as string }] };
  });

/** A question that is answered anew keeps its place. */
export function mergeAnswered(earlier: readonly Answered[] | null | undefined, now: readonly Answered[]): Answered[] {
  const before = earlier ?? [];
  const replaced = before.map((one) => now.find(({ question }) => question === one.question) ?? one);
  return [...replaced, ...now.filter(({ question }) => !before.some((one) => one.question === question))];
}

/** The answer for the member's profile, under the activity's name. */
export function elementsAbout(activity: string, question: KelvoQuestion, answers: Answers): ProfileElement[] {
  const element = question.kelvoMetaData.dynamicProfileElement;
  const [answer] = given(answers, question);
  if (!element || answer === undefined) return [];
  const { key, type, method } = element;
  const profileElementKey = key.replace('selectedActivity', () => activity);
  return [{ profileElementKey, type, profileElementValue: [answer], method }];
}
