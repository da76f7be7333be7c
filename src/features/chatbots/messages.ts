import { CUSTOME_BUBBLES_MESSAGES } from '../../services/constants/chatbots';
import type { ChatbotMessageRecord } from '../../store/chat/types';
import { contentOf, isDrawn, questionIn, questionOf } from './questions';

// What the messages of a chatbot mean for the screen.

const ANSWERED_PAGE = 'Questionnaire answered';
const SHOWN_TEXTS: Partial<Record<string, string>> = {
  'telehealth-services': CUSTOME_BUBBLES_MESSAGES.CLINICAL_SERVICES,
  'provider-prompt': CUSTOME_BUBBLES_MESSAGES.CLINICAL_TEAM,
  'filtered-providers': CUSTOME_BUBBLES_MESSAGES.AVAILABLE_COACHES,
};

/** What its bubble says. Without a text it has none. */
export function shownText(message: ChatbotMessageRecord): string | undefined {
  const { contentType = '', content } = contentOf(message);
  if (Array.isArray(message.text)) return ANSWERED_PAGE;
  const title = contentType === 'education' ? content?.contentfulData?.title : undefined;
  return title || SHOWN_TEXTS[contentType] || message.text || (content?.message ?? undefined);
}

const always = () => true;
const canBeAnswered = (message: ChatbotMessageRecord) => isDrawn(questionIn(message));

/** The kinds of answer panels, and whether a message has what its panel needs. */
const panels = {
  'single-select': canBeAnswered,
  'multi-select': canBeAnswered,
  'text-input': canBeAnswered,
  'rating-scale': canBeAnswered,
  'multi-dropdown': (message: ChatbotMessageRecord) => !!contentOf(message).content?.dropdowns?.length,
  'fullpage-dct': ({ dctContentBlocks = [] }: ChatbotMessageRecord) =>
    dctContentBlocks.some((block) => isDrawn(questionOf(block))),
  'provider-message': always,
  'provider-prompt': always,
  'filtered-providers': always,
  'telehealth-services': always,
  'provider-prompt-old-design': always,
  'filtered-providers-old': always,
  'telehealth-services-old': always,
  payment: always,
  activity: (message: ChatbotMessageRecord) => {
    const { activity, choices } = contentOf(message).content ?? {};
    return !!activity && !!choices?.length;
  },
  education: always,
  'lesson-completed': always,
  'chatbot-completed': always,
  'idCard-upload': always,
};
export type ChatbotContentType = keyof typeof panels;

/** The panel by which the newest message is answered, if there is one. */
export function panelOf(
  message: ChatbotMessageRecord | undefined,
  isCompleted: boolean,
): ChatbotContentType | undefined {
  if (!message) return undefined;
  const kind = kindOf(message, isCompleted);
  return kind in panels && panels[kind as ChatbotContentType](message) ? (kind as ChatbotContentType) : undefined;
}

function kindOf(message: ChatbotMessageRecord, isCompleted: boolean): string {
  if (message.dctId && message.fullPageQuestions) return 'fullpage-dct';
  const { contentType = '' } = contentOf(message);
  return isCompleted || contentType === 'single-message' ? 'chatbot-completed' : contentType;
}
