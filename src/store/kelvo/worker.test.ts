import type { KelvoContext, KelvoOnBoardingContext, SundayCheckIn, WeekEntry } from 'ov-mobile-shared/src/api/records';
import { NETWORK_FAILURE } from 'ov-mobile-shared/src/api/reply';
import { SOMETHING_WENT_WRONG } from '../../services/outcome';
import { APPOINTMENTS_FETCHED } from '../appointments/actionTypes';
import type { ShownAppointment } from '../appointments/types';
import { NETWORK_STATUS_CHANGED } from '../auth/actionTypes';
import { STATE_RESTORED } from '../core/actionTypes';
import { testStore } from '../testing';
import { kelvoActionCreators } from './actions';

const context = (tokens: number) => ({ tokens }) as KelvoContext;
const onBoarding = (marker: string) => ({ marker }) as KelvoOnBoardingContext;
const refusal = (errorCode: 'NOT_FOUND' | 'VALIDATION_FAILURE') => ({ errors: [{ endUserMessage: 'No', errorCode }] });
const settle = () => new Promise(setImmediate);

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** The programme of a member who has a token. The back end answers calls one by one, when the test asks it to. */
function start() {
  const stored = { kelvoContext: context(1), kelvoOnBoardingContext: onBoarding('a') };
  const calls: string[] = [];
  const open: { resolve: (refused?: object) => void; reject: (error: Error) => void }[] = [];
  const call = (name: string, answer: object, act = () => {}) => {
    calls.push(name);
    return new Promise<never>((resolve, reject) => {
      open.push({
        resolve(refused) {
          if (!refused) act();
          resolve((refused ?? answer) as never);
        },
        reject,
      });
    });
  };
  const { store, toasts } = testStore({
    state: { kelvo: stored },
    outside: {
      ConversationService: {
        getKelvoContext: () => call('get context', stored.kelvoContext),
        getKelvoOnBoardingContext: () => call('get onboarding', stored.kelvoOnBoardingContext),
        updateKelvoContext: (sent) =>
          call(`save ${sent.tokens}`, {}, () => {
            stored.kelvoContext = sent;
          }),
        updateKelvoOnBoardingContext: (sent) =>
          call(`save ${sent.marker}`, {}, () => {
            stored.kelvoOnBoardingContext = sent;
          }),
        updateSundayCheckIn: ({ id }) => call(`save ${id}`, {}),
        getSundayCheckIn: () => call('get week', { id: 'fresh' }),
        getSundayCheckIns: () => call('get weeks', []),
      },
    },
  });
  /** Answers the call that has been open for longest. */
  const answer = async (refused?: object | Error) => {
    if (refused instanceof Error) open.shift()?.reject(refused);
    else open.shift()?.resolve(refused);
    await settle();
  };
  const finish = async () => {
    while (open.length) await answer();
  };
  return { calls, stored, toasts, dispatch: store.dispatch, kelvo: () => store.getState().kelvo, answer, finish };
}

const award = kelvoActionCreators.updateKelvoContext((draft) => {
  draft.tokens++;
});
const fetchContext = kelvoActionCreators.fetchKelvoContext();

test('saves and fetches of a document wait for each other, those that wait go together, and edits show at once', async () => {
  const { dispatch, kelvo, calls, answer, finish } = start();
  for (const action of [fetchContext, award, award, fetchContext, fetchContext]) dispatch(action);
  expect(kelvo()).toMatchObject({ isLoading: true, kelvoContext: { tokens: 3 } });
  await answer();
  expect(kelvo().kelvoContext).toEqual(context(3));
  dispatch(award);
  await finish();
  expect(calls.filter((name) => name !== 'get onboarding').join(', ')).toBe('get context, save 3, save 4, get context');
  expect(kelvo()).toMatchObject({ isLoading: false, requests: 0, unsaved: {}, kelvoContext: { tokens: 4 } });
});

test('an edit that waits goes into what the back end has noted meanwhile', async () => {
  const { dispatch, calls, answer, kelvo, finish, stored } = start();
  stored.kelvoContext = { ...stored.kelvoContext, values: [] };
  dispatch(fetchContext);
  dispatch(award);
  await answer();
  expect(kelvo().kelvoContext).toEqual({ tokens: 2, values: [] });
  await finish();
  expect(calls).toContain('save 2');
});

test('a saved onboarding step goes on when the fresh document is there', async () => {
  const { dispatch, kelvo, calls, answer, finish } = start();
  const onSuccess = jest.fn(() => {
    dispatch(kelvoActionCreators.updateKelvoOnBoardingContext({ kelvoOnBoardingContext: onBoarding('c') }));
    throw new Error('Boom');
  });
  dispatch(kelvoActionCreators.updateKelvoOnBoardingContext({ kelvoOnBoardingContext: onBoarding('b') }, onSuccess));
  await answer();
  expect(calls).toEqual(['save b', 'get context', 'get onboarding']);
  expect(onSuccess).not.toHaveBeenCalled();
  await finish();
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(calls.slice(3)).toEqual(['save c', 'get context', 'get onboarding']);
  expect(kelvo()).toMatchObject({ isLoading: false, kelvoOnBoardingContext: { marker: 'c' } });
});

test('the list of weeks waits for the check-in that is being saved', async () => {
  const { dispatch, calls, answer } = start();
  const kelvoSundayCheckIn = { id: 'this week' } as SundayCheckIn;
  dispatch(kelvoActionCreators.updateKelvoSundayCheckin({ kelvoSundayCheckIn }));
  dispatch(kelvoActionCreators.fetchKelvoSundayCheckinsList());
  await settle();
  expect(calls).toEqual(['save this week']);
  await answer();
  expect(calls).toEqual(['save this week', 'get weeks']);
});

test('a check-in that found no network stays, and is sent before it is fetched anew', async () => {
  const { dispatch, kelvo, calls, answer, finish } = start();
  dispatch(kelvoActionCreators.updateKelvoSundayCheckin({ kelvoSundayCheckIn: { id: 'mine' } as SundayCheckIn }));
  await answer(NETWORK_FAILURE);
  dispatch(kelvoActionCreators.fetchKelvoSundayCheckin());
  await answer(NETWORK_FAILURE);
  expect(kelvo()).toMatchObject({ isLoading: false, kelvoSundayCheckIn: { id: 'mine' } });
  dispatch(kelvoActionCreators.fetchKelvoSundayCheckin());
  await finish();
  expect(calls).toEqual(['save mine', 'save mine', 'save mine', 'get week']);
  expect(kelvo().kelvoSundayCheckIn).toEqual({ id: 'fresh' });
});

test('progress that was lost is sent before it is fetched anew, and taken back only by a refusal', async () => {
  const { dispatch, kelvo, calls, answer, finish } = start();
  const fetch = kelvoActionCreators.fetchKelvoOnBoardingContext();
  dispatch(kelvoActionCreators.updateKelvoOnBoardingContext({ kelvoOnBoardingContext: onBoarding('b') }));
  await answer(new Error('Boom'));
  for (const failure of [new Error('Boom'), refusal('VALIDATION_FAILURE')]) {
    expect(kelvo().kelvoOnBoardingContext).toEqual(onBoarding('b'));
    dispatch(fetch);
    await answer();
    await answer(failure);
  }
  await finish();
  expect(calls.join(', ')).toBe('save b, get onboarding, save b, get onboarding, save b, get onboarding');
  expect(kelvo()).toMatchObject({ isLoading: false, kelvoOnBoardingContext: onBoarding('a') });
});

test.each([
  ['refused', refusal('VALIDATION_FAILURE'), 'No'],
  ['lost', new Error('Boom'), SOMETHING_WENT_WRONG],
])('an edit that is %s shows until the next fetch', async (_, failure, toast) => {
  const { dispatch, kelvo, calls, toasts, answer, finish } = start();
  dispatch(award);
  await answer(failure);
  expect(toasts).toEqual([toast]);
  expect(calls).toEqual(['save 2']);
  expect(kelvo()).toMatchObject({ isLoading: false, kelvoContext: { tokens: 2 } });
  dispatch(fetchContext);
  await finish();
  expect(kelvo().kelvoContext).toEqual(context(1));
});

test('an edit that was lost outlives the save of the other document, and goes with the next one', async () => {
  const { dispatch, kelvo, calls, answer, finish } = start();
  dispatch(award);
  await answer(new Error('Boom'));
  dispatch(kelvoActionCreators.updateKelvoOnBoardingContext({ kelvoOnBoardingContext: onBoarding('b') }));
  await finish();
  expect(kelvo()).toMatchObject({ isLoading: false, kelvoContext: { tokens: 2 }, lost: { kelvoContext: true } });
  // Also a restart.
  dispatch({ type: STATE_RESTORED, payload: { kelvo: kelvo() } });
  dispatch(kelvoActionCreators.updateKelvoContext(() => {}));
  dispatch(award);
  await finish();
  // Each of them goes into the fresh document.
  expect(calls.filter((name) => name !== 'get onboarding').join(', ')).toBe(
    'save 2, save b, get context, save 2, get context, save 3, get context',
  );
  expect(kelvo().lost.kelvoContext).toBe(false);
});

test.each([
  ['keeps what is held', refusal('VALIDATION_FAILURE'), [], true],
  [
    'empties what does not exist',
    refusal('NOT_FOUND'),
    ['kelvoContext', 'kelvoOnBoardingContext', 'kelvoSundayCheckIn'],
    false,
  ],
])('a fetch without success %s', async (_, reply, emptied, isFailure) => {
  const fetch = async () => reply;
  const documents = {
    kelvoContext: context(1),
    kelvoOnBoardingContext: onBoarding('a'),
    kelvoSundayCheckIn: { id: '1' } as SundayCheckIn,
    kelvoSundayCheckInsList: [{ id: '1' } as WeekEntry],
  };
  const { store } = testStore({
    state: { kelvo: documents },
    outside: {
      ConversationService: {
        getKelvoContext: fetch,
        getKelvoOnBoardingContext: fetch,
        getSundayCheckIn: fetch,
        getSundayCheckIns: async () => (isFailure ? reply : documents.kelvoSundayCheckInsList),
      },
    },
  });
  store.dispatch(fetchContext);
  store.dispatch(kelvoActionCreators.fetchKelvoOnBoardingContext());
  store.dispatch(kelvoActionCreators.fetchKelvoSundayCheckin());
  store.dispatch(kelvoActionCreators.fetchKelvoSundayCheckinsList());
  await settle();
  const { kelvo } = store.getState();
  expect(kelvo).toMatchObject({ isLoading: false, error: isFailure, errorMsg: isFailure ? 'No' : null });
  expect(Object.keys(documents).filter((name) => !kelvo[name as keyof typeof documents])).toEqual(emptied);
});

describe('answers for the profile', () => {
  /** A back end that keeps all answers. What `replies` holds comes in place of its own replies, `lost` after it has stored them. */
  function startProfile(replies: (object | Error | 'lost')[]) {
    const sent: string[] = [];
    const stored: Record<string, string[]> = { a: ['No'] };
    const reading = { isRefused: false, count: 0 };
    const { store } = testStore({
      outside: {
        ProfileService: {
          async getDataElements({ profileElementKeys }) {
            reading.count++;
            if (reading.isRefused) return refusal('VALIDATION_FAILURE');
            const known = profileElementKeys.filter((key) => stored[key]);
            return { profileElements: known.map((key) => ({ ...element(key), value: stored[key] ?? [] })) };
          },
          async addMultipleProfileElement({ profileElements }) {
            sent.push(profileElements.map(({ profileElementKey }) => profileElementKey).join(' '));
            const reply = replies.shift() ?? {};
            if (reply instanceof Error) throw reply;
            if (reply !== 'lost' && Object.keys(reply).length) return reply;
            for (const { profileElementKey: key } of profileElements) stored[key] = ['Yes', ...(stored[key] ?? [])];
            return reply === 'lost' ? NETWORK_FAILURE : reply;
          },
        },
      },
    });
    const onEnd = jest.fn();
    const save = (...keys: string[]) =>
      store.dispatch(kelvoActionCreators.saveProfileElements(keys.map(element), onEnd));
    return { sent, stored, reading, onEnd, save, store, kelvo: () => store.getState().kelvo };
  }
  const element = (key: string) => ({ profileElementKey: key, profileElementValue: ['Yes'] });

  test('leave one after the other, and those without a reply go out again', async () => {
    const { sent, onEnd, save, kelvo } = startProfile([
      NETWORK_FAILURE,
      new Error('Boom'),
      {},
      refusal('VALIDATION_FAILURE'),
    ]);
    save('a');
    await settle();
    expect(kelvo().unsentElements).toHaveLength(1);
    save();
    await settle();
    save('b');
    save('c');
    await settle();
    save();
    await settle();
    expect(sent).toEqual(['a', 'a', 'a b', 'c']);
    expect(kelvo().unsentElements).toEqual([]);
    expect(onEnd.mock.calls.map(([{ kind }]) => kind)).toEqual(['noAnswer', 'refused', 'done', 'refused', 'done']);
  });

  test('that are the same as the last ones go out again after a lost call, until it shows that they have arrived', async () => {
    const { sent, stored, save, kelvo } = startProfile([NETWORK_FAILURE, 'lost']);
    stored.a = ['Yes'];
    save('a');
    await settle();
    save('b');
    await settle();
    expect(stored).toEqual({ a: ['Yes', 'Yes'], b: ['Yes'] });
    save();
    await settle();
    expect(sent).toEqual(['a', 'a b']);
    expect(kelvo()).toMatchObject({ unsentElements: [], sentElements: null });
  });

  test('need no word of what the back end has, least of all when they have not left', async () => {
    const { sent, reading, save, store } = startProfile([NETWORK_FAILURE]);
    reading.isRefused = true;
    const setOnline = (isConnected: boolean) =>
      store.dispatch({ type: NETWORK_STATUS_CHANGED, payload: { isConnected } });
    setOnline(false);
    save('a');
    await settle();
    expect(sent).toEqual([]);
    setOnline(true);
    save();
    await settle();
    expect(reading.count).toBe(0);
    save();
    await settle();
    expect(reading.count).toBe(1);
    expect(sent).toEqual(['a', 'a']);
  });
});

test('the plan is loaded again when an appointment has moved it on, and only then', async () => {
  const { dispatch, calls, finish } = start();
  for (const status of ['PENDING', 'PENDING', 'BOOKED'] as const) {
    expect(calls).toEqual([]);
    const appointments = [{ appointmentId: '1', status }] as ShownAppointment[];
    dispatch({ type: APPOINTMENTS_FETCHED, payload: { appointments } });
    await finish();
  }
  expect(calls).toEqual(['get context']);
});
