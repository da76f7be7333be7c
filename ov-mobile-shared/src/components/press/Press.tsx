import type { ComponentRef, Ref } from 'react';
import {
  type KeyDownEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { isUnread } from './secondHalf';

export type PressProps = Omit<PressableProps, 'style'> & {
  ref?: Ref<ComponentRef<typeof View>>;
  style?: StyleProp<ViewStyle>;
  testId?: string;
  /** Of a button that switches something on and off: whether it is on. */
  isOn?: boolean;
  /** It charges, ends or deletes: a finger that was there before it came does nothing yet. */
  isFinal?: boolean;
};

/** Whatever can be pressed: a button, unless it says what else it is. */
export function Press({ style, testId, isOn, isFinal, role = 'button', onPress, ...rest }: PressProps) {
  const isButton = role === 'button' || role === 'link';
  return (
    <Pressable
      role={role}
      testID={testId}
      {...(isOn !== undefined && { [Platform.OS === 'web' ? 'aria-pressed' : 'aria-selected']: isOn })}
      onKeyDown={Platform.OS === 'web' && !isButton ? pressBySpaceBar : undefined}
      onPress={isFinal ? (event) => !isUnread() && onPress?.(event) : onPress}
      {...rest}
      style={({ pressed }) => [style, pressed && { opacity: 0.8 }]}
    />
  );
}

/** Browsers let the space bar press buttons; on boxes, tabs and switches it would scroll the page. */
function pressBySpaceBar(event: KeyDownEvent) {
  if (event.nativeEvent.key !== ' ') return;
  event.preventDefault();
  if ((event.nativeEvent as unknown as KeyboardEvent).repeat) return; // held down, it would switch on and off
  (event.currentTarget as unknown as HTMLElement).click();
}
