import { StyleSheet, View } from 'react-native';
import { type Color, colors } from '../../styles/colors';
import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';
import { styles as field, useFocus } from './field';
import { PlatformPicker } from './PlatformPicker';

type DropDownInputFieldProps = {
  value?: string;
  /** Comes back with every choice. Without a label it also names the entry that stands for no choice. */
  type?: string;
  onChange?: (value: string, type: string) => void;
  label?: string;
  placeholder?: string;
  editable?: boolean;
  dropDownIconColor?: Color;
} & (
  | { options: readonly string[]; keyValuePair?: false }
  | { options: readonly { name: string; value: string }[]; keyValuePair: true }
);

/** A choice from a long list, made in the platform's own picker. */
export function DropDownInputField(props: DropDownInputFieldProps) {
  const { value = '', type = '', onChange, label, placeholder, editable = true, dropDownIconColor } = props;
  const { hasFocus, reports } = useFocus();
  const entries = [
    { value: '', label: label ? 'None' : type },
    ...(props.keyValuePair
      ? props.options.map((option) => ({ value: option.name, label: option.value }))
      : props.options.map((option) => ({ value: option, label: option }))),
  ];
  const chosen = entries.find((entry) => entry.value === value);
  const hint = !value && placeholder ? placeholder : undefined;
  /** Once something is chosen, nothing else says what it is. */
  const name = value && !label && (placeholder || type);
  return (
    <View>
      {!!label && (
        <Text face="manropeMedium" size="inputLabel" style={styles.label}>
          {label}
        </Text>
      )}
      <View style={[field.card, hasFocus && field.focused]}>
        <View aria-hidden style={styles.shown}>
          <View style={styles.text}>
            {!!name && (
              <Text face="manropeBold" size="inputLabel" color="mediumContrast" numberOfLines={1}>
                {name}
              </Text>
            )}
            <Text
              size={hint ? 'inputLabel' : 'inputText'}
              color={hint ? 'lowContrast' : 'highContrast'}
              numberOfLines={1}
            >
              {hint ?? chosen?.label}
            </Text>
          </View>
          <Icon name="chevron-down" color={dropDownIconColor ?? 'primaryIcon'} />
        </View>
        <PlatformPicker
          name={label || placeholder || type}
          entries={entries}
          value={value}
          enabled={editable}
          onChange={(picked) => onChange?.(picked, type)}
          {...reports}
          style={styles.picker}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 12 },
  shown: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, pointerEvents: 'none' },
  text: { flex: 1 },
  // Lies unseen over the whole card and takes its touches. At 0 a screen reader would leave it out.
  picker: { ...StyleSheet.absoluteFill, height: '100%', opacity: 0.011, color: colors.highContrast },
});
