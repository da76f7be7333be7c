import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { HttpClient } from 'ov-mobile-shared/src/services/HttpClient';
import { addressOf, control, startSandbox } from '../../sandbox/test/sandbox';
import { AppointmentService } from '../services/AppointmentService';
import { AuthService } from '../services/AuthService';
import { AuthStore } from '../services/AuthStore';
import { ConversationService } from '../services/ConversationService';
import { NavigationService } from '../services/NavigationService';
import { PaymentService } from '../services/PaymentService';
import { ProfileService } from '../services/ProfileService';
import { appointmentsActionCreators } from './appointments/actions';
import { USER_LOGGED_IN_SUCCESSFUL } from './auth/actionTypes';
import type { RootState } from './core/state';
import { educationalActionCreators } from './educational/actions';
import { kelvoActionCreators } from './kelvo/actions';
import { paymentActionCreators } from './payment/actions';
import { profileActionCreators } from './profile/actions';
import { testStore } from './testing';

startSandbox();
beforeAll(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  HttpClient.initialize(addressOf('/rest'), AuthStore, NavigationService);
});

test("a member's data comes from the back end, and changes reach it", async () => {
  const ContentfulClient = { getEntries: async () => ({ total: 0, items: [] }) };
  const { store } = testStore({
    outside: { AppointmentService, ContentfulClient, ConversationService, PaymentService, ProfileService },
  });
  const until = async (isSo: (state: RootState) => boolean) => {
    while (!isSo(store.getState())) await new Promise((resolve) => setTimeout(resolve, 20));
    return store.getState();
  };
  const { link } = await control<{ link: string }>('link', { member: 'alex' });
  await AuthStore.setAuthToken(link.slice(link.indexOf('?') + 1));
  const data = await AuthService.refreshAuthToken();
  if (isErrorReply(data)) throw new Error('Not signed in');
  store.dispatch({ type: USER_LOGGED_IN_SUCCESSFUL, data });

  store.dispatch(appointmentsActionCreators.fetchAppointmentsSilently());
  store.dispatch(paymentActionCreators.fetchWallet());
  store.dispatch(profileActionCreators.fetchContentAssignedToMe());
  store.dispatch(kelvoActionCreators.fetchKelvoContext());
  const { appointments, educational, kelvo, payment } = await until(
    (state) =>
      !state.appointments.isSilentLoading &&
      !state.payment.wallet.isLoading &&
      !state.kelvo.isLoading &&
      state.educational.assignedContent !== null,
  );
  expect(appointments.pastAppointments).toHaveLength(36);
  expect(payment.wallet.balance).toBe(120.5);
  const [article] = educational.assignedContent?.assignedContent ?? [];

  store.dispatch(profileActionCreators.updateProfile({ profile: { city: 'Boston' } }));
  store.dispatch(educationalActionCreators.markAsCompletedContent({ slug: article?.contentSlug ?? '' }));
  store.dispatch(kelvoActionCreators.updateKelvoContext((draft) => void draft.tokens++));
  await until(({ profile, kelvo }) => !profile.isLoading && profile.markAsCompleted.length > 0 && !kelvo.isLoading);
  expect(await ProfileService.getProfile()).toMatchObject({ city: 'Boston' });
  expect(await ProfileService.getMarkedEducationalContent('completedSlug')).toContain(article?.contentSlug);
  expect(await ConversationService.getKelvoContext()).toMatchObject({ tokens: (kelvo.kelvoContext?.tokens ?? 0) + 1 });
});
