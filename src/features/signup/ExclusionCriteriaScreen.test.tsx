import { fireEvent, render, screen } from '@testing-library/react-native';
import { makeErrorReply } from 'ov-mobile-shared/src/api/examples/errors';
import { makeProfile } from 'ov-mobile-shared/src/api/examples/members';
import type { Reply } from 'ov-mobile-shared/src/api/reply';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { ProfileService } from '../../services/ProfileService';
import { testStore } from '../../store/testing';
import { ExclusionCriteriaScreen } from './ExclusionCriteriaScreen';

type Props = ComponentProps<typeof ExclusionCriteriaScreen>;

const patient = makeProfile({ userId: 'alex', state: 'Texas' });
const bound = {
  selectedProvider: { userId: 'maya', stateLimited: true },
  selectedService: { id: 'therapy', stateUsageInAppointment: true, operatingStates: ['Texas'] },
};

/** The end of the intake form: presses "Continue" and tells where that led and what it said. */
async function saveProfile(params: Props['route']['params'], reply: () => Promise<Reply<typeof patient>>) {
  const went: unknown[] = [];
  const go = (how: string) => (target: unknown) => void went.push(how, target);
  const navigation = { push: go('push'), reset: go('reset') } as unknown as Props['navigation'];
  const toast = jest.spyOn(AlertUtil, 'showMessage').mockReturnValue();
  const update = jest.spyOn(ProfileService, 'updateProfile').mockImplementation(reply);
  const { store } = testStore({ state: { profile: { patient } } });

  const updateProfileRequest = { profile: { city: 'Austin' }, file: null };
  await render(
    <Provider store={store}>
      <ExclusionCriteriaScreen
        route={{ key: '', name: 'ExclusionCriteriaScreen', params: { ...params, updateProfileRequest } }}
        navigation={navigation}
      />
    </Provider>,
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(update).toHaveBeenCalledWith(updateProfileRequest);
  return { went, said: toast.mock.lastCall?.[0] };
}

const booking = (params: object) => ({
  routes: [{ name: 'BookAppointmentWebViewScreen', params: expect.objectContaining(params) }],
});

it.each([
  ['asks for the state where provider and service are bound to some', bound, ['push', 'ApptStateLimitedConsentScreen']],
  [
    'leads to the booking after that question',
    { ...bound, stateConsent: true },
    [
      'reset',
      booking({ memberId: 'alex', currentState: 'Texas', selectedProvider: 'maya', selectedServiceId: 'therapy' }),
    ],
  ],
  ['leads to the booking without a provider', {}, ['reset', booking({ selectedProvider: null, startTime: null })]],
])('the intake %s', async (_, params, expected) => {
  const { went } = await saveProfile(params, async () => patient);
  expect(went).toEqual(expected);
});

it.each([
  ['a refusal', async () => makeErrorReply('Unknown city'), 'Unknown city'],
  ['a fault', async () => Promise.reject(new Error('Unexpected error')), 'Something went wrong, please try later'],
])('the intake stays after %s', async (_, reply, message) => {
  expect(await saveProfile({}, reply)).toEqual({ went: [], said: message });
});
