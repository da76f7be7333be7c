import { type ComponentRef, type Ref, useContext, useId } from 'react';
import { Platform, TextInput as PlatformInput, type TextInputProps, type TextStyle, View } from 'react-native';
import { colors } from '../../styles/colors';
import '../../styles/fonts';
import { scaled, TextScale } from '../text/Text';

export type InputHandle = ComponentRef<typeof PlatformInput>;

/** The platform's text input, in the app's colours and as large as its other texts. */
export function Input({ style, ...rest }: TextInputProps & { ref?: Ref<InputHandle> }) {
  const scale = Math.min(useContext(TextScale), rest.maxFontSizeMultiplier || Number.POSITIVE_INFINITY);
  const id = useId();
  const input = (
    <PlatformInput
      placeholderTextColor={colors.lowContrast}
      selectionColor={colors.mainBlue}
      accessibilityLabelledBy={Platform.OS === 'android' && rest.value ? id : undefined}
      {...rest}
      style={scaled([Platform.OS === 'web' && inBrowser, style], scale)}
    />
  );
  if (Platform.OS !== 'android') return input;
  return (
    <>
      <View nativeID={id} aria-label={rest['aria-label']} style={nameOnly} />
      {input}
    </>
  );
}

/**
 * TalkBack leaves out the `aria-label` of a field that is filled in, and asks for another view that names it. That one
 * takes no room: TalkBack doesn't stop at it.
 */
const nameOnly = { position: 'absolute', width: 0, height: 0 } as const;

/** As on a phone: as high as its text, and without a frame of its own while it has the focus. */
const inBrowser = { fieldSizing: 'content', outlineStyle: 'none' } as unknown as TextStyle;
