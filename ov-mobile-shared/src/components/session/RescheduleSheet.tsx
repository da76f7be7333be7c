import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Bubble } from '../marks/Bubble';
import { BottomSheet } from '../sheet/BottomSheet';
import { Text } from '../text/Text';

interface RescheduleSheetProps {
  isOpen: boolean;
  onClosed: () => void;
  /** Money had been paid. */
  isRefunded: boolean;
  onReschedule: () => void;
}

/** After a provider has not come: another time, and something for the trouble. */
export function RescheduleSheet({ isOpen, onClosed, isRefunded, onReschedule }: RescheduleSheetProps) {
  return (
    <BottomSheet
      label="Another time"
      isOpen={isOpen}
      onClosed={onClosed}
      isFirm
      footer={<PrimaryButton text="Reschedule Now" onPress={onReschedule} />}
    >
      <View style={styles.content}>
        <Bubble name="credit-card" />
        {isRefunded && (
          <Text face="manropeBold" size="entryTitle" center>
            We refunded you.
          </Text>
        )}
        <Text role="heading" face="serifProBold" size="TextH4" center>
          Want to make another <Text color="successText">$25?</Text>
        </Text>
        <Text size="note" color="mediumContrast" center style={styles.text}>
          We’ll add $25 to your wallet, if you reschedule now.
        </Text>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, paddingBottom: 8 },
  text: { maxWidth: 240 },
});
