import type { Money } from 'ov-mobile-shared/src/api/records';
import { inDollars } from '../../../components/payment/amounts';

/** What a payment before the booking saves the member, and gives to others. */
export function savingsOf(userCost: Money, selectedServiceCost: Money, marketCost: Money | null | undefined): string[] {
  const percent = marketCost ? 100 - Math.round((100 * userCost) / marketCost) : 0;
  const saving = percent > 1 ? `saving ${percent}%` : '';
  if (userCost < selectedServiceCost)
    return [`The Community is paying ${inDollars(selectedServiceCost - userCost)} for your care.`];
  if (userCost === selectedServiceCost)
    return [
      saving
        ? `You’re ${saving} But you are not contributing to the Orvanta Community.`
        : 'You are not contributing to the Orvanta Community.',
    ];
  return [
    `You’re ${saving && `${saving} and `}contributing ${inDollars(userCost - selectedServiceCost)} to the Orvanta Community.`,
    '100% go to someone else’s clinical care.',
  ];
}
