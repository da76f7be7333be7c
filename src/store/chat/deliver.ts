import type { Id, SendBirdMessage } from 'ov-mobile-shared/src/api/records';
import type { ChatError } from 'ov-mobile-shared/src/platform/chatService';
import { call } from 'typed-redux-saga';
import { type Failure, failureOf } from '../../services/outcome';
import type { ActionOf } from '../core/actions';
import { outside, put, type Saga, select, showError } from '../core/effects';
import { LIVE_CHAT_ADD_MESSAGE, type LIVE_CHAT_DELIVER, LIVE_CHAT_MESSAGE_FAILED } from './actionTypes';
import { fromChatService, type LiveChatMessageRecord } from './liveMessages';
import { asSent, takenAfterAll } from './unsent';

/** The member was invited into the channel and has not accepted yet. */
const INVITATION_PENDING = 900023;
const STILL_PENDING = 'Unable to send messages. Your invitation status is still pending';
const NOT_SENT = 'Unable to send your message. Please try again.';
export const FILE_NOT_SENT = 'Unable to send attachment';

export function* deliver({ payload }: ActionOf<typeof LIVE_CHAT_DELIVER>): Saga<Failure | undefined> {
  const { message, channelUrl } = payload;
  const isOpen = () => select(({ chat }) => chat.unsent[channelUrl]?.some(({ _id }) => _id === message._id));
  let text = message.fileMeta ? FILE_NOT_SENT : NOT_SENT;
  // The first time its reply may have been lost. Where that can't be looked up, it is not sent again.
  if (!message.failed || (yield* lookFor(channelUrl)))
    try {
      if (yield* isOpen()) yield* send(payload);
      return undefined;
    } catch (error) {
      console.warn('Unable to send a message', error);
      if ((error as ChatError).code === INVITATION_PENDING) text = STILL_PENDING;
      else yield* lookFor(channelUrl);
    }
  if (!(yield* isOpen())) return undefined;
  yield* showError(text);
  yield* put({ type: LIVE_CHAT_MESSAGE_FAILED, payload });
  return failureOf(undefined, text);
}

/** Step by step: nothing is sent for a member who has left meanwhile. */
function* send({ message, channelUrl }: ActionOf<typeof LIVE_CHAT_DELIVER>['payload']): Saga {
  const client = (yield* outside()).SendBirdAction.getInstance();
  const channel = { url: channelUrl };
  const { text, fileMeta } = message;
  const attempt = () =>
    fileMeta?.location
      ? client.sendFileMessage(channel, { fileUrl: fileMeta.location, mimeType: fileMeta.type })
      : client.sendUserMessage(channel, text ?? '');
  let sent: SendBirdMessage;
  try {
    sent = yield* call(attempt);
  } catch (error) {
    if ((error as ChatError).code !== INVITATION_PENDING) throw error;
    yield* call(() => client.acceptInvitation(channel));
    sent = yield* call(attempt);
  }
  const taken = asSent(message, fromChatService(sent));
  yield* put({ type: LIVE_CHAT_ADD_MESSAGE, payload: { message: taken, channelUrl, replaces: message._id } });
}

/** Whether what the chat service gave no reply to shows in its newest messages. */
function* lookFor(channelUrl: Id): Saga<boolean> {
  const client = (yield* outside()).SendBirdAction.getInstance();
  try {
    const newest = yield* call(() => client.getNewestMessages(channelUrl));
    yield* settle(channelUrl, newest.map(fromChatService));
    return true;
  } catch (error) {
    console.warn('Unable to look for a message', error);
    return false;
  }
}

/** What had its reply lost counts as sent when the chat service has it. */
export function* settle(channelUrl: Id, newest: LiveChatMessageRecord[]): Saga {
  const { unsent, shown } = yield* select(({ chat, connections }) => ({
    unsent: chat.unsent[channelUrl] ?? [],
    shown:
      chat.channelUrl === channelUrl
        ? chat.liveChatMessages
        : connections.activeConnections.find((entry) => entry.channelUrl === channelUrl)?.messages,
  }));
  for (const { own, message } of takenAfterAll(unsent, newest, shown))
    yield* put({
      type: LIVE_CHAT_ADD_MESSAGE,
      payload: { message: asSent(own, message), channelUrl, replaces: own._id },
    });
}
