import { useState } from 'react';
import { Pressable, StyleSheet, type TextInputProps, View } from 'react-native';
import { typedNumber } from '../../services/phoneNumbers';
import { accents, colors } from '../../styles/colors';
import { mediaTexts } from '../../styles/text';
import { type Glyph, glyph, type IconType } from '../icon/glyphs';
import { Icon } from '../icon/Icon';
import { useTold } from '../text/useTold';
import type { InputHandle } from './Input';

export type { InputHandle };

/** The screen owns the text and says whether it is wrong; the field knows by itself whether it has the focus. */
export type FieldProps = {
  value?: string;
  changeText?: (text: string) => void;
  /** The field was left. */
  blur?: () => void;
  submitEditing?: () => void;
  returnKeyType?: 'next' | 'send' | 'done' | 'search';
  keyboardType?: 'default' | 'email-address' | 'numeric' | 'phone-pad';
  editable?: boolean;
  maxLength?: number;
  /** null and undefined: not checked yet. */
  hasError?: boolean | null;
  labelText: string;
  labelErrorText?: string;
  clearText?: () => void;
  /** It can be cleared without being filled in: what was typed has led to something. */
  canClear?: boolean;
  getRef?: (input: InputHandle | null) => void;
  testId?: string;
} & (Glyph<'inputIconName', 'inputIconType'> | { inputIconName?: undefined; inputIconType?: undefined });

/** What a field's label shows, and what the field is called: its label, and then what is wrong with the text. */
export function wordsOf({ labelText, labelErrorText, hasError }: FieldProps) {
  const error = hasError ? labelErrorText : undefined;
  return { shown: error ?? labelText, name: error ? `${labelText}, ${error}` : labelText };
}

/** Whether a text input has the focus, and what the input gets so that this is known. */
export function useFocus(onLeft?: () => void) {
  const [hasFocus, setHasFocus] = useState(false);
  const onBlur = () => {
    setHasFocus(false);
    onLeft?.();
  };
  return { hasFocus, reports: { onFocus: () => setHasFocus(true), onBlur } };
}

/** For the box around a label: the field has its name already, but what is wrong with the text is told. */
export function useLabel(error: string | false | null | undefined) {
  useTold(error || undefined);
  return { 'aria-hidden': !error, 'aria-live': 'polite' } as const;
}

const FILL_IN = { 'email-address': 'email', 'phone-pad': 'tel' } as const;

export function inputProps(field: FieldProps): TextInputProps {
  const { keyboardType, changeText } = field;
  const kind = keyboardType === 'email-address' || keyboardType === 'phone-pad' ? keyboardType : undefined;
  return {
    value: field.value,
    onChangeText: keyboardType === 'phone-pad' ? (text) => changeText?.(typedNumber(text)) : changeText,
    onSubmitEditing: field.submitEditing,
    returnKeyType: field.returnKeyType,
    keyboardType,
    autoComplete: kind && FILL_IN[kind],
    autoCapitalize: kind && 'none',
    editable: field.editable,
    maxLength: field.maxLength,
    testID: field.testId,
    'aria-label': wordsOf(field).name,
  };
}

/** At the right end of the field: what clears it while it is being filled in, else the sign of what belongs in it. */
export function FieldIcon(props: FieldProps & { hasFocus: boolean }) {
  const { hasFocus, canClear, clearText, inputIconName, inputIconType } = props;
  if (clearText && (hasFocus || canClear)) return <ClearButton onPress={clearText} />;
  if (!inputIconName) return null;
  return (
    <View pointerEvents="none" style={styles.icon}>
      <Icon {...glyph(inputIconName, inputIconType as IconType)} size={22} color="neutral50Icon" />
    </View>
  );
}

export function ClearButton({ onPress }: { onPress: () => void }) {
  return (
    <Pressable
      role="button"
      aria-label="Clear"
      onPress={onPress}
      // The field must keep the focus: without it this button is gone before the press ends.
      tabIndex={-1}
      {...{ onMouseDown: (event: Event) => event.preventDefault() }}
      style={styles.icon}
    >
      <Icon type="AntDesign" name="closecircleo" size={22} color="neutral100Icon" />
    </Pressable>
  );
}

export const styles = StyleSheet.create({
  card: {
    width: '100%',
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: accents.controlEdge,
    backgroundColor: colors.white,
  },
  focused: { borderColor: colors.mainBlue, boxShadow: `0 0 0 1px ${colors.mainBlue}` },
  wrong: { borderColor: colors.errorText },
  fixed: { borderColor: colors.highContrastBG, backgroundColor: colors.highContrastBG },
  input: {
    ...mediaTexts.manropeRegular,
    ...mediaTexts.inputText,
    minHeight: 30,
    padding: 0,
    color: colors.highContrast,
  },
  icon: { alignSelf: 'stretch', minWidth: 54, alignItems: 'center', justifyContent: 'center' },
});
