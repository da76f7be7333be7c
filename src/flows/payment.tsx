import { useNavigation } from '@react-navigation/native';
import type {
  GenericPayment,
  Id,
  Money,
  PaymentDetails,
  SavedCard,
  WalletTopUpRequest,
} from 'ov-mobile-shared/src/api/records';
import { isErrorReply, NETWORK_FAILURE, type Reply } from 'ov-mobile-shared/src/api/reply';
import { useSystemBack } from 'ov-mobile-shared/src/components/page/useSystemBack';
import { ConfirmDialog } from 'ov-mobile-shared/src/components/sheet/ConfirmDialog';
import { isCutOff } from 'ov-mobile-shared/src/platform/networkState';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useRef, useState } from 'react';
import type { CardFormData } from '../components/payment/CardInputUtilities';
import { ask, inSession, quietly } from '../services/ask';
import { MAY_BE_PAID, STRIPE_ERROR } from '../services/constants/payments';
import { failureOf, isUnsure, type Outcome } from '../services/outcome';
import { PaymentService } from '../services/PaymentService';
import type { Navigation } from '../services/routing';
import { useTask } from '../services/useTask';
import { CONTRIBUTION, TOP_UP } from '../store/payment/actionTypes';
import { connectPayment } from '../store/payment/connector';

/** How much is paid, and for what. Amounts travel as the member typed them. */
export type Payment = Pick<GenericPayment, 'amount' | 'paymentType' | 'reference' | 'metaData'>;

const useStore = connectPayment(({ payment }) => ({ unanswered: payment.unanswered }));

/** A sheet that closes has to be gone before the question can come: iOS shows one at a time. */
const SHEET_CLOSES = 300;

/**
 * The one road from a typed card to the charge. While it is on its way the page shows its loader, and no way back
 * leaves the screen. A charge without an answer may have gone through: before the next one for the same purpose, the
 * member is asked. Everything that fails is told here, and gives nothing; after a refusal, when surely nothing was paid,
 * `onRefused` can offer another way.
 *
 *     const { run, payByCard, isPaying, question } = usePayment();
 *     const pay = () => run(async () => {
 *       const paid = await payByCard(payment, cardId);
 *       if (paid) navigation.goBack();
 *     });
 *     return <Page isLoading={isPaying}>…{question}</Page>;
 */
export function usePayment({ onRefused }: { onRefused?: () => void } = {}) {
  const navigation = useNavigation<Navigation>();
  const { unanswered, paymentSent, paymentAnswered, paymentRefused, topupWallet, fetchWalletSilently, cardAdded } =
    useStore();
  const { busyWith, run, isRunning } = useTask();
  const [answer, setAnswer] = useState<{ give: (isSure: boolean) => void }>();
  /** How the card looks that was sent without an answer: another try could save it twice. */
  const maybeSaved = useRef<string>(undefined);
  const isBusy = busyWith !== undefined;
  useSystemBack(isBusy ? () => undefined : undefined);
  useEffect(() => navigation.setOptions({ gestureEnabled: !isBusy }), [navigation, isBusy]);

  const mayPay = async (purpose: string) => {
    if (!isRunning()) throw new Error('Pay inside of `run`: a second press would pay twice.');
    // Surely nothing is paid: nobody has to be asked next time.
    if (await isCutOff()) {
      AlertUtil.showErrorMessage(failureOf(NETWORK_FAILURE).message);
      return false;
    }
    if (!unanswered.includes(purpose)) return true;
    await new Promise((resolve) => setTimeout(resolve, SHEET_CLOSES));
    const isSure = await new Promise<boolean>((give) => setAnswer({ give }));
    setAnswer(undefined);
    return isSure;
  };

  /** Anything that takes money; `purpose` names what for. `look` finds what was paid when no answer comes. */
  async function charge<Paid>(
    purpose: string,
    send: () => Promise<Reply<Paid>>,
    look?: () => Promise<Paid | undefined>,
  ): Promise<Paid | undefined> {
    if (!(await inSession(mayPay(purpose)))) return;
    paymentSent(purpose);
    const reply = await inSession(send().catch((error: unknown) => void console.warn('A payment failed', error)));
    const isLost = reply === undefined || isUnsure(reply);
    const paid = isLost ? await look?.() : reply;
    if (paid && !isErrorReply(paid)) {
      paymentAnswered(purpose);
      return paid;
    }
    if (isLost) {
      fetchWalletSilently({ isQuiet: true });
      return void AlertUtil.showErrorMessage(MAY_BE_PAID);
    }
    paymentRefused(purpose);
    AlertUtil.showErrorMessage(failureOf(reply, STRIPE_ERROR).message);
    onRefused?.();
  }
  const purposeOf = ({ paymentType, reference }: Payment) => `${paymentType} ${reference}`;

  return {
    /** One thing at a time: a second press does nothing meanwhile. Outside of it no money is taken. */
    run,
    isPaying: isBusy && !answer,
    charge,
    fetchWalletSilently,

    async payByCard({ metaData, ...payment }: Payment, paymentToken: Id): Promise<PaymentDetails | undefined> {
      const paid = await charge(purposeOf(payment), () =>
        PaymentService.deductGenericCardPayment({ ...payment, paymentToken }),
      );
      if (!paid) return;
      fetchWalletSilently({ isQuiet: true });
      return { amountPaid: payment.amount, chargeId: paid.chargeId, paymentMethod: 'Stripe' };
    },

    async payByWallet(payment: Payment): Promise<PaymentDetails | undefined> {
      const { amount, paymentType: type, reference } = payment;
      const metaData = { type, amount, groupChannelUrl: reference };
      const paid = await charge(purposeOf(payment), () =>
        PaymentService.deductGenericWalletPayment({ metaData, ...payment }),
      );
      if (!paid) return;
      fetchWalletSilently({ isQuiet: true });
      return { amountPaid: amount, chargeId: null, paymentMethod: 'Wallet' };
    },

    /** Begins the monthly contribution, or changes it. Whether it runs can be looked up. */
    async contribute(paymentToken: Id, amount: Money): Promise<boolean> {
      const findRunning = async () => {
        const now = await ask(() => PaymentService.getSubscription(), quietly);
        return now?.subscriptionAmount === amount && !now.cancelled ? now : undefined;
      };
      const send = () => PaymentService.subscribeForApp({ paymentToken, amount });
      return !!(await charge<object>(CONTRIBUTION, send, findRunning));
    },

    /** Pays into the wallet with a saved card. */
    async topUp(request: WalletTopUpRequest): Promise<boolean> {
      if (!(await inSession(mayPay(TOP_UP)))) return false;
      const { kind } = await new Promise<Outcome>((end) => topupWallet({ request }, end));
      return kind === 'done';
    },

    /** Turns what was typed into one of the member's cards. */
    async saveCard(form: CardFormData): Promise<SavedCard | undefined> {
      const { number, expiry } = form.values;
      const looks = `${number.slice(-4)} ${expiry}`;
      let card = maybeSaved.current === looks ? await findCard(form) : undefined;
      if (!card) {
        const token = await inSession(PaymentService.getStripeToken(form).catch(() => undefined));
        if (!token || token.error)
          return void AlertUtil.showErrorMessage(token ? wordsOf(token.error.message) : STRIPE_ERROR);
        let problem = STRIPE_ERROR;
        card = await ask(
          () => PaymentService.addCard(token.id),
          (failure) => {
            const isRefused = failure.kind === 'refused' && !!failure.errorCode;
            if (isRefused || failure.kind === 'noAnswer') problem = failure.message;
            maybeSaved.current = isRefused ? undefined : looks;
          },
        );
        if (!card && maybeSaved.current) card = await findCard(form);
        if (!card) return void AlertUtil.showErrorMessage(problem);
      }
      maybeSaved.current = undefined;
      cardAdded(card);
      AlertUtil.showSuccessMessage('Card added successfully');
      return card;
    },

    question: (
      <ConfirmDialog
        isOpen={!!answer}
        title="Your last payment may have gone through. Pay again?"
        confirmText="Pay again"
        onConfirm={() => answer?.give(true)}
        onCancel={() => answer?.give(false)}
        isBad
      />
    ),
  };
}

/** The typed card among the saved ones. */
async function findCard({ values: { number, expiry } }: CardFormData): Promise<SavedCard | undefined> {
  const [month, year] = expiry.split('/').map(Number);
  const cards = await ask(() => PaymentService.getCardsList(), quietly);
  return cards?.find(
    ({ last4, expiryMonth, expiryYear }) =>
      number.endsWith(last4) && expiryMonth === month && expiryYear % 100 === year,
  );
}

const wordsOf = (message: string) =>
  message.includes('The card number is longer than the maximum supported length of 16.')
    ? 'This is not a valid stripe card'
    : message;
