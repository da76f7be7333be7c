/*
 * Opens the weekly check-in or the progress report, fetching the records first where the store
 * lacks them. A press notes the wanted screen in state and starts the fetch; its outcome marks
 * that screen as ready or clears it. An effect then sees the mark and navigates. While a screen is
 * wanted, further presses on either are ignored.
 */
import { useNavigation } from '@react-navigation/native';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useEffectEvent, useState } from 'react';
import { ask } from '../../../services/ask';
import { ConversationService } from '../../../services/ConversationService';
import type { Outcome } from '../../../services/outcome';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { connectKelvo } from '../../../store/kelvo/connector';
import { currentCheckIn, partsDone } from './goals';

const useWeeks = connectKelvo(({ kelvo }) => ({
  checkIn: kelvo.kelvoSundayCheckIn,
  hasWeeks: kelvo.kelvoSundayCheckInsList.length > 0,
}));

/** Opens this week's check-in, which is made when there is none yet, and the report on the weeks so far. */
export function useWeekly() {
  const navigation = useNavigation<Navigation>();
  const { checkIn, hasWeeks, fetchKelvoSundayCheckin, fetchKelvoSundayCheckinsList } = useWeeks();
  /** The screen that waits for its records: "here" once they have come. */
  const [wanted, setWanted] = useState<{ screen: 'checkIn' | 'report'; isHere?: true }>();

  const openCheckIn = () => navigation.navigate(Screens.SUNDAY_CHECK_IN_HOME_SCREEN);
  const openReport = () => {
    if (hasWeeks) navigation.navigate(Screens.KELVO_PROGRESS_REPORT_SCREEN);
    else AlertUtil.showErrorMessage('No sunday check-in yet');
  };

  const arrived = (outcome: Outcome) => {
    // Navigation is left to the effect: this callback still holds the records from the render of
    // the press, from before the fetch.
    if (outcome.kind === 'done') return setWanted((one) => one && { ...one, isHere: true });
    setWanted(undefined);
    AlertUtil.showErrorMessage(outcome.message);
  };
  // An effect event reads the check-in and the list of the latest render, without making the
  // effect run again when they change.
  const enter = useEffectEvent(() => {
    if (!wanted?.isHere) return;
    // Cleared before the focus test, so that a member who went elsewhere finds both buttons free
    // on coming back.
    setWanted(undefined);
    if (!navigation.isFocused()) return;
    if (wanted.screen === 'report') openReport();
    // One that turns out to be finished brings no second token.
    else if (partsDone(currentCheckIn(checkIn)) !== undefined) openCheckIn();
  });
  useEffect(() => {
    if (wanted?.isHere) enter();
  }, [wanted]);

  return {
    isWaiting: !!wanted,
    async checkInNow() {
      if (wanted) return;
      if (currentCheckIn(checkIn)) return openCheckIn();
      setWanted({ screen: 'checkIn' });
      // Creating comes first, then fetching, since the screen reads the check-in from the store.
      // If creating brings nothing, the wait ends here.
      if (await ask(() => ConversationService.createSundayCheckIn())) fetchKelvoSundayCheckin(undefined, arrived);
      else setWanted(undefined);
    },
    seeProgress() {
      if (wanted) return;
      if (hasWeeks) return openReport();
      setWanted({ screen: 'report' });
      fetchKelvoSundayCheckinsList(arrived);
    },
  };
}
