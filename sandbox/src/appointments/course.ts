// What becomes of an appointment, from the request to its end.

import { randomUUID } from 'node:crypto';
import { DAY, MINUTE, SECOND } from 'ov-mobile-shared/src/api/examples/time.ts';
import type {
  AppNotification,
  Appointment,
  Id,
  Iso,
  PaymentDetails,
  PrePayment,
} from 'ov-mobile-shared/src/api/records.ts';
import { amountOf } from '../billing/money.ts';
import { addToWallet, cardOfCharge } from '../billing/wallet.ts';
import { refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { sendNotification } from '../members/notifications.ts';
import { memberOf } from '../members/state.ts';
import type { Booking } from './records.ts';
import { isFree } from './schedule.ts';
import { findService } from './services.ts';

export interface Wish {
  providerId: Id;
  serviceId: Id;
  startTime: Iso;
}
export type Payment = PaymentDetails | PrePayment | null | undefined;

/** Providers answer a request after so long. */
const THINKING_TIME = 10 * SECOND;

export const findBooking = (world: World, memberId: Id, appointmentId: Id): Booking =>
  world.appointments.bookings.find(
    (booking) => booking.memberId === memberId && booking.appointment.appointmentId === appointmentId,
  ) ?? refuse('We could not find this appointment.', 'NOT_FOUND');

/** The parts of an appointment that follow from what the member wishes for; refuses what can't be had. */
export function arrange(world: World, { providerId, serviceId, startTime }: Wish, besides?: Id) {
  const found = findService(serviceId, providerId) ?? refuse('This provider does not offer this service.');
  const { service, provider } = found;
  const start = Date.parse(startTime);
  const end = start + service.duration * MINUTE;
  if (Number.isNaN(start) || start < Date.now()) refuse('Please choose a time that is still to come.');
  if (!isFree(world, providerId, start, end, besides))
    refuse('This time has just been taken. Please choose another one.');
  return {
    participantId: provider.id,
    participantName: provider.name,
    participantImage: provider.picture,
    practitionerId: provider.id,
    practitionerName: provider.name,
    serviceId: service.id,
    serviceName: service.name,
    serviceType: service.type,
    serviceDuration: service.duration,
    serviceCost: service.cost,
    ...(service.marketCost && { marketCost: service.marketCost }),
    ...(service.recommendedCost && { recommendedCost: service.recommendedCost }),
    startTime: new Date(start).toISOString(),
    endTime: new Date(end).toISOString(),
  };
}

/** Asks a provider for an appointment, or for another time or service of one. */
export function request(world: World, memberId: Id, wish: Wish, payment: Payment, known?: Booking): Appointment {
  if (memberOf(world, memberId).profile.isPatientProhibitive) refuse('Booking is turned off for your account.');
  const prePayment = prePaymentOf(world, memberId, payment) ?? known?.appointment.prePayment;
  const appointmentId = known?.appointment.appointmentId ?? randomUUID();
  const appointment: Appointment = {
    appointmentId,
    instantAppointment: false,
    encounterId: `encounter-${appointmentId}`,
    sessionId: `session-${appointmentId}-join`,
    ...known?.appointment,
    ...arrange(world, wish, appointmentId),
    status: 'PROPOSED',
    statusChangingAuthority: 'PATIENT',
    ...(prePayment && { prePayment }),
  };
  const booking = known ?? { memberId, appointment };
  booking.appointment = appointment;
  if (!known) world.appointments.bookings.push(booking);
  callOffUnanswered(world, booking);
  world.after(THINKING_TIME, () => {
    if (booking.appointment !== appointment || appointment.status !== 'PROPOSED') return;
    confirm(world, booking);
  });
  return appointment;
}

export function book(world: World, booking: Booking, by: 'PATIENT' | 'PRACTITIONER'): void {
  Object.assign(booking.appointment, { status: 'BOOKED', statusChangingAuthority: by });
  planReminders(world, booking);
  world.tell('appointmentBooked', booking);
}

/** A provider agrees to what the member has asked for; tells whether the notification was let through. */
export function confirm(world: World, booking: Booking): boolean {
  book(world, booking, 'PRACTITIONER');
  const message = 'Your appointment is confirmed.';
  world.notify(booking.memberId, 'appt-changed', { data: { message } });
  return tellMember(world, booking, 'APPOINTMENT_CONFIRMED');
}

/** How the member has paid, if the request brings anything new about it. */
function prePaymentOf(world: World, memberId: Id, payment: Payment): PrePayment | undefined {
  // A change sends back what the appointment has already.
  if (!payment || 'amountRefunded' in payment) return undefined;
  const { paymentMethod, amountPaid, chargeId } = payment;
  return {
    amountPaid: amountPaid ? amountOf(amountPaid) : 0,
    amountRefunded: null,
    paymentMethod: paymentMethod === 'PAYER' ? 'INSURANCE' : paymentMethod,
    ...cardOfCharge(world, memberId, chargeId),
  };
}

export function pay(world: World, { memberId, appointment }: Booking, payment: Payment): void {
  const prePayment = prePaymentOf(world, memberId, payment);
  if (prePayment) appointment.prePayment = prePayment;
}

/** What was paid goes back into the wallet, once. */
function refund(world: World, { memberId, appointment: { prePayment } }: Booking): void {
  if (!prePayment || prePayment.amountRefunded !== null) return;
  prePayment.amountRefunded = prePayment.amountPaid;
  addToWallet(world, memberId, prePayment.amountPaid);
}

/** It was booked, and nobody has told how it went. */
export const isMissed = ({ status, endTime }: Appointment): boolean =>
  status === 'BOOKED' && Date.parse(endTime) < Date.now() - DAY;

const isOpen = ({ status }: Appointment) => ['NEEDS_ACTION', 'PROPOSED', 'BOOKED'].includes(status);

/** Calls off what is still open. */
export function cancel(
  world: World,
  booking: Booking,
  status: 'CANCELLED' | 'NO_SHOW' = 'CANCELLED',
  statusChangingAuthority: Appointment['statusChangingAuthority'] = 'PATIENT',
): void {
  if (!isOpen(booking.appointment)) return;
  Object.assign(booking.appointment, { status, statusChangingAuthority });
  refund(world, booking);
}

/** A provider cancels; tells whether the notification was let through. */
export function callOff(world: World, booking: Booking): boolean {
  cancel(world, booking, 'CANCELLED', 'PRACTITIONER');
  return tellMember(world, booking, 'APPOINTMENT_CANCELLED');
}

/** What one side has asked for and the other has not answered by the time it would begin does not take place. */
export function callOffUnanswered(world: World, booking: Booking): void {
  const { appointment } = booking;
  const isUnanswered = () => appointment.status === 'PROPOSED' || appointment.status === 'NEEDS_ACTION';
  if (!isUnanswered()) return;
  world.after(Date.parse(appointment.startTime) - Date.now(), () => {
    if (booking.appointment === appointment && isUnanswered()) callOff(world, booking);
  });
}

export function complete(world: World, booking: Booking): void {
  if (!isOpen(booking.appointment)) return;
  booking.appointment.status = 'FULFILLED';
  world.tell('appointmentCompleted', booking);
}

const titles = {
  APPOINTMENT_REQUESTED: 'New appointment request',
  APPOINTMENT_CONFIRMED: 'Appointment confirmed',
  APPOINTMENT_NEEDS_ACTION: 'Appointment changed',
  APPOINTMENT_CANCELLED: 'Appointment cancelled',
  APPOINTMENT_REMINDER: 'Your appointment is tomorrow',
  APPOINTMENT_PRE_REMINDER: 'Your appointment begins soon',
  PARTICIPANT_IN_WAITING_ROOM_FOR_APPOINTMENT: 'You are expected',
  INCOMING_TELESESSION: 'Your session is about to begin',
};

/** Sends the notification of that kind about an appointment; tells whether the member lets it through. */
export function tellMember(
  world: World,
  { memberId, appointment }: Booking,
  notificationType: keyof typeof titles,
): boolean {
  const time = new Intl.DateTimeFormat('en-US', {
    timeZone: memberOf(world, memberId).timeZone,
    dateStyle: 'medium',
    timeStyle: 'short',
  }).format(Date.parse(appointment.startTime));
  const notification: AppNotification = {
    title: titles[notificationType],
    subtitle: `${appointment.serviceName} with ${appointment.participantName}, ${time}`,
    notificationType,
    eventMeta: {
      appointmentId: appointment.appointmentId,
      status: appointment.status,
      providerId: appointment.participantId,
      providerName: appointment.participantName,
      startTime: appointment.startTime,
      endTime: appointment.endTime,
      serviceDuration: appointment.serviceDuration,
      serviceId: appointment.serviceId,
      serviceName: appointment.serviceName,
    },
  };
  return sendNotification(world, memberId, notification);
}

/** A day and a quarter of an hour before, and when the provider sits waiting. What is past already is left out. */
export function planReminders(world: World, booking: Booking): void {
  const { startTime, sessionId } = booking.appointment;
  const remind = (before: number, type: keyof typeof titles) => {
    const left = Date.parse(startTime) - before - Date.now();
    if (left <= 0) return;
    const { appointment } = booking;
    world.after(left, () => {
      // When time was moved on, there may be nothing left to be reminded of.
      const isLate = Date.parse(before > 0 ? appointment.startTime : appointment.endTime) < Date.now();
      if (booking.appointment === appointment && appointment.status === 'BOOKED' && !isLate)
        tellMember(world, booking, type);
    });
  };
  if (booking.appointment.status !== 'BOOKED') return;
  remind(DAY, 'APPOINTMENT_REMINDER');
  remind(15 * MINUTE, 'APPOINTMENT_PRE_REMINDER');
  if (!sessionId?.endsWith('-late')) remind(0, 'PARTICIPANT_IN_WAITING_ROOM_FOR_APPOINTMENT');
}
