/*
 * Holds a bottom sheet in which a monthly amount is typed or stepped by one and then handed to
 * contribute. The choice is kept apart from the amount given now and is forgotten at closing, so
 * that the sheet opens again with the current one. Paying and pausing are left to the caller.
 */
import type { Money } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { AddFundsBox } from 'ov-mobile-shared/src/components/rows/AddFundsBox';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { inCents } from '../../../components/payment/amounts';

interface MonthlyDrawerProps {
  isOpen: boolean;
  onClosed: () => void;
  /** What the member gives now, if anything. */
  amount?: Money;
  /**
   * Called after onClosed, with an amount that is neither empty nor zero.
   */
  contribute: (amount: Money) => void;
  /** Only while there is something to pause. */
  pause?: () => void;
}

const TITLE = 'Contribute Monthly to the Orvanta community';

/** How much shall it be every month? */
export function MonthlyDrawer({ isOpen, onClosed, amount: current = 10, contribute, pause }: MonthlyDrawerProps) {
  // Here undefined means nothing chosen yet, and '' an emptied field.
  const [chosen, setChosen] = useState<Money | ''>();
  // Only undefined falls back to the current amount. With || instead of ?? an emptied field would
  // fill itself again while the member types. Number('') is 0, so plus on an empty field leads to
  // 1.
  const amount = chosen ?? current;
  const size = useWindowDimensions().height < 640 ? 64 : 120;
  const close = () => {
    setChosen(undefined);
    onClosed();
  };
  return (
    <BottomSheet
      label={TITLE}
      isOpen={isOpen}
      onClosed={close}
      footer={
        <>
          <PrimaryButton
            text={`Contribute $${amount} monthly`}
            disabled={!amount}
            onPress={() => {
              // A press while the sheet is already closing finds isOpen false and does nothing.
              if (!isOpen || !amount) return;
              // The reset in close does not touch amount, which was read at this render, so
              // contribute still gets the chosen value.
              close();
              contribute(amount);
            }}
          />
          {pause && <TextLink isFinal text="I don’t want to contribute" onPress={pause} />}
        </>
      }
    >
      <View style={[styles.face, { borderRadius: size / 2 }]}>
        <Picture name="quibly-head" size={size} />
      </View>
      <Text role="heading" face="manropeBold" size="TextH5" center style={styles.title}>
        {TITLE}
      </Text>
      <AddFundsBox
        fundTitle="Monthly contribution amount"
        fundAmount={amount}
        setCustomAmount={setChosen}
        incrementAmount={() => setChosen(inCents(Number(amount) + 1))}
        decrementAmount={() => setChosen(inCents(Number(amount) - 1))}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  face: { alignSelf: 'center', overflow: 'hidden', backgroundColor: colors.primaryColorBG },
  title: { maxWidth: 260, alignSelf: 'center' },
});
