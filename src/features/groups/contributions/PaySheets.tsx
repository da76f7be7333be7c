/*
 * Puts two payment sheets over a screen that owns their state and the payment functions, while
 * wallet and saved cards come from the store. Each way of paying closes the sheet first and then
 * works inside run. From the choice the member can go on to the card form, where a new card is
 * saved and then charged.
 */
import type { Id, SavedCard } from 'ov-mobile-shared/src/api/records';
import type { useSheets } from 'ov-mobile-shared/src/components/sheet/useSheets';
import { AddPaymentCardModal } from '../../../components/payment/AddPaymentCardModal';
import type { CardFormData } from '../../../components/payment/CardInputUtilities';
import { PayNowModal } from '../../../components/payment/PayNowModal';
import type { usePayment } from '../../../flows/payment';
import { connectPayment } from '../../../store/payment/connector';

export type PaySheet = 'pay' | 'card';

interface PaySheetsProps extends Pick<ReturnType<typeof usePayment>, 'run' | 'saveCard'> {
  sheets: ReturnType<typeof useSheets<PaySheet>>;
  amount: string;
  payByCard: (cardId: Id) => Promise<unknown>;
  /** Without it only cards are taken. */
  payByWallet?: () => Promise<unknown>;
}

const useStore = connectPayment(({ payment }) => ({ wallet: payment.wallet, cards: payment.cardsList }));

/** Both sheets of a contribution: how to pay, and a new card, which then pays. */
export function PaySheets({ sheets, amount, payByCard, payByWallet, run, saveCard }: PaySheetsProps) {
  const { wallet, cards } = useStore();
  const { show, close, of } = sheets;
  const [choice, newCard] = [of('pay'), of('card')];
  const pay = (task: () => Promise<unknown>) => {
    close();
    void run(task);
  };
  // Answers with the saved card whatever payByCard resolved to, and with undefined if saving gave
  // none; in that case nothing is charged.
  const payByNewCard = async (form: CardFormData) => {
    close();
    // Declared outside the task, because the result of run is not used and the card has to outlive
    // it.
    let card: SavedCard | undefined;
    await run(async () => {
      card = await saveCard(form);
      if (card) await payByCard(card.cardId);
    });
    return card;
  };
  return (
    <>
      <PayNowModal
        visible={choice.isOpen}
        onClose={close}
        onGone={choice.onGone}
        amount={amount}
        wallet={payByWallet && wallet}
        paymentCards={cards}
        addCardSelected={() => show('card')}
        payByWallet={() => payByWallet && pay(payByWallet)}
        payByCard={(cardId) => pay(() => payByCard(cardId))}
      />
      <AddPaymentCardModal isOpen={newCard.isOpen} onClose={close} onGone={newCard.onGone} onSubmit={payByNewCard} />
    </>
  );
}
