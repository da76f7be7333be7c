import { act, renderHook } from '@testing-library/react-native';
import { makeConnection } from 'ov-mobile-shared/src/api/examples/connections';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { testStore } from '../store/testing';
import { usePerson } from './person';

const maya = makeConnection({ connectionId: 'maya', type: 'PRACTITIONER' });

async function person(connections: object, connectWithUser?: () => Promise<object>, userId = 'maya') {
  const { store } = testStore({
    state: { auth: { meta: { userId: 'alex', nickname: 'Alex' } }, connections },
    outside: { ProfileService: { connectWithUser } },
  });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return (await renderHook(() => usePerson(userId), { wrapper })).result;
}

test('whoever is connected is no longer asked', async () => {
  const both = await person({ activeConnections: [maya], requestedConnections: [maya] });
  expect(both.current).toMatchObject({ isConnected: true, isRequested: false });
  const asked = await person({ requestedConnections: [maya] });
  expect(asked.current).toMatchObject({ isConnected: false, isRequested: true });
});

test('nobody is connected with themselves, though the care team goes by their id', async () => {
  const careTeam = makeConnection({ connectionId: 'alex', type: 'CARE_TEAM' });
  const { current } = await person({ activeConnections: [careTeam] }, undefined, 'alex');
  expect(current).toMatchObject({ isConnected: false, connection: undefined });
});

test.each([
  ['arrives', {}, 1, undefined],
  [
    'is refused',
    { errors: [{ endUserMessage: 'No', errorCode: 'NOT_FOUND' }] },
    0,
    'Unable to connect at the moment. Please try again later',
  ],
])('a request that %s', async (_, reply, asked, told) => {
  const toast = jest.spyOn(AlertUtil, 'showErrorMessage').mockImplementation();
  const onAsked = jest.fn();
  const { current } = await person({}, async () => reply);
  await act(async () => current.connect(onAsked));
  expect(onAsked).toHaveBeenCalledTimes(asked);
  expect(toast.mock.calls[0]?.[0]).toBe(told);
  toast.mockRestore();
});
