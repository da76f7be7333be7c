import type { KelvoActionButton, KelvoQuestion } from 'ov-mobile-shared/src/api/records';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useSheets } from 'ov-mobile-shared/src/components/sheet/useSheets';
import { useState } from 'react';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { useTask } from '../../../services/useTask';
import type { Activity } from '../parts/ActivityTile';
import { AskSheet } from '../parts/AskSheet';
import { useAwardToken } from '../parts/useAwardToken';
import { QuestionSheet } from '../questions/sheets';
import { ActivityPage } from './ActivityPage';
import { CHECK_IN_REFLECTION_QUESTIONS as questions } from './checkInQuestions';
import { KelvoScheduleOnceOrRecurringModal } from './KelvoScheduleOnceOrRecurringModal';
import { type ActivityParams, USER_ACTIVITIES } from './params';
import { RewardSheets } from './RewardSheets';
import { toAnswered } from './reflection';
import { useActivity } from './useActivity';
import { useReflection } from './useReflection';
import { useSendCheckIn } from './useSendCheckIn';

/** Looks back at an activity. Members who have their plan may plan it again, and get a token. */
export function KelvoCheckInActivityScreen(props: ScreenProps<ActivityParams>) {
  const activity = useActivity(props.route.params.selectedActivity);
  if (!activity) return <Page title="Check-in" onBack={() => props.navigation.goBack()} status="loading" />;
  return <CheckIn key={activity.activity.name} {...props} activity={activity} />;
}

function CheckIn({ route, navigation, activity }: ScreenProps<ActivityParams> & { activity: Activity }) {
  const { refScreen, removeActivityFromAnswers, updateCurrentIndex } = route.params;
  const hasPlan = refScreen === USER_ACTIVITIES;
  const sheets = useSheets<'question' | 'plan' | 'schedule' | 'token' | 'prize'>('question');
  const [isSent, setIsSent] = useState(false);
  const send = useSendCheckIn(activity);
  const award = useAwardToken();
  const awarding = useTask();

  const leave = () => {
    removeActivityFromAnswers?.();
    navigation.goBack();
  };

  /** When a notification has led elsewhere before the answer came, the next press does it. */
  const goOn = (isDone: boolean) => {
    if (!navigation.isFocused()) return;
    leave();
    if (isDone) updateCurrentIndex?.();
  };

  const press = (question: KelvoQuestion, { action }: KelvoActionButton) => {
    const isDone = action === 'BACK';
    if (isSent) return hasPlan ? undefined : goOn(isDone); // with a plan, the sheet is closing
    const isOffer = question.kelvoMetaData.inputType === 'NO_INPUT';
    const isLast = isOffer || (hasPlan && reflection.index === questions.length - 2);
    if (!isLast) return reflection.pass(question);
    reflection.send(async () => {
      const answered = questions.slice(0, isOffer && !isDone ? 4 : 3);
      if (!(await send(toAnswered(answered, reflection.answers)))) return;
      reflection.keep(question);
      setIsSent(true);
      if (hasPlan) sheets.show('plan');
      else goOn(isDone);
    });
  };
  const reflection = useReflection(questions, activity.activity.name, press);

  const earn = () =>
    awarding.run(async () => {
      if (await award()) sheets.show('token');
    });

  return (
    <>
      <ActivityPage
        title="Check-in"
        activity={activity.activity}
        onBack={leave}
        onPause={
          refScreen === 'kelvoOnBoarding'
            ? () => navigation.navigate(Screens.KELVO_ON_BOARDING_PROGRESS_SCREEN)
            : undefined
        }
        buttonText={isSent ? 'Continue' : 'Continue Check-in'}
        onButton={() => (isSent ? navigation.goBack() : sheets.show('question'))}
      />
      <QuestionSheet
        {...sheets.of('question')}
        asking={reflection.asking}
        question={reflection.question}
        reward={reflection.reward}
      />
      <AskSheet
        {...sheets.of('plan')}
        title="Do you want to plan to do this activity in the future?"
        text="Would you like to add this activity to your plan?"
        secondText="Don't plan"
        onSecond={() => void earn()}
        mainText="Plan Activity"
        onMain={() => sheets.show('schedule')}
        isBusy={!!awarding.busyWith}
      />
      <KelvoScheduleOnceOrRecurringModal {...sheets.of('schedule')} activity={activity} onSchedulePress={earn} />
      <RewardSheets sheets={sheets} onLeave={() => navigation.goBack()} />
    </>
  );
}
