import { PrizeDraw } from 'ov-mobile-shared/src/components/prize/PrizeDraw';
import { usePrizeDraw } from 'ov-mobile-shared/src/components/prize/usePrizeDraw';
import { useRef } from 'react';
import { useSaveReward } from '../../../flows/reward';
import { useTask } from '../../../services/useTask';
import { connectKelvo } from '../../../store/kelvo/connector';

const useStore = connectKelvo(() => ({}));

/** Draws a prize for five tokens, once for as long as its owner is there, and puts it to the member's account. */
export function useKelvoPrize() {
  const { fetchKelvoContext } = useStore();
  const save = useSaveReward({ type: 'KELVO', reference: 'KELVO' });
  const isOwed = useRef(false);
  const { busyWith, run } = useTask();
  const draw = usePrizeDraw(({ luckyNumber }, revealed) => {
    if (luckyNumber === 0) return;
    const keeping = keep(revealed);
    // Whoever leaves while the reels turn needn't wait.
    void revealed.then(() => run(() => keeping));
  });

  async function keep(revealed?: Promise<void>) {
    isOwed.current = !(await save(draw.prize, revealed));
    // The back end takes the tokens, also when its answer got lost.
    fetchKelvoContext();
  }
  /** Tries once more to save a prize that was not. */
  const leave = (then: () => void) =>
    void run(async () => {
      if (isOwed.current) await keep();
      then();
    });
  return { draw, leave, isSaving: !!busyWith };
}

export const KelvoPrizeSlotMachine = (draw: ReturnType<typeof usePrizeDraw> & { gift?: boolean }) => (
  <PrizeDraw {...draw} title="Let’s see your prize" text={'You’re doing great! \nHere is your prize.'} />
);
