import type { Id } from 'ov-mobile-shared/src/api/records';
import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { call, delay } from 'typed-redux-saga';
import { UPDATED_CHANNEL_URL } from '../connections/actionTypes';
import { isContact } from '../connections/lists';
import type { ActionOf } from '../core/actions';
import { ask, messageOf, outside, put, type Saga, select, showError, take } from '../core/effects';
import { type Ending, eachAtOnce, latestWins, onceMore, queued, TOLD_ELSEWHERE } from '../core/ways';
import * as Type from './actionTypes';
import { deliver, settle } from './deliver';
import { isShowing, markAsRead } from './incomingMessages';
import { fromChatService, isUnsent, withKnown } from './liveMessages';
import { getArtificialLoadingMediaMessage } from './placeholder';
import { withSignedLinks } from './signedLinks';
import { LiveChatConnectionStatus } from './status';
import type { ChatState } from './types';

const RETRY_PAUSE = 5000;

type Provider = ActionOf<typeof Type.LIVE_CHAT_INITIALIZE>['payload']['provider'];

/** Runs the live chat that is open, and sends what was written in it even when another one is open by then. */
export function* liveChatWorker(): Saga {
  yield* latestWins(Type.LIVE_CHAT_INITIALIZE, openChat);
  yield* latestWins(Type.LIVE_CHAT_SEEN, readAgain);
  yield* eachAtOnce(Type.LIVE_CHAT_SEND_MESSAGE, address);
  // One line for each chat: nobody's messages wait for those to somebody else.
  yield* queued(Type.LIVE_CHAT_DELIVER, deliver, { lineOf: ({ payload }) => payload.channelUrl });
}

function* openChat({ payload: { provider } }: ActionOf<typeof Type.LIVE_CHAT_INITIALIZE>): Saga {
  const { readyToChat, connecting, failedToConnect } = LiveChatConnectionStatus;
  // A screen may have kept its record since before the last messages.
  const known = yield* select(({ connections }) =>
    connections.activeConnections.find(isContact(provider.connectionId)),
  );
  const { messages } = known ?? provider;
  const channelUrl = known?.channelUrl ?? provider.channelUrl ?? null;
  if (messages)
    yield* put({
      type: Type.LIVE_CHAT_READY,
      payload: { connectionStatus: readyToChat, chatMessages: messages, channelUrl },
    });
  else yield* put({ type: Type.LIVE_CHAT_INITIALIZING, payload: { connectionStatus: connecting, channelUrl } });

  // A tapped notification may open a chat before the chat service is there.
  while ((yield* select(({ chat }) => chat.sendbirdStatus)) !== 2) yield* take(Type.SENDBIRD_CONNECTED);
  // What came while the connection was gone is not sent again.
  yield* onceMore(Type.SENDBIRD_CONNECTED, function* () {
    if (yield* select(({ chat }) => chat.channelUrl)) yield* load(provider);
  });
  for (;;) {
    try {
      return yield* load(provider);
    } catch (error) {
      console.warn('Unable to open a chat', error);
    }
    const chat = yield* select((state) => state.chat);
    if (chat.liveChatConnectionStatus !== readyToChat)
      return yield* put({ type: Type.LIVE_CHAT_INIT_FAILED, payload: { connectionStatus: failedToConnect } });
    // What is kept of it can be read meanwhile.
    yield* delay(RETRY_PAUSE);
    if (!(yield* isShowing(chat.channelUrl))) yield* take(Type.LIVE_CHAT_SEEN);
  }
}

/** What came in while another screen lay over the chat is read now. */
function* readAgain(): Saga {
  const channelUrl = yield* select(({ chat }) => chat.channelUrl);
  if (channelUrl) yield* markAsRead(channelUrl);
}

/** Shows the newest messages, and those that were sent or came in while these were loading. */
function* load(provider: Provider): Saga {
  const { SendBirdAction } = yield* outside();
  const client = SendBirdAction.getInstance();
  const { readyToChat, fetchingMessages } = LiveChatConnectionStatus;
  const { channelUrl, liveChatConnectionStatus } = yield* select(({ chat }) => chat);
  const url = channelUrl ?? (yield* findChannel(provider));
  if (liveChatConnectionStatus !== readyToChat)
    yield* put({ type: Type.LIVE_CHAT_INITIALIZING, payload: { connectionStatus: fetchingMessages, channelUrl: url } });

  const shown = ({ chat }: { chat: ChatState }) => chat.liveChatMessages ?? [];
  const before = new Set((yield* select(shown)).map(({ _id }) => _id));
  const newest = yield* call(() => client.getMessageList({ url }, true));
  const stored = newest.map(fromChatService);
  yield* settle(url, stored);
  const fresh = yield* withSignedLinks(stored);
  const ids = new Set(fresh.map(({ _id }) => _id));
  const others = (yield* select(shown)).filter(
    (message) => !ids.has(message._id) && !isUnsent(message) && !before.has(message._id),
  );
  const known = withKnown(fresh, yield* select(shown));
  const chatMessages = [...others, ...known].sort((one, other) => other.createdAt - one.createdAt);
  yield* put({ type: Type.LIVE_CHAT_READY, payload: { connectionStatus: readyToChat, chatMessages, channelUrl: url } });
  if (yield* isShowing(url)) yield* markAsRead(url);
}

/** A connection gets its channel with the first chat. */
function* findChannel({ connectionId }: Provider): Saga<Id> {
  const { ConversationService } = yield* outside();
  const reply = yield* ask(() => ConversationService.getChannelUrl(connectionId));
  const channelUrl = isErrorReply(reply) ? null : reply.channelUrl;
  if (!channelUrl) {
    yield* showError('Chat service is unavailable at the moment. Please try again later.');
    yield* put({ type: Type.LIVE_CHAT_EXIT });
    throw new Error(isErrorReply(reply) ? messageOf(reply) : 'No channel');
  }
  yield* put({ type: UPDATED_CHANNEL_URL, payload: { connectionId, channelUrl } });
  return channelUrl;
}

/** Puts a text or file on its way. Another chat may be open by the time that a picture was chosen for this one. */
function* address({
  payload: { message, channelUrl },
  onEnd,
}: ActionOf<typeof Type.LIVE_CHAT_SEND_MESSAGE>): Saga<Ending> {
  if ('hasFile' in message) {
    const meta = yield* select(({ auth }) => auth.meta);
    if (!meta) return undefined;
    const placeholder = getArtificialLoadingMediaMessage(message.fileData, meta);
    yield* put({ type: Type.LIVE_CHAT_SEND_ATTACHMENT, payload: { message: placeholder, channelUrl } });
  } else if (message.fileMeta && !message.fileMeta.location)
    yield* put({ type: Type.LIVE_CHAT_SEND_ATTACHMENT, payload: { message, channelUrl } });
  else {
    yield* put({ type: Type.LIVE_CHAT_DELIVER, payload: { message, channelUrl }, onEnd });
    return TOLD_ELSEWHERE;
  }
}
