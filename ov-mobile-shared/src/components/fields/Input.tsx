import { type ComponentRef, type Ref, useContext } from 'react';
import { Platform, TextInput as PlatformInput, type TextInputProps, type TextStyle } from 'react-native';
import { colors } from '../../styles/colors';
import '../../styles/fonts';
import { scaled, TextScale } from '../text/Text';

export type InputHandle = ComponentRef<typeof PlatformInput>;

/** The platform's text input, in the app's colours and as large as its other texts. */
export function Input({ style, ...rest }: TextInputProps & { ref?: Ref<InputHandle> }) {
  const scale = Math.min(useContext(TextScale), rest.maxFontSizeMultiplier || Number.POSITIVE_INFINITY);
  return (
    <PlatformInput
      placeholderTextColor={colors.lowContrast}
      selectionColor={colors.mainBlue}
      {...rest}
      style={scaled([Platform.OS === 'web' && inBrowser, style], scale)}
    />
  );
}

/** As on a phone: as high as its text, and without a frame of its own while it has the focus. */
const inBrowser = { fieldSizing: 'content', outlineStyle: 'none' } as unknown as TextStyle;
