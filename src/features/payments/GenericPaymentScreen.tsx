import type { GenericPayment, Id, Money } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePayment } from '../../flows/payment';
import { usePurse } from '../../flows/purse';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { CardListComponent } from './CardListComponent';
import type { CardScreenParams } from './payStep';
import { Secured } from './Secured';

export interface GenericPaymentDetails {
  title: string;
  subTitle: string;
  amount: Money;
  paymentType: GenericPayment['paymentType'] | 'APP_SUBSCRIPTIONS';
  reference?: Id;
  /** Of a group: the money is for it. */
  channelUrl?: Id;
}

type TakeCard = (cardId: Id, done: () => void, fail: (message: string) => void) => void;

export interface GenericPaymentParams {
  paymentDetails: GenericPaymentDetails;
  /** Gets the charge of a card, and null from the wallet. */
  onPaymentSuccess?: (chargeId: Id | null) => void;
  /** Takes the card, and does the payment itself. */
  overridePaymentCallback?: TakeCard;
}

/** Pays an amount that the opener describes. */
export function GenericPaymentScreen({ route, navigation }: ScreenProps<GenericPaymentParams>) {
  const { paymentDetails, onPaymentSuccess, overridePaymentCallback } = route.params;
  const { title, subTitle, amount, paymentType, reference = paymentType, channelUrl } = paymentDetails;
  const { cards, balance, retryCards, ...purse } = usePurse();
  const { run, contribute, payByCard, payByWallet, isPaying, question } = usePayment();
  const [picked, setPicked] = useState<Id>();
  const chosen = cards.find(({ cardId }) => cardId === picked) ?? cards[0];

  const end = (chargeId: Id | null) => {
    onPaymentSuccess?.(chargeId);
    navigation.goBack();
  };
  const handOver: TakeCard = (cardId, done, fail) => {
    const leave = () => {
      done();
      navigation.goBack();
    };
    overridePaymentCallback?.(cardId, leave, fail);
  };
  const payBy = (pay: typeof payByWallet) =>
    run(async () => {
      if (paymentType === 'APP_SUBSCRIPTIONS') return;
      const metaData = { type: title, amount, groupName: subTitle };
      const paid = await pay({ amount, paymentType, reference: channelUrl ?? reference, metaData });
      if (!paid) return;
      AlertUtil.showSuccessMessage('Payment successful');
      end(paid.chargeId ?? null);
    });
  const subscribe = (paymentToken: Id) =>
    run(async () => {
      if (!(await contribute(paymentToken, amount))) return;
      AlertUtil.showSuccessMessage('Payment successful');
      end(null);
    });
  const payBill = (cardId: Id) => {
    if (!overridePaymentCallback)
      return void (paymentType === 'APP_SUBSCRIPTIONS'
        ? subscribe(cardId)
        : payBy((payment) => payByCard(payment, cardId)));
    void run(
      () =>
        new Promise<void>((over) =>
          handOver(cardId, over, (message) => {
            over();
            AlertUtil.showErrorMessage(message);
          }),
        ),
    );
  };

  /** For a new card: it pays on the screen on which it is typed. */
  const cardParams = (): CardScreenParams => {
    const toPay = { amount, reference: channelUrl ?? reference };
    if (overridePaymentCallback) return { ...toPay, type: 'APP_SUBSCRIPTIONS', onSuccess: handOver };
    if (paymentType === 'APP_SUBSCRIPTIONS') return {}; // it is saved, and chosen here
    if (paymentType === 'SESSION_POST_PAYMENT') return { ...toPay, type: paymentType, onSuccess: end };
    return { ...toPay, type: paymentType, onSuccess: ({ chargeId = null }) => end(chargeId) };
  };

  const canUseWallet = paymentType !== 'APP_SUBSCRIPTIONS' && balance >= amount;
  return (
    <Page
      onBack={navigation.goBack}
      {...purse}
      isLoading={isPaying}
      style={styles.page}
      footer={
        <View style={styles.buttons}>
          <Secured />
          {chosen ? (
            <PrimaryButton
              isFinal
              text="Pay With A Card"
              testId="pay-with-card"
              onPress={() => payBill(chosen.cardId)}
            />
          ) : (
            <PrimaryButton
              text="Add payment method"
              testId="add-payment-method"
              onPress={() => navigation.navigate(Screens.PAYMENT_SCREEN, cardParams())}
            />
          )}
          {canUseWallet && (
            <PrimaryButton
              look="second"
              isFinal
              text="Pay via wallet"
              testId="pay-via-wallet"
              onPress={() => payBy(payByWallet)}
            />
          )}
        </View>
      }
    >
      <Text role="heading" face="serifProBold" size="TextH3" center>
        {title}
      </Text>
      <Text face="manropeBold" color="successText" center style={styles.amount}>
        ${amount}
      </Text>
      <Text size="overlineTextM" color="mediumContrast" center style={styles.subTitle}>
        {subTitle}
      </Text>
      <CardListComponent
        cards={cards}
        onRetry={retryCards}
        chosen={chosen?.cardId}
        onChoose={setPicked}
        onManage={() => navigation.navigate(Screens.CARD_LIST_SCREEN, cardParams())}
      />
      {question}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: 8 },
  amount: { fontSize: 40, lineHeight: 52, letterSpacing: 0 },
  subTitle: { marginBottom: 16, textTransform: 'uppercase' },
  buttons: { gap: 12 },
});
