import { makeConnection } from 'ov-mobile-shared/src/api/examples/connections';
import { makeGroupSummary } from 'ov-mobile-shared/src/api/examples/groups';
import type { Id, SendBirdGroupChannel } from 'ov-mobile-shared/src/api/records';
import * as ChatType from '../chat/actionTypes';
import type { AppAction } from '../core/actions';
import { testStore } from '../testing';
import * as Type from './actionTypes';
import { sortConnections } from './lists';
import type { Connection } from './types';

const contact = (connectionId: Id, lastMessageTimestampUnix: number, fields: Partial<Connection> = {}): Connection => ({
  ...makeConnection({ connectionId, name: connectionId, channelUrl: `to-${connectionId}`, lastMessage: 'Hi' }),
  lastMessageTimestampUnix,
  ...fields,
});
const channel = (to: Id, createdAt: number, unreadMessageCount = 0): SendBirdGroupChannel => ({
  url: `to-${to}`,
  isDistinct: true,
  members: [],
  unreadMessageCount,
  lastMessage: { messageId: '', messageType: 'user', message: 'From the service', createdAt },
});
const group = (channelUrl: Id, joinedGroup = true) => makeGroupSummary({ channelUrl, name: channelUrl, joinedGroup });
const page = (connections: Connection[]): AppAction => ({
  type: Type.CONNECTIONS_FETCHED_V2,
  payload: { connections, page: 0, total: 20 },
});
const full = (...activeConnections: Connection[]): AppAction => ({
  type: Type.CONNECTIONS_FETCHED,
  payload: { activeConnections, pastConnections: [], requestedConnections: [], userId: 'alex' },
});
const message = (
  channelUrl: Id,
  from: Id,
  createdAt: number,
  isDistinct = true,
  text = 'New',
  isOwn = false,
): AppAction => ({
  type: ChatType.LIVE_CHAT_MESSAGE_RECEIVED,
  payload: { channelUrl, isDistinct, isOwn, message: { _id: 'm', text, createdAt, user: { _id: from, name: from } } },
});

function after(...actions: AppAction[]) {
  const { store } = testStore();
  for (const action of actions) store.dispatch(action);
  return store.getState().connections;
}
/** "maya: Hi (2)" for each. */
const shown = (list: Connection[]) =>
  list
    .map(({ name, lastMessage, unreadMessageCount: count }) => `${name}: ${lastMessage}${count ? ` (${count})` : ''}`)
    .join(', ');

test('sorts by the newest message, the back end’s time first', () => {
  const times = [
    { lastMessageTimestamp: 5 },
    {},
    { lastMessageTimestampUnix: 9, lastMessageTimestamp: 1 },
    { name: 'b' },
  ];
  expect(sortConnections([...times] as Connection[])).toEqual([times[2], times[0], times[1], times[3]]);
});

test.each<[string, AppAction[], string]>([
  [
    'what the member wrote to one on another device to nobody else',
    [
      page([contact('maya', 3), contact('alex', 2, { name: 'Care Team', type: 'CARE_TEAM' })]),
      message('to-maya', 'alex', 4, true, 'Mine', true),
      message('to-alex', 'leo', 5, false, 'From the team'),
    ],
    'Care Team: From the team (1), maya: Mine',
  ],
  [
    'what the chat service knows, but of chatbots',
    [
      { type: Type.SENDBIRD_CHANNELS_FETCHED, payload: { channels: [channel('leo', 5, 2)], initialFetch: true } },
      page([contact('maya', 4), contact('leo', 3), contact('bot', 1, { type: 'CHAT_BOT' })]),
      { type: Type.SENDBIRD_CHANNELS_FETCHED, payload: { channels: [channel('maya', 6, 1), channel('bot', 7, 1)] } },
    ],
    'maya: From the service (1), leo: From the service (2), bot: Hi',
  ],
  [
    'joined groups, but for those left and archived',
    [
      full(contact('old', 1, { type: 'CHAT_GROUP', archived: true })),
      {
        type: Type.ALL_GROUPS_FETCHED,
        payload: [group('quit'), group('old'), group('walkers'), group('never', false)],
      },
      page([contact('maya', 1)]),
      { type: Type.ALL_GROUPS_FETCHED, payload: [group('quit', false), group('old'), group('walkers')] },
    ],
    'maya: Hi, walkers: null',
  ],
  [
    'a contact’s new name',
    [
      page([contact('maya', 1)]),
      { type: Type.SPECIFIC_CONNECTION_FETCHED, payload: contact('maya', 1, { name: 'Mia' }) },
    ],
    'Mia: Hi',
  ],
  [
    'a message to the member, on top',
    [page([contact('maya', 2), contact('leo', 1)]), message('to-leo', 'leo', 3), message('to-leo', 'leo', 4)],
    'leo: New (2), maya: Hi',
  ],
  [
    'the newest message, though an older one comes after it',
    [page([contact('maya', 2)]), message('to-maya', 'maya', 9), message('to-maya', 'maya', 3, true, 'Old')],
    'maya: New (2)',
  ],
  [
    'what the member wrote on another device as read',
    [page([contact('maya', 2)]), message('to-maya', 'maya', 3), message('to-maya', 'alex', 4, true, 'Mine', true)],
    'maya: Mine',
  ],
  [
    'the first message of a contact without a channel',
    [
      page([contact('maya', 2), contact('leo', 1, { channelUrl: null })]),
      message('new', 'leo', 3),
      message('new', 'x', 4, false),
    ],
    'leo: New (2), maya: Hi',
  ],
  [
    'a message of the member, and what was read',
    [
      page([contact('maya', 2), contact('leo', 1)]),
      message('to-leo', 'leo', 3),
      message('to-maya', 'maya', 4),
      { type: ChatType.LIVE_CHAT_MARK_AS_READ, payload: { channelUrl: 'to-leo' } },
      {
        type: ChatType.LIVE_CHAT_ADD_MESSAGE,
        payload: {
          channelUrl: 'to-leo',
          replaces: '',
          message: { _id: 'm', text: 'Mine', createdAt: 5, user: { _id: '', name: '' } },
        },
      },
    ],
    'leo: Mine, maya: New (1)',
  ],
])('the chats show %s', (_, actions, expected) => {
  expect(shown(after(...actions).activeConnectionsV2)).toBe(expected);
});

test('a reload keeps what only the app knows of a contact', () => {
  const known = { colorCode: 'red', progress: { percentage: 40, completed: false } };
  const before = [
    full(contact('maya', 1, known)),
    { type: ChatType.LIVE_CHAT_READY, payload: { connectionStatus: 4, chatMessages: [], channelUrl: 'to-maya' } },
    message('to-maya', 'maya', 2),
  ] satisfies AppAction[];
  const kept = {
    colorCode: 'red',
    messages: [{ text: 'New' }],
    unreadMessageCount: 1,
    lastMessageUnread: true,
    lastMessage: 'Hi',
  };
  expect(after(...before, full(contact('maya', 3, { colorCode: 'blue' }))).activeConnections).toMatchObject([
    { ...kept, ...known },
  ]);

  const one = { ...contact('maya', 3), isActive: true };
  const [entry] = after(...before, { type: Type.SPECIFIC_CONNECTION_FETCHED, payload: one }).activeConnections;
  expect(entry).toMatchObject(kept);
  expect(entry).not.toHaveProperty('isActive');
});

test('contacts that come after their channels are known to have unread messages', () => {
  const channels: AppAction = { type: Type.SENDBIRD_CHANNELS_FETCHED, payload: { channels: [channel('maya', 5, 2)] } };
  expect(shown(after(channels, full(contact('maya', 1))).activeConnections)).toBe('maya: Hi (2)');
});

test('an archived conversation moves at once, and back when that is refused', () => {
  const list = [contact('maya', 2), contact('leo', 1)];
  const archive = [full(...list), page(list), { type: Type.ARCHIVE_CONNECTION, payload: 'maya' }] satisfies AppAction[];
  const moved = after(...archive);
  expect([shown(moved.activeConnectionsV2), shown(moved.archivedConnections)]).toEqual(['leo: Hi', 'maya: Hi']);
  expect(moved.activeConnections[0]?.archived).toBe(true);

  const back = after(...archive, { type: Type.ARCHIVE_CONNECTION_FAILED, payload: 'maya' });
  expect([shown(back.activeConnectionsV2), shown(back.archivedConnections)]).toEqual(['maya: Hi, leo: Hi', '']);
  expect(back.activeConnections[0]?.archived).toBe(false);
});

test('a refused restart gives a chatbot its place back', () => {
  const bot = contact('bot', 1, { type: 'CHAT_BOT', archived: true });
  const restart = [
    full(bot),
    { type: Type.CONNECTIONS_FETCHED_ARCHIVED, payload: { connections: [bot], page: 0, total: 1 } },
    { type: Type.RESTART_CHATBOT, payload: 'bot' },
    { type: Type.RESTART_CHATBOT, payload: 'bot' },
  ] satisfies AppAction[];
  const running = after(...restart);
  expect(running.activeConnections).toMatchObject([{ archived: false, restartInProgress: true }]);
  expect(running.archivedConnections).toMatchObject([{ archived: true, restartInProgress: true }]);
  const refused = after(...restart, { type: Type.RESTART_CHATBOT_FAILED, payload: 'bot' });
  for (const list of [refused.activeConnections, refused.archivedConnections])
    expect(list).toMatchObject([{ archived: true, restartInProgress: false }]);
});
