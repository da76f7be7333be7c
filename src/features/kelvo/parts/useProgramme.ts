import { useEffect, useEffectEvent } from 'react';
import { connectKelvo } from '../../../store/kelvo/connector';

const useContext = connectKelvo(({ kelvo }) => ({
  context: kelvo.kelvoContext,
  hasFailed: !kelvo.isLoading && kelvo.failed.kelvoContext !== undefined,
}));

/** The member's programme, for pages that show nothing without it: it is asked for where it is missing. */
export function useProgramme() {
  const { context, hasFailed, fetchKelvoContext, updateKelvoContext } = useContext();
  const load = useEffectEvent(() => {
    if (!context) fetchKelvoContext();
  });
  useEffect(() => load(), []);
  return {
    context,
    /** For `Page`. */
    status: context ? undefined : hasFailed ? ('failed' as const) : ('loading' as const),
    loadAgain: () => fetchKelvoContext(),
    updateKelvoContext,
  };
}
