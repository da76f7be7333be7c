import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { Text, type TextProps } from '../text/Text';

type CountdownProps = Omit<TextProps, 'children'> & {
  /** The moment it runs to, in milliseconds since 1970. */
  until: number;
  /** The words for the whole seconds that are left; -1 says that the moment is past. */
  text: (seconds: number) => string;
  /** Told once. */
  onEnd?: () => void;
};

const secondsTo = (moment: number) => {
  const left = moment - Date.now();
  return left > 0 ? Math.floor(left / 1000) : -1;
};

/** A text that follows the clock, also after a time in the background. It alone is drawn anew each second. */
export function Countdown({ until, text, onEnd, ...look }: CountdownProps) {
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
  return (
    <Text role="timer" {...look}>
      {text(seconds)}
    </Text>
  );
}
