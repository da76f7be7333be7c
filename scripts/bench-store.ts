// Times the store with long lists: a received message against writing the whole state as JSON, and what a burst of
// messages writes to the device.
import { registerHooks } from 'node:module';
import { setTimeout as wait } from 'node:timers/promises';
import type { SendBirdGroupChannel } from 'ov-mobile-shared/src/api/records.ts';
import type { LiveChatMessageRecord } from '../src/store/chat/liveMessages';
import type { Connection } from '../src/store/connections/types';
import type { AppAction } from '../src/store/core/actions';
import type { Outside } from '../src/store/core/outside';
import type { RootState } from '../src/store/core/state';

/**
 * The messages are spread evenly, 5000 / 200 = 25 for each channel, so MESSAGES has to stay a
 * multiple of CHANNELS. ROUNDS has to stay even, because `median` uses ROUNDS / 2 as an index.
 */
const CONNECTIONS = 1000;
const CHANNELS = 200;
const MESSAGES = 5000;
const ROUNDS = 300;

process.env.NODE_ENV = 'production'; // without the checks of development

// The app's modules name each other without an ending. In Node they take the browser's twins, and of Expo and React
// Native what the store's services name.
const natives: Record<string, string> = {
  expo: 'export const uuid = { v4: () => crypto.randomUUID() }',
  'react-native': 'export const Platform = {}, AccessibilityInfo = {}',
};
// Has to come before the imports of the store below. Those are dynamic for this reason: static
// ones would be resolved before any line here runs.
registerHooks({
  resolve(specifier, context, next) {
    if (natives[specifier]) return { url: `data:text/javascript,${natives[specifier]}`, shortCircuit: true };
    // Only names without an ending are completed: `../src/store/configureStore` is,
    // `connections.ts` is not.
    const isOurs = /^(\.|ov-mobile-shared\/)/.test(specifier) && !/\.\w+$/.test(specifier);
    for (const ending of isOurs ? ['.web.ts', '.ts'] : [])
      try {
        // `next` throws when there is no such file, and the empty catch lets the loop try the next
        // ending. `.web.ts` comes first so that a browser twin wins over the plain module. If both
        // fail, the unchanged name goes on below and its error is the one that shows.
        return { ...next(specifier + ending, context), format: 'module-typescript' };
      } catch {}
    return next(specifier, context);
  },
});
const { startStore } = await import('../src/store/configureStore');
const { STATE_RESTORED } = await import('../src/store/core/actionTypes');
const { persist } = await import('../src/store/core/persistence');
const { shallowEqual } = await import('react-redux');
const { makeConnection } = await import('../ov-mobile-shared/src/api/examples/connections.ts');

const texts = [
  'How are you today?',
  'I slept better, thank you. The walk in the evening helps.',
  'See you on Thursday!',
];
/**
 * Read once, so that all times in the lists are relative to the same moment. Number 0 is the
 * newest message of a channel, and each further one is a minute older.
 */
const now = Date.now();
const message = (channel: number, number: number): LiveChatMessageRecord => ({
  _id: `message-${channel}-${number}`,
  text: texts[number % texts.length] ?? '',
  createdAt: now - number * 60_000 - channel,
  type: 'user',
  fileMeta: null,
  system: false,
  user: { _id: `person-${channel}`, name: `Person ${channel}`, avatar: 'https://pictures.example/person.png' },
});
/**
 * Connections, channels and chats find each other by this name, so all three have to take it from
 * here.
 */
const urlOf = (channel: number) => `channel-${channel}`;

/** All lists as long as the members with the most contacts have them. */
function* fill(): Generator<AppAction> {
  const connections = Array.from(
    { length: CONNECTIONS },
    (_, index): Connection => ({
      ...makeConnection({ connectionId: `person-${index}`, name: `Person ${index}`, channelUrl: urlOf(index) }),
      lastMessageTimestampUnix: now - index * 60_000,
    }),
  );
  const channels = Array.from(
    { length: CHANNELS },
    (_, index): SendBirdGroupChannel => ({
      url: urlOf(index),
      isDistinct: true,
      members: ['alex', `person-${index}`].map((userId) => ({
        userId,
        nickname: userId,
        profileUrl: 'https://pictures.example/person.png',
        metaData: { type: 'PATIENT' },
      })),
      unreadMessageCount: 0,
      lastMessage: { messageId: `${index}`, messageType: 'user', message: 'Hello', createdAt: now - index * 60_000 },
    }),
  );
  yield {
    type: 'connections/FETCHED',
    payload: { activeConnections: connections, pastConnections: [], requestedConnections: [], userId: 'alex' },
  };
  yield { type: 'connections/SENDBIRD_CHANNELS_FETCHED', payload: { channels, initialFetch: true } };
  yield { type: 'connections/CONNECTIONS_FETCHED_V2', payload: { connections, page: 0, total: CONNECTIONS } };
  for (let channel = 0; channel < CHANNELS; channel++) {
    const chatMessages = Array.from({ length: MESSAGES / CHANNELS }, (_, number) => message(channel, number));
    yield { type: 'liveChat/READY', payload: { connectionStatus: 4, chatMessages, channelUrl: urlOf(channel) } };
  }
}

/**
 * 37 and 200 share no divisor, so 200 numbers in a row reach each channel once: 0, 37, 74 and so
 * on, with number 6 at 222 % 200 = 22. A number must not be used twice, as it makes the id; the
 * callers use 0–299, 300–1299 and 2000–2299.
 */
const received = (number: number): AppAction => {
  const channel = (number * 37) % CHANNELS;
  const sent = { ...message(channel, 0), _id: `new-${number}`, createdAt: now + number };
  return {
    type: 'liveChat/MESSAGE_RECEIVED',
    payload: { message: sent, channelUrl: urlOf(channel), isDistinct: true },
  };
};

let writes = 0;
let stored = '';
/**
 * Keeps the text in memory, so the times hold the work of the store and no device's disk. `get`
 * finds nothing, and the last text written serves the restoring further down.
 */
const storage = {
  get: async () => undefined,
  remove: async () => {},
  async set(_: string, text: string) {
    writes++;
    stored = text;
  },
};
// Nothing is asked of the outside here.
const { store, work } = startStore((error) => {
  throw error;
}, {} as Outside);
// The lists are filled before the screens subscribe and before `persist` starts, so none of this
// counts as drawing or writing.
for (const action of fill()) store.dispatch(action);

/** Ten screens, each with the slices that a connector hands out. */
let drawn = 0;
const slices = ['connections', 'profile', 'auth', 'appointments', 'chat', 'educational', 'kelvo'] as const;
const pick = (state: RootState) => Object.fromEntries(slices.map((slice) => [slice, state[slice]]));
for (let screen = 0; screen < 10; screen++) {
  let shown = pick(store.getState());
  store.subscribe(() => {
    // Compares the slices by identity: a reducer that returns a new object for an unchanged slice
    // counts as a change for all ten screens.
    const next = pick(store.getState());
    if (shallowEqual(shown, next)) return;
    shown = next;
    drawn++;
  });
}

function median(act: (round: number) => void): number {
  const times = Array.from({ length: ROUNDS }, (_, round) => {
    const start = performance.now();
    act(round);
    return performance.now() - start;
  });
  // With 300 rounds this is index 150, the upper of the two middle values. `act` is not awaited,
  // so only its synchronous work is timed.
  return times.sort((a, b) => a - b)[ROUNDS / 2] ?? 0;
}

const yardstick = median(() => JSON.stringify(store.getState()));
const one = median((round) => store.dispatch(received(round)));
/**
 * Has to be read before the burst, whose messages raise `drawn` too.
 */
const perMessage = drawn / ROUNDS;

/**
 * Starts only now, so that the time of one message above has no saving in it.
 */
const persistor = persist(store, storage);
await persistor.restored;
for (let number = 0; number < 1000; number++) {
  store.dispatch(received(ROUNDS + number));
  // The short pause after every tenth message lets timers run, so a delayed write can happen
  // during the burst as well.
  if (number % 10 === 0) await wait(1);
}
// Time for a write still pending to arrive before the burst is counted.
await wait(1500);
const burst = writes;
const writing = median((round) => {
  store.dispatch(received(2000 + round));
  persistor.flush();
});
// Each round must have written exactly once, or the median would time rounds without a write.
// Nothing is awaited before the check, so `flush` has to reach `set` before it returns.
if (writes !== burst + ROUNDS) throw new Error(`${writes - burst} of ${ROUNDS} states were written`);

/** What the first screen waits for. */
const restoring = median(() => store.dispatch({ type: STATE_RESTORED, payload: JSON.parse(stored) }));
work.cancel();

/**
 * Measured against JSON on the same machine, so the limit does not hang on its speed: 0.8 ms
 * beside 10 ms is 0.08 and passes.
 */
const share = one / yardstick;
const line = (what: string, time: number) => console.log(`  ${what.padEnd(50)}${time.toFixed(2).padStart(6)} ms`);
console.log(
  `Store: ${CONNECTIONS} connections, ${CHANNELS} channels, ${MESSAGES} messages, ${(stored.length / 1e6).toFixed(1)} MB`,
);
line('JSON.stringify of the whole state', yardstick);
line(`one received message, ${perMessage} screens find a change`, one);
line('the same, and the state written at once', writing);
line('the stored state taken over at the start', restoring);
console.log(`  1,000 received messages: ${burst} write${burst === 1 ? '' : 's'}`);
// Exactly five writes still pass. The times for writing and restoring are only printed and have no
// limit.
if (share > 0.1 || burst > 5) {
  console.error('Too slow: a message may take a tenth of the first line, and a burst may cause five writes.');
  process.exitCode = 1;
}
