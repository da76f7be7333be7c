/*
 * Ties the actions of the connections slice, and some of chat and auth, to the sagas that serve
 * them. Each line picks a way of dealing with an action that comes while an earlier one is still
 * being worked on. Loads mostly share a running request and repeat it once, whereas what the
 * member does to a contact is queued.
 */
import { USER_LOGGED_IN_SUCCESSFUL } from '../auth/actionTypes';
import * as ChatType from '../chat/actionTypes';
import type { ActionType } from '../core/actions';
import type { Saga } from '../core/effects';
import { droppedWhileBusy, eachAtOnce, latestWins, onceMore, queued } from '../core/ways';
import * as Type from './actionTypes';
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

type Lists = typeof Type.GET_CONNECTIONS | typeof Type.GET_CONNECTIONS_SILENT;
const LISTS: Lists[] = [Type.GET_CONNECTIONS, Type.GET_CONNECTIONS_SILENT];
/**
 * After one of these, an answer already on its way may still show the lists as they were, for
 * example with a chat that has just been archived.
 */
const outdatedBy: ActionType[] = [Type.CONNECTION_ARCHIVED, Type.RESTART_CHATBOT_SUCCESS, Type.DISCONNECTED];

export function* connectionsWorker(): Saga {
  yield* droppedWhileBusy(USER_LOGGED_IN_SUCCESSFUL, keepConnected);

  yield* onceMore(LISTS, loadContacts, { outdatedBy });
  // Reloads and further pages share one watcher, since both end in the same cumulative lists.
  yield* onceMore<typeof Type.GET_CONNECTIONS_V2 | typeof Type.CONNECTIONS_LOADING_MORE>(
    [Type.GET_CONNECTIONS_V2, Type.CONNECTIONS_LOADING_MORE],
    loadChats,
    { outdatedBy },
  );
  yield* onceMore<Lists | typeof ChatType.SENDBIRD_CONNECTED>([...LISTS, ChatType.SENDBIRD_CONNECTED], loadChannels);
  yield* latestWins(Type.CONNECTIONS_LOAD_MORE, loadMore);
  yield* eachAtOnce([ChatType.LIVE_CHAT_MESSAGE_RECEIVED, ChatType.LIVE_CHAT_ADD_MESSAGE], loadUnlisted);
  // Sameness goes by contact: requests for leo, maya, leo, leo make three calls, not four.
  yield* onceMore(Type.GET_SPECIFIC_CONNECTION, loadOne, { sameness: ({ payload }) => payload.connectionId });
  yield* onceMore(Type.FETCH_PENDING_CONNECTIONS, loadPending);
  yield* onceMore(Type.FETCH_LIST_APPOINTMENT_ELIGIBLE_PROVIDERS, loadEligibleProviders);
  yield* onceMore(Type.FETCH_ALL_GROUPS, loadGroups);
  yield* onceMore(Type.FETCH_CHATBOTS, loadChatbots);
  yield* onceMore(Type.FETCH_ALL_BOTS_PROGRESS, loadAllProgress);
  yield* eachAtOnce(Type.FETCH_BOT_PROGRESS, loadProgress);

  yield* queued(Type.CONNECT, connect);
  yield* queued(Type.DISCONNECT, disconnect);
  yield* queued(Type.ARCHIVE_CONNECTION, archive);
  yield* queued(Type.RESTART_CHATBOT, restartChatbot);
  yield* eachAtOnce(ChatType.LIVE_CHAT_SEND_ATTACHMENT, uploadAttachment);
}
