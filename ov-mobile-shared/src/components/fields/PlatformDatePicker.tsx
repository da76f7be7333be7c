import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { type Ref, useImperativeHandle } from 'react';
import { Keyboard, Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { formatTime, toDate } from '../../services/times';

export type PlatformDatePickerProps = {
  ref?: Ref<{ focus(): void }>;
  /** What is chosen here, in words. */
  name: string;
  /** What shows of it. */
  text: string;
  /** "YYYY-MM-DD", or empty. So is the last day that can be chosen. */
  value: string;
  latest: string;
  onChange: (value: string) => void;
  onFocus: () => void;
  onBlur: () => void;
  submitEditing?: () => void;
  style: StyleProp<ViewStyle>;
};

/** Android's dialog with a month. It begins with the years, as nobody leafs back to the year of their birth. */
export function PlatformDatePicker(props: PlatformDatePickerProps) {
  const { ref, name, text, value, latest, onChange, onFocus, onBlur, style } = props;
  const open = () => {
    Keyboard.dismiss();
    onFocus();
    DateTimePickerAndroid.open({
      value: value ? toDate(value) : new Date(),
      maximumDate: toDate(latest),
      startOnYearSelection: !value,
      positiveButton: { label: 'Confirm' },
      negativeButton: { label: 'Cancel' },
      onValueChange: (_, date) => {
        onBlur();
        onChange(formatTime(date, 'YYYY-MM-DD'));
      },
      onDismiss: onBlur,
      onError: onBlur,
    });
  };
  useImperativeHandle(ref, () => ({ focus: open }));
  return <Pressable role="button" aria-label={name} accessibilityValue={{ text }} onPress={open} style={style} />;
}
