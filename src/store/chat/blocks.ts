import { uuid } from 'expo';
import type { BlockType, ChatbotContentBlock, ChatbotHistoryItem } from 'ov-mobile-shared/src/api/records';
import { NATIONAL_SUICIDE_PREVENTION_HELP_LINE } from '../../services/constants/contacts';
import type { Connection } from '../connections/types';
import type { ChatbotMessageRecord, ConversationContext } from './types';

// What the back end sends of a chatbot conversation, as the messages that the screens show.

const helpLine = NATIONAL_SUICIDE_PREVENTION_HELP_LINE.replace(/\./g, '-');
const END_TEXT = `That's it for this chat!
Please note this is not a dynamic chat and your message will not be received by a real-life human. To connect with someone, please message your matchmaker.
Orvanta is not an emergency service. If you’re experiencing an emergency situation you should call 911 or the National Suicide Prevention Help Line at ${helpLine}.`;
const RESUME_TEXT = 'We noticed you left the chat in the middle of a conversation. Let’s pick up where we left off.';
const HISTORY_TEXTS: Partial<Record<ChatbotHistoryItem['type'], string>> = {
  'provider-prompt': 'Here is the list of providers',
  'telehealth-services': 'Learn more about our clinical services',
  'filtered-providers': 'Our coaches are available to meet with you',
};

/** What the back end goes on from without an answer. */
const INFORMATION: string[] = ['provider-message', 'provider-prompt', 'filtered-providers', 'telehealth-services'];
const PAGE_QUESTIONS: BlockType[] = ['text-input', 'rating-scale', 'single-select', 'multi-select', 'provider-message'];

export function fromBlock(block: ChatbotContentBlock, contact: Connection): ChatbotMessageRecord {
  const now = Date.now();
  const message = { _id: uuid.v4(), createdAt: now, timestamp: clockTime(now, 'en-US'), user: asUser(contact) };
  if (!block.conversationEnded) return { ...message, ...asMessage(block) };
  const attachments = [{ contentType: 'single-message', content: { delay: 1, label: END_TEXT } }];
  return { ...message, type: 'single-message', text: END_TEXT, attachments };
}

export function fromHistory(item: ChatbotHistoryItem, contact: Connection): ChatbotMessageRecord {
  const { from, timestamp, type, text, educationSlug, ...rest } = item;
  const isAnswer = from !== contact.connectionId;
  return {
    ...(type === 'message' ? { type } : asMessage({ ...rest, type, educationContentSlug: educationSlug, cbId: '' })),
    _id: uuid.v4(),
    text: HISTORY_TEXTS[type] ?? text,
    createdAt: timestamp,
    timestamp: clockTime(timestamp),
    user: isAnswer ? memberIn({ patientId: from, contactId: contact.connectionId }) : asUser(contact),
  };
}

/** Stands in front of a conversation that was left where no answer was asked for. */
export function resumePrompt(contact: Connection): ChatbotMessageRecord {
  const block: ChatbotContentBlock = {
    cbId: '',
    type: 'single-select',
    message: RESUME_TEXT,
    choices: ['Get Started'],
  };
  return fromBlock(block, contact);
}

export function isInformation({ type }: ChatbotMessageRecord) {
  return INFORMATION.includes(type);
}

/** Whether it lacks what it is answered with: its history may leave that out. */
export function isBare({ type, ratingScale, dctId, attachments }: ChatbotMessageRecord) {
  if (type === 'rating-scale') return !ratingScale;
  if (type === 'dct') return !dctId;
  return type === 'multi-dropdown' && !attachments?.[0]?.content?.dropdowns?.length;
}

/** Whether they show the same message of the chatbot; of some the history has another text. */
export function isSameBlock(one: ChatbotMessageRecord, other: ChatbotMessageRecord | undefined) {
  if (one.type !== other?.type) return false;
  if (one.dctId && other.dctId) return one.dctId === other.dctId;
  return (one.text || '') === (other.text || '') || one.type in HISTORY_TEXTS;
}

/** As the sender of the member's answers. */
export function memberIn({ patientId, contactId }: ConversationContext) {
  return { _id: `${patientId},${contactId}`, name: 'User' };
}

function asUser({ connectionId, name, profilePicture }: Connection) {
  return { _id: connectionId, name, avatar: profilePicture ?? undefined };
}

/** The text, and what the answer panel needs. */
function asMessage(block: ChatbotContentBlock): Omit<ChatbotMessageRecord, '_id' | 'createdAt' | 'user'> {
  const { type, ratingScale, fullPageQuestions } = block;
  const text = block.message ?? undefined;
  if (fullPageQuestions) {
    const questions = fullPageQuestions.filter((question) => PAGE_QUESTIONS.includes(question.type));
    const dctContentBlocks = questions.map((question) => {
      const { text, attachments } = asMessage(question);
      return { ...question, choices: choicesOf(question), dctQuestion: { text, attachments }, answers: [] };
    });
    return { type, text, dctId: block.dctId ?? undefined, fullPageQuestions, dctContentBlocks };
  }
  const choices = choicesOf(block);
  return {
    type,
    text,
    ratingScale,
    educationSlug: block.educationContentSlug ?? undefined,
    attachments: [{ contentType: type, content: { ...block, choices }, dataType: block.dataType ?? undefined }],
    quickReplies: quickRepliesOf(type, choices),
  };
}

function choicesOf({ choices }: ChatbotContentBlock) {
  return choices?.map((choice) => (typeof choice === 'string' ? choice : choice.value));
}

function quickRepliesOf(type: BlockType, choices: string[] = []): ChatbotMessageRecord['quickReplies'] {
  if (type !== 'single-select' && type !== 'multi-select') return undefined;
  const values = choices.map((choice) => ({ title: choice, value: choice }));
  return { type: type === 'single-select' ? 'radio' : 'checkbox', keepIt: false, values };
}

function clockTime(time: number, locale?: string) {
  return new Date(time).toLocaleTimeString(locale, { hour: 'numeric', minute: '2-digit' });
}
