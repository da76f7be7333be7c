import { type ComponentProps, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSeen } from '../motion/useSeen';
import { ProgressRing } from './ProgressRing';

type CountdownRingProps = Omit<ComponentProps<typeof ProgressRing>, 'percent'> & {
  /** How long it takes, in milliseconds. To start anew it needs a new `key`. */
  length: number;
  /** False holds it. It also stands still while nobody can see it. */
  isRunning?: boolean;
  onEnd?: () => void;
};

/** A ring that empties. It alone is drawn anew while it runs. */
export function CountdownRing({ length, isRunning = true, onEnd, ...ring }: CountdownRingProps) {
  const [left, setLeft] = useState(length);
  const rest = useRef(length);
  const runs = useSeen() && isRunning;
  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    if (!runs || rest.current === 0) return;
    const until = Date.now() + rest.current;
    const timer = setInterval(() => {
      rest.current = Math.max(0, until - Date.now());
      setLeft(rest.current);
      if (rest.current > 0) return;
      clearInterval(timer);
      end();
    }, 40);
    return () => clearInterval(timer);
  }, [runs]);
  return <ProgressRing percent={(100 * left) / length} {...ring} />;
}
