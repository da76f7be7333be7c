import type { Id, Ms, SendBirdMessage } from 'ov-mobile-shared/src/api/records.ts';

export interface Message {
  id: Id;
  kind: SendBirdMessage['messageType'];
  /** Empty: an admin message. */
  from: Id;
  text: string;
  at: Ms;
  /** A whole address, or a media key. */
  file?: { address: string; type: string };
}
export interface Channel {
  /** Oldest first, each at a moment of its own. */
  messages: Message[];
  /** When each member has last read it. */
  readAt: Map<Id, Ms>;
  /** Who has accepted the invitation that the text "/refuse" asks for. */
  accepted: Set<Id>;
}
/** Channels by their address. Who is in them is known by the connections and the groups. */
export type ChatState = Map<Id, Channel>;

/** The list of chats says this instead of a text. */
export const lastText = ({ kind, text }: Message) => (kind === 'file' ? 'Attachment' : text);
