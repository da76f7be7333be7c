/*
 * Checks the checkout's plain calculations without rendering a screen: the bounds of a chosen
 * price, the sentences that explain an amount, and the insurance form's checks and output.
 */
import { firstFault, formDataOf, NOTHING_ENTERED } from './insuranceForm';
import { savingsOf } from './savings';
import { meaningOf, slidingScaleOf } from './slidingScale';

// The second row shows the floor giving way: a service that costs 15 has a floor of 15 and not the
// 20 of the first row. In each row `most` is twice `start`.
test.each([
  ['the cash rate first', { cashRate: 60, cost: 80 }, { start: 60, floor: 20, most: 120 }],
  ['no more than it costs us', { cost: 15 }, { start: 15, floor: 15, most: 30 }],
  ['the least that the service names', { cost: 110, slidingScaleRate: 70 }, { start: 110, floor: 70, most: 220 }],
])('a price is named within bounds: %s', (_, service, bounds) => {
  expect(slidingScaleOf(service)).toEqual(bounds);
});

// At 90 both parts show: 100 - 90 is saved and 90 - 80 contributed. At 99.5 the remaining 0.50 is
// not mentioned as a saving.
test.each([
  [60, 'Orvanta community is helping you to cover $20.00 for your appointment.'],
  [80, 'You’re saving $20.00 and not contributing to the Orvanta Community.'],
  [
    90,
    'You’re saving $10.00 and contributing $10.00 to the Orvanta Community. 100% of your $10.00 will go to someone else’s clinical care.',
  ],
  [
    99.5,
    'You’re contributing $19.50 to the Orvanta Community. 100% of your $19.50 will go to someone else’s clinical care.',
  ],
])('what $%d mean where 80 is the cost and 100 recommended', (amount, text) => {
  expect(meaningOf(amount, { cost: 80, recommendedCost: 100 }).text).toBe(text);
});

test.each([
  [60, 'The Community is paying $20.00 for your care.'],
  [80, 'You’re saving 20% But you are not contributing to the Orvanta Community.'],
  [90, 'You’re saving 10% and contributing $10.00 to the Orvanta Community.'],
  [99, 'You’re contributing $19.00 to the Orvanta Community.'],
])('what $%d save where 80 is the cost and 100 the market rate', (amount, text) => {
  expect(savingsOf(amount, 80, 100)[0]).toBe(text);
});

/**
 * The blank after the name is deliberate input for the trimming test below.
 */
const own = { ...NOTHING_ENTERED, fullName: 'Alex Morgan ', birth: '1991-04-17', gender: 'OTHER', idCard: 'LFH' };

// The last two rows use the same entries: they pass for the primary subscriber and fail otherwise,
// because then the subscriber's name is needed too.
test.each([
  ['a gender that is not chosen', true, { ...own, gender: '' }, 'Invalid Gender'],
  ['blanks for a name', true, { ...own, fullName: '  ' }, 'Invalid Full Name'],
  ['the name of somebody else', false, own, 'Invalid Primary subscriber’s name'],
  ['nothing', true, own, undefined],
])('the insurance form stops at %s', (_, isPrimary, entries, message) => {
  expect(firstFault(isPrimary, entries)?.message).toBe(message);
});

test('the insurance form hands on trimmed names and the date as it is written here', () => {
  expect(formDataOf(true, own)).toMatchObject({ fullName: 'Alex Morgan', dateOfBirth: '04/17/1991', employer: null });
});
