import { StyleSheet } from 'react-native';
import { type Color, colorOf, colors } from '../../styles/colors';
import { mediaTexts } from '../../styles/text';
import { styles as field, useFocus } from './field';
import { Input, type InputHandle } from './Input';

type CommonTextAreaProps = {
  value?: string;
  onChangeText?: (text: string) => void;
  borderColor?: Color;
  placeHolderText?: string;
  placeholderText?: string;
  placeHolderTextColor?: Color;
  placeholderTextColor?: Color;
  isMultiline?: boolean;
  multiline?: boolean;
  numberOfLines?: number;
  autoFocus?: boolean;
  /** For a sentence or two. */
  isLow?: boolean;
  getRef?: (input: InputHandle | null) => void;
  /** What belongs in it, for those who can't see what stands around it. Without it the placeholder is read. */
  label?: string;
  testId?: string;
};

/** Free text: as high as the text, within bounds. Some properties go by two names. */
export function CommonTextArea(props: CommonTextAreaProps) {
  const { hasFocus, reports } = useFocus();
  const placeholder = props.placeHolderText ?? props.placeholderText;
  return (
    <Input
      ref={props.getRef}
      value={props.value}
      onChangeText={props.onChangeText}
      multiline={props.isMultiline ?? props.multiline}
      numberOfLines={props.numberOfLines}
      autoFocus={props.autoFocus}
      testID={props.testId}
      placeholder={placeholder}
      placeholderTextColor={colorOf(props.placeHolderTextColor ?? props.placeholderTextColor ?? 'lowContrast')}
      {...reports}
      aria-label={props.label ?? placeholder}
      style={[
        styles.area,
        { borderColor: colorOf(props.borderColor ?? 'controlEdge') },
        props.isLow && styles.low,
        hasFocus && field.focused,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  area: {
    ...mediaTexts.manropeRegular,
    ...mediaTexts.inputText,
    width: '100%',
    minHeight: 120,
    maxHeight: 160,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    color: colors.highContrast,
    backgroundColor: colors.white,
    textAlignVertical: 'top',
  },
  low: { minHeight: 76, paddingVertical: 12 },
});
