import type { PaymentDetails } from 'ov-mobile-shared/src/api/records';
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { typedAmount } from 'ov-mobile-shared/src/components/choices/typedAmount';
import { StackedInputField } from 'ov-mobile-shared/src/components/fields/StackedInputField';
import { Notice } from 'ov-mobile-shared/src/components/marks/Notice';
import { StarRow } from 'ov-mobile-shared/src/components/marks/StarRow';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Details } from 'ov-mobile-shared/src/components/rows/Details';
import { Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { formatTime, getDurationText } from 'ov-mobile-shared/src/services/times';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { isPayable } from '../../../components/payment/amounts';
import { usePurse } from '../../../flows/purse';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { useTask } from '../../../services/useTask';
import type { CheckoutParams } from './params';
import { rateText } from './RateList';
import { savingsOf } from './savings';
import { useCheckout } from './useCheckout';

const MOST = 100_000;

/** Takes the payment first, and books then. */
export function ConfirmAndPayScreen({ route, navigation }: ScreenProps<CheckoutParams | undefined>) {
  const params = route.params ?? {};
  const checkout = useCheckout(params, navigation);
  const { provider = {}, service = {}, paid: known, notePayment, arrange, performDangerousNavigation } = checkout;
  const { busyWith, run } = useTask();
  const [amount, setAmount] = useState(String(known?.amountPaid ?? (service.recommendedCost || 1)));
  const isValid = isPayable(amount) && Number(amount) <= MOST;
  // The next step shows them.
  usePurse();

  const bookAppointment = (paid = known) =>
    run(async () => {
      if (await arrange({ isNew: true, paid })) performDangerousNavigation();
    });
  const takePayment = (paid: PaymentDetails) => {
    const { onConfirmOrRequestAppointmentByMember: handOver } = params;
    if (handOver) {
      navigation.goBack();
      return handOver(paid);
    }
    notePayment(paid);
    void bookAppointment(paid);
  };
  const goOn = () => {
    // After a refused booking the money is there already.
    if (known) return void bookAppointment();
    navigation.navigate(Screens.ADD_PAYMENT_METHOD_AND_PAY_SCREEN, {
      ...params,
      amount,
      type: 'APPOINTMENT_CHARGES',
      reference: service.id,
      onSuccess: takePayment,
    });
  };

  const { name, designation, combinedRating, totalReviews } = provider;
  const { slot } = params.selectedSchedule ?? {};
  return (
    <Page
      onBack={navigation.goBack}
      title="Confirm & Pay"
      isLoading={!!busyWith}
      style={styles.page}
      footer={<PrimaryButton text="Continue" testId="Continue" disabled={!isValid} onPress={goOn} />}
    >
      <Card style={styles.card}>
        <Entry
          start={<Avatar user={provider} size={48} />}
          title={name ?? ''}
          text={designation}
          small={`${totalReviews ?? 0} reviews`}
          end={<StarRow value={combinedRating ?? 0} size={14} />}
        />
      </Card>
      <Details
        rows={[
          ['Service', service.name],
          ['Duration', service.duration && `${getDurationText(service.duration)} session`],
          ['Date', slot && formatTime(slot.start, 'dddd MMMM Do')],
          ['Time', slot && formatTime(slot.start, 'hh:mm A')],
        ]}
      />
      <Details
        rows={[
          ['Market Rate', rateText(service.marketCost)],
          ['Our Cost', rateText(service.cost)],
          ['Recommended Payment', rateText(service.recommendedCost)],
        ]}
      />
      <StackedInputField
        labelText="You are paying"
        testId="cost-input"
        keyboardType="numeric"
        inputIconName="dollar-sign"
        editable={!known}
        value={amount}
        changeText={(text) => setAmount(typedAmount(text, amount))}
      />
      {known && (
        <Notice tone="good">
          {`Your payment of $${known.amountPaid} is kept for this session. You won’t be charged again.`}
        </Notice>
      )}
      {isValid &&
        savingsOf(Number(amount), service.cost ?? 0, service.marketCost).map((text) => (
          <Text key={text} size="note" color="mediumContrast" center>
            {text}
          </Text>
        ))}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 }, card: { flexGrow: 0 } });
