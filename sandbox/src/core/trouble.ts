import type { EndpointName } from 'ov-mobile-shared/src/api/endpoints.ts';
import type { ChatCalls, ErrorCode } from 'ov-mobile-shared/src/api/records.ts';

/** What else can fail beside the endpoints, by what a member would call it. */
export const outsideCalls = {
  CARD_TOKEN: 'Entering a card',
  CONTENT_QUERY: 'Reading in the library',
  SHARE_LINK: 'Making a share link',
  'chat:listChannels': 'Chat: the list of chats',
  'chat:getChannel': 'Chat: opening one',
  'chat:previousMessages': 'Chat: its messages',
  'chat:sendUserMessage': 'Chat: sending a text',
  'chat:sendFileMessage': 'Chat: sending a file',
  'chat:acceptInvitation': 'Chat: accepting an invitation',
  'chat:markAsRead': 'Chat: marking as read',
  'chat:updateCurrentUserInfo': 'Chat: telling the nickname',
} satisfies Record<keyof ChatCalls | `${string}_${string}`, string>;
export type CallName = EndpointName | keyof typeof outsideCalls;

export type Answered = { kind: 'refusal'; text: string; code: ErrorCode } | { kind: 'fault'; status: 404 | 500 };
/** What becomes of the next calls of that name. */
export type Failure = { times: number } & (
  | Answered
  | { kind: 'silence' }
  /** All is done as asked, but the answer gets lost. */
  | { kind: 'lost' }
  /** All is done as asked, and the answer says nothing. */
  | { kind: 'empty' }
  /** All is done as asked, but the answer waits until it is let go. */
  | { kind: 'hold' }
  | { kind: 'delay'; ms: number }
);

/** What is switched on and off, of all services. */
export const troubles = [
  'badLine',
  'chatClosed',
  'chatTokenExpired',
  'contentDown',
  'keepsPlan',
  'nulls',
  'sparse',
  'updateNeeded',
] as const;
