/*
 * Answers the members' requests about their appointments, and about the providers, reviews and
 * services to choose from, all out of the shared world. A handler that concerns one appointment
 * finds its booking by member and id, then leaves the change to the functions of course.ts. A
 * patch goes through a table with one function for each action. The booking is the object that
 * lives on, while its appointment may be replaced on the way, so answers read booking.appointment
 * after the change. A request that can't be met ends in refuse, and the lines after it count on
 * its not coming back.
 */
import { randomUUID } from 'node:crypto';
import { SECOND } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Appointment, Money } from 'ov-mobile-shared/src/api/records.ts';
import { addToWallet } from '../billing/wallet.ts';
import { type Handlers, pageOf } from '../core/handlers.ts';
import { check, checkSelf, refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { memberOf } from '../members/state.ts';
import { book, cancel, complete, findBooking, isMissed, pay, request } from './course.ts';
import type { Booking } from './records.ts';
import { ratingOf, reviewsOf } from './reviews.ts';
import { freeSlots, spanOf } from './schedule.ts';
import {
  eligibleProviders,
  listServiceTypes,
  serviceOfId,
  servicesOfProvider,
  servicesOfType,
  systemServices,
} from './services.ts';

/** For the member whom the provider let down. */
const APOLOGY: Money = 25;

type List = 'CURRENT' | 'PAST' | 'PENDING';
/**
 * An open offer is sorted out first, so NEEDS_ACTION is PENDING even where isMissed would hold. A
 * missed appointment is PAST whatever its status says, and the rest, such as PROPOSED, falls to
 * CURRENT.
 */
function listOf(appointment: Appointment): List {
  const { status } = appointment;
  if (status === 'NEEDS_ACTION') return 'PENDING';
  return isMissed(appointment) || ['FULFILLED', 'CANCELLED', 'NO_SHOW'].includes(status) ? 'PAST' : 'CURRENT';
}

/**
 * The list is new, but the appointments in it are the stored ones: sorting the list is harmless,
 * changing an entry changes the world.
 */
const appointmentsOf = (world: World, memberId: string): Appointment[] =>
  world.appointments.bookings.filter((one) => one.memberId === memberId).map(({ appointment }) => appointment);

type Patch = Parameters<Handlers['PATCH_APPOINTMENT']>[0]['body'];
/**
 * Ties each action name to the body that carries it. An action that is added to the patch type
 * won't compile until it has its function in the table below.
 */
type Actions = {
  [Action in Patch['action']]: (world: World, booking: Booking, patch: Extract<Patch, { action: Action }>) => object;
};

/**
 * Call it after the change: it takes the appointment out of the booking at that moment, and a
 * change may have put a new object there.
 */
const changed = (message: string, { appointment }: Booking) => ({ message, appointment });
/**
 * The actions that use it call it before they touch anything, so a refusal leaves the booking as
 * it was. REJECT on a FULFILLED appointment, for example, stops here.
 */
const mustBe = ({ appointment }: Booking, ...statuses: Appointment['status'][]) => {
  if (!statuses.includes(appointment.status)) refuse('This appointment has changed. Please look at it again.');
};

const actions: Actions = {
  ARRIVE_FOR_APPOINTMENT: (world, booking) => {
    mustBe(booking, 'BOOKED');
    // The defaults stand in for undefined but not for null, which is why the test below still asks
    // with a question mark.
    const { appointmentId, sessionId = '', encounterId = '', startTime } = booking.appointment;
    // The provider ends such a session after half a minute.
    if (sessionId?.endsWith('-end')) world.after(30 * SECOND, () => complete(world, booking));
    // Arriving changes no status here. Whether the session has started is read off the clock: for
    // a start at 10:00 it is false at 9:58 and true from 10:00 on.
    return {
      telesessionId: sessionId,
      telesessionToken: `token-${appointmentId}`,
      sessionStarted: Date.parse(startTime) <= Date.now(),
      encounterId,
    };
  },
  // The ending can be reported by both sides, so a second report is none too many.
  COMPLETE_APPOINTMENT: (world, booking) => {
    mustBe(booking, 'BOOKED', 'FULFILLED');
    complete(world, booking);
    return changed('Your session is complete.', booking);
  },
  NO_SHOW: (world, booking) => {
    // NO_SHOW is accepted as well, so that a repeated report isn't refused at this point.
    mustBe(booking, 'BOOKED', 'NO_SHOW');
    cancel(world, booking, 'NO_SHOW');
    return changed('We are sorry that nobody came.', booking);
  },
  ACCEPT: (world, booking, { confirmAppointmentData }) => {
    mustBe(booking, 'NEEDS_ACTION');
    // Payment comes before booking: if pay throws, book isn't reached.
    pay(world, booking, confirmAppointmentData?.paymentDetails);
    book(world, booking, 'PATIENT');
    return changed('Your appointment is confirmed.', booking);
  },
  REJECT: (world, booking) => {
    // Covers three cases: declining an offer, withdrawing a request and calling off what is
    // booked. What has ended can't be rejected.
    mustBe(booking, 'NEEDS_ACTION', 'PROPOSED', 'BOOKED');
    cancel(world, booking);
    return changed('Your appointment is cancelled.', booking);
  },
  REQUEST_CHANGES: (world, booking, { appointmentRequestDto: wish }) => {
    mustBe(booking, 'NEEDS_ACTION', 'PROPOSED', 'BOOKED');
    check(wish, { serviceId: '', startTime: '' });
    // The provider comes from the booking and is written after the wish is spread, so a providerId
    // in the wish can't move the appointment to somebody else. The booking itself goes along as
    // the last argument, which a request for a new appointment leaves out.
    const providerId = booking.appointment.participantId;
    request(world, booking.memberId, { ...wish, providerId }, wish.paymentDetails, booking);
    return changed('Your request is on its way.', booking);
  },
  ADD_MEMBER_FEEDBACK: (world, { appointment }, { memberFeedbackDto: feedback }) => {
    check(feedback, { rating: 0 });
    const { rating, publicComment } = feedback;
    // Asked as "not within the range" so that NaN is refused too, since no comparison with it
    // holds.
    if (rating === null || !(rating >= 1 && rating <= 5)) return refuse('Please give one to five stars.');
    const { appointmentId, participantId } = appointment;
    appointment.feedback = { rating, publicComment: publicComment || null };
    // Drops the earlier review of this appointment, so that rating twice doesn't count twice.
    // Seeded reviews have no appointmentId and therefore stay.
    const others = (world.appointments.reviews.get(participantId) ?? []).filter(
      (review) => review.appointmentId !== appointmentId,
    );
    const review = { appointmentId, rating, publicComment: publicComment ?? '', createdAt: new Date().toISOString() };
    // The new review goes to the front, because the list is kept newest first and its readers
    // don't sort.
    world.appointments.reviews.set(participantId, [review, ...others]);
    return { message: 'Thank you for your feedback.' };
  },
};

export const appointmentsHandlers = {
  GET_ALL_APPOINTMENTS_V2: ({ world, memberId, query }) => {
    checkSelf(query.userId ?? '', memberId);
    // Filtering first means that total counts the whole list asked for, not just the page.
    const found = appointmentsOf(world, memberId).filter((appointment) => listOf(appointment) === query.type);
    // Start times are compared as text, which gives the order in time as long as they are all ISO
    // strings of the same form in UTC. CURRENT shows the soonest first, the other lists the
    // latest.
    found.sort((a, b) => a.startTime.localeCompare(b.startTime));
    if (query.type !== 'CURRENT') found.reverse();
    return { results: pageOf(found, query.page, query.size), total: found.length };
  },
  GET_PROGRESS_REPORT_APPOINTMENTS: ({ world, memberId, query }) => {
    checkSelf(query.patientId ?? '', memberId);
    // A date that can't be read becomes NaN, no comparison with it holds, and the report is empty
    // rather than refused.
    const [first, last] = [Date.parse(query.startDate ?? ''), Date.parse(query.endDate ?? '')];
    return appointmentsOf(world, memberId).filter((appointment) => {
      const start = Date.parse(appointment.startTime);
      // Whatever is booked counts as scheduled there.
      return start >= first && start <= last && !isMissed(appointment);
    });
  },

  REQUEST_APPOINTMENT: ({ world, memberId, body }) => {
    // The body comes in two shapes, told apart by its slot. The one with a slot names the provider
    // participantId and pays by insurance or not at all; both are brought into one form, so that
    // the check below serves for either.
    const [wish, payment] =
      'slot' in body
        ? [
            { providerId: body.participantId, serviceId: body.serviceId, startTime: body.slot?.start },
            body.insuranceType ? ({ paymentMethod: 'INSURANCE' } as const) : null,
          ]
        : [body, body.paymentDetails];
    check(wish, { providerId: '', serviceId: '', startTime: '' });
    const appointment = request(world, memberId, wish, payment);
    const id = appointment.appointmentId;
    // The extra _id goes on a copy, so the object that request returned stays without it.
    return { id, appointment: { ...appointment, _id: id } };
  },
  PATCH_APPOINTMENT: ({ world, memberId, params, body }) => {
    const booking = findBooking(world, memberId, params.appointmentId);
    // Looks at the table's own keys, so that an inherited name such as toString is refused and not
    // called.
    if (!Object.hasOwn(actions, body.action)) refuse('This action is not known.');
    // Each action takes the body that goes with its name.
    return actions[body.action](world, booking, body as never) as ReturnType<Handlers['PATCH_APPOINTMENT']>;
  },
  RESCCHDULE_NO_SHOW: ({ world, memberId, params, body }) => {
    const booking = findBooking(world, memberId, params.appointmentId);
    const { status, statusChangingAuthority, participantId } = booking.appointment;
    // Just the no-show that was set down under PATIENT qualifies. Of the seeds, 'provider-missing'
    // passes and 'overslept', with PRACTITIONER, is refused.
    if (status !== 'NO_SHOW' || statusChangingAuthority !== 'PATIENT')
      refuse('This appointment does not need a new time.');
    check(body, { serviceId: '', startTime: '' });
    request(world, memberId, { ...body, providerId: participantId }, null, booking);
    // What was paid has been given back, and this time somebody comes.
    const { prePayment: _, ...renewed } = booking.appointment;
    // Built from the appointment as request left it, without the old prePayment and with a fresh
    // session.
    booking.appointment = { ...renewed, sessionId: `session-${randomUUID()}-join` };
    book(world, booking, 'PATIENT');
    // Stands after request and book, so that a refusal in either gives no credit.
    addToWallet(world, memberId, APOLOGY);
    const { appointment } = booking;
    const { serviceName, serviceDuration, startTime, endTime } = appointment;
    return {
      message: 'Your appointment has a new time.',
      appointment: {
        ...appointment,
        service: { name: serviceName, duration: serviceDuration },
        period: { start: startTime, end: endTime },
      },
    };
  },
  ASSOCIATE_POST_PAYMENT: ({ world, memberId, params, body }) => {
    const booking = findBooking(world, memberId, params.appointmentId);
    // An appointment that has a prePayment is left alone, so sending the payment again doesn't pay
    // twice.
    if (!booking.appointment.prePayment) pay(world, booking, body);
    return {};
  },

  LIST_APPOINTMENT_ELIGIBLE_PROVIDERS: ({ world }) => eligibleProviders(world),
  GET_FEEDBACK_SUMMARY: ({ world, params }) => {
    const recentReviews = reviewsOf(world, params.providerId).slice(0, 3);
    const { totalReviews, combinedRating } = ratingOf(world, params.providerId);
    // ratingOf gives an empty object when there are no reviews, so both values are missing
    // together.
    if (!totalReviews || !combinedRating) refuse('There are no reviews yet.', 'NOT_FOUND');
    return { feedbackSummary: { totalReviews, combinedRating, recentReviews } };
  },
  GET_PROVIDER_REVIEWS: ({ world, query }) => {
    const reviews = reviewsOf(world, query.actor ?? '');
    if (reviews.length === 0) refuse('There are no reviews yet.', 'NOT_FOUND');
    // Pages count from zero. A size that is absent, zero or no number counts as 10 for the total:
    // 23 reviews make 3 pages.
    return {
      feedbackList: pageOf(reviews, query.pageNumber, query.pageSize),
      currentPage: Number(query.pageNumber) || 0,
      totalPages: Math.ceil(reviews.length / (Number(query.pageSize) || 10)),
    };
  },
  // The type wins if both are given, and that way leads to public services alone. Private ones
  // need a provider and the exact text 'true'.
  GET_PROVIDER_SERVICES: ({ world, query }) =>
    query.serviceType
      ? servicesOfType(world, query.serviceType)
      : servicesOfProvider(query.providerId ?? '', query.viewPrivate === 'true'),
  GET_ALL_SERVICES: ({ world }) => systemServices(world),
  GET_ALL_SERVICE_TYPES: () => listServiceTypes(),
  SEARCH_SCHEDULE_V2: ({ world, memberId, query }) => {
    const { providerId = '', serviceId = '', startDate = '', endDate = '' } = query;
    // One sum tests both dates, since NaN in either makes the whole NaN.
    if (Number.isNaN(Date.parse(startDate) + Date.parse(endDate))) refuse('Please choose a date.');
    // The dates are days in the member's time zone, not in the provider's. For an unknown service
    // the duration is undefined, and freeSlots falls back to its 30 minutes.
    const [from, to] = spanOf(startDate, endDate, memberOf(world, memberId).timeZone);
    return freeSlots(world, providerId, serviceOfId(serviceId)?.duration, from, to);
  },
} satisfies Partial<Handlers>;
