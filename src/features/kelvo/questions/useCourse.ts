import type { KelvoQuestion, KelvoType } from 'ov-mobile-shared/src/api/records';
import { shareText } from 'ov-mobile-shared/src/platform/shareText';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useRef, useState } from 'react';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { awardTokens } from '../../../store/kelvo/awardTokens';
import { connectKelvo } from '../../../store/kelvo/connector';
import { answer, answersTo, type } from '../engine/answers';
import { type Run, withoutSheets } from '../engine/course';
import { type Effect, pass, press, type Step } from '../engine/flow';
import { hasFinished, noteChoice, noteChoices, noteProgress, resume } from '../engine/records';
import type { TypeContent } from '../parts/typeContent';
import type { Asking } from './asking';
import { useStatements } from './useStatements';

/** What travels unchanged through all screens of a part. */
export interface PartParams {
  kelvoTypeData: KelvoType;
  contentfulData?: TypeContent | null;
}

export interface QuestionsParams extends PartParams {
  /** Of the question before. Without it the stored answers tell where to go on. */
  run?: Run;
}

const useStore = connectKelvo(({ kelvo }) => ({
  context: kelvo.kelvoContext,
  onBoarding: kelvo.kelvoOnBoardingContext,
  openAnswers: kelvo.openAnswers,
}));

/** Leads the member through the questions of a part, and keeps what they answer. */
export function useCourse({ route: { params }, navigation }: ScreenProps<QuestionsParams>) {
  const { kelvoTypeData: part } = params;
  const { context, onBoarding, openAnswers, keepAnswers, ...store } = useStore();
  const [run, setRun] = useState(() => params.run ?? resume(part, onBoarding, openAnswers));
  const hasToken = useRef(hasFinished(part, onBoarding, openAnswers));
  const isGone = useRef(false);
  const { index, answers } = run;
  useEffect(() => {
    const pause = setTimeout(() => keepAnswers({ typeId: part.id, index, answers, hasToken: hasToken.current }), 300);
    return () => clearTimeout(pause);
  }, [keepAnswers, part.id, index, answers]);
  const course = { name: part.name, questions: part.children };
  const shown = course.questions[run.index];
  const activities = context?.activities ?? [];

  const finish = () => {
    const isFirst = !hasToken.current;
    hasToken.current = true;
    if (context)
      store.updateKelvoContext((draft) => {
        noteChoices(draft, part, run);
        if (isFirst) awardTokens(draft);
      });
    keepAnswers({ typeId: part.id, index, answers, hasToken: true });
    navigation.navigate(Screens.KELVO_REWARD_POINT_SCREEN, {
      kelvoTypeData: part,
      contentfulData: params.contentfulData,
    });
  };

  /** After an activity: what was chosen there is noted already. */
  const goOn = () => {
    if (shown) act({ kind: 'saveProgress', marker: shown.id, answered: [] }, run);
    if (run.index >= course.questions.length - 1) finish();
    else setRun((now) => ({ ...withoutSheets(now), index: now.index + 1 }));
  };

  const openActivity = (kind: 'schedule' | 'checkIn', question: KelvoQuestion, selectedActivity: string) => {
    const activity = {
      ...{ kelvoTypeData: part, selectedActivity },
      updateCurrentIndex: goOn,
      removeActivityFromAnswers: () => setRun((now) => ({ ...now, answers: { ...now.answers, [question.id]: [] } })),
    };
    if (kind === 'schedule') navigation.navigate(Screens.KELVO_SCHEDULE_ACTIVITY, activity);
    else navigation.navigate(Screens.KELVO_CHECK_IN_ACTIVITY, { ...activity, refScreen: 'kelvoOnBoarding' });
  };

  const share = async ({ question, button }: Extract<Effect, { kind: 'share' }>) => {
    try {
      await shareText({
        title: 'Taking a pledge',
        message: 'I am making pledge to live by my values',
        dialogTitle: 'Share Pledge',
      });
      take(pass(course, withoutSheets(run), question, button));
    } catch (error) {
      AlertUtil.showErrorMessage(error as Error);
    }
  };

  const act = (effect: Effect, next: Run) => {
    switch (effect.kind) {
      case 'saveElements':
        return store.saveProfileElements(effect.elements);
      case 'saveProgress':
        if (onBoarding)
          store.updateKelvoOnBoardingContext({
            kelvoOnBoardingContext: (draft) => noteProgress(draft, part, effect.marker, effect.answered),
          });
        return;
      case 'saveChoice':
        if (context) store.updateKelvoContext((draft) => noteChoice(draft, part, run.index, effect.options));
        return;
      case 'schedule':
      case 'checkIn':
        return openActivity(effect.kind, effect.question, effect.activity);
      case 'share':
        return void share(effect);
      case 'next':
        isGone.current = true;
        return navigation.replace(Screens.KELVO_QUESTIONS_SCREEN, { ...params, run: next });
      case 'finish':
        return finish();
    }
  };

  function take({ run: next, effects }: Step) {
    // The next question comes on a screen of its own, and this one stays as it is until then.
    setRun(effects.some(({ kind }) => kind === 'next') ? withoutSheets(run) : next);
    for (const effect of effects) act(effect, next);
  }

  const typed = (keys: string[]) =>
    course.questions
      .flatMap(({ kelvoMetaData }) => kelvoMetaData.children ?? [])
      .filter(({ kelvoMetaData }) => keys.includes(kelvoMetaData.profileElement?.key ?? ''))
      .flatMap((question) => answersTo(run.answers, question).map(String));

  const asking: Asking = {
    ...{ course, run, activities },
    statements: useStatements(shown, typed),
    onAnswer: (question, value) => setRun((now) => ({ ...now, answers: answer(now.answers, question, value) })),
    onType: (question, text) => setRun((now) => ({ ...now, answers: type(now.answers, question, text) })),
    onPress(question, button) {
      if (isGone.current) return;
      const hasBegunActivity = activities.some(({ schedule, checkIns }) => schedule || checkIns?.length);
      take(press(course, run, question, button, { hasBegunActivity }));
    },
  };
  return { asking, closeSheets: () => setRun(withoutSheets) };
}
