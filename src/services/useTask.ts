import { useRef, useState } from 'react';

/** One thing at a time: a second tap does nothing while the first one's work goes on. `busyWith` says what that is for. */
export function useTask() {
  const [busyWith, setBusyWith] = useState<string>();
  const isBusy = useRef(false);
  const run = async (task: () => Promise<unknown>, about = 'all') => {
    if (isBusy.current) return;
    isBusy.current = true;
    setBusyWith(about);
    try {
      await task();
    } finally {
      isBusy.current = false;
      setBusyWith(undefined);
    }
  };
  return { busyWith, run, isRunning: () => isBusy.current };
}
