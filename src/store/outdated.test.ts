import { makeConnection } from 'ov-mobile-shared/src/api/examples/connections';
import type { PatientProfile, SavedCard } from 'ov-mobile-shared/src/api/records';
import { connectActionCreators } from './connections/actions';
import type { AppAction } from './core/actions';
import type { RootState } from './core/state';
import { educationalActionCreators } from './educational/actions';
import { paymentActionCreators } from './payment/actions';
import { profileActionCreators } from './profile/actions';
import { PROFILE_GET_MARKED_EDUCATION_CONTENT } from './profile/actionTypes';
import { testStore } from './testing';

const leo = makeConnection({ connectionId: 'leo', archived: false });
const settle = () => new Promise(setImmediate);

/** What the back end holds, each list of which it gives out when the test says so. */
function makeBackEnd() {
  const held = {
    cards: ['1', '2'],
    bookmarked: [] as string[],
    completed: [] as string[],
    analysis: false,
    chats: [leo],
  };
  const open: (() => void)[] = [];
  const later = <Answer>(answer: Answer) => new Promise<never>((resolve) => open.push(() => resolve(answer as never)));
  const outside = {
    PaymentService: {
      getCardsList: () => later(held.cards.map((cardId) => ({ cardId }) as SavedCard)),
      async deleteCard(id: string) {
        held.cards = held.cards.filter((card) => card !== id);
        return {};
      },
    },
    ProfileService: {
      getProfile: () => later({ allowSessionAnalysis: held.analysis }),
      updateProfile: async () => {
        held.analysis = true;
        return { allowSessionAnalysis: true } as PatientProfile;
      },
      getMarkedEducationalContent: (type: string) =>
        later([...(type === 'bookmarked' ? held.bookmarked : held.completed)]),
      bookMarkEducationalContent: async (slug: string) => {
        held.bookmarked.push(slug);
        return {} as never;
      },
      markAsCompletedEducationalContent: async (slug: string) => {
        held.completed.push(slug);
        return {} as never;
      },
      getConnections: () => later({ activeConnections: [], pastConnections: [], requestedConnections: [] }),
      getConnectionsV2: ({ type }: { type: string }) =>
        later({ results: held.chats.filter(({ archived }) => archived === (type === 'ARCHIVED')), total: 1 }),
      archiveConnection: async () => {
        held.chats = [{ ...leo, archived: true }];
        return {} as never;
      },
    },
    ContentfulClient: { getEntries: async () => ({ items: [], total: 0 }) },
  };
  const answerAll = () => {
    for (const answer of open.splice(0)) answer();
  };
  return { outside, answerAll };
}

test.each<[string, AppAction, AppAction, (state: RootState) => unknown, unknown]>([
  [
    'a deleted card',
    paymentActionCreators.fetchCardsList(),
    paymentActionCreators.deleteCard({ payload: '1' }),
    ({ payment }) => payment.cardsList,
    [{ cardId: '2' }],
  ],
  [
    'a bookmark',
    { type: PROFILE_GET_MARKED_EDUCATION_CONTENT },
    educationalActionCreators.bookmarkContent({ slug: 'sleep', shouldMark: true }),
    ({ profile }) => profile.bookmarked,
    [{ slug: 'sleep' }],
  ],
  [
    'a completion',
    { type: PROFILE_GET_MARKED_EDUCATION_CONTENT },
    educationalActionCreators.markAsCompletedContent({ slug: 'sleep' }),
    ({ profile }) => profile.markAsCompleted,
    [{ slug: 'sleep' }],
  ],
  [
    'a change of the profile',
    profileActionCreators.fetchProfile(),
    profileActionCreators.updateProfile({ profile: { allowSessionAnalysis: true } }),
    ({ profile }) => profile.patient?.allowSessionAnalysis,
    true,
  ],
  [
    'an archived conversation',
    connectActionCreators.refreshConnections(),
    connectActionCreators.archiveConnection('leo'),
    ({ connections }) => connections.activeConnectionsV2,
    [],
  ],
])('%s is not undone by a list that was asked for before', async (_, load, change, read, expected) => {
  const { outside, answerAll } = makeBackEnd();
  const { store } = testStore({
    state: {
      auth: { meta: { userId: 'alex', nickname: 'Alex' } },
      payment: { cardsList: [{ cardId: '1' }, { cardId: '2' }] as SavedCard[] },
      connections: { activeConnectionsV2: [leo] },
    },
    outside: outside as never,
  });
  store.dispatch(load);
  await settle();
  store.dispatch(change);
  await settle();
  const seen = [read(store.getState())];
  store.subscribe(() => void seen.push(read(store.getState())));
  for (let round = 0; round < 4; round++) {
    answerAll();
    await settle();
  }
  for (const value of seen) expect(value).toEqual(expected);
});
