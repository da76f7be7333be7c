import type { PatientProfile } from 'ov-mobile-shared/src/api/records';
import { SOMETHING_WENT_WRONG } from '../../services/outcome';
import { testStore } from '../testing';
import { profileActionCreators } from './actions';
import { PROFILE_GET_MARKED_EDUCATION_CONTENT } from './actionTypes';
import type { ProfileState } from './types';

const refusal = { errors: [{ endUserMessage: 'No', errorCode: 'VALIDATION_FAILURE' as const }] };
const settle = () => new Promise(setImmediate);

const known: Partial<ProfileState> = {
  patient: { fullName: 'Alex', city: 'Austin', allowSessionAnalysis: true, passedFirstAppointmentFlow: true },
  providerAccess: { allowedProviders: ['nora'], deniedProviders: [] },
  bookmarked: [{ slug: 'sleep' }],
  allProviders: [],
};

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

test.each([
  [
    'accepted',
    async () => ({ fullName: 'Sam', city: '', allowSessionAnalysis: false }),
    'Profile updated successfully',
  ],
  ['refused', async () => refusal, 'No'],
  ['lost', () => Promise.reject(new Error('No')), SOMETHING_WENT_WRONG],
])('a change that is %s is told', async (outcome, updateProfile, toast) => {
  const isAccepted = outcome === 'accepted';
  const update = jest.fn(updateProfile as () => Promise<PatientProfile>);
  const getProfile = jest.fn(() => new Promise<never>(() => {}));
  const { store, toasts } = testStore({
    state: { profile: known, auth: { meta: { userId: '1', nickname: 'Alex' } } },
    outside: { ProfileService: { updateProfile: update, getProfile } },
  });
  const callback = jest.fn();
  const change = { profile: { fullName: 'Sam' }, file: null };
  store.dispatch(profileActionCreators.updateProfile(change, callback));
  store.dispatch(profileActionCreators.updateProfile(change, callback));
  await settle();
  expect(update.mock.calls).toEqual([[change]]);
  const told = isAccepted ? { kind: 'done' } : { kind: 'refused', message: toast };
  expect(callback.mock.calls).toMatchObject([[told], [told]]);
  expect(toasts).toEqual([toast]);
  expect(getProfile).toHaveBeenCalledTimes(isAccepted ? 1 : 0);
  const { auth, profile } = store.getState();
  expect(profile.patient).toEqual(
    isAccepted
      ? { fullName: 'Sam', city: 'Austin', allowSessionAnalysis: false, passedFirstAppointmentFlow: false }
      : known.patient,
  );
  expect(profile.profileUpdated).toBe(isAccepted);
  expect(auth.meta?.nickname).toBe(isAccepted ? 'Sam' : 'Alex');
});

test('a lost reload keeps what was known', async () => {
  const fail = async () => refusal;
  const { store } = testStore({
    state: { profile: known },
    outside: {
      ProfileService: {
        getProfile: fail,
        getAllowedProviders: fail,
        getAllProviders: fail,
        getMarkedEducationalContent: fail,
      },
    },
  });
  store.dispatch(profileActionCreators.fetchProfile());
  store.dispatch(profileActionCreators.refreshAllowedProviders());
  store.dispatch(profileActionCreators.fetchAllProviders());
  store.dispatch({ type: PROFILE_GET_MARKED_EDUCATION_CONTENT });
  await settle();
  expect(store.getState().profile).toMatchObject({
    ...known,
    isLoading: false,
    error: true,
    errorMsg: 'No',
    educationStatusError: 'No',
    failed: { providerAccess: true, allProviders: true, bookmarked: true, markAsCompleted: true },
  });
});

test('a profile comes with the access lists, and both again after a change of access', async () => {
  const identifyUser = jest.fn();
  const allowed: string[] = [];
  const { store } = testStore({
    state: { auth: { meta: { userId: '1', nickname: 'Alex' } } },
    outside: {
      bugReports: { identifyUser },
      ProfileService: {
        getProfile: async () =>
          ({ fullName: 'Alex', emailAddress: 'alex@mail.com', joinedDate: '2025-01-01' }) as PatientProfile,
        getAllowedProviders: async () => ({ allowedProviders: [...allowed], deniedProviders: [] }),
        async allowProviderAccess(providerId, isAllowed) {
          if (isAllowed === null) return undefined;
          allowed.push(providerId);
          return {};
        },
      },
    },
  });
  store.dispatch(profileActionCreators.fetchProfile());
  await settle();
  expect(store.getState().profile.patient).toMatchObject({ userId: '1', lastModified: '2025-01-01' });
  expect(identifyUser).toHaveBeenCalledWith('alex@mail.com', 'Alex');
  store.dispatch(profileActionCreators.updateProviderAccess({ providerId: 'nora', allowed: true }));
  store.dispatch(profileActionCreators.updateProviderAccess({ providerId: 'omar', allowed: null }));
  await settle();
  expect(store.getState().profile.providerAccess.allowedProviders).toEqual(['nora']);
});
