import type { ChatbotContentBlock, Id } from 'ov-mobile-shared/src/api/records';
import type { ChatbotAttachment, ChatbotMessageRecord, QuestionBlock } from '../../store/chat/types';

/** What a chatbot asks, alone or as one of several on a page. */
export interface Question {
  id: Id;
  type: string;
  text: string;
  choices: string[];
  scale?: ChatbotContentBlock['ratingScale'];
  /** A number is to be typed. */
  isNumber: boolean;
}

/** One entry; of several choices each one, in the order in which they were ticked. */
export type Answers = readonly (string | number)[];

/** What a message brings beside its text. */
export const contentOf = ({ attachments }: ChatbotMessageRecord): Partial<ChatbotAttachment> => attachments?.[0] ?? {};

const NUMBERS = ['numeric', 'integer', 'number'];
const isNumber = (dataType: string | null | undefined) => NUMBERS.includes(dataType?.toLowerCase() ?? '');

export function questionIn(message: ChatbotMessageRecord): Question {
  const { contentType = '', content, dataType } = contentOf(message);
  return {
    id: message._id,
    type: contentType,
    text: typeof message.text === 'string' ? message.text : '',
    choices: content?.choices ?? [],
    scale: message.ratingScale,
    isNumber: isNumber(dataType),
  };
}

export function questionOf({ cbId, type, message, choices = [], ratingScale, ...block }: QuestionBlock): Question {
  const dataType = block.dataType ?? block.dctQuestion.attachments?.[0]?.content?.dataType;
  return { id: cbId, type, text: message ?? '', choices, scale: ratingScale, isNumber: isNumber(dataType) };
}

/** A question without what is to be chosen from can't be answered: it is left out, and nothing waits for it. */
export function isDrawn({ type, choices, scale }: Question): boolean {
  if (type === 'rating-scale') return !!scale && scale.values.length > 0;
  return type === 'text-input' || type === 'provider-message' || choices.length > 0;
}

export function isAnswered({ type }: Question, [first]: Answers): boolean {
  return type === 'provider-message' || (first !== undefined && String(first).trim() !== '');
}

export const endsOf = ({ scale }: Question) => ({ min: scale?.values[0] ?? 0, max: scale?.values.at(-1) ?? 0 });

/** Where a scale that stands alone begins: the lower one of two in the middle. */
export const middleOf = ({ scale }: Question) => scale?.values[Math.floor((scale.values.length - 1) / 2)];
