/*
 * Runs the workers through a whole test store: each test hands in fake services as its outside,
 * dispatches actions, moves the fake clock on and then looks at the state, the toasts and the
 * calls that were made. The first group follows the status of the chat service second by second,
 * the second covers the loading of lists and single contacts, and the third what the member does
 * to a contact or sends. Nothing is finished right after a dispatch, so a test has to settle
 * before it looks at results.
 */
import { makeConnection } from 'ov-mobile-shared/src/api/examples/connections';
import { makeGroupSummary } from 'ov-mobile-shared/src/api/examples/groups';
import type { GroupSummary } from 'ov-mobile-shared/src/api/records';
import { NETWORK_FAILURE } from 'ov-mobile-shared/src/api/reply';
import { SOMETHING_WENT_WRONG } from '../../services/outcome';
import { authActionCreators } from '../auth/actions';
import { USER_LOGGED_IN_SUCCESSFUL } from '../auth/actionTypes';
import { LIVE_CHAT_MESSAGE_RECEIVED, LIVE_CHAT_SEND_ATTACHMENT } from '../chat/actionTypes';
import { getArtificialLoadingMediaMessage } from '../chat/placeholder';
import { testStore } from '../testing';
import { connectActionCreators } from './actions';
import { GET_CONNECTIONS, GET_CONNECTIONS_SILENT, GET_SPECIFIC_CONNECTION } from './actionTypes';
import { isContact } from './lists';
import type { Connection } from './types';

/**
 * An answer that arrives but says no. Its endUserMessage is what the expected toasts and outcomes
 * below repeat.
 */
const refusal = { errors: [{ endUserMessage: 'No', errorCode: 'VALIDATION_FAILURE' as const }] };
/**
 * The id is also that of the CARE_TEAM contact below, and this match is what makes shapedOne
 * rename that entry.
 */
const member = { meta: { userId: 'alex', nickname: 'Alex' } };
/**
 * The name equals the id unless the fields say otherwise, as with the empty name of x.
 */
const contact = (connectionId: string, fields: Partial<Connection> = {}) =>
  makeConnection({ connectionId, name: connectionId, ...fields });
/**
 * Even with 0 ms this runs the timers that are due and lets pending promises go on, which is
 * enough for fake services that answer at once.
 */
const settle = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

// The clock is replaced before a test makes its store, so that the waits of the workers run on
// fake time from the start.
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
});
afterEach(() => jest.useRealTimers());

describe('the chat service', () => {
  // Shared by the tests of this group, which is why follow sets it back to OPEN first.
  const sb = { connectionState: 'OPEN', reconnect: jest.fn() };
  const connect = jest.fn(async () => {});
  const disconnect = jest.fn(async () => {});
  // Whom the chat service says it has let in. It is read at the time of the call, so a test can
  // change it midway.
  let user: { userId: string } | undefined;
  const tokens = jest.fn(async (): Promise<object> => ({ token: 't' }));

  /** How the status fares: each new one, with the seconds since the sign-in. */
  async function follow(seconds: number, states: Record<number, string> = {}) {
    // An earlier test may have left another state behind.
    Object.assign(sb, { connectionState: 'OPEN' });
    const socket = { on: () => {}, off: () => {} };
    const { store } = testStore({
      outside: {
        AuthService: { getSendbirdSessionToken: tokens as never },
        SendBirdAction: { getInstance: () => ({ sb, connect, disconnect, getCurrentUser: () => user }) as never },
        SendBirdChatEvent: { getInstance: () => ({}) as never },
        SendBirdConnection: { getInstance: () => ({ add: () => {} }) as never },
        SocketClient: {
          getInstance: () =>
            ({
              connect: () => {},
              registerConnectivityCallbacks: () => {},
              unregisterConnectivityCallbacks: () => {},
              getConnectedSocket: () => socket,
            }) as never,
        },
      },
    });
    const statuses: string[] = [];
    let last = 0;
    let second = 0;
    // Subscribed before the sign-in, so that changes in second 0 are caught. A status is written
    // down just when it differs from the last one, and as last starts at 0, an initial 0 leaves no
    // entry.
    store.subscribe(() => {
      const { sendbirdStatus } = store.getState().chat;
      if (sendbirdStatus !== last) statuses.push(`${second}:${sendbirdStatus}`);
      last = sendbirdStatus;
    });
    store.dispatch({ type: USER_LOGGED_IN_SUCCESSFUL, data: { userId: 'alex', nickName: 'Alex', expiration: 0 } });
    // The subscriber reads the same counter, so a change is labelled with the second in which it
    // happens. A second without an entry in states keeps the state it had.
    for (; second < seconds; second++) {
      sb.connectionState = states[second] ?? sb.connectionState;
      await settle(1000);
    }
    return { store, statuses: statuses.join(' ') };
  }
  beforeEach(() => {
    // This clears the recorded calls but keeps the implementations, so the fakes go on answering
    // as declared above.
    jest.clearAllMocks();
    user = undefined;
  });

  // Four tokens are asked for: the first request throws, the second is refused, the third token is
  // turned down by connect, and the fourth gets in. Hence four token calls but two of connect,
  // with status 2 reached in second 2.
  test('is asked again, with a new token, until it takes the member', async () => {
    tokens.mockRejectedValueOnce(new Error()).mockResolvedValueOnce(refusal);
    connect.mockRejectedValueOnce(new Error('expired'));
    expect((await follow(5)).statuses).toBe('0:1 0:3 2:2');
    expect([tokens.mock.calls.length, connect.mock.calls.length]).toEqual([4, 2]);
  });

  test('comes back by itself, or by a new session', async () => {
    // A change of state shows one second later: CONNECTING set at 2 gives 3:3, OPEN at 4 gives
    // 5:2, CLOSED at 6 gives 7:0. In second 16 a new session begins, which takes the second token.
    // OPEN has to be set by hand at 17, because the fake connect doesn't touch the state.
    const { statuses } = await follow(20, { 2: 'CONNECTING', 4: 'OPEN', 6: 'CLOSED', 17: 'OPEN' });
    expect(statuses).toBe('0:1 0:2 3:3 5:2 7:0 16:3 16:2');
    expect(tokens).toHaveBeenCalledTimes(2);
  });

  test('lets nobody in who has left on the way', async () => {
    // Keeps connect open until the test resolves it, so that the logout falls in between.
    const entering = Promise.withResolvers<void>();
    connect.mockReturnValueOnce(entering.promise);
    const { store } = await follow(1);
    store.dispatch(authActionCreators.logout());
    await settle();
    // Forgets what the logout itself may have called, so that the count below is that of the late
    // entry.
    disconnect.mockClear();
    // From here on the service reports the member as let in, though the app has signed out. The
    // one disconnect expected below undoes this, and the status stays 0.
    user = { userId: 'alex' };
    entering.resolve();
    await settle(5000);
    expect(disconnect).toHaveBeenCalledTimes(1);
    expect(store.getState().chat.sendbirdStatus).toBe(0);
  });
});

describe('loading', () => {
  // One entry for each case of the shaping: a plain contact, a nameless one to be left out, the
  // care team under the member's own id, and a practitioner with a picture.
  const lists = {
    activeConnections: [
      contact('leo'),
      contact('x', { name: '' }),
      contact('alex', { type: 'CARE_TEAM' }),
      contact('maya', { type: 'PRACTITIONER', profilePicture: 'a.png' }),
    ],
    pastConnections: [],
  };
  const services = () => ({
    getConnections: jest.fn(async (): Promise<object> => lists),
    getConnectionsV2: jest.fn(async (query: { pageNumber: number; pageSize: number; type: string }) => {
      // Eleven active chats and no archived ones. Pages count from 0: with a page size of 10, page
      // 1 starts at index 10 and holds just the last chat.
      const chats = query.type === 'ACTIVE' ? Array.from({ length: 11 }, (_, index) => contact(`chat-${index}`)) : [];
      const first = query.pageNumber * query.pageSize;
      return { results: chats.slice(first, first + query.pageSize), total: chats.length };
    }),
    getPendingConnections: jest.fn(async () => []),
    getAllGroup: jest.fn(async (): Promise<GroupSummary[]> => []),
    getSpecificConnection: jest.fn(async (id: string) => ({ ...contact(id), isActive: true })),
  });
  // Hands the fake service back too, so that a test can change its answers or count its calls.
  // Without an argument each start gets new fakes.
  const start = (ProfileService = services()) => ({
    ...testStore({ state: { auth: member }, outside: { ProfileService: ProfileService as never } }),
    ProfileService,
  });

  test('shapes the contacts for the screens', async () => {
    const { store } = start();
    store.dispatch({ type: GET_CONNECTIONS });
    await settle();
    const { activeConnections, isLoading } = store.getState().connections;
    expect(isLoading).toBe(false);
    // For an array this also compares the length, so it proves that the nameless x is gone.
    expect(activeConnections).toMatchObject([
      { name: 'leo', colorCode: '#7a00e7' },
      { name: 'Care Team', firstName: 'Care', lastName: 'Team', colorCode: '#d97eff' },
      { name: 'maya', nickname: 'maya', userId: 'maya' },
    ]);
  });

  test.each([
    ['shows a loader', GET_CONNECTIONS, true],
    ['is silent to its end, if asked so', GET_CONNECTIONS_SILENT, false],
  ] as const)('%s', async (_, type, expected) => {
    const { store } = start();
    // Collects the values on the way, since at the end isLoading is false in both cases.
    const shown = new Set<boolean>();
    store.subscribe(() => shown.add(store.getState().connections.isLoading));
    store.dispatch({ type });
    await settle();
    expect(shown.has(true)).toBe(expected);
  });

  test('brings a group that the member was put into to the chats', async () => {
    const { store, ProfileService } = start();
    ProfileService.getAllGroup.mockResolvedValue([makeGroupSummary({ channelUrl: 'walkers', joinedGroup: true })]);
    store.dispatch({ type: GET_CONNECTIONS_SILENT });
    await settle();
    // The group becomes an entry with its channelUrl as the connectionId.
    expect(store.getState().connections.activeConnectionsV2).toContainEqual(
      expect.objectContaining({ connectionId: 'walkers' }),
    );
  });

  test('tells a failure from an empty list', async () => {
    // Both ways to fail are here: one service throws, the others answer with a refusal.
    const { store, toasts } = start({
      ...services(),
      getConnections: jest.fn().mockRejectedValue(new Error('Boom')),
      getConnectionsV2: jest.fn().mockResolvedValue(refusal),
      getPendingConnections: jest.fn().mockResolvedValue(refusal),
    });
    store.dispatch({ type: GET_CONNECTIONS });
    // Checked before settling: the loaders have to show as soon as the action is dispatched.
    expect(store.getState().connections).toMatchObject({ isLoading: true, activeLoading: true, archivedLoading: true });
    await settle();
    expect(store.getState().connections).toMatchObject({
      isLoading: false,
      activeLoading: false,
      archivedLoading: false,
      errorMsg: SOMETHING_WENT_WRONG,
      failed: { activeConnections: true, activeConnectionsV2: true, archivedConnections: true },
    });
    // One toast for each refusal: active chats, archived chats and pending requests. The thrown
    // error shows in errorMsg instead.
    expect(toasts).toEqual(['No', 'No', 'No']);
    store.dispatch({ type: GET_CONNECTIONS_SILENT, isQuiet: true });
    await settle();
    // The count stays at three although everything failed again, because isQuiet keeps the toasts
    // away.
    expect(toasts).toHaveLength(3);
  });

  test('goes on to the last page, whatever groups the list holds', async () => {
    const { store, ProfileService } = start();
    store.dispatch({ type: GET_CONNECTIONS });
    await settle();
    // Asks more often than there is something to load; the number of calls below, which includes
    // the first loads, shows that asking at the end of the list costs no further call.
    for (let time = 0; time < 3; time++) {
      store.dispatch(connectActionCreators.loadMoreConnectionsV2({ status: 'ACTIVE' }));
      await settle();
    }
    expect(store.getState().connections.activeConnectionsV2).toHaveLength(11);
    expect(ProfileService.getConnectionsV2).toHaveBeenCalledTimes(4);
  });

  test('lists every chat, whoever writes and whatever is archived between two pages', async () => {
    const chats = Array.from({ length: 24 }, (_, index) => contact(`${index + 1}`, { channelUrl: `to-${index + 1}` }));
    const { store } = start({
      ...services(),
      // However many are asked for, it gives no more than ten.
      getConnectionsV2: jest.fn(async ({ pageNumber, pageSize, type }) => {
        const size = Math.min(pageSize, 10);
        // Compares with a real boolean: a chat whose archived were undefined would be in neither
        // list.
        const shown = chats.filter(({ archived }) => archived === (type === 'ARCHIVED'));
        return { results: shown.slice(pageNumber * size, (pageNumber + 1) * size), total: shown.length };
      }),
      // The entry is replaced in its place, so it leaves the active list and those behind it move
      // up by one.
      archiveConnection: async (id: string) =>
        void chats.splice(chats.findIndex(isContact(id)), 1, contact(id, { archived: true })),
    } as never);
    const listed = () => new Set(store.getState().connections.activeConnectionsV2.map((entry) => +entry.connectionId));
    store.dispatch({ type: GET_CONNECTIONS_SILENT });
    await settle();
    // Index 14 is chat 15. It goes to the top, as a chat with a new message does, and chats 1 to
    // 14 move down one place. The first page was loaded before that and held 1 to 10, so 15 isn't
    // listed yet.
    chats.unshift(...chats.splice(14, 1));
    const message = { _id: 'm', text: 'Hi', createdAt: 1, user: { _id: '15', name: '' } };
    store.dispatch({ type: LIVE_CHAT_MESSAGE_RECEIVED, payload: { channelUrl: 'to-15', isDistinct: true, message } });
    await settle(2000);
    expect(listed()).toContain(15);

    // The list shifts a second time, now upwards, while further pages are still to come.
    store.dispatch(connectActionCreators.archiveConnection('3'));
    for (let time = 0; time < 3; time++) {
      await settle();
      store.dispatch(connectActionCreators.loadMoreConnectionsV2({ status: 'ACTIVE' }));
    }
    await settle();
    // 23 of the 24 chats are expected, without chat 3. As sets are compared, the order plays no
    // part.
    expect(listed()).toEqual(new Set(chats.filter(({ archived }) => !archived).map((entry) => +entry.connectionId)));
  });

  test('keeps the care team’s name when it is loaded alone', async () => {
    const { store } = start({
      ...services(),
      // The answer has the member's own name. If a contact loaded alone weren't shaped like those
      // of the lists, this name would replace Care Team.
      getSpecificConnection: async () => contact('alex', { type: 'CARE_TEAM', name: 'Alex' }),
    } as never);
    store.dispatch({ type: GET_CONNECTIONS });
    await settle();
    store.dispatch({ type: GET_SPECIFIC_CONNECTION, payload: { connectionId: 'alex' } });
    await settle();
    expect(store.getState().connections.activeConnections.find(isContact('alex'))?.name).toBe('Care Team');
  });

  test('takes lists that are left out for empty ones', async () => {
    const { store } = start({
      ...services(),
      getConnections: async () => ({ activeConnections: null }),
      getConnectionsV2: async () => ({ results: null, total: 0 }),
    } as never);
    store.dispatch({ type: GET_CONNECTIONS });
    await settle();
    // False, not undefined: the lists were loaded and are empty, which differs from never having
    // been asked for.
    const failed = { activeConnections: false, activeConnectionsV2: false, archivedConnections: false };
    expect(store.getState().connections).toMatchObject({ isLoading: false, activeLoading: false, failed });
  });

  test('keeps what was loaded of the chats when they are loaded anew', async () => {
    const { store } = start();
    store.dispatch({ type: GET_CONNECTIONS });
    await settle();
    store.dispatch(connectActionCreators.loadMoreConnectionsV2({ status: 'ACTIVE' }));
    await settle();
    const lengths = new Set<number>();
    // Starts after eleven chats are there, and so sees each length during the reload. A fall back
    // to the first page would add a smaller number to the set.
    store.subscribe(() => lengths.add(store.getState().connections.activeConnectionsV2.length));
    store.dispatch({ type: GET_CONNECTIONS_SILENT });
    await settle();
    expect([...lengths]).toEqual([11]);
  });

  test('asks once more for a contact that changed while it was on its way', async () => {
    const { store, ProfileService } = start();
    for (const connectionId of ['leo', 'maya', 'leo', 'leo'])
      store.dispatch({ type: GET_SPECIFIC_CONNECTION, payload: { connectionId } });
    await settle();
    // The first leo is on its way when two more come, and these become one further call. Maya has
    // an id of her own and doesn't wait for leo, which is why she comes second.
    expect(ProfileService.getSpecificConnection.mock.calls.flat()).toEqual(['leo', 'maya', 'leo']);
  });
});

describe('the member', () => {
  const { archiveConnection, connect, disconnect, restartChatbot } = connectActionCreators;
  const told = jest.fn();
  const no = { kind: 'refused', message: 'No' };
  // The rows share this one callback, so the calls of the row before have to go.
  beforeEach(() => told.mockClear());

  // After the name come the action, the answer, the toast, the outcome told to onEnd, and whether
  // the contacts are loaded again. Connecting and disconnecting reload even after a refusal, a
  // chatbot just after a successful restart, archiving in neither case. A refused connection shows
  // no toast: the caller hears of it through onEnd.
  test.each([
    ['connects', connect({ userId: 'leo' }, told), {}, 'Connection request sent', { kind: 'done' }, true],
    ['may not connect', connect({ userId: 'leo' }, told), refusal, undefined, no, true],
    ['disconnects', disconnect({ userId: 'leo' }, told), {}, undefined, { kind: 'done' }, true],
    ['may not disconnect', disconnect({ userId: 'leo' }, told), refusal, 'No', no, true],
    ['archives', archiveConnection('leo', told), {}, undefined, { kind: 'done' }, false],
    ['may not archive', archiveConnection('leo', told), refusal, 'No', no, false],
    ['starts a chatbot over', restartChatbot('leo', told), {}, undefined, { kind: 'done' }, true],
    ['may not start it over', restartChatbot('leo', told), refusal, 'No', no, false],
  ])('%s', async (_, action, reply, toast, expected, reloads) => {
    const answer = jest.fn(async () => reply);
    // The reload is refused as well, and the toasts expected below have no room for that: a reload
    // after an operation has to fail quietly.
    const getConnections = jest.fn(async () => refusal);
    const operations = {
      connectWithUser: answer,
      disconnectProvider: answer,
      archiveConnection: answer,
      getConnections,
      getConnectionsV2: async () => refusal,
      getPendingConnections: async () => refusal,
    };
    const { store, toasts } = testStore({
      state: { auth: member },
      outside: { ProfileService: operations as never, ConversationService: { restartChatbot: answer as never } },
    });
    // Dispatched twice, like a double tap: the service is called once, yet both askers are told
    // the outcome.
    store.dispatch(action);
    store.dispatch(action);
    await settle();
    expect(answer.mock.calls).toEqual([['leo']]);
    expect(toasts).toEqual(toast ? [toast] : []);
    expect(told.mock.calls).toMatchObject([[expected], [expected]]);
    expect(getConnections).toHaveBeenCalledTimes(reloads ? 1 : 0);
    expect(store.getState().connections.isLoading).toBe(false);
  });

  test.each([
    ['connects', connect({ userId: 'leo' }, told), [], ['leo'], ['Connection request sent']],
    ['disconnects', disconnect({ userId: 'leo' }, told), [], [], []],
    ['archives', archiveConnection('leo', told), [contact('leo', { archived: true })], [], []],
  ])('%s though the answer is lost', async (_, action, activeConnections, requested, expected) => {
    // The request may have been carried out although no answer came. The lists loaded afterwards
    // decide: leo among the requested, gone from them, or marked as archived means that it was
    // done.
    const lose = async () => NETWORK_FAILURE;
    const { store, toasts } = testStore({
      state: { auth: member },
      outside: {
        ProfileService: {
          connectWithUser: lose,
          disconnectProvider: lose,
          archiveConnection: lose,
          getConnections: async () => ({ activeConnections, requestedConnections: requested.map((id) => contact(id)) }),
        } as never,
      },
    });
    store.dispatch(action);
    await settle();
    expect([told.mock.calls, toasts]).toEqual([[[{ kind: 'done' }]], expected]);
  });

  test('finds a chatbot that starts over at its beginning, though the lists can’t be loaded', async () => {
    // The bot is in the state from the start, since with both lists refused its new progress can't
    // come from a reload.
    const { store } = testStore({
      state: { auth: member, connections: { activeConnections: [contact('bot', { type: 'CHAT_BOT' })] } },
      outside: {
        ProfileService: {
          getConnections: async () => refusal as never,
          getConnectionsV2: async () => refusal as never,
        },
        ConversationService: { restartChatbot: async () => ({}) },
      },
    });
    store.dispatch(restartChatbot('bot'));
    await settle();
    expect(store.getState().connections.activeConnections).toMatchObject([
      { restartInProgress: false, progress: { percentage: 0, completed: false } },
    ]);
  });

  // The stored name loses the folders and gets the time before its ending: my.photo.png becomes
  // my.photo1000.png. Without a dot the whole name counts as the ending, giving 1000.photo, and
  // .png has nothing before the dot, giving 1000.png. An answer without a location and a thrown
  // error lead to different toasts.
  test.each([
    ['holiday/../my.photo.png', {}, 'my.photo1000.png', 'Media storage service failed to upload attachment'],
    ['photo', { postResponse: { location: 'there' } }, '1000.photo', undefined],
    ['.png', undefined, '1000.png', 'Unable to send attachment'],
  ])('sends the file %s', async (name, reply, stored, toast) => {
    // Fixes the time that goes into the stored name.
    jest.setSystemTime(1000);
    const s3Upload = jest.fn(async () => reply ?? Promise.reject(new Error()));
    const { store, toasts } = testStore({ outside: { ProfileService: { s3Upload: s3Upload as never } } });
    const file = { uri: 'file:a', name, type: 'image/png' };
    const message = getArtificialLoadingMediaMessage(file, member.meta);
    store.dispatch({ type: LIVE_CHAT_SEND_ATTACHMENT, payload: { message, channelUrl: 'c' } });
    await settle();
    const request = { contentType: 'image/png', prefix: `chatMedia/${stored}`, file: { ...file, name: stored } };
    expect(s3Upload.mock.calls).toEqual([[request]]);
    expect(toasts).toEqual(toast ? [toast] : []);
  });
});
