import type { RecurringSubscription } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { NotLoaded } from 'ov-mobile-shared/src/components/marks/NotLoaded';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, View } from 'react-native';
import { AddPaymentCardModal } from '../../components/payment/AddPaymentCardModal';
import { WaysToPay } from '../../components/payment/WaysToPay';
import { usePayment } from '../../flows/payment';
import { useWayToPay } from '../../flows/wayToPay';
import { ask, quietly, WHOOPS } from '../../services/ask';
import { PaymentService } from '../../services/PaymentService';
import type { ScreenProps } from '../../services/routing';
import { useScreenData } from '../../services/useScreenData';
import { Opening } from './Opening';

export interface SubscriptionPackageParams {
  subscriptions?: RecurringSubscription | null;
  /** Lets the opener see what has changed. */
  getPatientSubscriptionPackage?: (() => void) | null;
}

const loadPackage = async () => {
  const reply = await ask(() => PaymentService.getSubscriptionPackages(), WHOOPS);
  return reply && { offered: reply.recurringSubscriptionPackage[0] };
};

/** What runs now: an answer that got lost may have begun it. */
const findActive = async () => {
  const now = await ask(() => PaymentService.getPatientSubscriptionPackage(), quietly);
  return now?.status === 'ACTIVE' ? now : undefined;
};

/** The monthly care package: offers it, or lets it be paused, whether or not it can be shown. */
export function SubscriptionPackageScreen({ route, navigation }: ScreenProps<SubscriptionPackageParams | undefined>) {
  const { subscriptions, getPatientSubscriptionPackage } = route.params ?? {};
  const isActive = subscriptions?.status === 'ACTIVE';
  const { data, status, loadAgain } = useScreenData(loadPackage);
  const offered = data?.offered;
  const payment = usePayment();
  const {
    way = '',
    canPay,
    isNewCard,
    openCardSheet,
    ways,
    cardSheet,
    purse,
  } = useWayToPay({
    amount: offered?.amount ?? 0,
    payment,
  });

  const backClicked = () => {
    getPatientSubscriptionPackage?.();
    navigation.goBack();
  };
  const subscribePackage = () =>
    payment.run(async () => {
      if (!offered) return;
      const body = { paymentToken: way, subscriptionPackageId: offered.id };
      const send = () => PaymentService.subscribePackage(body);
      if (await payment.charge<object>('RECURRING_SUBSCRIPTION', send, findActive)) backClicked();
    });
  const unSubscribePackage = () =>
    payment.run(async () => {
      if (await ask<object>(() => PaymentService.updateSubscriptionPackage('CANCELLED'), WHOOPS)) backClicked();
    });

  return (
    <Page
      onBack={backClicked}
      isLoading={payment.isPaying}
      {...(!isActive && { ...purse, ...(status && { status, onRetry: loadAgain }) })}
      footer={
        isActive ? (
          <PrimaryButton isFinal look="second" text="Pause Subscription" onPress={unSubscribePackage} />
        ) : (
          <View style={styles.buttons}>
            <WaysToPay {...ways} />
            <TextLink text="I’m not interested" onPress={backClicked} />
            <PrimaryButton
              isFinal
              text="Subscribe Now"
              disabled={!offered || !(isNewCard || canPay)}
              onPress={isNewCard ? openCardSheet : subscribePackage}
            />
          </View>
        )
      }
    >
      {isActive ? (
        <Opening title="You're Currently Subscribed" color="successText" />
      ) : (
        <Opening title="Subscribe & save" />
      )}
      {status === 'loading' && <ContentLoader type="picture" />}
      {status === 'failed' && <NotLoaded onRetry={loadAgain} />}
      {!status && (
        <Card style={styles.package}>
          <View style={styles.words}>
            <Text face="manropeBold" size="entryTitle">
              {offered?.name}
            </Text>
            <Text size="note" color="mediumContrast">
              <Text face="manropeBold" color="highContrast" style={styles.price}>
                ${offered?.amount ?? 0}
              </Text>{' '}
              per month
            </Text>
            <Text size="note" color="mediumContrast">
              {isActive ? "You're saving 60% and getting unlimited appointments." : offered?.description}
            </Text>
            {offered?.benefits?.map((benefit) => (
              <View key={benefit} style={styles.benefit}>
                <Icon name="check" size={22} color="successIcon" />
                <Text style={styles.text}>{benefit}</Text>
              </View>
            ))}
          </View>
        </Card>
      )}
      <AddPaymentCardModal {...cardSheet} />
      {payment.question}
    </Page>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 4 },
  package: { flexGrow: 0, marginBottom: 16 },
  words: { gap: 8, padding: 8 },
  price: { fontSize: 40, lineHeight: 52, letterSpacing: 0 },
  benefit: { flexDirection: 'row', gap: 12, marginTop: 4 },
  text: { flex: 1 },
});
