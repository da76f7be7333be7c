import type { KelvoActionButton, KelvoQuestion } from 'ov-mobile-shared/src/api/records';
import { useState } from 'react';
import { useTask } from '../../../services/useTask';
import { connectKelvo } from '../../../store/kelvo/connector';
import { answer, type } from '../engine/answers';
import { followUpOf, type Run } from '../engine/course';
import type { Asking } from '../questions/asking';
import { useStatements } from '../questions/useStatements';
import { elementsAbout, firstReflection } from './reflection';

const useReward = connectKelvo(({ kelvo }) => ({ reward: kelvo.kelvoContext?.reward?.name }));

/** Asks the questions about an activity one after the other. `press` says what a button does. */
export function useReflection(
  questions: readonly KelvoQuestion[],
  activity: string,
  press: (question: KelvoQuestion, button: KelvoActionButton) => void,
) {
  const { reward, saveProfileElements } = useReward();
  const [run, setRun] = useState<Run>(() => ({ index: 0, answers: firstReflection(questions) }));
  const sending = useTask();
  const statements = useStatements(
    questions.find(({ kelvoMetaData }) => kelvoMetaData.description.type === 'NUMERIC_LIST'),
  );
  const question = run.followUp ?? questions[run.index];
  /** What is on its way stays as it is. */
  const unlessSending = (act: () => void) => {
    if (!sending.busyWith) act();
  };
  const keep = (passed: KelvoQuestion) => {
    const elements = elementsAbout(activity, passed, run.answers);
    if (elements.length) saveProfileElements(elements);
  };
  const asking: Asking = {
    ...{ course: { name: '', questions }, run, activities: [], statements, isSending: !!sending.busyWith },
    onAnswer: (asked, value) =>
      unlessSending(() => setRun((now) => ({ ...now, answers: answer(now.answers, asked, value) }))),
    onType: (asked, text) =>
      unlessSending(() => setRun((now) => ({ ...now, answers: type(now.answers, asked, text) }))),
    onPress: (asked, button) => unlessSending(() => press(asked, button)),
  };
  return {
    asking,
    question,
    /** Where the question is about it. */
    reward: question?.name.includes('closer to your reward?') ? reward : undefined,
    answers: run.answers,
    index: run.index,
    /** While the back end has the answers, nothing else can be pressed. */
    send: (work: () => Promise<unknown>) => void sending.run(work),
    /** Keeps the answer in the member's profile. */
    keep,
    /** The same, and shows the next question. */
    pass(passed: KelvoQuestion) {
      const followUp = followUpOf(passed, run.answers);
      if (!followUp) keep(passed);
      setRun(({ index, answers }) => ({ answers, ...(followUp ? { index, followUp } : { index: index + 1 }) }));
    },
  };
}
