import type { SundayCheckIn } from 'ov-mobile-shared/src/api/records';
import { answer } from '../engine/answers';
import { MIND_AND_BODY } from './mindAndBodyQuestions';
import { PROGRESS } from './progressQuestions';
import { noteWeekly, startOf, storedAnswers } from './weekly';

type Entries = NonNullable<SundayCheckIn['mindAndBody']['questionsAnswers']>;
const entry = (place: number, answered = true) => ({
  question: MIND_AND_BODY.children[place]?.name ?? '',
  answer: answered,
  negativeImpact: false,
});
const week = (fields: Partial<SundayCheckIn> = {}) =>
  ({ sundayCheckInStatus: 'IN_PROGRESS', progress: {}, mindAndBody: {}, plan: {}, ...fields }) as SundayCheckIn;
const answeredUpTo = (count: number): Entries => Array.from({ length: count }, (_, place) => entry(place));

test.each([
  [PROGRESS, week(), 0],
  [PROGRESS, week({ progress: { rewardProgress: 0 } }), 0],
  [PROGRESS, week({ progress: { rewardProgress: 37 } }), 1],
  [MIND_AND_BODY, week(), 0],
  [MIND_AND_BODY, week({ mindAndBody: { questionsAnswers: answeredUpTo(4) } }), 4],
  [MIND_AND_BODY, week({ mindAndBody: { questionsAnswers: answeredUpTo(10) } }), 9],
])('a section goes on where it was left', (section, checkIn, expected) => {
  expect(startOf(section, checkIn)).toBe(expected);
});

test('the last answer of a section closes it, and with the last section the week', () => {
  const checkIn = week({
    progress: { status: 'COMPLETED' },
    plan: { status: 'COMPLETED' },
    mindAndBody: { questionsAnswers: answeredUpTo(9) },
  });
  const [question, followUp] = [MIND_AND_BODY.children[9], MIND_AND_BODY.children[9]?.kelvoMetaData.children?.[0]];
  if (!question || !followUp) throw new Error('No questions');
  const no = answer(storedAnswers(MIND_AND_BODY, checkIn), question, 'No');
  noteWeekly(checkIn, MIND_AND_BODY, 9, no);
  expect(checkIn).toMatchObject({ sundayCheckInStatus: 'COMPLETED', mindAndBody: { status: 'COMPLETED' } });
  noteWeekly(checkIn, MIND_AND_BODY, 9, answer(no, followUp, 'Yes'), followUp);
  expect(checkIn.mindAndBody.questionsAnswers).toHaveLength(10);
  expect(checkIn.mindAndBody.questionsAnswers?.[9]).toMatchObject({ answer: false, negativeImpact: true });
  // Answered anew, it leaves nothing of before.
  noteWeekly(checkIn, MIND_AND_BODY, 9, answer(no, question, 'Yes'));
  expect(checkIn.mindAndBody.questionsAnswers?.[9]).toEqual(entry(9));
});
