import { USER_LOGGED_IN_SUCCESSFUL } from '../auth/actionTypes';
import {
  LIVE_CHAT_ADD_MESSAGE,
  LIVE_CHAT_MESSAGE_RECEIVED,
  LIVE_CHAT_SEND_ATTACHMENT,
  SENDBIRD_CONNECTED,
} from '../chat/actionTypes';
import type { ActionType } from '../core/actions';
import type { Saga } from '../core/effects';
import { droppedWhileBusy, eachAtOnce, latestWins, onceMore, queued } from '../core/ways';
import {
  ARCHIVE_CONNECTION,
  CONNECT,
  CONNECTION_ARCHIVED,
  CONNECTIONS_LOAD_MORE,
  CONNECTIONS_LOADING_MORE,
  DISCONNECT,
  DISCONNECTED,
  FETCH_ALL_BOTS_PROGRESS,
  FETCH_ALL_GROUPS,
  FETCH_BOT_PROGRESS,
  FETCH_CHATBOTS,
  FETCH_LIST_APPOINTMENT_ELIGIBLE_PROVIDERS,
  FETCH_PENDING_CONNECTIONS,
  GET_CONNECTIONS,
  GET_CONNECTIONS_SILENT,
  GET_CONNECTIONS_V2,
  GET_SPECIFIC_CONNECTION,
  RESTART_CHATBOT,
  RESTART_CHATBOT_SUCCESS,
} from './actionTypes';
import { uploadAttachment } from './attachments';
import {
  loadAllProgress,
  loadChannels,
  loadChatbots,
  loadChats,
  loadContacts,
  loadEligibleProviders,
  loadGroups,
  loadMore,
  loadOne,
  loadPending,
  loadProgress,
  loadUnlisted,
} from './loading';
import { archive, connect, disconnect, restartChatbot } from './operations';
import { keepConnected } from './session';

type Lists = typeof GET_CONNECTIONS | typeof GET_CONNECTIONS_SILENT;
const LISTS: Lists[] = [GET_CONNECTIONS, GET_CONNECTIONS_SILENT];
const outdatedBy: ActionType[] = [CONNECTION_ARCHIVED, RESTART_CHATBOT_SUCCESS, DISCONNECTED];

export function* connectionsWorker(): Saga {
  yield* droppedWhileBusy(USER_LOGGED_IN_SUCCESSFUL, keepConnected);

  yield* onceMore(LISTS, loadContacts, { outdatedBy });
  yield* onceMore<typeof GET_CONNECTIONS_V2 | typeof CONNECTIONS_LOADING_MORE>(
    [GET_CONNECTIONS_V2, CONNECTIONS_LOADING_MORE],
    loadChats,
    { outdatedBy },
  );
  yield* onceMore<Lists | typeof SENDBIRD_CONNECTED>([...LISTS, SENDBIRD_CONNECTED], loadChannels);
  yield* latestWins(CONNECTIONS_LOAD_MORE, loadMore);
  yield* eachAtOnce([LIVE_CHAT_MESSAGE_RECEIVED, LIVE_CHAT_ADD_MESSAGE], loadUnlisted);
  yield* onceMore(GET_SPECIFIC_CONNECTION, loadOne, { sameness: ({ payload }) => payload.connectionId });
  yield* onceMore(FETCH_PENDING_CONNECTIONS, loadPending);
  yield* onceMore(FETCH_LIST_APPOINTMENT_ELIGIBLE_PROVIDERS, loadEligibleProviders);
  yield* onceMore(FETCH_ALL_GROUPS, loadGroups);
  yield* onceMore(FETCH_CHATBOTS, loadChatbots);
  yield* onceMore(FETCH_ALL_BOTS_PROGRESS, loadAllProgress);
  yield* eachAtOnce(FETCH_BOT_PROGRESS, loadProgress);

  yield* queued(CONNECT, connect);
  yield* queued(DISCONNECT, disconnect);
  yield* queued(ARCHIVE_CONNECTION, archive);
  yield* queued(RESTART_CHATBOT, restartChatbot);
  yield* eachAtOnce(LIVE_CHAT_SEND_ATTACHMENT, uploadAttachment);
}
