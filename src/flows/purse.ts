import { useCallback, useEffect, useState } from 'react';
import { connectPayment } from '../store/payment/connector';
import type { PaymentState } from '../store/payment/types';

/** What is in the wallet. What nobody has told yet is no amount of 0. */
export const balanceOf = ({ wallet, failed }: PaymentState) =>
  failed.wallet === false || wallet.balance > 0 ? wallet.balance : undefined;

const useStore = connectPayment(({ payment }) => ({
  cards: payment.cardsList,
  balance: payment.wallet.balance,
  hasBalance: balanceOf(payment) !== undefined,
  hasCards: payment.failed.cardsList === false || payment.cardsList.length > 0,
}));

/**
 * The member's wallet and saved cards, asked for as a screen opens. What was known before shows meanwhile, and stays when
 * that fails. Without the cards the screen opens too, once they have failed: a new one can pay. `retryCards` is there as
 * long as they are missing.
 *
 *     const { cards, balance, ...purse } = usePurse();
 *     return <Page {...purse}>…
 */
export function usePurse() {
  const { cards, balance, hasBalance, hasCards, fetchWalletSilently, fetchCardsList } = useStore();
  const [isAwaited, setIsAwaited] = useState(true);
  /** Once the screen shows them, no failure takes it away. */
  const [isShown, setIsShown] = useState(hasBalance && hasCards);
  if (!isShown && hasBalance && (hasCards || !isAwaited)) setIsShown(true);

  const onRetry = useCallback(() => {
    setIsAwaited(true);
    const answers = [fetchWalletSilently, fetchCardsList].map((load) => new Promise((end) => load(end)));
    void Promise.all(answers).then(() => setIsAwaited(false));
  }, [fetchWalletSilently, fetchCardsList]);
  useEffect(onRetry, [onRetry]);

  const status = isShown ? undefined : isAwaited ? ('loading' as const) : ('failed' as const);
  return { cards, balance, status, onRetry, retryCards: isShown && !hasCards ? onRetry : undefined };
}
