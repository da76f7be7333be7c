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
import type {
  ALL_GROUPS_FAILED,
  ALL_GROUPS_FETCHED,
  ARCHIVE_CONNECTION,
  ARCHIVE_CONNECTION_FAILED,
  BOT_PROGRESS_UPDATED,
  CONNECT,
  CONNECTION_ARCHIVED,
  CONNECTION_FAILED,
  CONNECTIONS_ARCHIVED_FETCH_FAILED,
  CONNECTIONS_FETCHED,
  CONNECTIONS_FETCHED_ARCHIVED,
  CONNECTIONS_FETCHED_V2,
  CONNECTIONS_LOAD_MORE,
  CONNECTIONS_LOADING_MORE,
  CONNECTIONS_V2_FAILED,
  DISCONNECT,
  DISCONNECTED,
  DISCONNECTING,
  FETCH_ALL_BOTS_PROGRESS,
  FETCH_ALL_GROUPS,
  FETCH_BOT_PROGRESS,
  FETCH_CHATBOTS,
  FETCH_CHATBOTS_FAILURE,
  FETCH_CHATBOTS_SUCCESS,
  FETCH_LIST_APPOINTMENT_ELIGIBLE_PROVIDERS,
  FETCH_PENDING_CONNECTIONS,
  GET_CONNECTIONS,
  GET_CONNECTIONS_FAILED,
  GET_CONNECTIONS_SILENT,
  GET_CONNECTIONS_V2,
  GET_ONLINE_USERS,
  GET_SPECIFIC_CONNECTION,
  GROUP_CALL_ACTIVE,
  LIST_APPOINTMENT_ELIGIBLE_PROVIDERS_FAILED,
  LIST_APPOINTMENT_ELIGIBLE_PROVIDERS_FETCHED,
  NEW_CHAT_GROUP_CREATED,
  PENDING_CONNECTIONS_FAILED,
  PENDING_CONNECTIONS_FETCHED,
  REFRESH_CHAT_TIMESTAMPS,
  RESTART_CHATBOT,
  RESTART_CHATBOT_FAILED,
  RESTART_CHATBOT_SUCCESS,
  SENDBIRD_CHANNELS_FETCHED,
  SPECIFIC_CONNECTION_FETCHED,
  UPDATED_CHANNEL_URL,
} from './actionTypes';

/** A contact of the member, with what the app knows of the conversation. */
export interface Connection extends BackEndConnection, Partial<Omit<GroupSummary, 'channelUrl' | 'name'>> {
  nickname?: string;
  userId?: Id;
  /** Of an entry without a picture. */
  colorCode?: string;
  unreadMessageCount?: number;
  lastMessageUnread?: boolean;
  restartInProgress?: boolean;
  /** Whether it was archived before its restart began. */
  wasArchived?: boolean;
  /** The newest of the live conversation, newest first: what shows while it opens again. */
  messages?: LiveChatMessageRecord[];
}

/** How far the member is with a chatbot. */
export interface ConversationProgress {
  contactId: Id;
  percentage: number;
  completed: boolean;
}

export type ListStatus = 'ACTIVE' | 'ARCHIVED';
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

interface ListFailed {
  payload?: { errorMsg: string };
}
interface PageFetched {
  /** All up to this page. */
  payload: { connections: Connection[]; page: number; total: number };
}
interface PageFailed {
  payload: { error: ErrorResponse };
}
interface OneConnection {
  payload: Id;
}

export interface ConnectionsActions {
  [GET_CONNECTIONS]: Asking;
  [GET_CONNECTIONS_SILENT]: Asking;
  [GET_SPECIFIC_CONNECTION]: Asking & { payload: { connectionId: Id } };
  [SPECIFIC_CONNECTION_FETCHED]: { payload: Connection & { isActive?: boolean } };
  [CONNECTIONS_FETCHED]: {
    payload: {
      activeConnections: Connection[];
      pastConnections: Connection[];
      requestedConnections: Connection[];
      userId: Id;
    };
  };
  [GET_CONNECTIONS_FAILED]: { payload: { errorMsg: string } };
  [CONNECT]: Asking & { payload: { userId: Id } };
  [CONNECTION_FAILED]: object;
  [DISCONNECT]: Asking & { payload: { userId: Id } };
  [DISCONNECTING]: object;
  [DISCONNECTED]: object;
  [REFRESH_CHAT_TIMESTAMPS]: { payload: object };
  [UPDATED_CHANNEL_URL]: { payload: { connectionId: Id; channelUrl: Id } };
  [NEW_CHAT_GROUP_CREATED]: { payload: { channelUrl: Id; groupName: string; profilePicture: Key | null } };
  [GROUP_CALL_ACTIVE]: { payload: { channelUrl: Id; active: boolean } };
  [ARCHIVE_CONNECTION]: Asking & OneConnection;
  [CONNECTION_ARCHIVED]: OneConnection;
  [ARCHIVE_CONNECTION_FAILED]: OneConnection;
  [RESTART_CHATBOT]: Asking & OneConnection;
  [RESTART_CHATBOT_SUCCESS]: OneConnection;
  [RESTART_CHATBOT_FAILED]: OneConnection;
  [FETCH_CHATBOTS]: Asking;
  [FETCH_CHATBOTS_SUCCESS]: { payload: Chatbot[] };
  [FETCH_CHATBOTS_FAILURE]: object;
  [FETCH_ALL_BOTS_PROGRESS]: Asking;
  [FETCH_BOT_PROGRESS]: Asking & OneConnection;
  [BOT_PROGRESS_UPDATED]: { payload: ConversationProgress };
  [FETCH_PENDING_CONNECTIONS]: Asking;
  [PENDING_CONNECTIONS_FETCHED]: { payload: PendingConnection[] };
  [PENDING_CONNECTIONS_FAILED]: ListFailed;
  [FETCH_LIST_APPOINTMENT_ELIGIBLE_PROVIDERS]: Asking;
  [LIST_APPOINTMENT_ELIGIBLE_PROVIDERS_FETCHED]: { payload: EligibleProvider[] };
  [LIST_APPOINTMENT_ELIGIBLE_PROVIDERS_FAILED]: ListFailed;
  [FETCH_ALL_GROUPS]: Asking;
  [ALL_GROUPS_FETCHED]: { payload: GroupSummary[] };
  [ALL_GROUPS_FAILED]: ListFailed;
  [SENDBIRD_CHANNELS_FETCHED]: { payload: { channels: SendBirdGroupChannel[]; initialFetch?: boolean } };
  [GET_CONNECTIONS_V2]: Asking;
  [CONNECTIONS_FETCHED_V2]: PageFetched;
  [CONNECTIONS_V2_FAILED]: PageFailed;
  [CONNECTIONS_FETCHED_ARCHIVED]: PageFetched;
  [CONNECTIONS_ARCHIVED_FETCH_FAILED]: PageFailed;
  [CONNECTIONS_LOAD_MORE]: Asking & { payload: { status: ListStatus } };
  [CONNECTIONS_LOADING_MORE]: Asking & { payload: { status: ListStatus; page: number } };
  [GET_ONLINE_USERS]: { payload: Id[] };
}
