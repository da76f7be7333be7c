import { Picker } from '@react-native-picker/picker';
import type { StyleProp, TextStyle } from 'react-native';

export type PlatformPickerProps = {
  /** What is chosen here, in words. */
  name: string;
  entries: readonly { value: string; label: string }[];
  value: string;
  enabled: boolean;
  onChange: (value: string) => void;
  onFocus: () => void;
  onBlur: () => void;
  style: StyleProp<TextStyle>;
};

/** Android's drop-down list. */
export function PlatformPicker({ name, entries, value, enabled, onChange, style, ...focus }: PlatformPickerProps) {
  return (
    <Picker
      accessibilityLabel={name}
      mode="dropdown"
      selectedValue={value}
      enabled={enabled}
      // It also reports the entry it starts with.
      onValueChange={(picked) => picked !== value && onChange(picked)}
      style={style}
      {...focus}
    >
      {entries.map((entry) => (
        <Picker.Item key={entry.value} {...entry} />
      ))}
    </Picker>
  );
}
