/*
 * Shows the closing price of a checkout for four screens that differ only in their `PriceKind`,
 * which supplies the price, the texts and the booking form. From the kind, the price and the
 * member's billing profile it works out whether to book on opening, book on a press, or book and
 * charge. All three go through `goOn`, which arranges the appointment, pays if something is due
 * and then navigates away. A falsy result from either step ends the run and leaves the member on
 * this screen.
 */
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Telling } from 'ov-mobile-shared/src/components/page/Telling';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AddPaymentCardModal } from '../../../components/payment/AddPaymentCardModal';
import { isPayable } from '../../../components/payment/amounts';
import { WaysToPay } from '../../../components/payment/WaysToPay';
import { usePayment } from '../../../flows/payment';
import { useWayToPay } from '../../../flows/wayToPay';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { type CheckoutParams, isInsured } from './params';
import { actualPrice, coPay, coPayOrDeposit, deposit, type PriceKind } from './priceKinds';
import { payForAppointment, useCheckout } from './useCheckout';

type Props = ScreenProps<CheckoutParams | undefined>;

/**
 * A change and a confirmation each read their own key, so both are given even though the value is
 * the same here.
 */
const PAYER = { change: 'PAYER', confirmation: 'PAYER' } as const;

/** The last step of a checkout: says what it costs, books, and takes the payment. Members who are covered only book. */
function PriceScreen({ kind, route, navigation }: Props & { kind: PriceKind }) {
  const params = route.params ?? {};
  const { paymentMethod, appointment, selectedInsurance, selectedBillingProfile } = params;
  const payment = usePayment();
  const { service, isPaid, arrange, performDangerousNavigation } = useCheckout(params, navigation);

  /** Without room for it all the picture is left out. */
  const isShort = useWindowDimensions().height < 640;
  // With the actual price, a member who has paid before owes 0. That makes `isFree` true and
  // `pays` false, so Continue books without charging. Other kinds keep their price even when
  // `isPaid` is set.
  const price = isPaid && kind === actualPrice ? 0 : kind.price(params, service);
  const { heading, text } = kind.texts(params);
  const isCovered = isInsured(selectedBillingProfile);
  // Being covered is not enough: a kind with `alwaysPays` still waits for a press and charges the
  // covered member too, unless its price is 0.
  const booksAtOnce = isCovered && !kind.alwaysPays;
  const isFree = Number(price) === 0;
  const pays = !booksAtOnce && !isFree;
  const { way, canPay, isNewCard, openCardSheet, ways, cardSheet, purse } = useWayToPay({
    amount: price,
    enough: service?.cost || 1,
    payment,
  });

  const goOn = () =>
    payment.run(async () => {
      // Kinds that always pay ask for a new appointment even when the params hold one, unless the
      // flag says the member is confirming. The wording follows the same choice: "confirmed" needs
      // an appointment that isn't booked anew.
      const isNew = kind.alwaysPays && !params.isCnfirmApptByMemberflow;
      const isConfirmed = !!appointment && !isNew;
      const arranged = `Appointment ${isConfirmed ? 'confirmed' : 'requested'} successfully`;
      // Booking comes before paying because the bill carries the appointment's id. Without an id
      // nothing is charged and no success is reported.
      const appointmentId = await arrange({ payer: isCovered ? PAYER : undefined, isNew, older: kind.older });
      if (!appointmentId) return;
      if (pays) {
        // The kind's category is spread last, so it wins over `insuranceType` where both name it.
        const more = { insuranceType: selectedInsurance?.name ?? '', ...kind.category(params) };
        const said = kind.alwaysPays ? `Payment successful And ${arranged}` : undefined;
        const bill = { appointmentId, amount: price, way: way ?? '', more, text: said };
        if (!(await payForAppointment(payment, bill))) return;
      } else AlertUtil.showSuccessMessage(arranged);
      performDangerousNavigation();
    });

  // An effect event sees the latest `goOn` without being a dependency, so the effect below can run
  // on mount alone and doesn't book again on later renders.
  const open = useEffectEvent(() => {
    if (booksAtOnce) void goOn();
  });
  useEffect(() => open(), []);

  const sum = (
    <Text face="manropeBold" style={styles.sum}>
      ${price}
    </Text>
  );
  const isCash = paymentMethod === 'PAY_CASH';
  // The lower price is offered if the service has no cash rate or accepts a sliding scale. A cash
  // rate of 60 without the sliding scale hides the link; a rate of 0 counts as none.
  const canOffer = !kind.alwaysPays && !isFree && (!service?.cashRate || !!service.acceptsSlidingScale);
  return (
    <Page
      onBack={navigation.goBack}
      isLoading={payment.isPaying}
      {...(pays && purse)}
      {...(booksAtOnce && { status: 'failed', onRetry: goOn })}
      footer={
        <View style={styles.buttons}>
          {pays && <WaysToPay {...ways} />}
          {pays && isNewCard ? (
            <PrimaryButton text="Add new card" onPress={openCardSheet} />
          ) : (
            <PrimaryButton
              isFinal={pays}
              text="Continue"
              disabled={pays && !(canPay && isPayable(price))}
              onPress={goOn}
            />
          )}
          {canOffer && (
            <TextLink
              text="I can’t afford that"
              onPress={() =>
                navigation.navigate(Screens.NEW_PAYMENT_DETAILS_SCREEN, {
                  ...params,
                  payee: isCovered ? 'INSURANCE' : 'TRANSACTIONAL',
                })
              }
            />
          )}
        </View>
      }
    >
      <Telling picture={isShort ? undefined : 'price'} pictureSize={[280, 120]} title={heading}>
        {isCash && sum}
        {(pays || kind !== actualPrice) && (
          <Text size="lead" color="mediumContrast" center style={styles.text}>
            {text}
          </Text>
        )}
        {!isCash && sum}
      </Telling>
      <AddPaymentCardModal {...cardSheet} />
      {payment.question}
    </Page>
  );
}

/**
 * Each route fixes its kind here. `PriceScreen` compares `kind` with `actualPrice` by identity, so
 * the shared object has to be passed and not a copy.
 */
export const ApptActualPriceScreen = (props: Props) => <PriceScreen {...props} kind={actualPrice} />;
export const CashDepositScreen = (props: Props) => <PriceScreen {...props} kind={deposit} />;
export const CoPayAmountScreen = (props: Props) => <PriceScreen {...props} kind={coPay} />;
export const GenericCopayDepositScreen = (props: Props) => <PriceScreen {...props} kind={coPayOrDeposit} />;

const styles = StyleSheet.create({
  sum: { fontSize: 40, lineHeight: 52, letterSpacing: 0 },
  text: { maxWidth: 330 },
  buttons: { gap: 12 },
});
