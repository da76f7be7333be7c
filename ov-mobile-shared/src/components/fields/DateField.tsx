import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatTime } from '../../services/times';
import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';
import { styles as field, useFocus } from './field';
import { PlatformDatePicker } from './PlatformDatePicker';

type DateFieldProps = {
  /** `focus` opens the picker. */
  ref?: Ref<{ focus(): void }>;
  labelText: string;
  hasIcon?: boolean;
  /** How the date is written. */
  format?: string;
  /** Stands in place of the label while the date has to be put right. */
  error?: string;
  /** Shows while nothing is chosen. */
  placeholder?: string;
  /** "YYYY-MM-DD", or empty. */
  value: string;
  onChange: (value: string) => void;
  /** A computer's return key. */
  submitEditing?: () => void;
};

/** A date that has been, such as somebody's birth: up to the day on which the field appeared. */
export function DateField({
  ref,
  labelText,
  hasIcon = false,
  format = 'MMM D, YYYY',
  error,
  placeholder,
  value,
  onChange,
  submitEditing,
}: DateFieldProps) {
  const [today] = useState(() => formatTime(new Date(), 'YYYY-MM-DD'));
  const { hasFocus, reports } = useFocus();
  const text = formatTime(value, format);
  const shown = text || placeholder || (hasFocus ? ' ' : '');
  return (
    <View style={[field.card, hasFocus && field.focused]}>
      <View aria-hidden style={styles.shown}>
        <Text
          face={shown ? 'manropeBold' : 'manropeRegular'}
          size="inputLabel"
          color={hasFocus ? 'primaryText' : error ? 'errorText' : shown ? 'highContrast' : 'lowContrast'}
        >
          {error ?? labelText}
        </Text>
        {!!shown && (
          <Text size="inputText" color={text ? 'highContrast' : 'lowContrast'}>
            {shown}
          </Text>
        )}
      </View>
      {hasIcon && (
        <View style={field.icon}>
          <Icon name="calendar" size={22} color="neutral50Icon" />
        </View>
      )}
      <PlatformDatePicker
        ref={ref}
        name={error ? `${labelText}, ${error}` : labelText}
        text={text}
        value={value}
        latest={today}
        onChange={onChange}
        {...reports}
        submitEditing={submitEditing}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  shown: { flex: 1, paddingHorizontal: 16, paddingVertical: 6, pointerEvents: 'none' },
});
