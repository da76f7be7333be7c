/*
 * Holds the table of appointment filters and the text of the countdown. Each filter joins a label,
 * a test and the words for an empty list, so the list screen can draw, count and filter from the
 * same entry. The tests take the current time as an argument instead of reading a clock, which
 * lets the caller judge all appointments by one moment.
 */
import type { Appointment } from '../../../api/records';
import { GET_SUPPORT_EMAIL } from '../../../constants/services';
import { isOver, isStillToday } from '../../../services/times';

type Filter = {
  label: string;
  has: (appointment: Appointment, now: number) => boolean;
  /** How many there are stands on the filter. */
  counts?: 'plain' | 'urgent';
  empty: { title: string; text: string };
};

/**
 * Builds a test that looks at the status alone and ignores the time.
 */
const byStatus = (status: Appointment['status']) => (appointment: Appointment) => appointment.status === status;
const writeToUs = `If you don’t think this is right, you can let us know by emailing ${GET_SUPPORT_EMAIL} and we’ll check it out for you.`;
const checkFirst =
  'If you don’t think this is right, then check your scheduled appointments or reach out to your provider.';

/**
 * The order here is the order on the screen, and the first entry is the list's fallback. "as
 * const" keeps the labels as literal types, while "satisfies" still checks each entry against
 * Filter.
 */
export const filters = [
  {
    label: 'Today',
    // Overlaps on purpose with other filters: a booked appointment of today is also under
    // Scheduled or No Show.
    has: (appointment, now) => appointment.status === 'BOOKED' && isStillToday(appointment, now),
    counts: 'plain',
    empty: { title: 'No Appointments Today', text: `You have no appointments today. ${checkFirst}` },
  },
  {
    label: 'Action Required',
    has: byStatus('NEEDS_ACTION'),
    counts: 'urgent',
    empty: {
      title: 'No Actions Required',
      text: 'You have no appointments with actions required right now. You’ll only have appointments in this section if you have to approve a new appointment or changes to an existing appointment.',
    },
  },
  {
    label: 'Requested',
    has: byStatus('PROPOSED'),
    empty: { title: 'No Requested Appointments', text: `You have no requested appointments currently. ${checkFirst}` },
  },
  {
    label: 'Scheduled',
    // The exact counterpart of No Show: a booked appointment is in one of the two, and moves over
    // when its end passes.
    has: (appointment, now) => appointment.status === 'BOOKED' && !isOver(appointment, now),
    empty: {
      title: 'No Appointments Scheduled',
      text: 'You have no scheduled appointments right now. You’ll only have appointments in this section if you have an upcoming appointment scheduled.',
    },
  },
  {
    label: 'Completed',
    has: byStatus('FULFILLED'),
    empty: { title: 'No Completed Appointments, Yet', text: `You have no completed appointments. ${writeToUs}` },
  },
  {
    label: 'Cancelled',
    has: byStatus('CANCELLED'),
    empty: { title: 'No Cancelled Appointments', text: `You have no cancelled appointments. ${writeToUs}` },
  },
  {
    label: 'No Show',
    has: (appointment, now) => appointment.status === 'BOOKED' && isOver(appointment, now),
    empty: {
      title: 'No Show Appointments',
      text: 'You do not have any no show appointments right now. You’ll only have appointments in this section if you have any no show appointment.',
    },
  },
] as const satisfies readonly Filter[];

/**
 * Derived from the table, so a new filter widens this type by itself and a renamed label breaks
 * uses of the old one at compile time.
 */
export type FilterLabel = (typeof filters)[number]['label'];

/** "2 Days 3 Hrs 4 Mins", on the last day "3 Hrs 4 Mins 5 Sec". */
export function countdownText(seconds: number): string {
  // A moment already past gives no text instead of negative parts.
  if (seconds < 0) return '';
  const days = Math.floor(seconds / 86_400);
  // The remainders drop what the larger unit already shows. 183845 seconds are 51 whole hours, and
  // 51 % 24 = 3; they are 3064 whole minutes, and 3064 % 60 = 4.
  const rest = `${Math.floor(seconds / 3600) % 24} Hrs ${Math.floor(seconds / 60) % 60} Mins`;
  // From 86400 seconds on, the seconds are left out; 86399 gives "23 Hrs 59 Mins 59 Sec". The
  // seconds are not rounded, so the input should be a whole number.
  return days > 0 ? `${days} Days ${rest}` : `${rest} ${seconds % 60} Sec`;
}
