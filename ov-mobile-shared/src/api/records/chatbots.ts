import type { Id, Key, Ms } from './common.ts';

export interface Chatbot {
  id: Id /* the conversation */;
  organizationId: Id /* = connectionId of the member's connection with it */;
  name: string;
  assigned: boolean;
  organizationExists?: boolean;
  avatar?: Key;
  profilePicture?: Key;
  tags?: string[];
  description?: string;
  whoCanBenefit?: string[];
  type?: string;
  progress?: { percentage: number; completed: boolean };
  archived?: boolean;
  lastMessage?: string;
  lastMessageTimestamp?: Ms;
}
export interface ContentBlock {
  cbId: Id;
  type: BlockType;
  message?: string;
  conversationEnded?: boolean;
  choices?: (string | { value: string })[]; // single-select, multi-select, activity (first two shown)
  dropdowns?: { label: string; values: string[] }[]; // multi-dropdown: exactly two; the first value is only a placeholder
  dataType?: string; // text-input: "numeric", "integer", "number" give the number pad
  ratingScale?: { values: number[]; lowLabel: string; highLabel: string }; // rating-scale
  educationContentSlug?: Id; // education: entry id of the article
  popupText?: string; // provider-prompt, filtered-providers: a provider designation
  activity?: { title: string; itemsNeeded: string; timeNeeded: string }; // activity
  dctId?: Id;
  fullPageQuestions?: ContentBlock[];
} // dct: questions of the five kinds marked *
export type BlockType =
  | 'provider-message' /* * */
  | 'text-input' /* * */
  | 'single-select' /* * */
  | 'multi-select' /* * */
  | 'rating-scale' /* * */
  | 'multi-dropdown'
  | 'education'
  | 'provider-prompt'
  | 'filtered-providers'
  | 'telehealth-services'
  | 'payment'
  | 'activity'
  | 'dct';
/** A block has `message` and `educationContentSlug`, its history entry the same as `text` and `educationSlug`. */
export interface HistoryItem
  extends Pick<
    ContentBlock,
    'choices' | 'dropdowns' | 'fullPageQuestions' | 'dctId' | 'dataType' | 'ratingScale' | 'activity' | 'popupText'
  > {
  /** The chatbot's connectionId, else the member's id. */
  from: Id;
  timestamp: Ms;
  type: BlockType | 'message';
  text: string;
  educationSlug?: Id;
}
