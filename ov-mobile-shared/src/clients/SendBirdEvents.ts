import type { ChannelHandler, ConnectionHandler } from '../platform/chatService';
import { SendBirdAction } from './SendBirdAction';

/** What happens in all channels. Whoever wants to know of it sets the functions. */
export class SendBirdChatEvent implements ChannelHandler {
  private static instance: SendBirdChatEvent | undefined;
  onMessageReceived: ChannelHandler['onMessageReceived'];
  onMessageUpdated: ChannelHandler['onMessageUpdated'];
  onMessageDeleted: ChannelHandler['onMessageDeleted'];
  /** Its last message or the member's count of unread ones, which another device of the member changes too. */
  onChannelChanged: ChannelHandler['onChannelChanged'];
  onReadReceiptUpdated: ChannelHandler['onReadReceiptUpdated'];
  onTypingStatusUpdated: ChannelHandler['onTypingStatusUpdated'];

  private constructor() {
    SendBirdAction.getInstance().sb.channelHandlers.add(this);
  }

  static getInstance(): SendBirdChatEvent {
    SendBirdChatEvent.instance ??= new SendBirdChatEvent();
    return SendBirdChatEvent.instance;
  }

  /** For good: the functions are not called again. */
  remove() {
    SendBirdAction.getInstance().sb.channelHandlers.delete(this);
  }
}

/** The chat connection's own coming back. */
export class SendBirdConnection implements ConnectionHandler {
  private static instance: SendBirdConnection | undefined;
  onReconnectStarted: ConnectionHandler['onReconnectStarted'];
  onReconnectSucceeded: ConnectionHandler['onReconnectSucceeded'];
  onReconnectFailed: ConnectionHandler['onReconnectFailed'];

  private constructor() {
    SendBirdAction.getInstance().sb.connectionHandlers.add(this);
  }

  static getInstance(): SendBirdConnection {
    SendBirdConnection.instance ??= new SendBirdConnection();
    return SendBirdConnection.instance;
  }

  /** Replaces all three functions. */
  add(onReconnectStarted?: () => void, onReconnectSucceeded?: () => void, onReconnectFailed?: () => void) {
    Object.assign(this, { onReconnectStarted, onReconnectSucceeded, onReconnectFailed });
  }

  /** For good: the functions are not called again. */
  remove() {
    SendBirdAction.getInstance().sb.connectionHandlers.delete(this);
  }
}

/** Comings and goings in the channels; as many listeners as are made. */
export class SendBirdEvent implements ChannelHandler {
  onChannelChanged: ChannelHandler['onChannelChanged'];
  onUserJoined: ChannelHandler['onUserJoined'];
  onUserLeft: ChannelHandler['onUserLeft'];
  onChannelHidden: ChannelHandler['onChannelHidden'];
  onUserEntered: ChannelHandler['onUserEntered'];

  constructor() {
    SendBirdAction.getInstance().sb.channelHandlers.add(this);
  }

  remove() {
    SendBirdAction.getInstance().sb.channelHandlers.delete(this);
  }
}
