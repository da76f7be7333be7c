/*
 * Tries out the paying endpoints as the signed-in member Alex: cards, wallet, care plan and
 * insurance. A card number is first swapped for a token, ADD_CARD turns the token into a stored
 * card, and the cardId it gives back is what later payments send as paymentToken. Most checks
 * compare the answer of one call with a later read of the wallet, the history or the profile, so
 * the order of calls within a test matters.
 */
import { makeInsuranceRecord } from 'ov-mobile-shared/src/api/examples/payments';
import { groupIds } from 'ov-mobile-shared/src/api/examples/people';
import type { GenericPayment } from 'ov-mobile-shared/src/api/records';
import { cardToken, control, type Member, signIn, startSandbox } from './sandbox';

startSandbox();

/**
 * The token is awaited first, so a number that cardToken rejects never gets as far as ADD_CARD.
 */
const addCard = async (member: Member, number: string) =>
  member('ADD_CARD', { body: { cardTokenId: await cardToken(number) } });

test.each([
  ['4000000000000002', 'Your card was declined.'],
  ['42424242424242424', 'The card number is longer than the maximum supported length of 16.'],
  ['4242424242424241', 'Your card number is incorrect.'],
])('card %s gets no token', async (number, message) => {
  await expect(cardToken(number)).rejects.toThrow(message);
});

test.each(['APPOINTMENT_CHARGES', 'CHARGE_FOR_APPOINTMENT'] as const)('a failure of %s strikes', async (endpoint) => {
  const alex = await signIn('alex');
  // The failure is used up by one call: the first request throws this text, and the identical one
  // after it has to succeed.
  await control('failure', { endpoint, kind: 'refusal', text: 'Not today' });
  const body = { appointmentId: 'appointment-instant', cardTokenId: 'card-visa' };
  await expect(alex(endpoint, { body })).rejects.toThrow('Not today');
  await alex(endpoint, { body });
});

test('a refused payment leaves no trace, one that goes through stands in wallet and history', async () => {
  const alex = await signIn('alex');
  const before = await alex('GET_WALLET');
  const { cardId: withoutFunds } = await addCard(alex, '4000000000000341');
  // The cardId is split off so that the rest can be compared exactly: a further field with a value
  // in the answer would fail the test.
  const { cardId, ...card } = await addCard(alex, '5555555555554444');
  expect(card).toEqual({
    brand: 'Mastercard',
    last4: '4444',
    cardHolderName: 'Alex Morgan',
    expiryMonth: 4,
    expiryYear: 2049,
  });

  await expect(alex('TOPUP_WALLET', { body: { paymentToken: withoutFunds, amount: 50 } })).rejects.toThrow('funds');
  // The wallet was read ahead of both ADD_CARD calls, so neither storing cards nor the refused
  // top-up may change it.
  expect(await alex('GET_WALLET')).toEqual(before);

  await alex('TOPUP_WALLET', { body: { paymentToken: cardId, amount: '50.25' } });
  const donation: GenericPayment = { amount: 20, reference: groupIds.soberSundays, paymentType: 'GROUP_DONATIONS' };
  await alex('PAY_GENERIC_FROM_WALLET', { body: donation });
  const tooMuch = { ...donation, amount: 1000 };
  await expect(alex('PAY_GENERIC_FROM_WALLET', { body: tooMuch })).rejects.toThrow('not enough money');
  const { balance, transactionHistory } = await alex('GET_WALLET');
  // 50.25 came in and 20 went out, a rise of 30.25, which puts the start at 120.5. The refused
  // 1000 takes no part in it.
  expect(balance).toBe(150.75);
  // Newest first: the donation was made after the top-up and so stands before it.
  expect(transactionHistory.slice(0, 2)).toMatchObject([
    { paymentCategory: 'GROUP_PAYMENT', amount: 20, groupName: 'Sober Sundays', mode: 'wallet', cardLast4: null },
    { paymentCategory: 'WALLET_TOP_UP', amount: 50.25, mode: 'card', cardLast4: '4444' },
  ]);
  // Four payments were tried, but just the two that went through add an entry.
  expect(transactionHistory).toHaveLength(before.transactionHistory.length + 2);
});

test('a care plan is paid once, and stands in the history', async () => {
  const alex = await signIn('alex');
  const subscribe = () => alex('SUBSCRIBE_PACKAGE', { body: { paymentToken: 'card-visa' } });
  const payments = async () => {
    const query = { category: 'APP_SUBSCRIPTION', pageNumber: 0 } as const;
    return (await alex('GET_PAYMENT_HISTORY', { query })).paymentHistory.map(({ cardLast4 }) => cardLast4);
  };
  await subscribe();
  await expect(subscribe()).rejects.toThrow('You are subscribed already.');
  // A single entry shows that the refused second subscription was not charged.
  expect(await payments()).toEqual(['4242']);
});

// Converting with Number alone would not do here, as it reads '1e3' as 1000.
test.each([0, -5, '', 'ten', '1e3', 1000.01])('%p is no amount to top up', async (amount) => {
  const alex = await signIn('alex');
  await expect(alex('TOPUP_WALLET', { body: { paymentToken: 'card-visa', amount } })).rejects.toThrow(
    'enter an amount',
  );
});

test.each([
  ['payer-lantern', true],
  ['payer-bluebell', false],
])('with %s the insurance pays: %p', async (currentInsurance, active) => {
  const alex = await signIn('alex');
  const record = makeInsuranceRecord({ userAccountId: 'alex', currentInsurance });
  await alex('CREATE_INSURANCE_PROFILE_NODE', { body: record });
  const { insuranceProfile } = await alex('GET_PATIENT_INSURANCE_PROFILE');
  expect(insuranceProfile).toMatchObject({ active, supported: active });
  // The id names sam while alex is signed in, and that mismatch is what gets refused.
  const foreign = { params: { id: 'sam' }, body: makeInsuranceRecord() };
  await expect(alex('UPDATE_INSURANCE_PROFILE_NODE', foreign)).rejects.toThrow('another member');
});
