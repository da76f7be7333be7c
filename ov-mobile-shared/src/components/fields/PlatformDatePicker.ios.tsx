import DateTimePicker from '@react-native-community/datetimepicker';
import { useImperativeHandle, useState } from 'react';
import { Keyboard, Pressable } from 'react-native';
import { formatTime, toDate } from '../../services/times';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { SecondaryButton } from '../buttons/SecondaryButton';
import { BottomSheet } from '../sheet/BottomSheet';
import type { PlatformDatePickerProps } from './PlatformDatePicker';

/** The wheels of iOS, in a sheet. */
export function PlatformDatePicker(props: PlatformDatePickerProps) {
  const { ref, name, text, value, latest, onChange, onFocus, onBlur, style } = props;
  const [isOpen, setIsOpen] = useState(false);
  const [turnedTo, setTurnedTo] = useState(() => toDate(value || latest));
  const open = () => {
    Keyboard.dismiss();
    onFocus();
    setTurnedTo(toDate(value || latest));
    setIsOpen(true);
  };
  const close = () => {
    setIsOpen(false);
    onBlur();
  };
  const confirm = () => {
    close();
    onChange(formatTime(turnedTo, 'YYYY-MM-DD'));
  };
  useImperativeHandle(ref, () => ({ focus: open }));
  return (
    <>
      <Pressable role="button" aria-label={name} accessibilityValue={{ text }} onPress={open} style={style} />
      <BottomSheet
        isOpen={isOpen}
        onClosed={close}
        title={name}
        footer={
          <>
            <PrimaryButton text="Confirm" onPress={confirm} />
            <SecondaryButton text="Cancel" onPress={close} />
          </>
        }
      >
        <DateTimePicker
          accessibilityLabel={name}
          mode="date"
          display="spinner"
          themeVariant="light"
          value={turnedTo}
          maximumDate={toDate(latest)}
          onValueChange={(_, date) => setTurnedTo(date)}
          style={{ alignSelf: 'center' }}
        />
      </BottomSheet>
    </>
  );
}
