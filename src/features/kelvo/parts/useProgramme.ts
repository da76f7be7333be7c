import { useEffect, useEffectEvent } from 'react';
import { connectKelvo } from '../../../store/kelvo/connector';

const useContext = connectKelvo(({ kelvo }) => ({
  context: kelvo.kelvoContext,
  /** That there is none yet is an answer too. */
  isKnown: !!kelvo.kelvoContext || kelvo.failed.kelvoContext === false,
  hasFailed: !kelvo.isLoading && kelvo.failed.kelvoContext,
}));

/** The member's programme, for pages that wait for it: it is asked for where it is missing. */
export function useProgramme() {
  const { context, isKnown, hasFailed, fetchKelvoContext, updateKelvoContext } = useContext();
  const load = useEffectEvent(() => {
    if (!context) fetchKelvoContext();
  });
  useEffect(() => load(), []);
  return {
    context,
    /** For `Page`. */
    status: isKnown ? undefined : hasFailed ? ('failed' as const) : ('loading' as const),
    loadAgain: () => fetchKelvoContext(),
    updateKelvoContext,
  };
}
