import { useRef, useState } from 'react';

/**
 * The sheets of a screen, of which one shows at a time: another one opens once the one before has left the screen.
 *
 *     const { open, close, sheet } = useSheets<'filter' | 'details'>();
 *     return <BottomSheet {...sheet('filter')} …/>;
 */
export function useSheets<Name extends string>() {
  const [shown, setShown] = useState<Name>();
  const next = useRef<Name>(undefined);
  const close = () => setShown(undefined);
  const onGone = () => {
    if (next.current) setShown(next.current); // else another one may have been opened meanwhile
    next.current = undefined;
  };
  return {
    open(name: Name) {
      // Also long after the press that leads here: what shows by then counts.
      setShown((now) => {
        if (now === undefined || now === name) return name;
        next.current = name;
        return undefined;
      });
    },
    close,
    sheet: (name: Name) => ({ isOpen: shown === name, onClosed: close, onGone }),
  };
}
