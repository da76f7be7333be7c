/*
 * Lets the member set the amount for an appointment, then books it and takes the payment.
 * `slidingScaleOf` gives the starting amount and the bounds; typing and the plus and minus buttons
 * change `amount`, from which the button's label, the explanation card and the ways to pay all
 * follow. Paying runs inside `payment.run`: the appointment is arranged first, because the payment
 * needs its id, and the screen moves on once both are done.
 */
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Notice } from 'ov-mobile-shared/src/components/marks/Notice';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { AddFundsBox } from 'ov-mobile-shared/src/components/rows/AddFundsBox';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddPaymentCardModal } from '../../../components/payment/AddPaymentCardModal';
import { inCents, isPayable } from '../../../components/payment/amounts';
import { WaysToPay } from '../../../components/payment/WaysToPay';
import { usePayment } from '../../../flows/payment';
import { useWayToPay } from '../../../flows/wayToPay';
import type { ScreenProps } from '../../../services/routing';
import { Opening } from '../Opening';
import type { CheckoutParams } from './params';
import { RateList } from './RateList';
import { meaningOf, slidingScaleOf } from './slidingScale';
import { payForAppointment, useCheckout } from './useCheckout';

/** The member names the price, within bounds. */
export function NewPaymentDetailsScreen({ route, navigation }: ScreenProps<CheckoutParams | undefined>) {
  const payment = usePayment();
  const { service = {}, isPaid, arrange, performDangerousNavigation } = useCheckout(route.params ?? {}, navigation);
  const { start, floor, most } = slidingScaleOf(service);
  // The starting price is read on the first render alone; a service that changes later moves the
  // bounds but not the amount. An empty string stands for a cleared field.
  const [amount, setAmount] = useState<number | ''>(start);
  const [isAtLeast, setIsAtLeast] = useState(false);
  // A recommended cost that is missing or 0 counts as 1 here, which is why this uses `||` and not
  // `??`.
  const { way, canPay, isNewCard, openCardSheet, ways, cardSheet, purse } = useWayToPay({
    amount,
    enough: service.recommendedCost || 1,
    payment,
  });

  // Asks whether one dollar less would still be within bounds, and shows or hides the notice to
  // match. With a floor of 20, 21 passes (20 >= 20) and hides it; 20 fails (19 < 20) and shows it,
  // though 20 itself can still be paid.
  const validateMinimumAmount = (wished: number | '') => {
    const isAbove = Number(wished) - 1 >= floor;
    setIsAtLeast(!isAbove);
    return isAbove;
  };
  const pay = () =>
    payment.run(async () => {
      const appointmentId = await arrange();
      if (!appointmentId || !way) return;
      // An appointment that is already paid for skips the payment and moves on at once. A payment
      // that doesn't succeed keeps the member here.
      if (isPaid || (await payForAppointment(payment, { appointmentId, amount, way }))) performDangerousNavigation();
    });

  // Typed amounts are stored even below the floor, so this check is what keeps the Pay button
  // disabled for them.
  const isEnough = isPayable(amount) && Number(amount) >= floor;
  const meaning = isPayable(amount) && meaningOf(Number(amount), service);
  return (
    <Page
      onBack={navigation.goBack}
      {...purse}
      isLoading={payment.isPaying}
      style={styles.page}
      footer={
        <View style={styles.page}>
          <WaysToPay {...ways} />
          {isNewCard ? (
            <PrimaryButton text="Add new card" onPress={openCardSheet} />
          ) : (
            <PrimaryButton isFinal text={`Pay $${amount}`} disabled={!canPay || !isEnough} onPress={pay} />
          )}
        </View>
      }
    >
      <Opening
        title="Pick your price"
        text="If you can pay it forward, we hope you do. If you can’t afford our costs, the Orvanta Community will cover the difference."
      />
      <AddFundsBox
        fundTitle="You are paying"
        fundAmount={amount}
        least={floor}
        setCustomAmount={(typed) => {
          validateMinimumAmount(typed);
          setAmount(typed);
        }}
        incrementAmount={() => {
          // Stops at the upper bound: with 120 as `most`, 119 still goes up to 120 and 120 stays.
          if (Number(amount) < most) setAmount(inCents(Number(amount) + 1));
        }}
        decrementAmount={() => {
          // The check runs on the amount before the step. With a floor of 20, 20.5 stays as it is
          // and brings up the notice, because 19.5 would be too little.
          if (validateMinimumAmount(amount)) setAmount(inCents(Number(amount) - 1));
        }}
      />
      {isAtLeast && (
        <Notice tone="waiting">
          {`$${floor} is the minimum you can pay for this appointment. If you still cannot afford this, please contact your matchmaker.`}
        </Notice>
      )}
      {meaning && (
        <Card look="tinted" style={styles.meaning}>
          <Text face="manropeBold" size="cardName">
            {meaning.title}
          </Text>
          <Text size="note" color="mediumContrast">
            {meaning.text}
          </Text>
        </Card>
      )}
      <RateList service={service} />
      <AddPaymentCardModal {...cardSheet} />
      {payment.question}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 }, meaning: { flexGrow: 0 } });
