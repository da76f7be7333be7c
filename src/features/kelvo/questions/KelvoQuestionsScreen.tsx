/*
 * Shows one question of a course together with the sheets that can lie over it. The outer
 * component waits for the programme, and only then does the inner one mount and start the course.
 * Going back, by the page or by the system, doesn't leave at once but opens a sheet that asks
 * first.
 */
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useSystemBack } from 'ov-mobile-shared/src/components/page/useSystemBack';
import { useState } from 'react';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { ExitSheet } from '../parts/AskSheet';
import { useProgramme } from '../parts/useProgramme';
import { QuestionPage } from './QuestionPage';
import { FollowUpSheet, PopupSheet } from './sheets';
import { type QuestionsParams, useCourse } from './useCourse';

/** One question of a part. Each answer leads to the next one; nothing leads back. */
export function KelvoQuestionsScreen(props: ScreenProps<QuestionsParams>) {
  // Answers go into the programme: without it they would be lost.
  const { status, loadAgain } = useProgramme();
  if (status) return <Page onBack={() => props.navigation.goBack()} status={status} onRetry={loadAgain} />;
  return <Questions {...props} />;
}

/**
 * Kept apart so that useCourse first runs when the programme is there; a hook can't be called
 * after an early return.
 */
function Questions(props: ScreenProps<QuestionsParams>) {
  const { asking, closeSheets } = useCourse(props);
  const [isLeaving, setIsLeaving] = useState(false);
  const askToLeave = () => setIsLeaving(true);
  useSystemBack(askToLeave);
  return (
    <>
      <QuestionPage asking={asking} title={asking.course.name} onBack={askToLeave} />
      <FollowUpSheet asking={asking} onClosed={closeSheets} />
      <PopupSheet asking={asking} onClosed={closeSheets} />
      <ExitSheet
        isOpen={isLeaving}
        onExit={() => {
          // The sheet is closed before navigating, so it isn't still open if this screen stays
          // mounted below.
          setIsLeaving(false);
          props.navigation.navigate(Screens.SERVICE_LIST_SCREEN);
        }}
        onClosed={() => setIsLeaving(false)}
      />
    </>
  );
}
