import { useRef, useState } from 'react';

/** Closing takes less. A sheet that vanished together with its page never tells that it has gone. */
const LONGEST_CLOSING = 1000;

/**
 * The sheets of a page, one at a time: the next one opens when the one before has gone.
 *
 *     const sheets = useSheets<'filter' | 'details'>();
 *     return <BottomSheet {...sheets.of('filter')} …/>;
 */
export function useSheets<Name extends string>(first?: Name) {
  const [open, setOpen] = useState(first);
  const standing = useRef(first);
  const closedAt = useRef<number>(undefined);
  const next = useRef<Name>(undefined);

  const leaveFor = (name?: Name) => {
    next.current = name;
    closedAt.current ??= Date.now();
    setOpen(undefined);
  };
  const show = (name: Name) => {
    const isClosing = closedAt.current !== undefined;
    const hasGone = !standing.current || Date.now() - (closedAt.current ?? Infinity) > LONGEST_CLOSING;
    if (!hasGone) {
      if (isClosing || standing.current !== name) leaveFor(name);
      return;
    }
    standing.current = name;
    closedAt.current = undefined;
    setOpen(name);
  };
  const close = () => leaveFor();
  const goOn = () => {
    const name = next.current;
    next.current = undefined;
    standing.current = undefined;
    if (name) show(name);
  };
  return {
    show,
    close,
    /** For the sheet of this name. */
    of: (name: Name) => ({ isOpen: open === name, onClosed: close, onGone: goOn }),
  };
}

/** What each sheet of `useSheets` gets. */
export type SheetPlace = ReturnType<ReturnType<typeof useSheets>['of']>;
