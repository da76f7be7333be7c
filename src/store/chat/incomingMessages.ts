import type { Id, SendBirdGroupChannel, SendBirdMessage } from 'ov-mobile-shared/src/api/records';
import { AppState } from 'react-native';
import { Screens } from '../../services/Screens';
import { outside, put, type Saga, select } from '../core/effects';
import { listen } from '../core/ways';
import { LIVE_CHAT_MARK_AS_READ, LIVE_CHAT_MESSAGE_RECEIVED } from './actionTypes';
import { fromChatService } from './liveMessages';
import { withSignedLinks } from './signedLinks';

interface Received {
  channel: SendBirdGroupChannel;
  message: SendBirdMessage;
}

/** Takes in what others write, in whatever channel. `heard` are the messages of which an earlier event told. */
export function* incomingMessageHandler(heard: Set<Id>): Saga {
  const { SendBirdChatEvent } = yield* outside();
  const events = SendBirdChatEvent.getInstance();
  yield* listen<Received>(
    (emit) => {
      const onMessageReceived = (channel: SendBirdGroupChannel, message: SendBirdMessage) => emit({ channel, message });
      events.onMessageReceived = onMessageReceived;
      return () => {
        if (events.onMessageReceived === onMessageReceived) events.onMessageReceived = undefined;
      };
    },
    function* (received) {
      if (heard.has(received.message.messageId)) return;
      heard.add(received.message.messageId);
      yield* receive(received);
    },
  );
}

function* receive({ channel, message }: Received): Saga {
  const [record = fromChatService(message)] = yield* withSignedLinks([fromChatService(message)]);
  const { url: channelUrl, isDistinct } = channel;
  const isOwn = (yield* select(({ auth }) => auth.meta?.userId)) === message.sender?.userId;
  yield* put({ type: LIVE_CHAT_MESSAGE_RECEIVED, payload: { message: record, channelUrl, isDistinct, isOwn } });
  if (yield* isShowing(channelUrl)) yield* markAsRead(channelUrl);
}

/** Whether the member looks at this chat. */
export function* isShowing(channelUrl: Id | null): Saga<boolean> {
  if (AppState.currentState === 'background') return false;
  const { NavigationService } = yield* outside();
  const openChannel = yield* select(({ chat }) => chat.channelUrl);
  const route = NavigationService.getCurrentRouteParams();
  return openChannel === channelUrl && route?.routeName === Screens.LIVE_CHAT_WINDOW_SCREEN;
}

export function* markAsRead(channelUrl: Id): Saga {
  const { SendBirdAction } = yield* outside();
  SendBirdAction.getInstance().markAsRead({ url: channelUrl });
  yield* put({ type: LIVE_CHAT_MARK_AS_READ, payload: { channelUrl } });
}
