import type { Appointment, AppointmentStatus } from 'ov-mobile-shared/src/api/records';
import { AuthStore } from '../../services/AuthStore';
import { testStore } from '../testing';
import { appointmentsActionCreators } from './actions';
import type { AppointmentsState, ShownAppointment } from './types';

const refusal = { errors: [{ endUserMessage: 'No', errorCode: 'VALIDATION_FAILURE' as const }] };
const settle = () => new Promise(setImmediate);
const appointment = (appointmentId: string, status: AppointmentStatus = 'BOOKED') =>
  ({ appointmentId, status, startTime: '2025-03-07T00:05', endTime: '2025-03-07T13:30' }) as Appointment;
const idsOf = (list: Appointment[]) => list.map(({ appointmentId }) => appointmentId).join(' ');

const known = {
  currentAppointments: [appointment('a')] as ShownAppointment[],
  pastAppointments: [appointment('b')] as ShownAppointment[],
  pendingAppointments: [appointment('c', 'NEEDS_ACTION')] as ShownAppointment[],
};
type Type = 'CURRENT' | 'PAST' | 'PENDING';

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** A member with an appointment in each list. Pages come when the test sends them. */
function start() {
  const asked: string[] = [];
  const open = new Map<Type, (page: object) => void>();
  const { store } = testStore({
    state: { appointments: known },
    outside: {
      AppointmentService: {
        getAppointmentsV2: ({ type, page }) => {
          asked.push(`${type} ${page}`);
          return new Promise((resolve) => open.set(type, resolve as (page: object) => void));
        },
      },
    },
  });
  const send = async (type: Type, total: number, ...results: Appointment[]) => {
    open.get(type)?.(total < 0 ? refusal : { total, results });
    await settle();
    return store.getState().appointments;
  };
  return { dispatch: store.dispatch, state: () => store.getState().appointments, asked, send };
}

const flags = ({ isCurrentLoading, isPastLoading, isPendingLoading, isSilentLoading }: AppointmentsState) =>
  [isCurrentLoading, isPastLoading, isPendingLoading, isSilentLoading].map(Number).join('');

test.each([
  ['a reload', appointmentsActionCreators.fetchAppointments(), ['1110', '0110', '0010', '0000']],
  ['a silent reload', appointmentsActionCreators.fetchAppointmentsSilently(), ['0001', '0001', '0001', '0000']],
])('%s keeps each list until its first page arrives, and after a failure', async (_, action, expected) => {
  const { dispatch, state, send } = start();
  dispatch(action);
  expect(state()).toMatchObject(known);
  const seen = [flags(state())];
  const moved = await send('CURRENT', 2, appointment('c'), appointment('d'));
  seen.push(flags(moved));
  expect([idsOf(moved.currentAppointments), idsOf(moved.appointments)]).toEqual(['c d', 'b c d']);
  expect(moved.appointments[1]?.status).toBe('BOOKED');
  seen.push(flags(await send('PAST', -1)));
  expect(state()).toMatchObject({ pastAppointments: known.pastAppointments, failed: { pastAppointments: true } });
  seen.push(flags(await send('PENDING', 0)));
  expect(state()).toMatchObject({ pendingAppointments: [], error: true });
  expect(seen).toEqual(expected);
});

test('pages follow each other, and a newer reload ends them', async () => {
  const { dispatch, asked, send, state } = start();
  dispatch(appointmentsActionCreators.fetchAppointments());
  // An empty page in front replaces nothing yet.
  await send('CURRENT', 61);
  expect(idsOf(state().currentAppointments)).toBe('a');
  await send('CURRENT', 61, appointment('x'), appointment('y'));
  await send('CURRENT', 61, appointment('y'), appointment('z'));
  expect(idsOf(state().currentAppointments)).toBe('x y z');
  await send('PAST', 31, appointment('p'));
  dispatch(appointmentsActionCreators.fetchAppointmentsSilently());
  expect(asked.join()).toBe('CURRENT 0,PAST 0,PENDING 0,CURRENT 1,CURRENT 2,PAST 1,CURRENT 0,PAST 0,PENDING 0');
});

test.each([
  ['saved', async () => true, ['Appointment Successfully saved in calendar.'], true],
  ['given up', async () => false, [], false],
  ['refused', () => Promise.reject(new Error()), ['Permission not granted.'], false],
])('a calendar entry that is %s', async (_, addToCalendar, expectedToasts, isSaved) => {
  await AuthStore.removeCalendarEvent('a');
  const { store, toasts } = testStore({
    outside: {
      calendar: { addToCalendar },
      AppointmentService: { getAppointmentsV2: async () => ({ total: 1, results: [appointment('a')] }) },
    },
  });
  const onSave = jest.fn();
  const entry = { title: 'Maya', startDate: '', endDate: '', notes: '', appointmentId: 'a' };
  store.dispatch(appointmentsActionCreators.addToCalender({ ...entry, onSave }));
  await settle();
  expect(toasts).toEqual(expectedToasts);
  expect(onSave).toHaveBeenCalledTimes(isSaved ? 1 : 0);
  await settle();
  const shown = { date: '07', month: 'Mar', year: '2025', startText: '12:05 am', endText: '1:30 pm', avatar: null };
  expect(store.getState().appointments.appointments).toMatchObject(
    isSaved ? [{ ...shown, addedInCalendar: true }] : [],
  );
});

test.each([
  ['arrive', async () => [], [], false],
  ['are refused', async () => refusal, ['No'], true],
])('services that %s', async (_, getAllServices, expectedToasts, isFailure) => {
  const { store, toasts } = testStore({ outside: { SchedulingService: { getAllServices } } });
  store.dispatch(appointmentsActionCreators.fetchAllServices());
  await settle();
  expect(toasts).toEqual(expectedToasts);
  expect(store.getState().appointments).toMatchObject({
    isLoading: false,
    error: isFailure,
    errorMsg: isFailure ? 'No' : null,
    failed: { allServices: isFailure },
  });
});
