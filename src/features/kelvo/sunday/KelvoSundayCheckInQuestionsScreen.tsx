import type { KelvoQuestion, SundayCheckIn } from 'ov-mobile-shared/src/api/records';
import { useSystemBack } from 'ov-mobile-shared/src/components/page/useSystemBack';
import { useRef, useState } from 'react';
import type { Outcome } from '../../../services/outcome';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { useTask } from '../../../services/useTask';
import { connectKelvo } from '../../../store/kelvo/connector';
import { answer, type } from '../engine/answers';
import { followUpOf, type Run, withoutSheets } from '../engine/course';
import { elementsOf } from '../engine/flow';
import { ExitSheet } from '../parts/AskSheet';
import type { Asking } from '../questions/asking';
import { QuestionPage } from '../questions/QuestionPage';
import { QuestionSheet } from '../questions/sheets';
import { noteWeekly, storedAnswers, type WeeklySection } from './weekly';

export interface WeeklyQuestionParams {
  kelvoTypeData: WeeklySection;
  /** Of the question that this page asks. */
  currentIndex?: number;
}

const useStore = connectKelvo(({ kelvo }) => ({
  checkIn: kelvo.kelvoSundayCheckIn,
  reward: kelvo.kelvoContext?.reward?.name,
}));

/** Asks one question of a week's section; the next one has a page of its own. */
export function KelvoSundayCheckInQuestionsScreen({ route, navigation }: ScreenProps<WeeklyQuestionParams>) {
  const { kelvoTypeData: section, currentIndex: index = 0 } = route.params;
  const { checkIn, reward, ...store } = useStore();
  const [run, setRun] = useState<Run>(() => ({ index, answers: storedAnswers(section, checkIn) }));
  const [isLeaving, setIsLeaving] = useState(false);
  const isGoingOn = useRef(false);
  const ending = useTask();
  const askToLeave = () => setIsLeaving(true);
  useSystemBack(askToLeave);

  const goOn = () => {
    isGoingOn.current = false;
    navigation.push(Screens.KELVO_SUNDAY_CHECK_IN_QUESTIONS_SCREEN, {
      kelvoTypeData: section,
      currentIndex: index + 1,
    });
  };
  const leave = () => {
    setIsLeaving(false);
    store.fetchKelvoSundayCheckinsList();
    // A notification may have led somewhere else meanwhile.
    navigation.navigate(Screens.SUNDAY_CHECK_IN_HOME_SCREEN);
  };
  const edit = {
    kelvoSundayCheckIn: (draft: SundayCheckIn) => noteWeekly(draft, section, index, run.answers, run.followUp),
  };

  const press = (question: KelvoQuestion) => {
    if (ending.busyWith || isGoingOn.current || !navigation.isFocused()) return;
    const followUp = followUpOf(question, run.answers);
    const isLast = index >= section.children.length - 1 && !followUp;
    const keep = () => store.saveProfileElements(elementsOf(question, run.answers));
    if (isLast)
      return void ending.run(async () => {
        // It holds all answers before it too: with it, the section is saved.
        const { kind } = await new Promise<Outcome>((onEnd) => store.updateKelvoSundayCheckin(edit, onEnd));
        if (kind !== 'done') return;
        keep();
        store.fetchKelvoSundayCheckin(checkIn?.id);
        leave();
      });
    keep();
    // It is noted together with its question: the record's answers tell where to go on.
    if (followUp) return setRun({ ...run, followUp });
    store.noteKelvoSundayCheckin(edit);
    if (!run.followUp) return goOn();
    isGoingOn.current = true; // once the sheet has gone
    setRun(withoutSheets);
  };

  const asking: Asking = {
    ...{ course: { name: section.name, questions: section.children }, run, activities: [] },
    isSending: !!ending.busyWith,
    onAnswer: (question, value) => setRun((now) => ({ ...now, answers: answer(now.answers, question, value) })),
    onType: (question, text) => setRun((now) => ({ ...now, answers: type(now.answers, question, text) })),
    onPress: press,
  };
  return (
    <>
      <QuestionPage
        asking={asking}
        title={section.name}
        onBack={askToLeave}
        reward={section.name === 'Progress' && index === 0 ? reward : undefined}
        hasCounter={false}
      />
      <QuestionSheet
        isOpen={!!run.followUp}
        onClosed={() => setRun(withoutSheets)}
        onGone={() => isGoingOn.current && goOn()}
        asking={asking}
        question={run.followUp}
      />
      <ExitSheet isOpen={isLeaving} onExit={leave} onClosed={() => setIsLeaving(false)} />
    </>
  );
}
