import { CHAT_GROUP_UPDATED } from '../chat/actionTypes';
import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import * as Type from './actionTypes';
import { chatLists, shownChats } from './chatLists';
import { conversations } from './conversations';
import { change, changeContacts, isContact, sortConnections, unread, v2ActiveConnection } from './lists';
import type { Connection, ConnectionsState } from './types';

const DEFAULT: ConnectionsState = {
  isLoading: false,
  pendingLoading: false,
  activeConnections: [],
  pastConnections: [],
  requestedConnections: [],
  pendingConnections: [],
  error: null,
  connectionsFetchedFor: null,
  errorMsg: null,
  chatbotsLoading: false,
  chatbotList: [],
  channels: [],
  activeConnectionsV2: [],
  currentPageActive: 0,
  activeLoading: false,
  activeLoadingMore: false,
  activeTotalV2: 0,
  archivedConnections: [],
  archivedLoading: false,
  archivedLoadingMore: false,
  archivedTotal: 0,
  currentPageArchived: 0,
  allGroups: [],
  onlineUsers: [],
  failed: {},
};
const DONE = { percentage: 100, completed: true };
const NOT_BEGUN = { percentage: 0, completed: false };

export function connections(state = DEFAULT, action: AppAction): ConnectionsState {
  switch (action.type) {
    case STATE_RESTORED: {
      const stored = restored(state, action.payload.connections, [
        'isLoading',
        'pendingLoading',
        'error',
        'errorMsg',
        'chatbotsLoading',
        'activeLoading',
        'activeLoadingMore',
        'archivedLoading',
        'archivedLoadingMore',
        'onlineUsers',
      ]);
      return changeContacts(stored, ({ restartInProgress }) => !!restartInProgress, { restartInProgress: false });
    }

    // The full lists
    case Type.GET_CONNECTIONS:
      return { ...firstPagesAsked(state), isLoading: true };
    case Type.GET_CONNECTIONS_SILENT:
    case Type.GET_CONNECTIONS_V2:
      return firstPagesAsked(state);
    case Type.CONNECTIONS_FETCHED: {
      const { activeConnections, pastConnections, requestedConnections, userId } = action.payload;
      const before = new Map(state.activeConnections.map((entry) => [entry.connectionId, entry]));
      const fresh = activeConnections.map((entry) => {
        const old = before.get(entry.connectionId);
        return old ? { ...keep(old, entry), progress: old.progress ?? entry.progress } : entry;
      });
      // The channels may have come before the contacts they belong to.
      return {
        ...loaded(state, 'activeConnections'),
        error: null,
        errorMsg: null,
        activeConnections: sortConnections(withUnread(fresh, state.channels)),
        pastConnections: sortConnections([...pastConnections]),
        requestedConnections,
        connectionsFetchedFor: userId,
      };
    }
    case Type.GET_CONNECTIONS_FAILED:
      return { ...failed(state, 'activeConnections', action.payload.errorMsg), connectionsFetchedFor: null };
    case Type.SPECIFIC_CONNECTION_FETCHED: {
      const { isActive, ...fresh } = action.payload;
      const refresh = (list: Connection[]) =>
        list.map((old) => (old.connectionId === fresh.connectionId ? keep(old, fresh) : old));
      const { name, nickname, profilePicture, designation } = fresh;
      return {
        ...changeContacts(state, isContact(fresh.connectionId), { name, nickname, profilePicture, designation }),
        requestedConnections: refresh(state.requestedConnections),
        pastConnections: sortConnections(refresh(state.pastConnections)),
        activeConnections: sortConnections(refresh(state.activeConnections)),
      };
    }
    case Type.REFRESH_CHAT_TIMESTAMPS:
      return { ...state };

    // The other lists
    case Type.FETCH_PENDING_CONNECTIONS:
      return action.isQuiet ? state : { ...state, pendingLoading: true };
    case Type.FETCH_LIST_APPOINTMENT_ELIGIBLE_PROVIDERS:
      return { ...state, isLoading: true };
    case Type.PENDING_CONNECTIONS_FETCHED:
      return {
        ...loaded(state, 'pendingConnections'),
        isLoading: state.isLoading,
        pendingLoading: false,
        pendingConnections: action.payload,
      };
    case Type.PENDING_CONNECTIONS_FAILED:
      return {
        ...failed(state, 'pendingConnections', action.payload?.errorMsg),
        isLoading: state.isLoading,
        pendingLoading: false,
      };
    case Type.LIST_APPOINTMENT_ELIGIBLE_PROVIDERS_FETCHED:
      return { ...loaded(state, 'eligibleProviders'), eligibleProviders: action.payload };
    case Type.LIST_APPOINTMENT_ELIGIBLE_PROVIDERS_FAILED:
      return failed(state, 'eligibleProviders', action.payload?.errorMsg);
    case Type.ALL_GROUPS_FETCHED: {
      const allGroups = action.payload;
      const listed = new Set([...state.allGroups, ...allGroups].map(({ channelUrl }) => channelUrl));
      const joined = new Set(allGroups.filter(({ joinedGroup }) => joinedGroup).map(({ channelUrl }) => channelUrl));
      const isLeft = ({ connectionId: id, type }: Connection) =>
        type === 'CHAT_GROUP' && listed.has(id) && !joined.has(id);
      const chats = state.activeConnectionsV2.filter((entry) => !isLeft(entry));
      const next = { ...loaded(state, 'allGroups'), isLoading: state.isLoading, allGroups };
      return { ...next, activeConnectionsV2: shownChats(next, chats) };
    }
    case Type.ALL_GROUPS_FAILED:
      return { ...failed(state, 'allGroups', action.payload?.errorMsg), isLoading: state.isLoading };
    case Type.FETCH_CHATBOTS:
      return { ...state, chatbotsLoading: true };
    case Type.FETCH_CHATBOTS_SUCCESS:
      return {
        ...state,
        chatbotsLoading: false,
        chatbotList: action.payload,
        failed: { ...state.failed, chatbotList: false },
      };
    case Type.FETCH_CHATBOTS_FAILURE:
      return { ...state, chatbotsLoading: false, failed: { ...state.failed, chatbotList: true } };
    case Type.SENDBIRD_CHANNELS_FETCHED: {
      const { channels: page, initialFetch } = action.payload;
      const channels = initialFetch ? page : [...state.channels, ...page];
      return {
        ...state,
        channels,
        activeConnections: withUnread(state.activeConnections, page),
        activeConnectionsV2: sortConnections(v2ActiveConnection(state.activeConnectionsV2, page, [])),
        archivedConnections: sortConnections(v2ActiveConnection(state.archivedConnections, page, [])),
      };
    }
    case Type.GET_ONLINE_USERS:
      return { ...state, onlineUsers: action.payload };

    // What the member does with a contact
    case Type.CONNECT:
    case Type.DISCONNECT:
    case Type.DISCONNECTING:
      return { ...state, isLoading: true };
    case Type.CONNECTION_FAILED:
      return { ...state, isLoading: false };
    // Shown at once; a list that was asked for before may have brought it back by the time it is done.
    case Type.CONNECTION_ARCHIVED:
    case Type.ARCHIVE_CONNECTION: {
      const isMeant = isContact(action.payload);
      const entry = state.activeConnectionsV2.find(isMeant);
      const next = {
        ...state,
        activeConnections: change(state.activeConnections, isMeant, { archived: true }),
      };
      if (!entry) return next;
      return {
        ...next,
        activeConnectionsV2: state.activeConnectionsV2.filter((other) => other !== entry),
        archivedConnections: [
          ...state.archivedConnections.filter((other) => !isMeant(other)),
          { ...entry, archived: true },
        ],
      };
    }
    case Type.ARCHIVE_CONNECTION_FAILED:
      return backToActive(state, action.payload);
    case Type.RESTART_CHATBOT:
      return {
        ...changeContacts(state, isContact(action.payload), { restartInProgress: true }),
        activeConnections: change(state.activeConnections, isContact(action.payload), (entry) => ({
          archived: false,
          // A second tap finds it taken out of the archive already.
          wasArchived: entry.restartInProgress ? entry.wasArchived : entry.archived,
          restartInProgress: true,
          progress: DONE,
        })),
      };
    case Type.RESTART_CHATBOT_FAILED:
      return {
        ...changeContacts(state, isContact(action.payload), { restartInProgress: false }),
        activeConnections: change(state.activeConnections, isContact(action.payload), ({ wasArchived }) => ({
          archived: wasArchived,
          restartInProgress: false,
          progress: DONE,
        })),
      };
    case Type.RESTART_CHATBOT_SUCCESS:
      return changeContacts(backToActive(state, action.payload), isContact(action.payload), { progress: NOT_BEGUN });
    case Type.BOT_PROGRESS_UPDATED: {
      const { contactId, ...progress } = action.payload;
      return changeContacts(state, isContact(contactId), { progress });
    }
    case Type.UPDATED_CHANNEL_URL: {
      const { connectionId, channelUrl } = action.payload;
      return changeContacts(state, isContact(connectionId), { channelUrl });
    }
    case Type.NEW_CHAT_GROUP_CREATED: {
      const { channelUrl, groupName, profilePicture } = action.payload;
      const now = new Date();
      const group: Connection = {
        connectionId: channelUrl,
        name: groupName,
        profilePicture,
        joinedDate: now.toISOString(),
        lastModified: now.toISOString(),
        type: 'CHAT_GROUP',
        lastMessage: null,
        lastMessageTimestamp: now.getTime(),
        lastMessageUnread: false,
        archived: false,
        channelUrl,
      };
      return { ...state, activeConnections: sortConnections([...state.activeConnections, group]) };
    }
    case CHAT_GROUP_UPDATED: {
      const { channelUrl, groupName: name, profilePicture } = action.payload;
      const isMeant = (entry: Connection) => entry.type === 'CHAT_GROUP' && entry.channelUrl === channelUrl;
      const changes = { name, profilePicture };
      return {
        ...changeContacts(state, isMeant, changes),
        pastConnections: change(state.pastConnections, isMeant, changes),
      };
    }
    case Type.GROUP_CALL_ACTIVE: {
      const { channelUrl, active: groupCallActive } = action.payload;
      const isMeant = ({ connectionId, type }: Connection) => type === 'CHAT_GROUP' && connectionId === channelUrl;
      return changeContacts(state, isMeant, { groupCallActive });
    }

    default:
      return conversations(chatLists(state, action), action);
  }
}

type List = keyof ConnectionsState['failed'];

function loaded(state: ConnectionsState, list: List): ConnectionsState {
  return { ...state, isLoading: false, failed: { ...state.failed, [list]: false } };
}

function failed(state: ConnectionsState, list: List, errorMsg: string | null = null): ConnectionsState {
  return { ...state, isLoading: false, error: true, errorMsg, failed: { ...state.failed, [list]: true } };
}

/** An empty list that is being loaded is not known to be empty, and one that has failed is worth a loader. */
function firstPagesAsked(state: ConnectionsState): ConnectionsState {
  const isMissing = (list: 'activeConnectionsV2' | 'archivedConnections') =>
    state[list].length === 0 || !!state.failed[list];
  return {
    ...state,
    activeLoading: state.activeLoading || isMissing('activeConnectionsV2'),
    archivedLoading: state.archivedLoading || isMissing('archivedConnections'),
  };
}

/** A contact as the back end has it now, with what only the app knows of it. */
function keep(old: Connection, fresh: Connection): Connection {
  return {
    ...fresh,
    messages: old.messages,
    channelUrl: fresh.channelUrl ?? old.channelUrl,
    colorCode: old.colorCode ?? fresh.colorCode,
    unreadMessageCount: fresh.unreadMessageCount ?? old.unreadMessageCount,
    lastMessageUnread: fresh.lastMessageUnread ?? old.lastMessageUnread,
  };
}

function withUnread(contacts: Connection[], channels: ConnectionsState['channels']): Connection[] {
  const counts = new Map(channels.map(({ url, unreadMessageCount }) => [url, unreadMessageCount]));
  return change(
    contacts,
    ({ channelUrl, type }) => type !== 'CHAT_BOT' && counts.has(channelUrl ?? ''),
    ({ channelUrl }) => unread(counts.get(channelUrl ?? '') ?? 0),
  );
}

function backToActive(state: ConnectionsState, connectionId: string): ConnectionsState {
  const isMeant = isContact(connectionId);
  const changes = { archived: false, restartInProgress: false };
  const entry = state.archivedConnections.find(isMeant);
  return {
    ...state,
    activeConnections: change(state.activeConnections, isMeant, changes),
    archivedConnections: state.archivedConnections.filter((other) => other !== entry),
    activeConnectionsV2: entry
      ? sortConnections([...state.activeConnectionsV2.filter((other) => !isMeant(other)), { ...entry, ...changes }])
      : state.activeConnectionsV2,
  };
}
