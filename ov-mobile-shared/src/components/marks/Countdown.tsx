import { Text, type TextProps } from '../text/Text';
import { useSecondsLeft } from './useSecondsLeft';

type CountdownProps = Omit<TextProps, 'children'> & {
  /** The moment it runs to, in milliseconds since 1970. */
  until: number;
  /** The words for the whole seconds that are left; -1 says that the moment is past. */
  text: (seconds: number) => string;
  /** Told once. */
  onEnd?: () => void;
};

/** A text that follows the clock, also after a time in the background. It alone is drawn anew each second. */
export function Countdown({ until, text, onEnd, ...look }: CountdownProps) {
  const seconds = useSecondsLeft(until, onEnd);
  return (
    <Text role="timer" {...look}>
      {text(seconds)}
    </Text>
  );
}
