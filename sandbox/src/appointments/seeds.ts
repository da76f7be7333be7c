/*
 * Builds the bookings that the sandbox starts with, for two members. Each list is a function, so
 * that start times are counted from the moment of the call and not from when the module was
 * loaded. An entry gives a service, a provider and a distance in time; the appointment helper
 * looks up the service, turns the distance into a sensible start and lets the entry's own fields
 * win. seedBookings then joins the lists and adds the member to each appointment.
 */
import { makeAppointment, makePrePayment } from 'ov-mobile-shared/src/api/examples/appointments.ts';
import { DAY, HOUR, MINUTE } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Appointment, Id, Iso, Ms } from 'ov-mobile-shared/src/api/records.ts';
import { dayThere, momentThere } from '../core/calendar.ts';
import type { Booking } from './records.ts';
import { OFFICE } from './schedule.ts';
import { findService } from './services.ts';

const QUARTER = 15 * MINUTE;

/**
 * Nobody meets at 2:47:13. What is near stays where it is, give or take a few minutes; what is days away is at a time
 * at which people work, and the name decides at which.
 */
function startOf(id: Id, when: Ms): Iso {
  const moment = Date.now() + when;
  // What is less than an hour away keeps its exact distance, because here a few minutes decide
  // whether it has begun.
  if (Math.abs(when) < HOUR) return new Date(moment).toISOString();
  // Rounds up to the next quarter of an hour, so 10:07 becomes 10:15 and 10:15 stays.
  if (Math.abs(when) < 1.5 * DAY) return new Date(Math.ceil(moment / QUARTER) * QUARTER).toISOString();
  // The sum of the character codes picks an hour from 9 to 15, the same one for an id on every
  // run. For 'to-pay' the sum is 602, which 7 divides evenly, so it starts at 9.
  const hour = 9 + ([...id].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 7);
  const day = dayThere(moment, OFFICE);
  // The nearest weekday of the same week. 1 January 1970 was a Thursday.
  const toWeekday = Math.abs(when) > 3 * DAY ? ([1, 0, 0, 0, 0, 0, -1][(day + 4) % 7] ?? 0) : 0;
  // Sunday moves on to Monday and Saturday back to Friday, but not for what is three days away or
  // less: 'unreachable', at two days, can fall on a weekend.
  return new Date(momentThere(day + toWeekday, hour * HOUR, OFFICE)).toISOString();
}

/** An appointment of that service; `when` is its start, in milliseconds from now. */
function appointment(id: Id, service: string, provider: Id, when: number, fields: Partial<Appointment>): Appointment {
  // Takes the common id and gives back the provider's own, such as
  // 'coaching-session.ines-laurent', which is what the appointment stores. A pair that doesn't fit
  // stops the seeding.
  const found = findService(service, provider);
  if (!found) throw new Error(`${provider} does not offer ${service}`);
  // The fields come last so that an entry can replace what is derived here, as 'nobody-comes' does
  // with its sessionId.
  return makeAppointment({
    appointmentId: `appointment-${id}`,
    participantId: provider,
    serviceId: found.service.id,
    serviceName: found.service.name,
    serviceType: found.service.type,
    serviceDuration: found.service.duration,
    serviceCost: found.service.cost,
    startTime: startOf(id, when),
    encounterId: `encounter-${id}`,
    sessionId: `session-${id}-join`,
    ...fields,
  });
}

/**
 * The end of a sessionId can steer what happens: on arrival at 'instant', whose id ends in '-end',
 * the session is completed after 30 seconds.
 */
const current = (): Appointment[] => [
  appointment('soon', 'individual-therapy', 'maya-okafor', 5 * MINUTE, {
    recommendedCost: 110,
    prePayment: makePrePayment({ amountPaid: 80, paymentMethod: 'Stripe', brand: 'Visa', last4: '4242' }),
  }),
  appointment('nobody-comes', 'coaching-session', 'ines-laurent', 2 * MINUTE, {
    sessionId: 'session-nobody-comes-late',
    prePayment: makePrePayment({ amountPaid: 80 }),
  }),
  appointment('tomorrow', 'medication-follow-up', 'daniel-reyes', DAY, {
    sessionId: 'session-tomorrow-drop',
    prePayment: makePrePayment({ amountPaid: 45 }),
  }),
  appointment('unreachable', 'first-conversation', 'owen-carter', 2 * DAY, {
    sessionId: 'session-unreachable-error',
    prePayment: makePrePayment({ amountPaid: 40 }),
  }),
  appointment('in-two-weeks', 'full-evaluation', 'maya-okafor', 12 * DAY, {
    sessionId: 'session-in-two-weeks-away',
    prePayment: makePrePayment({ amountPaid: 0, paymentMethod: 'INSURANCE' }),
  }),
  appointment('instant', 'finding-your-way', 'owen-carter', -MINUTE, {
    instantAppointment: true,
    sessionId: 'session-instant-end',
  }),
  appointment('this-morning', 'finding-your-way', 'leila-haddad', -3.5 * HOUR, {}),
  appointment('requested', 'family-conversation', 'tomasz-nowak', 3 * DAY, {
    status: 'PROPOSED',
    statusChangingAuthority: 'PATIENT',
    prePayment: makePrePayment({ amountPaid: 100 }),
  }),
];

/**
 * One has been paid and one has not, so that both ways of accepting can be tried.
 */
const pending = (): Appointment[] => [
  appointment('to-confirm', 'individual-therapy', 'maya-okafor', 4 * DAY, {
    status: 'NEEDS_ACTION',
    statusChangingAuthority: 'PRACTITIONER',
    prePayment: makePrePayment({ amountPaid: 110, paymentMethod: 'Stripe', brand: 'Mastercard', last4: '4444' }),
  }),
  appointment('to-pay', 'coaching-session', 'ines-laurent', 6 * DAY, {
    status: 'NEEDS_ACTION',
    statusChangingAuthority: 'PRACTITIONER',
  }),
];

/**
 * The no-shows differ in statusChangingAuthority: 'provider-missing' can get a new time, the two
 * with PRACTITIONER can't. 'missed' sets no status of its own.
 */
const ended = (): Appointment[] => [
  appointment('missed', 'first-conversation', 'leila-haddad', -2 * DAY, {}),
  appointment('cancelled', 'coaching-session', 'ines-laurent', -5 * DAY, {
    status: 'CANCELLED',
    statusChangingAuthority: 'PATIENT',
    prePayment: makePrePayment({ amountPaid: 80, amountRefunded: 80 }),
  }),
  appointment('provider-missing', 'finding-your-way', 'tomasz-nowak', -16 * DAY, {
    status: 'NO_SHOW',
    statusChangingAuthority: 'PATIENT',
    prePayment: makePrePayment({ amountPaid: 40, amountRefunded: 40 }),
  }),
  appointment('overslept', 'medication-visit', 'daniel-reyes', -44 * DAY, {
    status: 'NO_SHOW',
    statusChangingAuthority: 'PRACTITIONER',
    prePayment: makePrePayment({ amountPaid: 85 }),
  }),
  appointment('forgotten', 'first-conversation', 'owen-carter', -58 * DAY, {
    status: 'NO_SHOW',
    statusChangingAuthority: 'PRACTITIONER',
  }),
];

const comments = [
  'I could finally say it out loud.',
  null,
  'A calm hour in a loud week.',
  'Good ideas for the evenings.',
];

/** Nothing at all happened in this week. */
const EMPTY_WEEK = 4;

/** One in every other week, most of them with Maya. */
const completed = (): Appointment[] =>
  Array.from({ length: 32 }, (_, index) => {
    // Indexes 4, 9, 14 and so on go to daniel-reyes. The amount paid further down follows from
    // this choice and has to match the cost of the service.
    const [service, provider] =
      index % 5 === 4 ? ['medication-follow-up', 'daniel-reyes'] : ['individual-therapy', 'maya-okafor'];
    // Goes back a week per index: 4 days for the first, 11 for the second. Each third one has no
    // payment. Even indexes have feedback, with 5 and 4 stars in turn, and half the index, always
    // whole there, walks through the comments. The empty week is filtered out after the numbering,
    // so past-6 follows past-4.
    return appointment(`past-${index + 1}`, service, provider, -(4 + 7 * index) * DAY - 2 * HOUR, {
      status: 'FULFILLED',
      ...(index % 3 !== 2 && {
        prePayment: makePrePayment({ amountPaid: service === 'individual-therapy' ? 110 : 45 }),
      }),
      ...(index % 2 === 0 && {
        feedback: { rating: index % 4 === 0 ? 5 : 4, publicComment: comments[(index / 2) % comments.length] ?? null },
      }),
    });
  }).filter((_, index) => index !== EMPTY_WEEK);

/**
 * The order in here doesn't matter to the member's lists, which are sorted when they are asked
 * for.
 */
export const seedBookings = (): Booking[] => [
  ...[...current(), ...pending(), ...ended(), ...completed()].map((one) => ({ memberId: 'alex', appointment: one })),
  {
    memberId: 'sam',
    appointment: appointment('instant-unreachable', 'finding-your-way', 'leila-haddad', -MINUTE, {
      instantAppointment: true,
      sessionId: 'session-instant-unreachable-error',
    }),
  },
];
