// One position for each member and chatbot; every block shown and every answer goes into the history.

import { fromNow } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { ChatbotContentBlock, ChatbotHistoryItem, Id, Ms } from 'ov-mobile-shared/src/api/records.ts';
import { refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { connect, findConnection } from '../members/contacts.ts';
import { sendNotification } from '../members/notifications.ts';
import { chatbotConnection } from '../members/seeds/newcomer.ts';
import type { Conversation } from './records.ts';
import { scripts } from './scripts.ts';

const NEEDS_NO_ANSWER = ['provider-message', 'provider-prompt', 'filtered-providers', 'telehealth-services'];

export const blocksOf = (contactId: Id): ChatbotContentBlock[] =>
  (scripts[contactId]?.blocks ?? []).map((block, n) => ({ cbId: `${contactId}-${n + 1}`, ...block }));

export function conversationOf(world: World, memberId: Id, contactId: Id): Conversation {
  if (!scripts[contactId] || !findConnection(world, memberId, contactId))
    refuse('This chatbot is not one of your contacts.', 'NOT_FOUND');
  const mine = world.chatbots.get(memberId) ?? new Map<Id, Conversation>();
  world.chatbots.set(memberId, mine);
  const conversation = mine.get(contactId) ?? { position: -1, history: [] };
  mine.set(contactId, conversation);
  return conversation;
}

export function progressOf({ position }: Conversation, contactId: Id) {
  const total = blocksOf(contactId).length;
  const passed = Math.max(0, Math.min(position, total));
  return { percentage: Math.ceil((100 * passed) / total), completed: position >= total };
}

/** What a scale or lists to choose from hold comes with the question itself alone, and so does the id of a page. */
export function historyOf(contactId: Id, block: ChatbotContentBlock): ChatbotHistoryItem {
  const { type, message, educationContentSlug, choices, fullPageQuestions, dataType, activity, popupText } = block;
  return {
    ...{ from: contactId, timestamp: Date.now(), type, text: message ?? '' },
    ...{ choices, fullPageQuestions, dataType, activity, popupText, educationSlug: educationContentSlug },
  };
}

/** The answers to a whole page are one entry: each behind its question, as they say little without it. */
export const pageOfAnswers = (
  answered: { question: Pick<ChatbotContentBlock, 'message'>; answers: unknown[] }[],
): string => answered.map(({ question, answers }) => `${question.message} ${answers.join(', ')}`).join('\n');

/** The chat list shows how far the member is, what was said last, and when it went on. */
export function noteProgress(world: World, memberId: Id, contactId: Id, conversation: Conversation, at?: Ms): void {
  const last = conversation.history.findLast(({ text }) => text);
  const time = at ?? last?.timestamp;
  const progress = progressOf(conversation, contactId);
  Object.assign(findConnection(world, memberId, contactId) ?? {}, {
    progress,
    ...(progress.completed && { lastModified: fromNow(0) }),
    lastMessage: last?.text ?? null,
    ...(time && { lastMessageTimestamp: time, lastMessageTimestampUnix: time }),
  });
}

/**
 * Goes on with the script. Without answers it asks for a block: the next one when the open one needs no answer, else
 * the open question again.
 */
export function goOn(world: World, memberId: Id, contactId: Id, answers: string[] | null): ChatbotContentBlock {
  const conversation = conversationOf(world, memberId, contactId);
  const blocks = blocksOf(contactId);
  const open = blocks[conversation.position];
  const isEnded = conversation.position >= blocks.length;
  if (answers)
    for (const text of answers)
      conversation.history.push({ from: memberId, timestamp: Date.now(), type: 'message', text });

  if (!isEnded && (!open || answers || NEEDS_NO_ANSWER.includes(open.type))) {
    conversation.position++;
    const next = blocks[conversation.position];
    if (next) conversation.history.push(historyOf(contactId, next));
    noteProgress(world, memberId, contactId, conversation, Date.now());
    if (!next)
      world.tell('chatbotCompleted', { memberId, connectionId: contactId, name: scripts[contactId]?.name ?? '' });
  }
  return (
    blocks[conversation.position] ?? {
      cbId: `${contactId}-end`,
      type: 'provider-message',
      message: 'That was all. Thank you!',
      conversationEnded: true,
    }
  );
}

export function restart(world: World, memberId: Id, contactId: Id): void {
  const conversation = conversationOf(world, memberId, contactId);
  conversation.position = -1;
  conversation.history = [];
  noteProgress(world, memberId, contactId, conversation);
  Object.assign(findConnection(world, memberId, contactId) ?? {}, { archived: false });
}

/** Makes a chatbot one of the member's contacts; gives its name when it is a new one. */
export function addChatbot(world: World, memberId: Id, conversationId: Id): string | undefined {
  const { connectionId, name } =
    Object.values(scripts).find((one) => [one.connectionId, one.id].includes(conversationId)) ??
    refuse('This chatbot could not be found.', 'NOT_FOUND');
  if (findConnection(world, memberId, connectionId)) return undefined;
  connect(world, memberId, chatbotConnection(connectionId, { joinedDate: fromNow(0), lastModified: fromNow(0) }));
  world.tell('chatbotStarted', { memberId, connectionId, name });
  return name;
}

/** The same by somebody else, who lets the member know; false: such notifications are switched off. */
export function assignChatbot(world: World, memberId: Id, conversationId: Id): boolean {
  const title = addChatbot(world, memberId, conversationId);
  const subtitle = 'Your new chatbot is waiting for you.';
  return !title || sendNotification(world, memberId, { title, subtitle, notificationType: 'CONVERSATION_ASSIGNED' });
}
