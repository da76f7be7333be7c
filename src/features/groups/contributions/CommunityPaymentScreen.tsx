/*
 * Takes a single gift after a session or a group. useDonationCheck holds the page in loading until
 * it opens; then the chosen amount goes into one payment record, which the wallet and the card way
 * in PaySheets share. A payment that yields details shows a message and moves on to the question
 * screen, and declining goes there directly.
 */
import type { Appointment, PaymentDetails } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { AmountChooser } from 'ov-mobile-shared/src/components/choices/AmountChooser';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useSheets } from 'ov-mobile-shared/src/components/sheet/useSheets';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { isPayable } from '../../../components/payment/amounts';
import { type Payment, usePayment } from '../../../flows/payment';
import { leave } from '../../../flows/places';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { CallPartner } from '../callPartner';
import { Appeal } from './Appeal';
import { type PaySheet, PaySheets } from './PaySheets';
import { useDonationCheck } from './useDonationCheck';

/** What the member took part in: a session, or a group. */
export interface CommunityPaymentParams {
  appointment?: Partial<Appointment> | null;
  connection?: CallPartner | null;
}

const AMOUNTS = [1, 2, 3, 4, 5, 10, 20, 50];

/** Asks for a gift to the community, which has paid a part of what the member had. */
export function CommunityPaymentScreen(props: ScreenProps<CommunityPaymentParams>) {
  const { appointment, connection } = props.route.params;
  // Kept as text, the form in which the chooser and the payment take it; isPayable decides whether
  // Continue can be pressed.
  const [amount, setAmount] = useState('10');
  const sheets = useSheets<PaySheet>();
  const { run, payByWallet, payByCard, saveCard, isPaying, question } = usePayment({
    // What was asked meanwhile has to be gone first: iOS shows one at a time.
    onRefused: () => setTimeout(() => sheets.show('pay'), 300),
  });
  // Without a connection this is undefined, which lets the appointment become the reference below.
  const channelUrl = connection ? connection.channelUrl || connection.connectionId : undefined;
  // The connection's name is used only while the check gives undefined. The early return has to
  // stay below the hooks, since React needs them in the same order at each render.
  const { isOpen, name = connection?.name } = useDonationCheck(channelUrl, () => leave(props.navigation));
  if (!isOpen) return <Page status="loading" onBack={props.navigation.goBack} />;

  // With a channelUrl the appointment is dropped, so a gift refers to a group or to a session, not
  // to both.
  const appointmentId = (!channelUrl && appointment?.appointmentId) || null;
  // For channelUrl 'g1' the reference is 'g1' and appointmentId is null; for appointment 'a7'
  // alone the reference is 'a7' and channelUrl is null.
  const payment: Payment = {
    amount,
    paymentType: 'DONATIONS',
    reference: channelUrl ?? appointmentId ?? '',
    metaData: { type: 'DONATIONS', amount, appointmentId, channelUrl: channelUrl ?? null },
  };
  // Replaces the screen, so that going back from the questions does not lead to a gift already
  // paid or declined.
  const end = () => props.navigation.replace(Screens.QUIBLY_QUESTION_SCREEN);
  const endAfter = async (paying: Promise<PaymentDetails | undefined>) => {
    // Without payment details the member stays here with the amount kept.
    if (!(await paying)) return;
    AlertUtil.showSuccessMessage('Payment successful');
    end();
  };
  return (
    <Page
      isLoading={isPaying}
      style={{ paddingTop: 16 }}
      footer={
        <>
          <PrimaryButton text="Continue" disabled={!isPayable(amount)} onPress={() => sheets.show('pay')} />
          <TextLink text="No, Thanks" onPress={end} />
        </>
      }
    >
      <Appeal
        picture="onBoarding-2"
        title={connection ? `Thanks for participating in the ${name}` : 'Contribute to Orvanta Community'}
        text="Contributions from the community made it possible for you to name your price for this appointment. If you can, it’d be great if you could contribute a little extra too - 100% of your contribution helps others who can’t afford to pay the full price."
      />
      <AmountChooser withField amounts={AMOUNTS} popular={5} amount={amount} onChange={setAmount} />
      <PaySheets
        sheets={sheets}
        amount={amount}
        payByWallet={() => endAfter(payByWallet(payment))}
        payByCard={(cardId) => endAfter(payByCard(payment, cardId))}
        run={run}
        saveCard={saveCard}
      />
      {question}
    </Page>
  );
}
