import { PrizeDraw } from 'ov-mobile-shared/src/components/prize/PrizeDraw';
import { usePrizeDraw } from 'ov-mobile-shared/src/components/prize/usePrizeDraw';
import { useSaveReward } from '../../../flows/reward';
import { connectKelvo } from '../../../store/kelvo/connector';

const useStore = connectKelvo(() => ({}));

/** Draws a prize for five tokens, once for as long as its owner is there, and puts it to the member's account. */
export function useKelvoPrize() {
  const { fetchKelvoContext } = useStore();
  const save = useSaveReward({ type: 'KELVO', reference: 'KELVO' });
  return usePrizeDraw(async (prize) => {
    if (prize.luckyNumber === 0) return;
    await save(prize);
    // The back end takes the tokens, also when its answer got lost.
    fetchKelvoContext();
  });
}

export const KelvoPrizeSlotMachine = (draw: ReturnType<typeof useKelvoPrize> & { gift?: boolean }) => (
  <PrizeDraw {...draw} title="Let’s see your prize" text={'You’re doing great! \nHere is your prize.'} />
);
