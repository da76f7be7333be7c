import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useEffectEvent, useState } from 'react';
import { ask } from '../../../services/ask';
import { ConversationService } from '../../../services/ConversationService';
import type { Outcome } from '../../../services/outcome';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { useTask } from '../../../services/useTask';
import { connectKelvo } from '../../../store/kelvo/connector';
import { useAwardToken } from '../parts/useAwardToken';
import { MIND_AND_BODY } from './mindAndBodyQuestions';
import { PROGRESS } from './progressQuestions';
import { startOf } from './weekly';

const useStore = connectKelvo(({ kelvo }) => ({ checkIn: kelvo.kelvoSundayCheckIn }));

const praise = {
  tokenText: 'You have earned 1 token for completing your weekly check-in!',
  tokenSubText:
    'Great work! You can earn more tokens by logging activities throughout the week. Keep the momentum going! ',
};

/** The week that is checked in on: this one, or an earlier one that was left open. */
export function useWeek(navigation: Navigation) {
  const { checkIn, ...store } = useStore();
  const award = useAwardToken();
  const { busyWith, run } = useTask();
  const [wanted, setWanted] = useState<'Progress' | 'Mind & Body' | 'Plan'>();

  // Everywhere else it is this week's that counts.
  const restore = useEffectEvent(() => store.fetchKelvoSundayCheckin());
  useEffect(() => navigation.addListener('beforeRemove', () => restore()), [navigation]);

  const enter = useEffectEvent(() => {
    setWanted(undefined);
    if (!checkIn || !navigation.isFocused()) return;
    if (wanted === 'Plan') return navigation.navigate(Screens.KELVO_PLAN_SUNDAY_CHECKIN_SCREEN);
    const kelvoTypeData = wanted === 'Progress' ? PROGRESS : MIND_AND_BODY;
    const currentIndex = startOf(kelvoTypeData, checkIn);
    navigation.navigate(Screens.KELVO_SUNDAY_CHECK_IN_QUESTIONS_SCREEN, { kelvoTypeData, currentIndex });
  });
  const isHere = !!checkIn;
  useEffect(() => {
    if (wanted && isHere) enter();
  }, [wanted, isHere]);

  /** Makes this week's record, and loads it. */
  const create = async () => {
    const isMade = await ask(() => ConversationService.createSundayCheckIn());
    const outcome = isMade && (await new Promise<Outcome>((onEnd) => store.fetchKelvoSundayCheckin(undefined, onEnd)));
    if (outcome?.kind === 'done') return;
    setWanted(undefined);
    if (outcome) AlertUtil.showErrorMessage(outcome.message);
  };

  return {
    checkIn,
    isLoading: !!wanted && !isHere,
    isFinishing: busyWith === 'finish',
    begin(section: typeof wanted) {
      setWanted(section);
      if (!isHere) void run(create);
    },
    finish: () =>
      void run(async () => {
        const saved = await new Promise<Outcome>((onEnd) =>
          store.updateKelvoSundayCheckin(
            {
              kelvoSundayCheckIn(draft) {
                draft.sundayCheckInStatus = 'COMPLETED';
              },
            },
            onEnd,
          ),
        );
        if (saved.kind !== 'done' || !(await award())) return;
        store.fetchKelvoSundayCheckinsList();
        navigation.replace(Screens.KELVO_REWARD_POINT_SCREEN, {
          kelvoTypeData: { name: 'sundayCheckIn' },
          contentfulData: praise,
        });
      }, 'finish'),
  };
}
