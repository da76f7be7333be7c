import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { FloatingInputField } from 'ov-mobile-shared/src/components/fields/FloatingInputField';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrivacyContent } from '../policies/PrivacyContent';

interface PrivacyDrawerProps {
  isOpen: boolean;
  onClosed: () => void;
  onAgreed: () => void;
}

/** The privacy policy, to be agreed to by name. The name is kept nowhere. */
export function PrivacyDrawer({ isOpen, onClosed, onAgreed }: PrivacyDrawerProps) {
  const [name, setName] = useState('');
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <BottomSheet isOpen={isOpen} onClosed={onClosed} maxShare={0.77}>
      <PrivacyContent />
      <View style={styles.consent}>
        <FloatingInputField
          addShadow
          labelText="Your full name"
          returnKeyType="done"
          value={name}
          hasFocus={hasFocus}
          changeText={setName}
          clearText={() => setName('')}
          focus={() => setHasFocus(true)}
          blur={() => setHasFocus(false)}
        />
        <PrimaryButton text="I agree" disabled={!name} onPress={onAgreed} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  consent: { gap: 12, marginTop: 24 },
});
