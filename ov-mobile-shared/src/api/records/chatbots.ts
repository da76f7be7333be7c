import type { Id, Key, Ms } from './common.ts';

export interface Chatbot {
  /** The conversation. */
  id: Id;
  /** = connectionId of the member's connection with it. */
  organizationId: Id;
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
  /** Single-select, multi-select, activity (first two shown). */
  choices?: (string | { value: string })[];
  /** Multi-dropdown: exactly two; the first value is only a placeholder. */
  dropdowns?: { label: string; values: string[] }[];
  /** Text-input: "numeric", "integer", "number" give the number pad. */
  dataType?: string;
  ratingScale?: { values: number[]; lowLabel: string; highLabel: string };
  /** Education: entry id of the article. */
  educationContentSlug?: Id;
  /** Provider-prompt, filtered-providers: a provider designation. */
  popupText?: string;
  activity?: { title: string; itemsNeeded: string; timeNeeded: string };
  dctId?: Id;
  /** Questions of the first five block types. */
  fullPageQuestions?: ContentBlock[];
}
export type BlockType =
  | 'provider-message'
  | 'text-input'
  | 'single-select'
  | 'multi-select'
  | 'rating-scale'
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
