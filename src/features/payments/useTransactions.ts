import type { Day, PaymentTransaction } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useNewest } from 'ov-mobile-shared/src/services/useNewest';
import { useEffect, useState } from 'react';
import { ask } from '../../services/ask';
import { PaymentService } from '../../services/PaymentService';

/** One kind of payments ("" for all of them), or those of some days. Without either, everything. */
export interface TransactionFilter {
  category?: string;
  from?: Day;
  to?: Day;
}

/** What was paid: always what the filter says. After a failed load the former filter stands again. */
export function useTransactions() {
  const [shown, setShown] = useState<{ filter: TransactionFilter; entries: PaymentTransaction[] }>();
  const [isLoading, setIsLoading] = useState(true);
  const newest = useNewest();

  const [load] = useState(() => async (filter: TransactionFilter, { isQuiet = false } = {}) => {
    const { category = '', from = '', to = '' } = filter;
    if (!isQuiet) setIsLoading(true);
    let isEmpty = false;
    let reason: string | undefined;
    const page = await newest(
      ask(
        () => PaymentService.getPaymentHistory(category, from, to, 0),
        (failure) => {
          isEmpty = failure.kind === 'refused' && failure.errorCode === 'NOT_FOUND';
          reason = failure.message;
        },
      ),
    );
    setIsLoading(false);
    if (!page && !isEmpty) {
      if (reason && !isQuiet) AlertUtil.showErrorMessage(reason);
      return false;
    }
    setShown({ filter, entries: page?.paymentHistory ?? [] });
    return true;
  });

  useEffect(() => {
    void load({});
  }, [load]);

  return {
    /** Unknown until the first answer. */
    entries: shown?.entries,
    filter: shown?.filter ?? {},
    isLoading,
    /** Quietly, what shows stays meanwhile, and when it fails. */
    loadAgain: (how?: { isQuiet?: boolean }) => load(shown?.filter ?? {}, how),
    async apply(filter: TransactionFilter) {
      if (await load(filter)) AlertUtil.showSuccessMessage('Filter applied');
    },
  };
}
