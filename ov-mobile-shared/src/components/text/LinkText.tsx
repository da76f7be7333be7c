import { Platform } from 'react-native';
import { Text, type TextProps } from './Text';

type LinkTextProps = TextProps & { onPress: () => void };

/** A link in the middle of a text. Not everybody can tell it by its colour. */
export function LinkText({ onPress, style, ...rest }: LinkTextProps) {
  const look = [{ textDecorationLine: 'underline' as const }, style];
  return <Text role="link" color="primaryText" {...focusable(onPress)} {...rest} style={look} onPress={onPress} />;
}

/** Browsers let the keyboard reach only links that have an address of their own. */
const focusable = (onPress: () => void) =>
  Platform.OS === 'web' && {
    tabIndex: 0,
    onKeyDown: ({ key }: { key: string }) => key === 'Enter' && onPress(),
  };
