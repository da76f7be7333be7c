import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { FloatingInputField } from '../fields/FloatingInputField';
import { BottomSheet } from './BottomSheet';

export interface DrawerProps {
  isOpen: boolean;
  onClosed: () => void;
  /** The drawer has gone by then: what follows has the screen. */
  onAgreed: () => void;
}

interface AgreementDrawerProps extends DrawerProps {
  /** What the document is called, for those who can't see it. */
  label: string;
  /** The most it takes of the screen's height. */
  maxShare?: number;
  /** What there is to read. */
  children: ReactNode;
}

/** A document to be agreed to by name. The name is kept nowhere. */
export function AgreementDrawer({ onAgreed, children, ...sheet }: AgreementDrawerProps) {
  const [name, setName] = useState('');
  const hasAgreed = useRef(false);

  const agree = () => {
    hasAgreed.current = true;
    sheet.onClosed();
  };
  const goOn = () => {
    if (hasAgreed.current) onAgreed();
    hasAgreed.current = false;
  };

  return (
    <BottomSheet {...sheet} background="screenBG" onGone={goOn}>
      <View>{children}</View>
      <View style={styles.consent}>
        <FloatingInputField
          addShadow
          testId="name-input"
          labelText="Your full name"
          returnKeyType="done"
          value={name}
          changeText={setName}
          clearText={() => setName('')}
          blur={() => setName(name.trim())}
        />
        <PrimaryButton text="I agree" disabled={!name.trim()} onPress={agree} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  consent: { gap: 12, marginTop: 24 },
});
