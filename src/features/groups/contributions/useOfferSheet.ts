import { useSheets } from 'ov-mobile-shared/src/components/sheet/useSheets';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useState } from 'react';
import { connectPayment } from '../../../store/payment/connector';
import type { PaySheet } from './PaySheets';

const usePurse = connectPayment(({ payment }) => ({ hasCards: payment.cardsList.length > 0 }));

/**
 * Opens the sheet that fits as soon as the member's cards are known: whoever has one is not asked for a new one. With
 * `isOpenAtOnce` it comes by itself.
 */
export function useOfferSheet(isOpenAtOnce: boolean) {
  const { hasCards, fetchCardsList } = usePurse();
  const sheets = useSheets<PaySheet>();
  const [isAwaited, setIsAwaited] = useState(isOpenAtOnce);
  const [isKnown, setIsKnown] = useState(false);
  if (isAwaited && (isKnown || hasCards)) {
    setIsAwaited(false);
    sheets.show(hasCards ? 'pay' : 'card');
  }

  const loadCards = (isNeeded: boolean) =>
    fetchCardsList((outcome) => {
      if (outcome.kind === 'done') return setIsKnown(true);
      if (isNeeded) AlertUtil.showErrorMessage(outcome.message);
      setIsAwaited(false);
    });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the offer opens
  useEffect(() => void loadCards(isOpenAtOnce), []);

  return {
    sheets,
    /** The cards are still to come. */
    isAwaited,
    choosePayment() {
      setIsAwaited(true);
      if (!isKnown && !hasCards) loadCards(true);
    },
  };
}
