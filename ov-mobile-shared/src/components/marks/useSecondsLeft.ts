import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

const secondsTo = (moment: number) => {
  const left = moment - Date.now();
  return left > 0 ? Math.floor(left / 1000) : -1;
};

/** The whole seconds that are left until a moment, also after a time in the background; -1 once it is past. */
export function useSecondsLeft(until: number, onEnd?: () => void): number {
  const [seconds, setSeconds] = useState(() => secondsTo(until));
  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const follow = () => {
      if (isOver) return;
      clearTimeout(timer);
      const left = secondsTo(until);
      setSeconds(left);
      isOver = left < 0;
      if (isOver) end();
      else timer = setTimeout(follow, until - Date.now() - left * 1000 + Math.min(left, 1)); // 59.999 s are 59
    };
    follow();
    const app = AppState.addEventListener('change', follow); // timers stand still in the background
    return () => {
      clearTimeout(timer);
      app.remove();
    };
  }, [until]);
  return seconds;
}
