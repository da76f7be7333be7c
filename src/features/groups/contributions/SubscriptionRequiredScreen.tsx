/*
 * Offers a monthly contribution in three cases told apart by the route params: a change of a given
 * amount, a start from within the app, and the sign-up. In the sign-up the page stays in loading
 * until the status is known, and may be passed over. Paying goes from choosePayment through
 * PaySheets to turnOnSubscription, which contributes and moves on.
 */
import type { Id } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { AmountChooser } from 'ov-mobile-shared/src/components/choices/AmountChooser';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { ContributionBox } from 'ov-mobile-shared/src/components/rows/ContributionBox';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useEffectEvent, useState } from 'react';
import { isPayable } from '../../../components/payment/amounts';
import { usePayment } from '../../../flows/payment';
import { ask } from '../../../services/ask';
import { PaymentService } from '../../../services/PaymentService';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { Appeal } from './Appeal';
import { NO_SUBSCRIPTION_SERVICE, type OfferParams } from './offer';
import { PaySheets } from './PaySheets';
import { useOfferSheet } from './useOfferSheet';

const AMOUNTS = [1, 2, 3, 4, 5, 10, 15, 20, 30, 50];

/** Offers to give to the community every month: in the app, or at the end of the sign-up, where it may not be due. */
export function SubscriptionRequiredScreen({ route, navigation }: ScreenProps<OfferParams | undefined>) {
  const { subscriptionAmount, manualSubscription, subscriptionActive, data = null } = route.params ?? {};
  const isChange = !!subscriptionAmount;
  // A subscriptionAmount of 15 makes it a change; manualSubscription alone makes it neither a
  // change nor a sign-up; no params at all make it a sign-up.
  const isSignup = !isChange && !manualSubscription;
  const [amount, setAmount] = useState(String(subscriptionAmount || 10));
  // Outside the sign-up the offer is due at once, and the status is not asked for.
  const [isDue, setIsDue] = useState(!isSignup);
  const { sheets, isAwaited, choosePayment } = useOfferSheet(isChange);
  const { run, contribute, saveCard, isPaying, question } = usePayment();

  // As an effect event it reads the latest navigation and data without being a dependency, so the
  // effect does not ask again at each render.
  const findOutWhetherDue = useEffectEvent(async () => {
    const status = await ask(
      () => PaymentService.getSubscriptionStatus(),
      () => AlertUtil.showErrorMessage(NO_SUBSCRIPTION_SERVICE),
    );
    // No status counts as due, so a failed request shows the offer instead of skipping it.
    // Required but cancelled is not due and leads straight to the connections.
    if (!status || (status.subscriptionRequired && !status.subscriptionCancelled)) setIsDue(true);
    else navigation.replace(Screens.PENDING_CONNECTIONS_SCREEN, { data });
  });
  useEffect(() => {
    if (isSignup) void findOutWhetherDue();
  }, [isSignup]);

  // PaySheets calls this as payByCard, so the token is the id of a saved or newly added card.
  const turnOnSubscription = async (paymentToken: Id) => {
    // Without success the member stays on the offer and can choose again.
    if (!(await contribute(paymentToken, Number(amount)))) return;
    // A first or resumed contribution gets two messages, a change of a running one only the
    // second.
    if (!subscriptionActive) AlertUtil.showSuccessMessage('Payment Successful');
    AlertUtil.showSuccessMessage(
      isChange ? 'Your Monthly Subscription has been renewed' : 'Your monthly subscriptions have been turned on',
    );
    // The params go along because the thanks screen passes them on to the connections.
    if (isSignup) navigation.replace(Screens.ON_BOARDING_CONTRIBUTION_SCREEN, route.params ?? {});
    else navigation.replace(Screens.MY_CONTRIBUTION_SCREEN);
  };
  const skip = async () => {
    const reply = await ask(() => PaymentService.updateSubscriptionStatus());
    // Skipping has to reach the server first; without a reply the member stays here.
    if (!reply) return;
    if (isSignup) navigation.replace(Screens.PENDING_CONNECTIONS_SCREEN, { data });
    else navigation.goBack();
  };

  // Stands below the hooks, so that they run in the same order whether or not the offer is due.
  if (!isDue) return <Page status="loading" onBack={navigation.goBack} />;
  return (
    <Page
      onBack={navigation.goBack}
      isLoading={isPaying || isAwaited}
      footer={
        <>
          <PrimaryButton text="Continue" disabled={!isPayable(amount)} onPress={choosePayment} />
          <TextLink text="Skip for now" onPress={() => void run(skip)} />
        </>
      }
    >
      <Appeal
        picture="sprout"
        size={[120, 120]}
        title="Join our mission to make behavioral healthcare accessible to all."
        text="100% of monthly contributions go to clinical care for those who can’t afford to pay full price."
      />
      <AmountChooser tone="pink" amounts={AMOUNTS} popular={10} amount={amount} onChange={setAmount} />
      <ContributionBox subAmount={Number(amount)} />
      <PaySheets sheets={sheets} amount={amount} payByCard={turnOnSubscription} run={run} saveCard={saveCard} />
      {question}
    </Page>
  );
}
