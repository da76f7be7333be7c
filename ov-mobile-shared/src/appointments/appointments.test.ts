/*
 * Checks what an appointment's page says and offers, how appointments are sorted into lists, and
 * how payments and session lengths are put into words. Appointments are built by their distance
 * from the present, so the cases stay valid on whatever day they run. The functions that need a
 * clock are handed one shared moment, and the wide margins in the cases keep the time a run takes
 * from mattering.
 */
import { makeAppointment, makePrePayment } from '../api/examples/appointments';
import { DAY, fromNow, HOUR } from '../api/examples/time';
import type { Appointment } from '../api/records';
import { headingOf, mainActions, moreActions, paymentTexts, segmentsOf, sessionText, stateOf } from './appointments';
import { changed, scheduleOf } from './schedule';

/**
 * Read once on loading, so the calls under test all judge against the same moment.
 */
const now = Date.now();
/** An hour long; it ended or ends so long from now. */
const ending = (fromNowOn: number, fields: Partial<Appointment> = {}) =>
  makeAppointment({ startTime: fromNow(fromNowOn - HOUR), endTime: fromNow(fromNowOn), ...fields });

const refunded = makePrePayment({ amountRefunded: 80 });
/**
 * With an hour's length, such an appointment starts in one hour and ends in two: neither begun nor
 * elapsed.
 */
const soon = 2 * HOUR;

// Columns: case name, appointment, title, main actions, further actions. The rows at 23 and 25
// hours after the end enclose the point where a booked appointment turns from upcoming to missed.
// The row one hour past its end shows that confirming stops at the end itself, while cancelling is
// still offered.
test.each<[string, ReturnType<typeof ending>, string, string[], string[]]>([
  [
    'booked',
    ending(soon),
    'Upcoming appointment',
    ['addToCalender', 'startSession'],
    ['cancelAppointment', 'addToCalender', 'startSession'],
  ],
  [
    'booked, over for some hours',
    ending(-23 * HOUR),
    'Upcoming appointment',
    ['addToCalender', 'startSession'],
    ['cancelAppointment', 'addToCalender', 'startSession'],
  ],
  ['missed', ending(-25 * HOUR), 'Missed appointment', ['requestNewAppointment'], []],
  [
    'requested',
    ending(soon, { status: 'PROPOSED' }),
    'Awaiting confirmation',
    ['navigateToChat'],
    ['cancelAppointment'],
  ],
  [
    'to confirm',
    ending(soon, { status: 'NEEDS_ACTION' }),
    'Pending confirmation',
    ['confirmAppointment'],
    ['cancelAppointment'],
  ],
  [
    'to confirm, too late',
    ending(-HOUR, { status: 'NEEDS_ACTION' }),
    'Pending confirmation',
    ['cancelAppointment'],
    ['cancelAppointment'],
  ],
  ['completed', ending(-DAY, { status: 'FULFILLED' }), 'Completed appointment', ['requestNewAppointment'], []],
  ['cancelled', ending(soon, { status: 'CANCELLED' }), 'Cancelled appointment', ['requestNewAppointment'], []],
  ['no-show', ending(-DAY, { status: 'NO_SHOW' }), 'Cancelled appointment', ['requestNewAppointment'], []],
])('%s: what its page says and offers', (_, appointment, title, main, more) => {
  // The last argument means different things: for the heading and the main actions it is
  // "rescheduled", for moreActions it is "already in the calendar". With false there, the calendar
  // action stays in the list.
  expect(headingOf(appointment, now, false).title).toBe(title);
  expect(mainActions(appointment, now, false)).toEqual(main);
  expect(moreActions(appointment, now, false)).toEqual(more);
});

test('asks for a change only once a time is chosen', () => {
  const appointment = ending(soon, { status: 'NEEDS_ACTION' });
  const slot = { start: fromNow(DAY), end: fromNow(DAY + HOUR) };
  // `changed` sets isChanged even when no service or time is given, so the flag alone must not
  // turn confirming into a request for changes.
  expect(mainActions(changed(appointment, {}), now, false)).toEqual(['confirmAppointment']);
  expect(mainActions(changed(appointment, {}, scheduleOf(slot)), now, false)).toEqual(['requestChanges']);
});

test('after a new time for a missing provider, the page says so and only leads back', () => {
  expect(headingOf(ending(soon), now, true).title).toBe('You’re rescheduled.');
  expect(mainActions(ending(soon), now, true)).toEqual(['BackToTabView']);
});

// A refund or the patient's authority points to the provider; with neither, the text falls back to
// the member. The row with undefined gets past the type on purpose: a refund field left out has to
// count as no refund, just like null.
test.each([
  ['provider', { prePayment: refunded }],
  ['provider', { statusChangingAuthority: 'PATIENT' as const }],
  ['member', { prePayment: makePrePayment() }],
  ['member', { prePayment: { ...makePrePayment(), amountRefunded: undefined as never } }],
  ['member', { statusChangingAuthority: 'PRACTITIONER' as const }],
  ['member', {}],
])('says that the %s did not come', (who, fields) => {
  const text = `This appointment has been cancelled because the ${who} didn't show up`;
  expect(headingOf(ending(-DAY, { status: 'NO_SHOW', ...fields }), now, false).text).toBe(text);
});

test('sorts appointments into three lists', () => {
  // Listed out of order, so that the expected lists come about by sorting and not by the order of
  // input.
  const all = {
    old: ending(-9 * DAY, { status: 'FULFILLED' }),
    missed: ending(-2 * DAY),
    justOver: ending(-2 * HOUR),
    later: ending(3 * DAY, { status: 'PROPOSED' }),
    next: ending(DAY),
    ask: ending(2 * DAY, { status: 'NEEDS_ACTION' }),
    askLater: ending(5 * DAY, { status: 'NEEDS_ACTION' }),
  };
  // Pending and past run from the latest start to the earliest, current from the earliest on.
  // justOver ended two hours ago and still counts as current, ahead of tomorrow's.
  expect(segmentsOf(Object.values(all), now)).toEqual({
    pending: [all.askLater, all.ask],
    current: [all.justOver, all.next, all.later],
    past: [all.missed, all.old],
  });
  // Undefined for justOver: it is booked and not yet missed, which its list already tells.
  expect([all.missed, all.justOver, all.later].map((one) => stateOf(one, now)?.text)).toEqual([
    'You missed this appointment',
    undefined,
    'Requested appointment',
  ]);
});

// The insurance row has a brand, yet none is expected, because a brand is shown for Stripe
// payments alone. The last row shows that a refund decides the wording before the payment method
// does.
test.each([
  [makePrePayment({ paymentMethod: 'Stripe', brand: 'Visa', last4: '4242' }), '$80 paid', 'Ending on 4242', 'Visa'],
  [makePrePayment({ paymentMethod: 'Stripe' }), '$80 paid', 'via Card', undefined],
  [makePrePayment(), '$80 paid', 'via Wallet', undefined],
  [makePrePayment({ paymentMethod: 'INSURANCE', brand: 'Visa' }), '$80 paid', 'Covered via insurance', undefined],
  [refunded, '$80 refunded', 'to wallet', undefined],
])('says how it was paid: %j', (payment, amount, way, brand) => {
  expect(paymentTexts(payment)).toEqual({ amount, way, brand });
});

test('says how long a session is', () => {
  // `map` also passes the index, which sessionText ignores; a second parameter there would receive
  // 0, 1 and 2 here.
  expect([45, 60, 90].map(sessionText)).toEqual(['45 minute session', '1 hour session', '1 hour 30 minute session']);
});
