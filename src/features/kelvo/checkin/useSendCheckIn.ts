import type { Answered } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useRef } from 'react';
import { ask } from '../../../services/ask';
import { ConversationService } from '../../../services/ConversationService';
import { connectKelvo } from '../../../store/kelvo/connector';
import { type Activity, findActivity } from '../parts/ActivityTile';
import { useCatchUp } from '../parts/useCatchUp';

const useStore = connectKelvo(() => ({}));

/**
 * Gives a function that sends a check-in and tells whether the back end has it; the member learns why not. One whose answer
 * was lost is looked for before it is sent again.
 */
export function useSendCheckIn({ activity, checkIns }: Activity) {
  const { fetchKelvoContext } = useStore();
  const catchUp = useCatchUp();
  /** How many check-ins there were before the one that got no answer. */
  const before = useRef<number>(undefined);

  const hasArrived = async (count: number) => {
    const context = await ask(() => ConversationService.getKelvoContext());
    return context && (findActivity(context.activities, activity.name)?.checkIns?.length ?? 0) > count;
  };
  const send = async (questionAnswers: Answered[]) => {
    const reply = await ask(
      () => ConversationService.checkInActivity({ activity, checkIn: { questionAnswers } }),
      ({ kind, message }) => {
        AlertUtil.showErrorMessage(message);
        before.current = kind === 'noAnswer' ? (checkIns?.length ?? 0) : undefined;
      },
    );
    return !!reply;
  };
  return async (questionAnswers: Answered[]): Promise<boolean> => {
    if (!(await catchUp())) return false;
    const arrived = before.current === undefined ? false : await hasArrived(before.current);
    if (arrived === undefined) return false;
    if (!arrived && !(await send(questionAnswers))) return false;
    fetchKelvoContext();
    return true;
  };
}
