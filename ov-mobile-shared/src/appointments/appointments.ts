/*
 * Decides what screens say about an appointment and which actions they offer, from its status, its
 * times and the moment passed in as `now`. Nothing here reads the clock or changes its input, so
 * one `now` per rendering keeps list, heading and actions in agreement. Whether a booked
 * appointment is upcoming or missed is settled by one pair of checks that the others build on. A
 * change the member has picked but not sent travels along in the appointment and affects the times
 * shown and the main action.
 */
import type { Appointment, PrePayment } from '../api/records';
import { durationText, formatTime, isMissed, isSameDay, isTimeElapsed } from '../services/times';
import type { Tone } from '../styles/colors';
import type { SelectedSchedule } from './schedule';

/** An appointment as a screen has it: a notification knows only a part, and a changed one is not yet asked for. */
export type KnownAppointment = Partial<Appointment> &
  Pick<Appointment, 'appointmentId' | 'status' | 'startTime' | 'endTime'> & {
    addedInCalendar?: boolean;
    /**
     * Set by `changed`, also when no time was picked; mainActions therefore looks at
     * selectedSchedule too.
     */
    isChanged?: boolean;
    selectedSchedule?: SelectedSchedule;
  };

/**
 * The least that sorting and the time checks need, so partly known appointments can be passed as
 * well.
 */
type Timed = Pick<Appointment, 'status' | 'startTime' | 'endTime'>;

/** Booked, and nobody can come any more. */
export const hasMissed = ({ status, endTime }: Timed, now: number) => status === 'BOOKED' && isMissed({ endTime }, now);
/**
 * The exact opposite of hasMissed among booked appointments. It goes by the end, not the start, so
 * a running session is still upcoming, and so is one that is over but not yet counted as missed.
 */
export const isUpcoming = ({ status, endTime }: Timed, now: number) =>
  status === 'BOOKED' && !isMissed({ endTime }, now);
/**
 * The day of the start counts: a session begun before midnight is no longer today's after it,
 * though still upcoming.
 */
export const isToday = (appointment: Timed, now: number) =>
  isUpcoming(appointment, now) && isSameDay(appointment.startTime, now);

/** "1 hour 30 minute session". */
export const sessionText = (minutes: number) => `${durationText(minutes, 'hour', 'minute')} session`;

export type SegmentId = 'pending' | 'current' | 'past';

/**
 * NEEDS_ACTION is tested first, so an unanswered request stays pending even when its time is over.
 * Whatever is neither closed nor missed is current, PROPOSED and unfamiliar statuses included.
 */
function segmentOf(appointment: Timed, now: number): SegmentId {
  const { status } = appointment;
  if (status === 'NEEDS_ACTION') return 'pending';
  return ['FULFILLED', 'NO_SHOW', 'CANCELLED'].includes(status) || hasMissed(appointment, now) ? 'past' : 'current';
}

/** What comes next stands on top of the current ones, what was last on top of the others. */
export function segmentsOf<Shown extends Timed>(appointments: readonly Shown[], now: number) {
  // Keeps the parsed start beside each appointment, so that sorting need not parse dates at every
  // comparison. The caller's array is left in its order.
  const segments: Record<SegmentId, [start: number, appointment: Shown][]> = { pending: [], current: [], past: [] };
  for (const appointment of appointments)
    segments[segmentOf(appointment, now)].push([Date.parse(appointment.startTime), appointment]);
  // Direction 1 puts the earliest start first, -1 the latest. Starts in 1 and 3 days: 1 - 3 is -2,
  // so 1 leads; times -1 it is 2, so 3 leads. Equal starts keep their input order.
  const sorted = (id: SegmentId, direction: 1 | -1) =>
    segments[id].sort(([one], [other]) => (one - other) * direction).map(([, appointment]) => appointment);
  return { pending: sorted('pending', -1), current: sorted('current', 1), past: sorted('past', -1) };
}

/** How an appointment stands, where its segment does not say it. */
export function stateOf(appointment: Timed, now: number): { text: string; tone: Tone } | undefined {
  if (appointment.status === 'CANCELLED') return { text: 'Canceled appointment', tone: 'plain' };
  if (appointment.status === 'NO_SHOW') return { text: 'Marked as No Show', tone: 'plain' };
  // Must test hasMissed and not the time alone: a FULFILLED appointment is long over too, but gets
  // no text here.
  if (hasMissed(appointment, now)) return { text: 'You missed this appointment', tone: 'pink' };
  if (appointment.status === 'PROPOSED') return { text: 'Requested appointment', tone: 'plain' };
}

/** The heading of an appointment's page, and what the member should know first. */
export function headingOf(
  appointment: KnownAppointment,
  now: number,
  isRescheduled: boolean,
): { title: string; text?: string } {
  switch (appointment.status) {
    case 'BOOKED':
      // Comes before the check for missed, so the news of the new time wins. Other statuses ignore
      // the flag here, whereas mainActions obeys it whatever the status.
      if (isRescheduled)
        return {
          title: 'You’re rescheduled.',
          text: 'We added $25 to your wallet.\nWe’ll make sure this doesn’t happen again.',
        };
      return hasMissed(appointment, now)
        ? { title: 'Missed appointment', text: 'One or both participants missed this appointment.' }
        : { title: 'Upcoming appointment' };
    case 'CANCELLED':
      return { title: 'Cancelled appointment', text: 'This appointment has been cancelled' };
    case 'NO_SHOW': {
      // Only a provider who stays away costs the service money, and only the member says so.
      const isRefunded = (appointment.prePayment?.amountRefunded ?? null) !== null;
      // Any refund value but null or undefined names the provider, 0 included, before the
      // authority is looked at. With no refund and no known authority, it is the member.
      const who = isRefunded || appointment.statusChangingAuthority === 'PATIENT' ? 'provider' : 'member';
      return {
        title: 'Cancelled appointment',
        text: `This appointment has been cancelled because the ${who} didn't show up`,
      };
    }
    case 'PROPOSED':
      return {
        title: 'Awaiting confirmation',
        text: 'We’re waiting for this provider to confirm your appointment request. If they don’t confirm your request, your payment will be returned to your wallet.',
      };
    case 'FULFILLED':
      return { title: 'Completed appointment' };
    case 'NEEDS_ACTION':
      return {
        title: 'Pending confirmation',
        text: 'Other participant is waiting for you to confirm this appointment request.',
      };
    // For a status outside the six that screens tell apart, such as CHECKED_IN that has not gone
    // through shownStatus.
    default:
      return { title: 'Appointment' };
  }
}

/** The day and the times, those of a wished change before the booked ones. */
export function timeOf(appointment: KnownAppointment, now: number): { date: string; span: string } {
  const slot = appointment.selectedSchedule?.slot;
  // Both ends come from the same source; a new start beside the old end would give a false span.
  const [start, end] = slot ? [slot.start, slot.end] : [appointment.startTime, appointment.endTime];
  // A picked slot has its hour padded, "09:30", a booked time has not, "9:30".
  const clock = slot ? 'hh:mm a' : 'h:mm a';
  return {
    date: !slot && isToday(appointment, now) ? 'Today' : formatTime(start, 'dddd, DD MMMM YYYY'),
    span: `${formatTime(start, clock)} - ${formatTime(end, clock)}`,
  };
}

export function paymentTexts({ amountPaid, amountRefunded, paymentMethod, brand, last4 }: PrePayment) {
  const isByCard = paymentMethod === 'Stripe';
  // Evaluated for every payment but used last: a refund gives "to wallet", then Wallet gives "via
  // Wallet", and what remains comes here. Insurance precedes the card digits, so an insured
  // payment with last4 "4242" still reads "Covered via insurance".
  const otherWay = paymentMethod === 'INSURANCE' ? 'Covered via insurance' : last4 ? `Ending on ${last4}` : 'via Card';
  return {
    amount: `$${amountPaid} ${amountRefunded ? 'refunded' : 'paid'}`,
    way: amountRefunded ? 'to wallet' : paymentMethod === 'Wallet' ? 'via Wallet' : otherWay,
    brand: isByCard ? brand : undefined,
  };
}

export type AppointmentAction =
  | 'BackToTabView'
  | 'addToCalender'
  | 'startSession'
  | 'requestNewAppointment'
  | 'navigateToChat'
  | 'requestChanges'
  | 'confirmAppointment'
  | 'cancelAppointment';

/** What the member will most likely want to do, the main thing last. */
export function mainActions(appointment: KnownAppointment, now: number, isRescheduled: boolean): AppointmentAction[] {
  if (isRescheduled) return ['BackToTabView'];
  // Takes out the upcoming ones, so BOOKED in the switch below means missed and leads to a new
  // appointment.
  if (isUpcoming(appointment, now)) return ['addToCalender', 'startSession'];
  switch (appointment.status) {
    case 'PROPOSED':
      return ['navigateToChat'];
    case 'NEEDS_ACTION':
      // Past its end a request can no longer be confirmed. This precedes the look at a picked
      // change, so cancelling is then the one main action.
      if (isTimeElapsed(appointment.endTime, now)) return ['cancelAppointment'];
      return [appointment.isChanged && appointment.selectedSchedule ? 'requestChanges' : 'confirmAppointment'];
    case 'BOOKED':
    case 'CANCELLED':
    case 'NO_SHOW':
    case 'FULFILLED':
      return ['requestNewAppointment'];
    default:
      return [];
  }
}

/** What can be done besides. */
export function moreActions(appointment: KnownAppointment, now: number, isInCalendar: boolean): AppointmentAction[] {
  // Uses isMissed, which does not ask for the status, instead of hasMissed: a PROPOSED or
  // NEEDS_ACTION appointment long past its end thus loses cancelling too.
  const isOver = ['CANCELLED', 'NO_SHOW', 'FULFILLED'].includes(appointment.status) || isMissed(appointment, now);
  const coming = isUpcoming(appointment, now);
  return [
    ...(isOver ? [] : (['cancelAppointment'] as const)),
    ...(coming && !isInCalendar ? (['addToCalender'] as const) : []),
    ...(coming ? (['startSession'] as const) : []),
  ];
}
