import { addressOf, cardToken, control, type Member, signIn, startSandbox } from './sandbox';

startSandbox();

const providerId = 'maya-okafor';
const serviceId = `individual-therapy.${providerId}`;

const day = (fromToday: number) => new Date(Date.now() + fromToday * 86_400_000).toISOString().slice(0, 10);
async function freeTimes(member: Member): Promise<string[]> {
  const query = { providerId, serviceId, startDate: day(2), endDate: day(14) };
  return (await member('SEARCH_SCHEDULE_V2', { query })).map(({ start }) => start);
}
const list = async (member: Member, type: 'CURRENT' | 'PAST' | 'PENDING') => {
  const query = { userId: 'alex', timezone: 'UTC', type, page: 0, size: 100 };
  return (await member('GET_ALL_APPOINTMENTS_V2', { query })).results;
};
const find = async (member: Member, appointmentId: string) => {
  const lists = await Promise.all((['CURRENT', 'PAST', 'PENDING'] as const).map((type) => list(member, type)));
  return lists.flat().find((appointment) => appointment.appointmentId === appointmentId);
};
const balance = async (member: Member) => (await member('GET_WALLET')).balance;

test('an appointment is requested, confirmed, moved, cancelled and refunded', async () => {
  const alex = await signIn('alex');
  const [first = '', second = ''] = await freeTimes(alex);
  const paymentDetails = { paymentMethod: 'Wallet', amountPaid: 110 } as const;
  const { id } = await alex('REQUEST_APPOINTMENT', {
    body: { providerId, serviceId, startTime: first, primaryConcern: 'Sleep', paymentDetails },
  });
  const params = { appointmentId: id };
  expect(await find(alex, id)).toMatchObject({ status: 'PROPOSED', startTime: first, participantName: 'Maya Okafor' });
  expect(await freeTimes(alex)).not.toContain(first);

  await control('time', { hours: 1 });
  expect(await find(alex, id)).toMatchObject({ status: 'BOOKED', prePayment: { amountPaid: 110 } });

  const appointmentRequestDto = { serviceId, startTime: second };
  await alex('PATCH_APPOINTMENT', { params, body: { action: 'REQUEST_CHANGES', appointmentRequestDto } });
  expect(await find(alex, id)).toMatchObject({ status: 'PROPOSED', startTime: second });

  const before = await balance(alex);
  const cancel = () => alex('PATCH_APPOINTMENT', { params, body: { action: 'REJECT', cancelAppointmentReason: null } });
  await cancel();
  await expect(cancel()).rejects.toThrow('This appointment has changed.');
  expect(await find(alex, id)).toMatchObject({ status: 'CANCELLED', prePayment: { amountRefunded: 110 } });
  expect(await balance(alex)).toBe(before + 110);
});

test('when the provider does not come, the member is refunded once and thanked once for a new date', async () => {
  const alex = await signIn('alex');
  const before = await balance(alex);
  const appointment = await find(alex, 'appointment-nobody-comes');
  const params = { appointmentId: 'appointment-nobody-comes' };
  await alex('PATCH_APPOINTMENT', { params, body: { action: 'NO_SHOW' } });
  await alex('PATCH_APPOINTMENT', { params, body: { action: 'NO_SHOW' } });
  expect(await balance(alex)).toBe(before + 80);

  const body = {
    serviceId: appointment?.serviceId ?? '',
    memberId: appointment?.participantId ?? '',
    startTime: new Date(Date.now() + 30 * 86_400_000).toISOString(),
  };
  const moved = await alex('RESCCHDULE_NO_SHOW', { params, body });
  expect(moved.appointment).toMatchObject({ status: 'BOOKED', period: { start: body.startTime } });
  expect(moved.appointment.sessionId).toMatch(/-join$/);
  expect(moved.appointment.prePayment).toBeUndefined();
  await expect(alex('RESCCHDULE_NO_SHOW', { params, body })).rejects.toThrow('does not need a new time');
  expect(await balance(alex)).toBe(before + 105);
});

test('who parts from a provider gets back what open appointments with them have cost', async () => {
  const alex = await signIn('alex');
  await alex('DISCONNECT_PROVIDER', { params: { providerId: 'leila-haddad' } });
  expect(await find(alex, 'appointment-missed')).toMatchObject({ status: 'BOOKED' });
  const before = await balance(alex);
  await alex('DISCONNECT_PROVIDER', { params: { providerId: 'tomasz-nowak' } });
  expect(await find(alex, 'appointment-requested')).toMatchObject({ status: 'CANCELLED' });
  expect(await balance(alex)).toBe(before + 100);
});

test('the provider ends the session, and the appointment is fulfilled', async () => {
  const alex = await signIn('alex');
  const params = { appointmentId: 'appointment-instant' };
  await alex('PATCH_APPOINTMENT', { params, body: { action: 'ARRIVE_FOR_APPOINTMENT' } });
  await control('time', { hours: 0.01 });
  expect(await find(alex, 'appointment-instant')).toMatchObject({ status: 'FULFILLED' });
});

test.each([
  ['alex', 'appointment-unreachable', 'error'],
  ['sam', 'appointment-instant-unreachable', 'error'],
  ['alex', 'appointment-in-two-weeks', 'away'],
])('%s finds a session of the course that %s is for', async (member, appointmentId, course) => {
  const arrival = await (await signIn(member))('PATCH_APPOINTMENT', {
    params: { appointmentId },
    body: { action: 'ARRIVE_FOR_APPOINTMENT' },
  });
  expect(arrival).toMatchObject({ telesessionId: expect.stringMatching(`-${course}$`) });
});

test('one provider has time in the evening, every day', async () => {
  const alex = await signIn('alex');
  const [from, to] = [2, 15];
  const query = {
    providerId: 'ines-laurent',
    serviceId: 'coaching-session.ines-laurent',
    startDate: day(from),
    endDate: day(to),
  };
  const hours = (await alex('SEARCH_SCHEDULE_V2', { query })).map(({ start }) =>
    new Date(start).toLocaleTimeString('en-US', { timeZone: 'America/New_York', timeStyle: 'short' }),
  );
  expect(hours.filter((hour) => hour === '6:00 PM')).toHaveLength(to - from + 1);
});

test('each appointment is in the list that its status and its age ask for', async () => {
  const alex = await signIn('alex');
  const statuses = async (type: 'CURRENT' | 'PAST' | 'PENDING') =>
    [...new Set((await list(alex, type)).map(({ status }) => status))].sort();
  expect(await statuses('PENDING')).toEqual(['NEEDS_ACTION']);
  expect(await statuses('CURRENT')).toEqual(['BOOKED', 'PROPOSED']);
  expect(await statuses('PAST')).toEqual(['BOOKED', 'CANCELLED', 'FULFILLED', 'NO_SHOW']);
  const ended = 'appointment-this-morning';
  expect(await list(alex, 'CURRENT')).toContainEqual(expect.objectContaining({ appointmentId: ended }));
  await control('time', { hours: 24 });
  expect(await list(alex, 'PAST')).toContainEqual(expect.objectContaining({ appointmentId: ended }));
});

test('the booking page confirms a proposed appointment for everybody, and takes another payment when the card refuses', async () => {
  const alex = await signIn('alex');
  const proposed = await find(alex, 'appointment-to-pay');
  const confirm = (payment: string) =>
    fetch(
      addressOf(
        `/public/book-appointment?${new URLSearchParams({
          memberId: 'alex',
          selectedServiceId: proposed?.serviceId ?? '',
          selectedProvider: proposed?.participantId ?? '',
          startTime: proposed?.startTime ?? '',
          appointmentId: 'appointment-to-pay',
        })}`,
      ),
      {
        method: 'POST',
        headers: { 'content-type': 'application/x-www-form-urlencoded' },
        body: `payment=${payment}`,
      },
    );
  await control('event', { group: 'Appointments', event: 'Booking is turned off', member: 'alex' });
  const { cardId } = await alex('ADD_CARD', { body: { cardTokenId: await cardToken('4000000000000341') } });
  const refused = await confirm(cardId);
  expect(refused.status).toBe(400);
  const page = await refused.text();
  expect(page).toContain('Your card has insufficient funds.');
  expect(page).toContain('value="card-visa"');
  expect(page).toContain(`startTime=${encodeURIComponent(proposed?.startTime ?? '')}`);
  await control('failure', { endpoint: 'REQUEST_APPOINTMENT', kind: 'fault', times: 1 });
  expect(await (await confirm('card-visa')).text()).toContain('Try again');
  expect(await find(alex, 'appointment-to-pay')).toMatchObject({ status: 'NEEDS_ACTION' });
  expect((await confirm('card-visa')).status).toBe(200);
  expect(await find(alex, 'appointment-to-pay')).toMatchObject({
    status: 'BOOKED',
    prePayment: { amountPaid: 80, paymentMethod: 'Stripe', last4: '4242' },
  });
});
