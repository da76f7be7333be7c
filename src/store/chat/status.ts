/** Of a chatbot conversation, in `connectionStatus`. */
export const ConversationStatus = {
  closed: 0,
  online: 1,
  /** It could not be opened: `chatRequestInitialize` tries again. */
  failed: -1,
} as const;

/** Of the open live chat, in `liveChatConnectionStatus`. */
export const LiveChatConnectionStatus = {
  connecting: 0,
  connected: 1,
  fetchingMessages: 2,
  promptRequired: 3,
  readyToChat: 4,
  failedToConnect: 5,
  closed: 6,
} as const;
