import { uuid } from 'expo';
import type { ChatChannel, ChatMessage, Id } from 'ov-mobile-shared/src/api/records';
import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { call } from 'typed-redux-saga';
import { failureOf } from '../../services/outcome';
import { UPDATED_CHANNEL_URL } from '../connections/actionTypes';
import { isContact } from '../connections/lists';
import type { ActionOf } from '../core/actions';
import { ask, messageOf, outside, put, type Saga, select, take } from '../core/effects';
import { type Ending, eachAtOnce, latestWins, onceMore, queued, TOLD_ELSEWHERE } from '../core/ways';
import {
  LIVE_CHAT_EXIT,
  LIVE_CHAT_INIT_FAILED,
  LIVE_CHAT_INITIALIZE,
  LIVE_CHAT_INITIALIZING,
  LIVE_CHAT_MEDIA_FAILED,
  LIVE_CHAT_MEDIA_SENT,
  LIVE_CHAT_MEDIA_UPLOADED,
  LIVE_CHAT_READY,
  LIVE_CHAT_SEEN,
  LIVE_CHAT_SEND_ATTACHMENT,
  LIVE_CHAT_SEND_MESSAGE,
  LIVE_CHAT_SEND_TEXT,
  SENDBIRD_CONNECTED,
} from './actionTypes';
import { isShowing, markAsRead } from './incomingMessages';
import { fromChatService, withKnown } from './liveMessages';
import { NOT_SENT, sendText, settle } from './sendText';
import { withSignedLinks } from './signedLinks';
import { LiveChatConnectionStatus } from './status';
import type { ChatState, LiveChatMessageRecord } from './types';

/** A file that was on its way when the app ended will not arrive. */
const startedAt = Date.now();
const isUnderWay = ({ fileMeta, createdAt }: LiveChatMessageRecord) => fileMeta?.loading && createdAt >= startedAt;
const isUnsent = ({ sending, failed }: LiveChatMessageRecord) => sending || failed;

type Provider = ActionOf<typeof LIVE_CHAT_INITIALIZE>['payload']['provider'];

/** Runs the live chat that is open, and sends what was written in it even when another one is open by then. */
export function* liveChatWorker(): Saga {
  yield* latestWins(LIVE_CHAT_INITIALIZE, openChat);
  yield* latestWins(LIVE_CHAT_SEEN, readAgain);
  yield* eachAtOnce(LIVE_CHAT_SEND_MESSAGE, address);
  // One line for each chat: nobody's messages wait for those to somebody else.
  yield* queued(LIVE_CHAT_SEND_TEXT, sendText, { lineOf: ({ payload }) => payload.channelUrl });
  yield* queued(LIVE_CHAT_MEDIA_UPLOADED, sendFile, { lineOf: ({ payload }) => payload.channelUrl });
}

function* openChat({ payload: { provider } }: ActionOf<typeof LIVE_CHAT_INITIALIZE>): Saga {
  const { readyToChat, connecting, failedToConnect } = LiveChatConnectionStatus;
  // A screen may have kept its record since before the last messages.
  const known = yield* select(({ connections }) =>
    connections.activeConnections.find(isContact(provider.connectionId)),
  );
  const { messages } = known ?? provider;
  const channelUrl = known?.channelUrl ?? provider.channelUrl ?? null;
  if (messages) {
    const isKept = (message: LiveChatMessageRecord) => !message.fileMeta?.loading || isUnderWay(message);
    const chatMessages = messages.every(isKept) ? messages : messages.filter(isKept);
    yield* put({ type: LIVE_CHAT_READY, payload: { connectionStatus: readyToChat, chatMessages, channelUrl } });
  } else yield* put({ type: LIVE_CHAT_INITIALIZING, payload: { connectionStatus: connecting, channelUrl } });

  // A tapped notification may open a chat before the chat service is there.
  while ((yield* select(({ chat }) => chat.sendbirdStatus)) !== 2) yield* take(SENDBIRD_CONNECTED);
  // What came while the connection was gone is not sent again.
  yield* onceMore(SENDBIRD_CONNECTED, function* () {
    if (!(yield* select(({ chat }) => chat.channelUrl))) return;
    const channel = yield* load(provider);
    if (yield* isShowing(channel.url)) yield* markAsRead(channel);
  });
  try {
    yield* markAsRead(yield* load(provider));
  } catch (error) {
    console.warn('Unable to open a chat', error);
    yield* put({ type: LIVE_CHAT_INIT_FAILED, payload: { connectionStatus: failedToConnect } });
  }
}

/** What came in while another screen lay over the chat is read now. */
function* readAgain(): Saga {
  const { SendBirdAction } = yield* outside();
  const channelUrl = yield* select(({ chat }) => chat.channelUrl);
  if (channelUrl) yield* markAsRead(yield* call(() => SendBirdAction.getInstance().getChannel(channelUrl, false)));
}

/** Shows the newest messages, and those that were sent or came in while these were loading. */
function* load(provider: Provider): Saga<ChatChannel> {
  const { SendBirdAction } = yield* outside();
  const client = SendBirdAction.getInstance();
  const { readyToChat, fetchingMessages } = LiveChatConnectionStatus;
  const { channelUrl, liveChatConnectionStatus } = yield* select(({ chat }) => chat);
  const url = channelUrl ?? (yield* findChannel(provider));
  const channel = yield* call(() => client.getChannel(url, false));
  if (liveChatConnectionStatus !== readyToChat)
    yield* put({ type: LIVE_CHAT_INITIALIZING, payload: { connectionStatus: fetchingMessages, channelUrl: url } });

  const shown = ({ chat }: { chat: ChatState }) => chat.liveChatMessages ?? [];
  const before = new Set((yield* select(shown)).map(({ _id }) => _id));
  const newest = yield* call(() => client.getMessageList(channel, true));
  const fresh = yield* withSignedLinks(newest.map(fromChatService));
  yield* settle(url, fresh);
  const ids = new Set(fresh.map(({ _id }) => _id));
  const others = (yield* select(shown)).filter(
    (message) => !ids.has(message._id) && !isUnsent(message) && (!before.has(message._id) || isUnderWay(message)),
  );
  const known = withKnown(fresh, yield* select(shown));
  const chatMessages = [...others, ...known].sort((one, other) => other.createdAt - one.createdAt);
  yield* put({ type: LIVE_CHAT_READY, payload: { connectionStatus: readyToChat, chatMessages, channelUrl: url } });
  return channel;
}

/** A connection gets its channel with the first chat. */
function* findChannel({ connectionId }: Provider): Saga<Id> {
  const { AlertUtil, ConversationService } = yield* outside();
  const reply = yield* ask(() => ConversationService.getChannelUrl(connectionId));
  const channelUrl = isErrorReply(reply) ? null : reply.channelUrl;
  if (!channelUrl) {
    AlertUtil.showErrorMessage('Chat service is unavailable at the moment. Please try again later.');
    yield* put({ type: LIVE_CHAT_EXIT });
    throw new Error(isErrorReply(reply) ? messageOf(reply) : 'No channel');
  }
  yield* put({ type: UPDATED_CHANNEL_URL, payload: { connectionId, channelUrl } });
  return channelUrl;
}

/** Puts a text or file on its way into the open chat, as soon as its channel is known. */
function* address({ payload: { message }, onEnd }: ActionOf<typeof LIVE_CHAT_SEND_MESSAGE>): Saga<Ending> {
  let channelUrl = yield* select(({ chat }) => chat.channelUrl);
  while (!channelUrl) {
    const { type } = yield* take(LIVE_CHAT_INITIALIZING, LIVE_CHAT_READY, LIVE_CHAT_INIT_FAILED, LIVE_CHAT_INITIALIZE);
    if (type === LIVE_CHAT_INIT_FAILED || type === LIVE_CHAT_INITIALIZE) {
      (yield* outside()).AlertUtil.showErrorMessage(NOT_SENT);
      return failureOf(undefined, NOT_SENT);
    }
    channelUrl = yield* select(({ chat }) => chat.channelUrl);
  }
  if (!('hasFile' in message)) {
    yield* put({ type: LIVE_CHAT_SEND_TEXT, payload: { message, channelUrl }, onEnd });
    return TOLD_ELSEWHERE;
  }
  const meta = yield* select(({ auth }) => auth.meta);
  const file = { channel: { channelUrl }, file: message.fileData, _id: uuid.v4() };
  if (meta) yield* put({ type: LIVE_CHAT_SEND_ATTACHMENT, payload: { ...file, meta } });
}

function* sendFile({ payload }: ActionOf<typeof LIVE_CHAT_MEDIA_UPLOADED>): Saga {
  const { AlertUtil, SendBirdAction } = yield* outside();
  const client = SendBirdAction.getInstance();
  const { _id, channelUrl, type: mimeType, location: fileUrl } = payload;
  let sent: ChatMessage;
  try {
    const channel = yield* call(() => client.getChannel(channelUrl, false));
    sent = yield* call(() => client.sendFileMessage(channel, { fileUrl, mimeType }));
  } catch (error) {
    console.warn('Sendbird error sending media', error);
    AlertUtil.showErrorMessage('Unable to send attachment');
    return yield* put({ type: LIVE_CHAT_MEDIA_FAILED, payload: { _id, channelUrl } });
  }
  const message = { ...fromChatService(sent), fileMeta: { url: fileUrl, type: mimeType } };
  const [signed = message] = yield* withSignedLinks([message]);
  const location = signed.fileMeta?.url ?? fileUrl;
  yield* put({ type: LIVE_CHAT_MEDIA_SENT, payload: { _id, messageId: sent.messageId, channelUrl, location } });
}
