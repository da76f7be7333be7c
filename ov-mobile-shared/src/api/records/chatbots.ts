import type { Id, Key, Ms } from './common.ts';

export interface Chatbot {
  /** The conversation. */
  id: Id;
  /** = connectionId of the member's connection with it. */
  organizationId: Id;
  name: string;
  assigned: boolean;
  organizationExists?: boolean | null;
  avatar?: Key | null;
  profilePicture?: Key | null;
  tags?: string[] | null;
  description?: string | null;
  whoCanBenefit?: string[] | null;
  type?: string | null;
  progress?: { percentage: number; completed: boolean } | null;
  archived?: boolean | null;
  lastMessage?: string | null;
  lastMessageTimestamp?: Ms | null;
}
export interface ChatbotContentBlock {
  cbId: Id;
  type: BlockType;
  message?: string | null;
  conversationEnded?: boolean | null;
  /** Single-select, multi-select, activity (first two shown). */
  choices?: (string | { value: string })[] | null;
  /** Multi-dropdown: exactly two; the first value is only a placeholder. */
  dropdowns?: { label: string; values: string[] }[] | null;
  /** Text-input: "numeric", "integer", "number" give the number pad. */
  dataType?: string | null;
  ratingScale?: { values: number[]; lowLabel: string; highLabel: string } | null;
  /** Education: entry id of the article. */
  educationContentSlug?: Id | null;
  /** Provider-prompt, filtered-providers: a provider designation. */
  popupText?: string | null;
  activity?: { title: string; itemsNeeded: string; timeNeeded: string } | null;
  dctId?: Id | null;
  /** Questions of the first five block types. */
  fullPageQuestions?: ChatbotContentBlock[] | null;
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
export interface ChatbotHistoryItem
  extends Pick<
    ChatbotContentBlock,
    'choices' | 'dropdowns' | 'fullPageQuestions' | 'dctId' | 'dataType' | 'ratingScale' | 'activity' | 'popupText'
  > {
  /** The chatbot's connectionId, else the member's id. */
  from: Id;
  timestamp: Ms;
  type: BlockType | 'message';
  text: string;
  educationSlug?: Id | null;
}
