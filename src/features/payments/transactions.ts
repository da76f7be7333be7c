import type { PaymentTransaction } from 'ov-mobile-shared/src/api/records';
import { formatTime } from 'ov-mobile-shared/src/services/times';

/** How an entry of the history reads. */
export function textsOf(entry: PaymentTransaction): { title: string; text: string } {
  const { paymentCategory, serviceName, providerName, groupName, mode } = entry;
  switch (paymentCategory) {
    case 'SESSION_PAYMENT':
      return { title: serviceName || 'Service', text: providerName || 'Information not available' };
    case 'COMMUNITY_PAYMENT':
      return { title: 'Community Payment', text: `Payment ${mode ? `from your ${mode} ` : ''}to Orvanta Community` };
    case 'GROUP_PAYMENT':
      return { title: groupName || 'Group', text: mode ? `Group Payment from your ${mode}` : 'Group Payment' };
    case 'PRIZES':
      return { title: 'Session Prize', text: 'Prize added to your account' };
    case 'APP_SUBSCRIPTION':
      return { title: 'App subscription', text: 'Renewed your app subscription' };
    case 'WALLET_TOP_UP':
      return { title: 'Wallet Topup', text: 'Add amount to your wallet' };
    default:
      return { title: '', text: 'Information not available' };
  }
}

export const capitalized = (text: string) => text.replace(/(^|\s)\S/g, (start) => start.toUpperCase());

/** Money that came, and did not go. */
export const isIncome = ({ paymentCategory }: PaymentTransaction) =>
  paymentCategory === 'WALLET_TOP_UP' || paymentCategory === 'PRIZES';

/** The entries by their day on this device, in the order in which they came. */
export function byDay(entries: PaymentTransaction[]): { day: string; entries: PaymentTransaction[] }[] {
  const days = new Map<string, PaymentTransaction[]>();
  for (const entry of entries) {
    const day = formatTime(entry.paidAt, 'MMM D YYYY');
    days.set(day, [...(days.get(day) ?? []), entry]);
  }
  return [...days].map(([day, ofDay]) => ({ day, entries: ofDay }));
}
