import { Picker } from '@react-native-picker/picker';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { BottomSheet } from '../sheet/BottomSheet';
import type { PlatformPickerProps } from './PlatformPicker';

/** The wheel of iOS is too high for a form: it comes up in a sheet. */
export function PlatformPicker({ name, entries, value, enabled, onChange, style }: PlatformPickerProps) {
  const [open, setOpen] = useState(false);
  const [turnedTo, setTurnedTo] = useState(value);
  const start = () => {
    setTurnedTo(value);
    setOpen(true);
  };
  const finish = () => {
    setOpen(false);
    if (turnedTo !== value) onChange(turnedTo);
  };
  return (
    <View style={style}>
      <Pressable
        role="combobox"
        aria-label={name}
        accessibilityValue={{ text: entries.find((entry) => entry.value === value)?.label }}
        disabled={!enabled}
        onPress={start}
        style={{ flex: 1 }}
      />
      <BottomSheet
        isOpen={open}
        onClosed={() => setOpen(false)}
        title={name}
        footer={<PrimaryButton text="Done" onPress={finish} />}
      >
        <Picker accessibilityLabel={name} selectedValue={turnedTo} onValueChange={setTurnedTo}>
          {entries.map((entry) => (
            <Picker.Item key={entry.value} {...entry} />
          ))}
        </Picker>
      </BottomSheet>
    </View>
  );
}
