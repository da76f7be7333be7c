import type { Id } from 'ov-mobile-shared/src/api/records';
import { isErrorReply, type Reply } from 'ov-mobile-shared/src/api/reply';
import { all, call, delay } from 'typed-redux-saga';
import { type Failure, failureOf } from '../../services/outcome';
import * as ChatType from '../chat/actionTypes';
import { isShowing } from '../chat/incomingMessages';
import type { ActionOf, AppAction } from '../core/actions';
import { ask, messageOf, outside, put, type Saga, select, showError } from '../core/effects';
import type { Outside } from '../core/outside';
import { type Ending, TOLD_ELSEWHERE } from '../core/ways';
import * as Type from './actionTypes';
import { PAGE_SIZE, pagesOf } from './chatLists';
import { coloured, shaped, shapedOne } from './shaping';
import type { ListStatus } from './types';

/** A message takes a moment to reach the back end's record of the conversation. */
export const MESSAGE_DELAY = 2000;
const CHANNELS_PAGE_SIZE = 100;

const memberId = () => select(({ auth }) => auth.meta?.userId);

/**
 * All contacts. The chats, the requests to connect and the groups come beside them: nobody who waits for the contacts
 * waits for these.
 */
export function* loadContacts(
  ...asked: ActionOf<typeof Type.GET_CONNECTIONS | typeof Type.GET_CONNECTIONS_SILENT>[]
): Saga<Failure | undefined> {
  const { ProfileService } = yield* outside();
  const isQuiet = asked.every((one) => one.isQuiet);
  const isSilent = asked.every((one) => one.isQuiet || one.type === Type.GET_CONNECTIONS_SILENT);
  yield* put({ type: Type.GET_CONNECTIONS_V2, ...(isQuiet && { isQuiet }) });
  yield* put({ type: Type.FETCH_PENDING_CONNECTIONS, ...(isSilent && { isQuiet: isSilent }) });
  yield* put({ type: Type.FETCH_ALL_GROUPS, isQuiet: true });
  const reply = yield* ask(() => ProfileService.getConnections());
  if (isErrorReply(reply)) {
    yield* put({ type: Type.GET_CONNECTIONS_FAILED, payload: { errorMsg: messageOf(reply) } });
    return failureOf(reply);
  }
  const userId = yield* memberId();
  if (!userId) return undefined;
  yield* put({
    type: Type.CONNECTIONS_FETCHED,
    payload: {
      activeConnections: shaped(coloured(reply.activeConnections ?? []), userId),
      pastConnections: shaped(coloured(reply.pastConnections ?? []), userId),
      requestedConnections: reply.requestedConnections ?? [],
      userId,
    },
  });
  yield* put({ type: Type.FETCH_ALL_BOTS_PROGRESS });
}

/**
 * The chats that show, or one page more of them. They come from the first one on each time: between two pages the others
 * may have moved, and one that has would be missing.
 */
export function* loadChats(
  ...asked: ActionOf<typeof Type.GET_CONNECTIONS_V2 | typeof Type.CONNECTIONS_LOADING_MORE>[]
): Saga<Failure | undefined> {
  const isAbout = (status: ListStatus) => (one: (typeof asked)[number]) =>
    one.type === Type.GET_CONNECTIONS_V2 || one.payload.status === status;
  const segments = (['ACTIVE', 'ARCHIVED'] as const).filter((status) => asked.some(isAbout(status)));
  const failures = yield* all(
    segments.map(function* (status) {
      const { page } = yield* select(({ connections }) => pagesOf(connections, status));
      const further = asked.filter(isAbout(status)).map((one) => ('payload' in one ? one.payload.page : 0));
      return yield* loadUpTo(status, Math.max(page, ...further));
    }),
  );
  return failures.find((failure) => failure !== undefined);
}

/**
 * Whoever is heard of after a long time may stand on a page that isn't loaded yet, or have moved from one to another
 * while these were on their way.
 */
export function* loadUnlisted({
  payload: { channelUrl },
}: ActionOf<typeof ChatType.LIVE_CHAT_MESSAGE_RECEIVED | typeof ChatType.LIVE_CHAT_ADD_MESSAGE>): Saga {
  yield* delay(MESSAGE_DELAY);
  const isListed = yield* select(({ connections: { activeConnectionsV2, archivedConnections } }) =>
    [...activeConnectionsV2, ...archivedConnections].some((entry) => entry.channelUrl === channelUrl),
  );
  if (!isListed) yield* put({ type: Type.GET_CONNECTIONS_V2, isQuiet: true });
}

export function* loadMore({ payload: { status }, onEnd }: ActionOf<typeof Type.CONNECTIONS_LOAD_MORE>): Saga<Ending> {
  const { page, hasMore } = yield* select(({ connections }) => pagesOf(connections, status));
  if (!hasMore) return undefined;
  yield* put({ type: Type.CONNECTIONS_LOADING_MORE, payload: { status, page: page + 1 }, onEnd });
  return TOLD_ELSEWHERE;
}

function* loadUpTo(type: ListStatus, page: number): Saga<Failure | undefined> {
  const { ProfileService } = yield* outside();
  const userId = yield* memberId();
  if (!userId) return undefined;
  const replies = yield* all(
    Array.from({ length: page + 1 }, (_, pageNumber) =>
      ask(() => ProfileService.getConnectionsV2({ pageNumber, pageSize: PAGE_SIZE, type })),
    ),
  );
  const refusal = replies.find(isErrorReply);
  if (refusal) {
    yield* showError(messageOf(refusal));
    const failure = type === 'ACTIVE' ? Type.CONNECTIONS_V2_FAILED : Type.CONNECTIONS_ARCHIVED_FETCH_FAILED;
    yield* put({ type: failure, payload: { error: refusal } });
    return failureOf(refusal);
  }
  const pages = replies.flatMap((reply) => (isErrorReply(reply) ? [] : reply));
  yield* put({
    type: type === 'ACTIVE' ? Type.CONNECTIONS_FETCHED_V2 : Type.CONNECTIONS_FETCHED_ARCHIVED,
    payload: {
      connections: shaped(
        pages.flatMap(({ results }) => results ?? []),
        userId,
      ),
      page,
      total: pages[0]?.total ?? 0,
    },
  });
}

/**
 * What the chat service knows of the conversations. Before this member is in, it would tell of the one before. Whoever
 * asked for the lists learns from these how it ended.
 */
export function* loadChannels(): Saga<typeof TOLD_ELSEWHERE> {
  if ((yield* select(({ chat }) => chat.sendbirdStatus)) !== 2) return TOLD_ELSEWHERE;
  const { SendBirdAction } = yield* outside();
  const query = SendBirdAction.getInstance().sb.createMyGroupChannelListQuery({
    limit: CHANNELS_PAGE_SIZE,
    includeEmpty: true,
  });
  for (let initialFetch = true; query.hasNext; initialFetch = false) {
    const channels = yield* call(() => query.next());
    yield* put({ type: Type.SENDBIRD_CHANNELS_FETCHED, payload: { channels, initialFetch } });
  }
  return TOLD_ELSEWHERE;
}

export function* loadOne({
  payload: { connectionId },
}: ActionOf<typeof Type.GET_SPECIFIC_CONNECTION>): Saga<Failure | undefined> {
  const { ProfileService } = yield* outside();
  const reply = yield* ask(() => ProfileService.getSpecificConnection(connectionId));
  if (isErrorReply(reply)) {
    console.log(messageOf(reply));
    return failureOf(reply);
  }
  yield* put({ type: Type.SPECIFIC_CONNECTION_FETCHED, payload: shapedOne(reply, yield* memberId()) });

  const { channelUrl, liveChatWith } = yield* select(({ chat }) => chat);
  if (channelUrl && liveChatWith === connectionId && (yield* isShowing(channelUrl)))
    yield* put({ type: ChatType.LIVE_CHAT_MARK_AS_READ, payload: { channelUrl } });
}

export function* loadAllProgress(): Saga<Failure | undefined> {
  const chatbots = yield* select(({ connections }) =>
    connections.activeConnections.filter(({ type, archived }) => type === 'CHAT_BOT' && !archived),
  );
  const failures = yield* all(chatbots.map(({ connectionId }) => progressOf(connectionId)));
  return failures.find((failure) => failure !== undefined);
}

export const loadProgress = ({ payload }: ActionOf<typeof Type.FETCH_BOT_PROGRESS>) => progressOf(payload);

function* progressOf(connectionId: Id): Saga<Failure | undefined> {
  const { ConversationService } = yield* outside();
  const reply = yield* ask(() => ConversationService.getConversationProgress(connectionId));
  if (isErrorReply(reply)) {
    console.log(`Error fetching progress for contact ${connectionId}`, messageOf(reply));
    return failureOf(reply);
  }
  yield* put({ type: Type.BOT_PROGRESS_UPDATED, payload: reply });
}

export const loadChatbots = () =>
  load(
    ({ ConversationService }) => ConversationService.getConversations(),
    (payload) => ({ type: Type.FETCH_CHATBOTS_SUCCESS, payload }),
    () => ({ type: Type.FETCH_CHATBOTS_FAILURE }),
  );

export const loadPending = () =>
  load(
    ({ ProfileService }) => ProfileService.getPendingConnections(),
    (payload) => ({ type: Type.PENDING_CONNECTIONS_FETCHED, payload }),
    (errorMsg) => ({ type: Type.PENDING_CONNECTIONS_FAILED, payload: { errorMsg } }),
  );

export const loadEligibleProviders = () =>
  load(
    ({ SchedulingService }) => SchedulingService.listProviders(),
    (payload) => ({ type: Type.LIST_APPOINTMENT_ELIGIBLE_PROVIDERS_FETCHED, payload }),
    (errorMsg) => ({ type: Type.LIST_APPOINTMENT_ELIGIBLE_PROVIDERS_FAILED, payload: { errorMsg } }),
  );

export function* loadGroups(): Saga<Failure | undefined> {
  const userId = yield* memberId();
  if (!userId) return undefined;
  return yield* load(
    ({ ProfileService }) => ProfileService.getAllGroup(userId, true),
    (payload) => ({ type: Type.ALL_GROUPS_FETCHED, payload }),
    (errorMsg) => ({ type: Type.ALL_GROUPS_FAILED, payload: { errorMsg } }),
  );
}

/** A list that arrives whole. The member is told when it doesn't. */
function* load<Entry>(
  request: (services: Outside) => Promise<Reply<Entry[]>>,
  fetched: (list: Entry[]) => AppAction,
  failed: (errorMsg: string) => AppAction,
): Saga<Failure | undefined> {
  const services = yield* outside();
  const reply = yield* ask(() => request(services));
  if (isErrorReply(reply)) {
    yield* showError(messageOf(reply));
    yield* put(failed(messageOf(reply)));
    return failureOf(reply);
  }
  yield* put(fetched(reply ?? []));
}
