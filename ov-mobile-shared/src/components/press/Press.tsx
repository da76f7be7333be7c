import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export type PressProps = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle>; testId?: string };

/** Whatever can be pressed: a button, unless it says what else it is. */
export function Press({ style, testId, ...rest }: PressProps) {
  return (
    <Pressable role="button" testID={testId} {...rest} style={({ pressed }) => [style, pressed && { opacity: 0.8 }]} />
  );
}
