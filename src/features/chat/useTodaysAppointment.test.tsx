import { act, renderHook } from '@testing-library/react-native';
import { makeAppointment } from 'ov-mobile-shared/src/api/examples/appointments';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { ShownAppointment } from '../../store/appointments/types';
import { testStore } from '../../store/testing';
import { useTodaysAppointment } from './useTodaysAppointment';

const at = (hours: number, minutes = 0, seconds = 0) => new Date(2026, 2, 14, hours, minutes, seconds);
const session = (appointmentId: string, hours: number, fields = {}) =>
  ({
    ...makeAppointment(),
    appointmentId,
    participantId: 'maya',
    status: 'BOOKED',
    startTime: at(hours).toISOString(),
    endTime: at(hours, 30).toISOString(),
    ...fields,
  }) as ShownAppointment;

test('a session is current until a full minute after its end, then the next one of the day is, and of the next day', async () => {
  jest.useFakeTimers({ now: at(9) });
  const appointments = [
    session('afternoon', 15),
    session('morning', 10),
    session('tomorrow', 8 + 24),
    session('open', 9, { status: 'NEEDS_ACTION' }),
    session('other', 9, { participantId: 'leila' }),
  ];
  const { store } = testStore({ state: { appointments: { appointments } } });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(() => useTodaysAppointment({ connectionId: 'maya', type: 'PRACTITIONER' }), {
    wrapper,
  });
  const currentAt = async (time: Date) => {
    await act(async () => jest.advanceTimersByTime(time.getTime() - Date.now()));
    return result.current?.appointmentId;
  };
  expect(await currentAt(at(10, 30, 59))).toBe('morning');
  expect(await currentAt(at(10, 31, 1))).toBe('afternoon');
  expect(await currentAt(at(15, 31, 1))).toBeUndefined();
  expect(await currentAt(at(24, 0, 1))).toBe('tomorrow');
});
