/*
 * Gives the connections slice its shapes: a contact as the app holds it, the state with its lists,
 * and what each action carries. The state holds full lists that come whole in one answer, and
 * paged ones for the active and the archived chats. The action map is merged into the Actions of
 * the core, where the creators read it: the payload of an entry becomes their first argument, and
 * Asking adds the onEnd callback. A change to an entry here therefore changes how its creator is
 * called.
 */
import type {
  Connection as BackEndConnection,
  Chatbot,
  EligibleProvider,
  GroupSummary,
  Id,
  Key,
  PendingConnection,
  SendBirdGroupChannel,
} from 'ov-mobile-shared/src/api/records';
import type { ErrorResponse } from 'ov-mobile-shared/src/api/reply';
import type { LiveChatMessageRecord } from '../chat/liveMessages';
import type { Asking } from '../core/outcome';
import type * as Type from './actionTypes';

/** A contact of the member, with what the app knows of the conversation. */
export interface Connection extends BackEndConnection, Partial<Omit<GroupSummary, 'channelUrl' | 'name'>> {
  /**
   * For a practitioner, shapedOne copies the name to this field and connectionId to userId; to
   * other types it adds neither.
   */
  nickname?: string;
  userId?: Id;
  /** Of an entry without a picture. */
  colorCode?: string;
  unreadMessageCount?: number;
  lastMessageUnread?: boolean;
  /**
   * Goes back to false after a successful restart even if the lists can't be loaded afterwards.
   */
  restartInProgress?: boolean;
  /** Whether it was archived before its restart began. */
  wasArchived?: boolean;
  /** The newest of the live conversation, newest first: what shows while it opens again. */
  messages?: LiveChatMessageRecord[];
}

/** How far the member is with a chatbot. */
export interface ConversationProgress {
  contactId: Id;
  /**
   * A chatbot that was just started over stands at 0, with completed false.
   */
  percentage: number;
  completed: boolean;
}

export type ListStatus = 'ACTIVE' | 'ARCHIVED';
/**
 * The names are those of the state's own fields. Past and requested contacts have none here, since
 * they come in the same answer as the active ones and fail with them.
 */
type LoadedList =
  | 'activeConnections'
  | 'activeConnectionsV2'
  | 'archivedConnections'
  | 'pendingConnections'
  | 'chatbotList'
  | 'eligibleProviders'
  | 'allGroups';

export interface ConnectionsState {
  isLoading: boolean;
  /** The requests to connect are on their way. */
  pendingLoading: boolean;
  activeConnections: Connection[];
  pastConnections: Connection[];
  /** Sent by the member. */
  requestedConnections: Connection[];
  /** Received by the member. */
  pendingConnections: PendingConnection[];
  error: boolean | null;
  /** The member whose full lists these are. */
  connectionsFetchedFor: Id | null;
  errorMsg: string | null;
  chatbotsLoading: boolean;
  chatbotList: Chatbot[];
  channels: SendBirdGroupChannel[];
  /**
   * Groups that the member was put into are added to the chats of the pages, so the length doesn't
   * tell how many pages are loaded.
   */
  activeConnectionsV2: Connection[];
  currentPageActive: number;
  activeLoading: boolean;
  activeLoadingMore: boolean;
  activeTotalV2: number;
  archivedConnections: Connection[];
  archivedLoading: boolean;
  archivedLoadingMore: boolean;
  archivedTotal: number;
  currentPageArchived: number;
  allGroups: GroupSummary[];
  onlineUsers: Id[];
  eligibleProviders?: EligibleProvider[];
  /** Whether the last load of a list failed; one that was never asked for has no entry. */
  failed: { [List in LoadedList]?: boolean };
}

/**
 * The payload may be missing, so read errorMsg with care for undefined.
 */
interface ListFailed {
  payload?: { errorMsg: string };
}
/**
 * The entries are cumulative: adding them to the list already held would double the earlier pages.
 */
interface PageFetched {
  /** All up to this page. */
  payload: { connections: Connection[]; page: number; total: number };
}
interface PageFailed {
  payload: { error: ErrorResponse };
}
/**
 * The payload is the connectionId itself, not a record around it as in CONNECT and DISCONNECT.
 */
interface OneConnection {
  payload: Id;
}

export interface ConnectionsActions {
  [Type.GET_CONNECTIONS]: Asking;
  [Type.GET_CONNECTIONS_SILENT]: Asking;
  [Type.GET_SPECIFIC_CONNECTION]: Asking & { payload: { connectionId: Id } };
  [Type.SPECIFIC_CONNECTION_FETCHED]: { payload: Connection & { isActive?: boolean } };
  [Type.CONNECTIONS_FETCHED]: {
    payload: {
      activeConnections: Connection[];
      pastConnections: Connection[];
      requestedConnections: Connection[];
      userId: Id;
    };
  };
  [Type.GET_CONNECTIONS_FAILED]: { payload: { errorMsg: string } };
  [Type.CONNECT]: Asking & { payload: { userId: Id } };
  [Type.CONNECTION_FAILED]: object;
  [Type.DISCONNECT]: Asking & { payload: { userId: Id } };
  [Type.DISCONNECTING]: object;
  [Type.DISCONNECTED]: object;
  [Type.REFRESH_CHAT_TIMESTAMPS]: { payload: object };
  [Type.UPDATED_CHANNEL_URL]: { payload: { connectionId: Id; channelUrl: Id } };
  [Type.NEW_CHAT_GROUP_CREATED]: { payload: { channelUrl: Id; groupName: string; profilePicture: Key | null } };
  [Type.GROUP_CALL_ACTIVE]: { payload: { channelUrl: Id; active: boolean } };
  /**
   * The question can carry onEnd, its two outcomes just the id, by which the entry is found again.
   * CONNECTION_ARCHIVED also counts in the worker as a change that outdates a running load of the
   * lists.
   */
  [Type.ARCHIVE_CONNECTION]: Asking & OneConnection;
  [Type.CONNECTION_ARCHIVED]: OneConnection;
  [Type.ARCHIVE_CONNECTION_FAILED]: OneConnection;
  [Type.RESTART_CHATBOT]: Asking & OneConnection;
  [Type.RESTART_CHATBOT_SUCCESS]: OneConnection;
  [Type.RESTART_CHATBOT_FAILED]: OneConnection;
  [Type.FETCH_CHATBOTS]: Asking;
  [Type.FETCH_CHATBOTS_SUCCESS]: { payload: Chatbot[] };
  [Type.FETCH_CHATBOTS_FAILURE]: object;
  [Type.FETCH_ALL_BOTS_PROGRESS]: Asking;
  [Type.FETCH_BOT_PROGRESS]: Asking & OneConnection;
  [Type.BOT_PROGRESS_UPDATED]: { payload: ConversationProgress };
  [Type.FETCH_PENDING_CONNECTIONS]: Asking;
  [Type.PENDING_CONNECTIONS_FETCHED]: { payload: PendingConnection[] };
  [Type.PENDING_CONNECTIONS_FAILED]: ListFailed;
  [Type.FETCH_LIST_APPOINTMENT_ELIGIBLE_PROVIDERS]: Asking;
  [Type.LIST_APPOINTMENT_ELIGIBLE_PROVIDERS_FETCHED]: { payload: EligibleProvider[] };
  [Type.LIST_APPOINTMENT_ELIGIBLE_PROVIDERS_FAILED]: ListFailed;
  [Type.FETCH_ALL_GROUPS]: Asking;
  [Type.ALL_GROUPS_FETCHED]: { payload: GroupSummary[] };
  [Type.ALL_GROUPS_FAILED]: ListFailed;
  [Type.SENDBIRD_CHANNELS_FETCHED]: { payload: { channels: SendBirdGroupChannel[]; initialFetch?: boolean } };
  [Type.GET_CONNECTIONS_V2]: Asking;
  [Type.CONNECTIONS_FETCHED_V2]: PageFetched;
  [Type.CONNECTIONS_V2_FAILED]: PageFailed;
  [Type.CONNECTIONS_FETCHED_ARCHIVED]: PageFetched;
  [Type.CONNECTIONS_ARCHIVED_FETCH_FAILED]: PageFailed;
  /**
   * This one names the list but no page. CONNECTIONS_LOADING_MORE below adds the page number, and
   * is the one on which the worker loads chats.
   */
  [Type.CONNECTIONS_LOAD_MORE]: Asking & { payload: { status: ListStatus } };
  [Type.CONNECTIONS_LOADING_MORE]: Asking & { payload: { status: ListStatus; page: number } };
  [Type.GET_ONLINE_USERS]: { payload: Id[] };
}
