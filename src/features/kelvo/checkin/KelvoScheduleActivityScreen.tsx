import type { KelvoActionButton, KelvoQuestion, Schedule } from 'ov-mobile-shared/src/api/records';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useSheets } from 'ov-mobile-shared/src/components/sheet/useSheets';
import { useRef, useState } from 'react';
import { ask } from '../../../services/ask';
import { ConversationService } from '../../../services/ConversationService';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { Answers } from '../engine/answers';
import { followUpOf } from '../engine/course';
import type { Activity } from '../parts/ActivityTile';
import { useAwardToken } from '../parts/useAwardToken';
import { QuestionSheet } from '../questions/sheets';
import { ActivityPage } from './ActivityPage';
import { KelvoScheduleOnceOrRecurringModal } from './KelvoScheduleOnceOrRecurringModal';
import { OfferSheet } from './OfferSheet';
import { type ActivityParams, USER_ACTIVITIES } from './params';
import { RewardSheets } from './RewardSheets';
import { mergeAnswered, toAnswered } from './reflection';
import { SCHEDULE_REFLECTION_QUESTIONS } from './scheduleQuestions';
import { useActivity } from './useActivity';
import { useReflection } from './useReflection';

/** The answers to these go into the schedule. */
const reflected = SCHEDULE_REFLECTION_QUESTIONS.slice(0, 4);

/** Gives an activity its time, and lets the member think it over for a token. */
export function KelvoScheduleActivityScreen(props: ScreenProps<ActivityParams>) {
  const activity = useActivity(props.route.params.selectedActivity);
  if (!activity) return <Page onBack={() => props.navigation.goBack()} status="loading" />;
  return <Scheduling key={activity.activity.name} {...props} activity={activity} />;
}

function Scheduling({ route, navigation, activity }: ScreenProps<ActivityParams> & { activity: Activity }) {
  const { kelvoTypeData, refScreen, removeActivityFromAnswers, updateCurrentIndex } = route.params;
  const hasPlan = refScreen === USER_ACTIVITIES;
  const sheets = useSheets<'schedule' | 'offer' | 'question' | 'token' | 'prize'>('schedule');
  const [scheduled, setScheduled] = useState<Schedule>();
  /** What the page's button opens again. */
  const [step, setStep] = useState<'schedule' | 'offer' | 'question' | 'token'>('schedule');
  const sent = useRef<Answers>(undefined);
  const award = useAwardToken();

  const goTo = (next: typeof step) => {
    setStep(next);
    sheets.show(next);
  };
  const leave = () => {
    removeActivityFromAnswers?.();
    navigation.goBack();
  };

  /** Saves the answers, and adds the token for them. What was done already is not done again. */
  const save = async (): Promise<boolean> => {
    const { answers } = reflection;
    if (sent.current !== answers) {
      const questionAnswers = mergeAnswered(scheduled?.questionAnswers, toAnswered(reflected, answers));
      const schedule = { ...(scheduled as Schedule), questionAnswers };
      const reply = await ask(() => ConversationService.scheduleActivity({ activity: activity.activity, schedule }));
      if (!reply) return false;
      sent.current = answers;
    }
    return award();
  };

  const press = (question: KelvoQuestion, { action }: KelvoActionButton) => {
    if (action === 'CLOSE') return leave();
    if (action === 'START_CHECKIN') {
      leave();
      return updateCurrentIndex?.();
    }
    const isLast = reflection.index === reflected.length - 1 && !followUpOf(question, reflection.answers);
    if (!isLast) return reflection.pass(question);
    reflection.send(async () => {
      if (!(await save())) return;
      if (!hasPlan) return reflection.pass(question);
      reflection.keep(question);
      goTo('token');
    });
  };
  const reflection = useReflection(SCHEDULE_REFLECTION_QUESTIONS, activity.activity.name, press);

  return (
    <>
      <ActivityPage
        title={kelvoTypeData?.name ?? 'Schedule'}
        activity={activity.activity}
        onBack={leave}
        onPause={hasPlan ? undefined : () => navigation.navigate(Screens.KELVO_ON_BOARDING_PROGRESS_SCREEN)}
        buttonText="Continue Schedule"
        onButton={() => sheets.show(step)}
      />
      <KelvoScheduleOnceOrRecurringModal
        {...sheets.of('schedule')}
        activity={activity}
        onSchedulePress={(schedule) => {
          setScheduled(schedule);
          goTo('offer');
        }}
      />
      <OfferSheet
        {...sheets.of('offer')}
        activity={activity}
        answers={(hasPlan && scheduled?.questionAnswers) || []}
        onDecline={leave}
        onAccept={() => goTo('question')}
      />
      <QuestionSheet
        {...sheets.of('question')}
        asking={reflection.asking}
        question={reflection.question}
        reward={reflection.reward}
      />
      <RewardSheets sheets={sheets} onLeave={() => navigation.goBack()} />
    </>
  );
}
