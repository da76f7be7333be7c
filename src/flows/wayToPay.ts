import type { Money, SavedCard } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import type { CardFormData } from '../components/payment/CardInputUtilities';
import { firstWay, NEW_CARD, WALLET, type WayToPay } from '../components/payment/WaysToPay';
import type { usePayment } from './payment';
import { usePurse } from './purse';

interface Options {
  amount: Money | string;
  /** The wallet is the first choice when it holds more. Without it the wallet is not offered. */
  enough?: Money;
  payment: ReturnType<typeof usePayment>;
}

/**
 * How a page's amount is paid. A new card is saved first, and is then the chosen one.
 *
 *     const { way, canPay, ways, cardSheet, openCardSheet, purse } = useWayToPay({ amount, enough: cost, payment });
 *     <Page {...purse}><WaysToPay {...ways} /> <AddPaymentCardModal {...cardSheet} />
 */
export function useWayToPay({ amount, enough, payment: { run, saveCard } }: Options) {
  const { cards, balance, retryCards, ...purse } = usePurse();
  const [picked, setWay] = useState<WayToPay>();
  /** It stays, whatever is heard of wallet and cards later. */
  const [first, setFirst] = useState<{ way?: WayToPay }>();
  if (!first && !purse.status) {
    if (enough === undefined || balance < enough) setFirst({ way: firstWay(cards) });
    else setFirst(balance > enough ? { way: WALLET } : {});
  }
  const way = picked ?? first?.way;
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const isShort = balance < Number(amount);

  return {
    /** For `Page`: whether there is something to choose from. */
    purse,
    way,
    isNewCard: way === NEW_CARD,
    canPay: !!way && way !== NEW_CARD && !(way === WALLET && isShort),
    openCardSheet: () => setIsOpen(true),
    ways: {
      cards,
      onRetry: retryCards,
      balance: enough !== undefined && balance > 0 ? balance : undefined,
      chosen: way,
      onChoose(next: WayToPay) {
        if (next === WALLET && isShort) AlertUtil.showErrorMessage('Not enough funds in wallet');
        else setWay(next);
      },
    },
    cardSheet: {
      isOpen,
      onClose: close,
      async onSubmit(form: CardFormData) {
        close();
        let card: SavedCard | undefined;
        await run(async () => {
          card = await saveCard(form);
        });
        if (card) setWay(card.cardId);
        return card;
      },
    },
  };
}
