import { type AccessibilityActionEvent, type KeyDownEvent, Platform, type ViewProps } from 'react-native';

type Adjustable = {
  /** What is set here, in words. */
  label: string;
  /** The value in words. */
  text: string;
  min: number;
  max: number;
  value: number;
  /** Nobody has chosen yet: the first step chooses the value that shows. */
  isUntouched?: boolean;
  /** How far a step goes. */
  step?: number;
  onChange: (value: number) => void;
};

const keys: Record<string, number> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageUp: 5,
  PageDown: -5,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

/** Lets keys, and a screen reader's swipes up and down, step through the values of a control. */
export function adjustable({ label, text, min, max, value, isUntouched, step = 1, onChange }: Adjustable): ViewProps {
  const go = (steps: number) => {
    const next = Math.min(max, Math.max(min, value + steps * step));
    if (isUntouched) onChange(Number.isFinite(steps) ? value : next);
    else if (next !== value) onChange(next);
  };
  return {
    accessible: true,
    tabIndex: 0,
    // VoiceOver's swipes up and down need this one: iOS doesn't know "slider".
    ...(Platform.OS === 'web' ? { role: 'slider' } : { accessibilityRole: 'adjustable' }),
    'aria-label': label,
    'aria-valuemin': min,
    'aria-valuemax': max,
    'aria-valuenow': value,
    'aria-valuetext': text,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      go(nativeEvent.actionName === 'increment' ? 1 : -1),
    onKeyDown: (event: KeyDownEvent) => {
      const steps = keys[event.nativeEvent.key];
      if (!steps) return;
      event.preventDefault(); // the page would scroll
      go(steps);
    },
  };
}
