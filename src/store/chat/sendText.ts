import type { ChatMessage, Id } from 'ov-mobile-shared/src/api/records';
import type { ChatError } from 'ov-mobile-shared/src/platform/chatService';
import { call } from 'typed-redux-saga';
import { type Failure, failureOf } from '../../services/outcome';
import type { ActionOf } from '../core/actions';
import { outside, put, type Saga, select } from '../core/effects';
import { LIVE_CHAT_ADD_MESSAGE, LIVE_CHAT_MESSAGE_FAILED, type LIVE_CHAT_SEND_TEXT } from './actionTypes';
import { fromChatService } from './liveMessages';
import type { LiveChatMessageRecord } from './types';
import { takenAfterAll } from './unsentTexts';

/** The member was invited into the channel and has not accepted yet. */
const INVITATION_PENDING = 900023;
const STILL_PENDING = 'Unable to send messages. Your invitation status is still pending';
export const NOT_SENT = 'Unable to send your message. Please try again.';

export function* sendText({ payload }: ActionOf<typeof LIVE_CHAT_SEND_TEXT>): Saga<Failure | undefined> {
  const { AlertUtil } = yield* outside();
  const { message, channelUrl } = payload;
  const isOpen = () => select(({ chat }) => chat.unsentTexts[channelUrl]?.some(({ _id }) => _id === message._id));
  try {
    // The first time its reply may have been lost.
    if (message.failed) yield* lookFor(channelUrl);
    if (yield* isOpen()) yield* deliver(payload);
    return undefined;
  } catch (error) {
    console.warn('Unable to send a text', error);
    const isPending = (error as ChatError).code === INVITATION_PENDING;
    if (!isPending) yield* lookFor(channelUrl);
    if (!(yield* isOpen())) return undefined;
    const text = isPending ? STILL_PENDING : NOT_SENT;
    AlertUtil.showErrorMessage(text);
    yield* put({ type: LIVE_CHAT_MESSAGE_FAILED, payload });
    return failureOf(undefined, text);
  }
}

/** Step by step: nothing is sent for a member who has left meanwhile. */
function* deliver({ message, channelUrl }: ActionOf<typeof LIVE_CHAT_SEND_TEXT>['payload']): Saga {
  const client = (yield* outside()).SendBirdAction.getInstance();
  const channel = yield* call(() => client.getChannel(channelUrl, false));
  const send = () => client.sendUserMessage(channel, message.text ?? '');
  let sent: ChatMessage;
  try {
    sent = yield* call(send);
  } catch (error) {
    if ((error as ChatError).code !== INVITATION_PENDING) throw error;
    yield* call(() => client.acceptInvitation(channel));
    sent = yield* call(send);
  }
  const { messageId, createdAt } = sent;
  const taken = { ...message, _id: messageId, createdAt, sending: false, failed: false };
  yield* put({ type: LIVE_CHAT_ADD_MESSAGE, payload: { message: taken, channelUrl, replaces: message._id } });
}

/** Whether the chat service has a text that it gave no reply to shows in its newest messages. */
function* lookFor(channelUrl: Id): Saga {
  const client = (yield* outside()).SendBirdAction.getInstance();
  try {
    const newest = yield* call(() => client.getNewestMessages(channelUrl));
    yield* settle(channelUrl, newest.map(fromChatService));
  } catch (error) {
    console.warn('Unable to look for a text', error);
  }
}

/** Texts whose replies were lost count as sent when the chat service has them. */
export function* settle(channelUrl: Id, newest: LiveChatMessageRecord[]): Saga {
  const { unsent, shown } = yield* select(({ chat, connections }) => ({
    unsent: chat.unsentTexts[channelUrl] ?? [],
    shown:
      chat.channelUrl === channelUrl
        ? chat.liveChatMessages
        : connections.activeConnections.find((entry) => entry.channelUrl === channelUrl)?.messages,
  }));
  for (const { text, message } of takenAfterAll(unsent, newest, shown))
    yield* put({ type: LIVE_CHAT_ADD_MESSAGE, payload: { message, channelUrl, replaces: text._id } });
}
