import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { AmountChooser } from 'ov-mobile-shared/src/components/choices/AmountChooser';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Telling } from 'ov-mobile-shared/src/components/page/Telling';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppointmentService } from '../../../services/AppointmentService';
import { ask } from '../../../services/ask';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { type ContributionParams, goOnToFeedback } from './contribution';
import { StepSegments } from './StepSegments';

const AMOUNTS = [2, 5, 10, 20, 50];

export function PostSessionContributionScreen({ route, navigation }: ScreenProps<ContributionParams>) {
  const { appointment } = route.params;
  const { appointmentId = '', serviceCost = 0, prePayment } = appointment;
  const hasPaidMore = (prePayment?.amountPaid ?? 0) > serviceCost;
  const [amount, setAmount] = useState('');
  // As large as the amounts below it allow.
  const pictureHeight = Math.max(90, Math.min(useWindowDimensions().height - 560, 280));
  const [isLoading, setIsLoading] = useState(false);

  /** The money has arrived, whatever becomes of its link to the appointment. */
  const associateSuccessfulPayment = async (amountPaid: number, chargeId: string | null) => {
    setIsLoading(true);
    await ask(
      () =>
        AppointmentService.associateSessionPostPayment(appointmentId, {
          amountPaid,
          chargeId,
          paymentMethod: chargeId ? 'Stripe' : 'Wallet',
        }),
      () => console.warn('Unable to associate post payment with appointment'),
    );
    navigation.replace(Screens.COMMUNITY_CONGRATS_SCREEN, {
      ...route.params,
      amount: amountPaid,
      rewardType: 'APPOINTMENT',
      reference: appointmentId,
    });
  };
  const navigateToNext = () => {
    const chosen = Number(amount);
    if (!chosen) return goOnToFeedback(navigation, route.params);
    navigation.navigate(Screens.GENERIC_PAYMENT_SCREEN, {
      paymentDetails: {
        title: 'Contribution to Community',
        amount: chosen,
        subTitle: 'Confirm & Pay',
        paymentType: 'SESSION_POST_PAYMENT',
        reference: appointmentId,
      },
      onPaymentSuccess: (chargeId: string | null) => associateSuccessfulPayment(chosen, chargeId),
    });
  };
  return (
    <Page
      header={<StepSegments filled={2} />}
      isLoading={isLoading}
      footer={
        <View style={styles.buttons}>
          <TextLink text="Skip For Now" onPress={() => goOnToFeedback(navigation, route.params)} />
          <PrimaryButton text="Continue" testId="continue" onPress={navigateToNext} />
        </View>
      }
    >
      <Telling
        picture="onBoarding-5"
        pictureSize={[pictureHeight * 1.2, pictureHeight]}
        title="Contribute to Orvanta community"
        text={
          hasPaidMore
            ? '100% of your contribution goes to patient care.'
            : 'Can you make a contribution? 100% of your funds go to help someone else.'
        }
      >
        {!hasPaidMore && (
          <View style={styles.amounts}>
            <AmountChooser amounts={AMOUNTS} popular={10} amount={amount} onChange={setAmount} />
          </View>
        )}
      </Telling>
    </Page>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 4 }, amounts: { alignSelf: 'stretch', marginTop: 20 } });
