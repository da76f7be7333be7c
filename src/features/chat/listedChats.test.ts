/*
 * Checks which conversations listedChats keeps and in what order, and what loadingOf reports for
 * each stage of loading. Both run on plain state objects: the connections of a fresh store with a
 * few fields replaced, so no request is made.
 */
import { makeConnection } from 'ov-mobile-shared/src/api/examples/connections';
import { testStore } from '../../store/testing';
import { listedChats, loadingOf } from './listedChats';

const { connections: empty } = testStore().store.getState();
/**
 * Without a progress argument the bot has none, which is a case of its own below.
 */
const bot = (connectionId: string, progress?: { percentage: number; completed: boolean }) =>
  makeConnection({ connectionId, type: 'CHAT_BOT', channelUrl: null, progress });
const person = (connectionId: string, fields = {}) => makeConnection({ connectionId, ...fields });

/**
 * Most entries stand for one rule: "stuck" is at 100 but not completed, "double" shares its
 * channel with "first", "new" and "newer" have no channel, "away" is archived.
 */
const activeConnectionsV2 = [
  bot('offered', { percentage: 0, completed: false }),
  bot('stuck', { percentage: 100, completed: false }),
  bot('done', { percentage: 100, completed: true }),
  bot('unknown'),
  person('first', { channelUrl: 'one', lastMessageTimestamp: 1 }),
  person('double', { channelUrl: 'one' }),
  person('new', { channelUrl: null }),
  person('newer', { channelUrl: null, lastMessageTimestamp: 2 }),
  person('away', { archived: true }),
  makeConnection({ connectionId: 'team', type: 'CARE_TEAM' }),
];

test('lists each chat once, the newest first, and only some kinds on request', () => {
  const ids = (...filters: Parameters<typeof listedChats>[2]) =>
    listedChats({ ...empty, activeConnectionsV2 }, 'ACTIVE', filters).map(({ connectionId }) => connectionId);
  // Timestamps 2 and 1 put "newer" before "first"; the others follow in the order given above.
  // "stuck", "unknown", "double" and "away" are dropped.
  expect(ids()).toEqual(['newer', 'first', 'offered', 'done', 'new', 'team']);
  expect(ids('CHAT_BOT', 'CARE_TEAM')).toEqual(['offered', 'done', 'team']);
});

// Each row names a case, the fields replaced in the empty state and the expected result. A total
// of 11 makes two pages here, and currentPageActive 1 means that the second has arrived.
test.each([
  ['a first load', { activeLoading: true }, { status: 'loading' }],
  ['a failed first load', { failed: { activeConnectionsV2: true } }, { status: 'failed' }],
  ['a first load that groups have outrun', { activeLoading: true, activeConnectionsV2 }, { nextPage: 'loading' }],
  [
    'a failed one',
    { activeConnectionsV2, failed: { activeConnectionsV2: true } },
    { nextPage: 'failed', isFirstPage: true },
  ],
  ['nothing at all', {}, {}],
  ['a first page of two', { activeConnectionsV2, activeTotalV2: 11 }, { nextPage: 'there' }],
  [
    'a failed second page',
    { activeConnectionsV2, activeTotalV2: 11, failed: { activeConnectionsV2: true } },
    { nextPage: 'failed' },
  ],
  ['all pages', { activeConnectionsV2, activeTotalV2: 11, currentPageActive: 1 }, {}],
])('tells how %s stands', (_, state, expected) => {
  expect(loadingOf({ ...empty, ...state }, 'ACTIVE')).toEqual(expected);
});
