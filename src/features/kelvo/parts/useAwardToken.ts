import { useRef } from 'react';
import type { Outcome } from '../../../services/outcome';
import { awardTokens } from '../../../store/kelvo/awardTokens';
import { connectKelvo } from '../../../store/kelvo/connector';
import { useCatchUp } from './useCatchUp';

const useStore = connectKelvo(() => ({}));

/**
 * Gives a function that adds a token and tells whether the member has it; they learn why not. It is added to the newest
 * record: an older one would take away what the back end has noted since. Without an answer it is kept here, and goes out
 * later. However often it is called, there is one.
 */
export function useAwardToken() {
  const { fetchKelvoContext, updateKelvoContext, oweTokens } = useStore();
  const catchUp = useCatchUp();
  const state = useRef<'new' | 'refused' | 'given'>('new');
  return async () => {
    if (state.current === 'given') return true;
    const isCaughtUp = state.current === 'refused' || (await catchUp());
    if (isCaughtUp && (await new Promise<Outcome>(fetchKelvoContext)).kind === 'done') {
      const { kind } = await new Promise<Outcome>((onEnd) => updateKelvoContext(awardTokens, onEnd));
      // What was refused must not look as if it were saved.
      if (kind === 'refused') fetchKelvoContext();
      state.current = kind === 'refused' ? 'refused' : 'given';
    } else {
      oweTokens(1);
      state.current = 'given';
    }
    return state.current === 'given';
  };
}
