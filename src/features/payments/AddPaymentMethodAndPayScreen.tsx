import type { PaymentDetails } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isPayable } from '../../components/payment/amounts';
import { CardsNotLoaded } from '../../components/payment/CardsNotLoaded';
import { firstWay, NEW_CARD, WALLET, type WayToPay } from '../../components/payment/WaysToPay';
import { usePayment } from '../../flows/payment';
import { usePurse } from '../../flows/purse';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import type { PayStepParams } from './payStep';
import { WayRow } from './WayRow';

/** The pay step: the wallet, a saved card or a new one. What is bought with it is its opener's to do. */
export function AddPaymentMethodAndPayScreen({ route, navigation }: ScreenProps<PayStepParams | undefined>) {
  const { amount = 0, type = 'APPOINTMENT_CHARGES', reference = '', onSuccess } = route.params ?? {};
  const { cards, balance, retryCards, ...purse } = usePurse();
  const { run, payByCard, payByWallet, isPaying, question } = usePayment();
  const [picked, setPicked] = useState<WayToPay>();
  // The first choice stays, whatever is heard of wallet and cards later.
  if (!picked && !purse.status) setPicked(balance > Number(amount) ? WALLET : firstWay(cards));
  // A card may have been deleted since.
  const isThere = picked === WALLET || picked === NEW_CARD || cards.some(({ cardId }) => cardId === picked);
  const chosen = (isThere && picked) || firstWay(cards);

  const end = (paid: PaymentDetails) => {
    navigation.goBack();
    onSuccess?.(paid);
  };
  const pay = () =>
    run(async () => {
      const payment = { amount, paymentType: type, reference };
      const paid = await (chosen === WALLET ? payByWallet(payment) : payByCard(payment, chosen));
      if (!paid) return;
      AlertUtil.showSuccessMessage('Payment successful');
      end(paid);
    });
  const addCard = () => navigation.navigate(Screens.PAYMENT_SCREEN, { ...route.params, onSuccess: end });

  const row = (way: string) => ({ isChosen: chosen === way, onPress: () => setPicked(way) });
  return (
    <Page onBack={navigation.goBack} title="Select Payment Method" {...purse} isLoading={isPaying} style={styles.page}>
      <View role="radiogroup" aria-label="Ways to pay" style={styles.ways}>
        <WayRow {...row(WALLET)} name="My Wallet" note={`$${balance} available`} />
        {cards.map(({ cardId, brand, last4 }) => (
          <WayRow key={cardId} {...row(cardId)} name={brand ? `${brand} Card` : 'Card'} note={`Ending ${last4}`} />
        ))}
        <WayRow {...row(NEW_CARD)} name="New Card" />
      </View>
      {retryCards && <CardsNotLoaded onRetry={retryCards} />}
      {chosen === NEW_CARD ? (
        <PrimaryButton capitals text="Add New Card" onPress={addCard} />
      ) : chosen !== WALLET ? (
        <PrimaryButton isFinal capitals text="Confirm Pay" disabled={!isPayable(amount)} onPress={pay} />
      ) : balance < Number(amount) ? (
        <PrimaryButton capitals disabled text="Not Enough Funds On Your Wallet" bgColor="mediumContrastBG" />
      ) : (
        <PrimaryButton isFinal capitals text="Pay From Wallet" disabled={!isPayable(amount)} onPress={pay} />
      )}
      {question}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 }, ways: { gap: 12 } });
