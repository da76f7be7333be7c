import type { Id, SendBirdGroupChannel, SendBirdMessage } from 'ov-mobile-shared/src/api/records';
import { AppState } from 'react-native';
import { Screens } from '../../services/Screens';
import { outside, put, type Saga, select } from '../core/effects';
import { listen } from '../core/ways';
import { LIVE_CHAT_MARK_AS_READ, LIVE_CHAT_MESSAGE_RECEIVED } from './actionTypes';
import { fromChatService, isOwn } from './liveMessages';
import { withSignedLinks } from './signedLinks';

interface ChannelEvent {
  channel: SendBirdGroupChannel;
  /** Without one, something about the channel itself has changed. */
  message?: SendBirdMessage;
}

/**
 * Takes in what others write, in whatever channel, and what the member writes and reads on another device. `heard` are
 * the messages of which an earlier event told.
 */
export function* incomingMessageHandler(heard: Set<Id>): Saga {
  const { SendBirdChatEvent } = yield* outside();
  const events = SendBirdChatEvent.getInstance();
  yield* listen<ChannelEvent>(
    (emit) => {
      const onMessageReceived = (channel: SendBirdGroupChannel, message: SendBirdMessage) => emit({ channel, message });
      const onChannelChanged = (channel: SendBirdGroupChannel) => emit({ channel });
      Object.assign(events, { onMessageReceived, onChannelChanged });
      return () => {
        if (events.onMessageReceived === onMessageReceived)
          Object.assign(events, { onMessageReceived: undefined, onChannelChanged: undefined });
      };
    },
    function* ({ channel, message }) {
      if (message) {
        if (heard.has(message.messageId)) return;
        heard.add(message.messageId);
        yield* receive(channel, message);
      } else if (channel.unreadMessageCount === 0)
        yield* put({ type: LIVE_CHAT_MARK_AS_READ, payload: { channelUrl: channel.url } });
    },
  );
}

function* receive({ url: channelUrl, isDistinct }: SendBirdGroupChannel, received: SendBirdMessage): Saga {
  const plain = fromChatService(received);
  const [message = plain] = yield* withSignedLinks([plain]);
  const memberId = yield* select(({ auth }) => auth.meta?.userId);
  yield* put({
    type: LIVE_CHAT_MESSAGE_RECEIVED,
    payload: { message, channelUrl, isDistinct, isOwn: isOwn(message, memberId) },
  });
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
