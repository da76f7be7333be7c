import { useEffect, useState } from 'react';

/** Whether something has gone on for longer than members should wait without a way out. */
export function useOverdue(goesOn: boolean, patience = 3000): boolean {
  const [isOverdue, setOverdue] = useState(false);
  useEffect(() => {
    if (!goesOn) return;
    const timer = setTimeout(() => setOverdue(true), patience);
    return () => {
      clearTimeout(timer);
      setOverdue(false);
    };
  }, [goesOn, patience]);
  return isOverdue;
}
