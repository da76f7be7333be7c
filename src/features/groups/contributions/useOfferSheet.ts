import { useSheets } from 'ov-mobile-shared/src/components/sheet/useSheets';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useState } from 'react';
import type { Outcome } from '../../../services/outcome';
import { connectPayment } from '../../../store/payment/connector';
import type { PaySheet } from './PaySheets';

const useCards = connectPayment(({ payment }) => ({ hasCards: payment.cardsList.length > 0 }));

/**
 * Opens the sheet that fits as soon as the member's cards are known: whoever has one is not asked for a new one. With
 * `isOpenAtOnce` it comes by itself.
 */
export function useOfferSheet(isOpenAtOnce: boolean) {
  const { hasCards, fetchCardsList } = useCards();
  const sheets = useSheets<PaySheet>();
  const [isAwaited, setIsAwaited] = useState(isOpenAtOnce);
  /** How the load of the cards ended, when it has. Who has none that can be shown may enter one. */
  const [loaded, setLoaded] = useState<Outcome>();
  if (isAwaited && (hasCards || (loaded && loaded.kind !== 'noAnswer'))) {
    setIsAwaited(false);
    sheets.show(hasCards ? 'pay' : 'card');
  }
  const problem = loaded?.kind === 'noAnswer' ? loaded.message : undefined;
  useEffect(() => {
    if (!isAwaited || !problem) return;
    AlertUtil.showErrorMessage(problem);
    setIsAwaited(false);
  }, [isAwaited, problem]);
  useEffect(() => void fetchCardsList(setLoaded), [fetchCardsList]);

  return {
    sheets,
    /** The cards are still to come. */
    isAwaited,
    choosePayment() {
      setIsAwaited(true);
      if (!problem) return;
      setLoaded(undefined);
      fetchCardsList(setLoaded);
    },
  };
}
