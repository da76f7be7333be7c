import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

const MINUTE = 60_000;

/** The time, read anew each minute and when the app comes back: for texts that tell how long ago something was. */
export function useNow(): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const read = () => setNow(Date.now());
    const timer = setInterval(read, MINUTE);
    const app = AppState.addEventListener('change', read);
    return () => {
      clearInterval(timer);
      app.remove();
    };
  }, []);
  return now;
}
