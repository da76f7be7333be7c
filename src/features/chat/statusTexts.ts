import { LiveChatConnectionStatus } from '../../store/chat/status';

/** What the window itself does, beside what the store tells of the chat. */
export const WindowStatus = { booking: 7, enteringSession: 8 } as const;

export const statusTexts: Record<number, string> = {
  [LiveChatConnectionStatus.connecting]: 'Connecting...',
  [LiveChatConnectionStatus.connected]: 'Chat Connected',
  [LiveChatConnectionStatus.fetchingMessages]: 'Fetching Messages',
  [LiveChatConnectionStatus.failedToConnect]: 'Failed to connect',
  [LiveChatConnectionStatus.closed]: 'Closed',
  [WindowStatus.booking]: 'Fetching Provider Details',
  [WindowStatus.enteringSession]: 'Preparing Session',
};

/** Whether the chat can be read. */
export const isReadable = (status: number) =>
  status === LiveChatConnectionStatus.readyToChat || status === LiveChatConnectionStatus.promptRequired;
