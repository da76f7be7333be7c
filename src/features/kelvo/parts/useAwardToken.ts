import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useRef } from 'react';
import type { Outcome } from '../../../services/outcome';
import { connectKelvo } from '../../../store/kelvo/connector';
import { awardToken } from '../engine/records';
import { useCatchUp } from './useCatchUp';

const useStore = connectKelvo(() => ({}));

/**
 * Gives a function that adds a token and tells whether it was saved; the member learns why not. It is added to the newest
 * record: an older one would take away what the back end has noted since. However often it is called, there is one.
 */
export function useAwardToken() {
  const { fetchKelvoContext, updateKelvoContext } = useStore();
  const catchUp = useCatchUp();
  const state = useRef<'new' | 'refused' | 'added' | 'saved'>('new');
  return async () => {
    if (state.current === 'saved') return true;
    const isAdded = state.current === 'added';
    if (state.current === 'new' && !(await catchUp())) return false;
    const fresh: Outcome = isAdded ? { kind: 'done' } : await new Promise(fetchKelvoContext);
    if (fresh.kind !== 'done') {
      AlertUtil.showErrorMessage(fresh.message);
      return false;
    }
    const saved = await new Promise<Outcome>((onEnd) => updateKelvoContext(isAdded ? () => {} : awardToken, onEnd));
    // What was refused must not look as if it were saved. Without an answer it stays in the record, and may be saved.
    if (saved.kind === 'refused') fetchKelvoContext();
    state.current = { done: 'saved', refused: 'refused', noAnswer: 'added' }[saved.kind] as typeof state.current;
    return saved.kind === 'done';
  };
}
