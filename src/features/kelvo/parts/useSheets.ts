import { useRef, useState } from 'react';

/** The sheets of a page, one at a time: the next one opens when the one before has gone. */
export function useSheets<Name extends string>(first?: Name) {
  const [open, setOpen] = useState(first);
  const standing = useRef(first);
  const isClosing = useRef(false);
  const next = useRef<Name>(undefined);

  const leaveFor = (name?: Name) => {
    next.current = name;
    isClosing.current = true;
    setOpen(undefined);
  };
  const show = (name: Name) => {
    if (standing.current === name && !isClosing.current) return;
    if (standing.current) return leaveFor(name);
    standing.current = name;
    isClosing.current = false;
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
