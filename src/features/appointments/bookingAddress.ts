import type { BookingWebViewParams } from '../../flows/booking';
import { BOOK_APPOINTMENT_LINK } from '../../services/constants/services';

const KEYS = [
  'memberId',
  'currentState',
  'selectedServiceId',
  'selectedProvider',
  'startTime',
  'appointmentId',
] as const;

/** The booking page with all that is known already. The page wants this order, and a "&" after each value. */
export function bookingAddress(params: BookingWebViewParams): string {
  const query = KEYS.map((key) => (params[key] ? `${key}=${encodeURIComponent(params[key])}&` : ''));
  return `${BOOK_APPOINTMENT_LINK}?${query.join('')}`;
}
