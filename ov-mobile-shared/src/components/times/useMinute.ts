import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

const MINUTE = 60_000;

/** The time, told anew at every full minute and on the way back from the background. */
export function useMinute(): number {
  const [now, setNow] = useState(() => Date.now());
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const follow = () => {
      clearTimeout(timer);
      setNow(Date.now());
      timer = setTimeout(follow, MINUTE - (Date.now() % MINUTE) + 1);
    };
    follow();
    const app = AppState.addEventListener('change', follow); // timers stand still in the background
    return () => {
      clearTimeout(timer);
      app.remove();
    };
  }, []);
  return now;
}
