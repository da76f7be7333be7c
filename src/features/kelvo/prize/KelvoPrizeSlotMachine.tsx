import { PrizeDraw } from 'ov-mobile-shared/src/components/prize/PrizeDraw';
import { usePrizeDraw } from 'ov-mobile-shared/src/components/prize/usePrizeDraw';
import { useRef, useState } from 'react';
import { useSaveReward } from '../../../flows/reward';
import { ask } from '../../../services/ask';
import { ConversationService } from '../../../services/ConversationService';
import { useTask } from '../../../services/useTask';
import { connectKelvo } from '../../../store/kelvo/connector';

const useStore = connectKelvo(({ kelvo }) => ({ tokens: kelvo.kelvoContext?.tokens ?? 0 }));

/** Draws a prize for five tokens, once for as long as its owner is there, and puts it to the member's account. */
export function useKelvoPrize() {
  const { tokens, fetchKelvoContext } = useStore();
  const [before] = useState(tokens);
  const save = useSaveReward({ type: 'KELVO', reference: 'KELVO' });
  const isOwed = useRef(false);
  const { busyWith, run } = useTask();
  const draw = usePrizeDraw(() => void run(keep));

  async function keep() {
    if (draw.prize.luckyNumber === 0) return;
    isOwed.current = !(await save(draw.prize));
    // The back end takes the tokens, also when its answer got lost.
    fetchKelvoContext();
  }
  /** Tries once more to save a prize that was not: its tokens are still there. */
  const leave = (then: () => void) =>
    void run(async () => {
      const now = isOwed.current ? await ask(() => ConversationService.getKelvoContext()) : undefined;
      if (now && now.tokens >= before) await keep();
      then();
    });
  return { draw, leave, isSaving: !!busyWith };
}

export const KelvoPrizeSlotMachine = (draw: ReturnType<typeof usePrizeDraw> & { gift?: boolean }) => (
  <PrizeDraw {...draw} title="Let’s see your prize" text={'You’re doing great! \nHere is your prize.'} />
);
