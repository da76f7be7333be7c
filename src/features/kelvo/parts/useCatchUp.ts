import type { Outcome } from '../../../services/outcome';
import { connectKelvo } from '../../../store/kelvo/connector';

const useStore = connectKelvo(({ kelvo }) => ({ isLost: !!kelvo.lost.kelvoContext }));

/**
 * Gives a function that saves what could not be saved before, and tells whether one can go on. It goes before all that the
 * back end notes in the programme itself: the fresh record is fetched after that, and would be without those changes.
 */
export function useCatchUp() {
  const { isLost, updateKelvoContext } = useStore();
  return async () => {
    if (!isLost) return true;
    const { kind } = await new Promise<Outcome>((onEnd) => updateKelvoContext(() => {}, onEnd));
    return kind !== 'noAnswer';
  };
}
