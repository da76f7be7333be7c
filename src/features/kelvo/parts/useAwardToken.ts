import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useRef } from 'react';
import type { Outcome } from '../../../services/outcome';
import { connectKelvo } from '../../../store/kelvo/connector';
import { awardToken } from '../engine/records';

const useStore = connectKelvo(() => ({}));

/**
 * Gives a function that adds a token and tells whether it was saved; the member learns why not. It is added to the newest
 * record: an older one would take away what the back end has noted since. However often it is called, there is one.
 */
export function useAwardToken() {
  const { fetchKelvoContext, updateKelvoContext } = useStore();
  const isAwarded = useRef(false);
  return async () => {
    if (isAwarded.current) return true;
    const fresh = await new Promise(fetchKelvoContext);
    if (fresh.kind !== 'done') {
      AlertUtil.showErrorMessage(fresh.message);
      return false;
    }
    const saved = await new Promise<Outcome>((onEnd) => updateKelvoContext(awardToken, onEnd));
    // What was not saved must not look as if it were.
    if (saved.kind !== 'done') fetchKelvoContext();
    isAwarded.current = saved.kind === 'done';
    return isAwarded.current;
  };
}
