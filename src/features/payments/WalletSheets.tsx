import type { Id, Money, SavedCard } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { AddFundsBox } from 'ov-mobile-shared/src/components/rows/AddFundsBox';
import { CardViewItem } from 'ov-mobile-shared/src/components/rows/CardViewItem';
import { TransactionSingleActionItem } from 'ov-mobile-shared/src/components/rows/TransactionSingleActionItem';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import type { SheetPlace } from 'ov-mobile-shared/src/components/sheet/useSheets';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { inCents, isPayable } from '../../components/payment/amounts';
import { firstWay, NEW_CARD, WaysToPay } from '../../components/payment/WaysToPay';

/** What a saved card shows of itself. */
export const cardTexts = ({ brand, last4, cardHolderName, expiryMonth, expiryYear }: SavedCard) => ({
  brand,
  lastDigits: last4,
  holderName: cardHolderName,
  expiryDate: `${String(expiryMonth).padStart(2, '0')}/${String(expiryYear).slice(-2)}`,
});

interface AddFundsSheetProps extends SheetPlace {
  balance: Money;
  cards: SavedCard[];
  onNewCard: () => void;
  onAdd: (cardId: Id, amount: Money) => void;
}

export function AddFundsSheet({ balance, cards, onNewCard, onAdd, ...sheet }: AddFundsSheetProps) {
  const [amount, setAmount] = useState<Money | ''>(100);
  const [picked, setPicked] = useState<string>();
  const isThere = picked === NEW_CARD || cards.some(({ cardId }) => cardId === picked);
  const chosen = isThere && picked ? picked : firstWay(cards);
  const gone = () => {
    setPicked(undefined);
    sheet.onGone();
  };
  return (
    <BottomSheet
      {...sheet}
      onGone={gone}
      title="Add funds"
      footer={
        chosen === NEW_CARD ? (
          <PrimaryButton text="Add new card " onPress={onNewCard} />
        ) : (
          <PrimaryButton
            isFinal
            text={`Add $${amount}`}
            disabled={!isPayable(amount)}
            onPress={() => onAdd(chosen, Number(amount))}
          />
        )
      }
    >
      <Text size="note" color="mediumContrast" center>
        ${balance} account balance
      </Text>
      <AddFundsBox
        fundTitle="How much would you like to add?"
        fundAmount={amount}
        setCustomAmount={setAmount}
        incrementAmount={() => setAmount(inCents(Number(amount) + 1))}
        decrementAmount={() => setAmount(inCents(Number(amount) - 1))}
      />
      <WaysToPay cards={cards} chosen={chosen} onChoose={setPicked} />
    </BottomSheet>
  );
}

/** It stays known while the sheet closes. */
export function SavedCardSheet({ card, onDelete, ...sheet }: SheetPlace & { card?: SavedCard; onDelete: () => void }) {
  if (!card) return null;
  return (
    <BottomSheet {...sheet} title="Saved card">
      <View style={styles.card}>
        <CardViewItem {...cardTexts(card)} />
      </View>
      <TransactionSingleActionItem
        title="Delete card"
        type="AntDesign"
        iconName="closecircleo"
        tone="bad"
        onPress={onDelete}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ card: { width: '100%', maxWidth: 327, alignSelf: 'center' } });
