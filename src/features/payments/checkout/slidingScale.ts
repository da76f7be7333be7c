import type { Money, ServiceOffering } from 'ov-mobile-shared/src/api/records';
import { inDollars } from '../../../components/payment/amounts';
import { MinimumPaymentLimitForAppointment } from '../../../services/constants/appointments';

/** Between what amounts a member names the price of an appointment. */
export function slidingScaleOf({ cashRate, cost = 0, slidingScaleRate }: Partial<ServiceOffering>) {
  const start = cashRate || cost;
  const least = slidingScaleRate || MinimumPaymentLimitForAppointment.LIMIT;
  return { start, floor: Math.min(cost, least), most: 2 * start };
}

/** What an amount means for the member and for others. */
export function meaningOf(amount: Money, { cost = 0, recommendedCost }: Partial<ServiceOffering>) {
  const saved = (recommendedCost ?? amount) - amount;
  if (amount < cost)
    return {
      title: 'You’re paying less than our cost',
      text: `Orvanta community is helping you to cover ${inDollars(cost - amount)} for your appointment.`,
    };
  if (amount === cost)
    return {
      title: 'You’re paying our cost',
      text: `You’re ${saved > 0 ? `saving ${inDollars(saved)} and ` : ''}not contributing to the Orvanta Community.`,
    };
  const given = inDollars(amount - cost);
  return {
    title: 'You’re paying the recommended amount',
    text:
      `You’re ${saved > 1 ? `saving ${inDollars(saved)} and ` : ''}contributing ${given} to the Orvanta Community. ` +
      `100% of your ${given} will go to someone else’s clinical care.`,
  };
}
