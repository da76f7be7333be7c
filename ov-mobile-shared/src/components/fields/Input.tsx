import { type ComponentRef, type Ref, useContext } from 'react';
import { TextInput as PlatformInput, type TextInputProps } from 'react-native';
import { colors } from '../../styles/colors';
import '../../styles/fonts';
import { scaled, TextScale } from '../text/Text';

export type InputHandle = ComponentRef<typeof PlatformInput>;

/** The platform's text input, in the app's colours and as large as its other texts. */
export function Input({ style, ...rest }: TextInputProps & { ref?: Ref<InputHandle> }) {
  const scale = useContext(TextScale);
  return (
    <PlatformInput
      placeholderTextColor={colors.lowContrast}
      selectionColor={colors.mainBlue}
      {...rest}
      style={scaled(style, scale)}
    />
  );
}
