import type { ChatbotHistoryItem, Id } from 'ov-mobile-shared/src/api/records.ts';

export interface Conversation {
  /** The block shown last; -1: none yet. Past the last one the conversation has ended. */
  position: number;
  /** Oldest first. */
  history: ChatbotHistoryItem[];
}
export type ChatbotsState = Map<Id, Map<Id, Conversation>>;
