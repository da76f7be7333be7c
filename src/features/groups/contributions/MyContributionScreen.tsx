/*
 * Shows what the member gives monthly and whom it helped, and lets them change, pause or resume it
 * through MonthlyDrawer. The loaded subscription gives the amount and the paused state, and
 * wasPaused is added after a pause made here. A new amount is not paid on this screen: contribute
 * replaces it with the subscription screen, while a pause is sent and confirmed here.
 */
import type { ContributionSubscription } from 'ov-mobile-shared/src/api/records';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ask, askAndLook } from '../../../services/ask';
import { PaymentService } from '../../../services/PaymentService';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { useScreenData } from '../../../services/useScreenData';
import { CONTRIBUTION } from '../../../store/payment/actionTypes';
import { connectPayment } from '../../../store/payment/connector';
import { MonthlyDrawer } from './MonthlyDrawer';
import { NO_SUBSCRIPTION_SERVICE } from './offer';

/**
 * Selects nothing from the store; the connector is used just for its action paymentAnswered.
 */
const usePayments = connectPayment(() => ({}));

/** What the member gives every month, and what came of it. */
export function MyContributionScreen({ navigation }: ScreenProps) {
  const { paymentAnswered } = usePayments();
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  const [isPausing, setIsPausing] = useState(false);
  const [wasPaused, setWasPaused] = useState(false);
  const { data, status, loadAgain } = useScreenData(() =>
    ask(
      () => PaymentService.getSubscription(),
      () => AlertUtil.showErrorMessage(NO_SUBSCRIPTION_SERVICE),
    ),
  );
  // An amount of 0 becomes undefined, so the drawer takes its default of 10. It also keeps a bare
  // 0 out of the && in the footer, which React Native does not accept outside a Text.
  const amount = data?.subscriptionAmount || undefined;
  // Either source is enough, so a pause made here holds even if the loaded data does not say so.
  const isPaused = wasPaused || !!data?.cancelled;

  // A running 10 gives subscriptionActive true, a paused 10 gives false. The next screen then
  // announces a payment for the paused one, as for a first contribution.
  const contribute = (subscriptionAmount: number) =>
    navigation.replace(Screens.SUBSCRIPTION_REQUIRED_SCREEN, {
      subscriptionAmount,
      manualSubscription: true,
      subscriptionActive: !!amount && !isPaused,
    });
  // Offered in the drawer only while there is an amount and it is not paused. The drawer closes
  // first, and isPausing then marks the page as loading until the outcome is known.
  const pause = async () => {
    setIsDrawerOpen(false);
    setIsPausing(true);
    // The second function loads the subscription anew and reads cancelled from it, so the server's
    // own state can tell whether the pause holds.
    const isDone = await askAndLook(
      () => PaymentService.cancelSubscription(),
      async () => (await loadAgain())?.cancelled,
    );
    setIsPausing(false);
    // If it was not done, wasPaused stays as it is, and the member can open the drawer and try
    // again.
    if (!isDone) return;
    AlertUtil.showSuccessMessage('Contribution Paused Successfully.');
    setWasPaused(true);
    // Whatever may have gone through before: to resume is another payment.
    paymentAnswered(CONTRIBUTION);
  };
  return (
    <>
      <Page
        title="My contributions"
        onBack={navigation.goBack}
        status={status}
        onRetry={loadAgain}
        isLoading={isPausing}
        footer={
          <Card onPress={() => setIsDrawerOpen(true)}>
            <View style={styles.monthly}>
              {amount && (
                <Text face="manropeBold" size="pageTitle">
                  ${amount}
                </Text>
              )}
              <View>
                <Text face="manropeBold" size="note" color={isPaused ? 'errorText' : 'highContrast'}>
                  {isPaused ? 'Contribution paused' : 'Monthly contribution'}
                </Text>
                <Text face="manropeBold" size="note" color="primaryText">
                  {isPaused ? 'Resume contribution' : 'Change contribution'}
                </Text>
              </View>
            </View>
          </Card>
        }
      >
        {data && <Helped {...data} />}
      </Page>
      <MonthlyDrawer
        isOpen={isDrawerOpen}
        onClosed={() => setIsDrawerOpen(false)}
        amount={amount}
        contribute={contribute}
        pause={amount && !isPaused ? () => void pause() : undefined}
      />
    </>
  );
}

/**
 * Numbers not given count as 0, so a member at the very beginning reads "0 people helped" and
 * "contributed $0".
 */
function Helped({ membersHelped: count, totalContributed }: ContributionSubscription) {
  const people = count || 0;
  return (
    <View style={styles.helped}>
      <Text role="heading" face="serifProBold" size="TextH2" center>
        {people} people helped
      </Text>
      <Text size="lead" color="mediumContrast" center>
        You have <Strong text={`contributed $${totalContributed || 0}`} /> so far. This{' '}
        <Strong text={`helped ${people} people`} /> to get clinical care they couldn’t afford. We are grateful for your
        kindness.
      </Text>
      <Picture name="onBoarding-1" size={[230, 260]} style={styles.picture} />
    </View>
  );
}

/**
 * Set inside another Text, so that it flows with the sentence around it.
 */
const Strong = ({ text }: { text: string }) => (
  <Text face="manropeBold" color="secondaryText">
    {text}
  </Text>
);

/**
 * helped grows to fill the page, and the auto margins of the picture share the free height above
 * and below it.
 */
const styles = StyleSheet.create({
  helped: { flexGrow: 1, alignItems: 'center', gap: 8 },
  picture: { marginVertical: 'auto' },
  monthly: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
    rowGap: 4,
  },
});
