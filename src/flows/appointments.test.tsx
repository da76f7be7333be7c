import { renderHook } from '@testing-library/react-native';
import { makeAppointment, makePrePayment } from 'ov-mobile-shared/src/api/examples/appointments';
import type { Appointment } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { AppointmentService } from '../services/AppointmentService';
import { testStore } from '../store/testing';
import { useAcceptance } from './appointments';

const [nine, eleven] = ['2030-03-07T09:00', '2030-03-07T11:00'];
const request = makeAppointment({ status: 'NEEDS_ACTION', startTime: nine });
const paid = { ...request, prePayment: makePrePayment() };
const refusal = { errors: [{ endUserMessage: 'No', errorCode: 'VALIDATION_FAILURE' as const }] };

test.each<[string, Appointment, Partial<Appointment> | undefined, number, string | undefined]>([
  ['stands as it was seen', paid, {}, 1, undefined],
  ['was moved', paid, { startTime: eleven }, 0, 'This appointment has been moved to Thursday, March 7, 11:00 am'],
  ['is paid, while no list loads', paid, undefined, 1, undefined],
  ['may be paid by now, while no list loads', request, undefined, 0, 'No'],
  ['was called off before it was paid', request, { status: 'CANCELLED' }, 0, 'This appointment has changed.'],
])('yes to a request that %s', async (_, seen, changes, answers, told) => {
  const toast = jest.spyOn(AlertUtil, 'showMessage').mockImplementation();
  const now = { ...seen, ...changes };
  jest
    .spyOn(AppointmentService, 'getAppointmentsV2')
    .mockImplementation(async ({ type }) =>
      changes ? { total: 1, results: type === 'PENDING' && now.status === 'NEEDS_ACTION' ? [now] : [] } : refusal,
    );
  const patch = jest
    .spyOn(AppointmentService, 'patchAppointment')
    .mockReset()
    .mockResolvedValue({ message: '', appointment: { ...now, status: 'BOOKED' } });
  const { store } = testStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(useAcceptance, { wrapper });

  expect((await result.current.accept(seen))?.status).toBe(answers ? 'BOOKED' : undefined);
  expect(patch).toHaveBeenCalledTimes(answers);
  expect(toast.mock.lastCall?.[0]).toEqual(told && expect.stringContaining(told));
  toast.mockRestore();
});
