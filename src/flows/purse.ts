import { useCallback, useEffect, useState } from 'react';
import { connectPayment } from '../store/payment/connector';

const useStore = connectPayment(({ payment: { cardsList, wallet, failed } }) => ({
  cards: cardsList,
  balance: wallet.balance,
  /** What nobody has told yet is neither an amount of 0 nor no card. */
  isKnown: (failed.wallet === false || wallet.balance > 0) && (failed.cardsList === false || cardsList.length > 0),
}));

/**
 * The member's wallet and saved cards, asked for as a screen opens. What was known before shows meanwhile, and stays when
 * that fails.
 *
 *     const { cards, balance, ...purse } = usePurse();
 *     return <Page {...purse}>…
 */
export function usePurse() {
  const { cards, balance, isKnown, fetchWalletSilently, fetchCardsList } = useStore();
  const [isAwaited, setIsAwaited] = useState(true);
  /** Once the screen shows them, no failure takes it away. */
  const [isShown, setIsShown] = useState(isKnown);
  if (isKnown && !isShown) setIsShown(true);

  const onRetry = useCallback(() => {
    setIsAwaited(true);
    const answers = [fetchWalletSilently, fetchCardsList].map((load) => new Promise((end) => load(end)));
    void Promise.all(answers).then(() => setIsAwaited(false));
  }, [fetchWalletSilently, fetchCardsList]);
  useEffect(onRetry, [onRetry]);

  const status = isShown ? undefined : isAwaited ? ('loading' as const) : ('failed' as const);
  return { cards, balance, status, onRetry };
}
