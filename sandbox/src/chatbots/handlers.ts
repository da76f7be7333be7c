import type { ChatbotContentBlock, ChatbotHistoryItem } from 'ov-mobile-shared/src/api/records.ts';
import type { Handlers } from '../core/handlers.ts';
import { check, checkSelf, Fault, refuse } from '../core/refusal.ts';
import { findConnection } from '../members/contacts.ts';
import { addChatbot, blocksOf, conversationOf, goOn, pageOfAnswers, progressOf, restart } from './conversation.ts';
import { questionnaireTitles, scripts } from './scripts.ts';

const PAGE = 10;

/** Two typed answers show what happens when the back end has trouble. */
function checkTyped(answers: readonly unknown[]): void {
  if (answers.includes('/fail')) refuse('This answer could not be taken.');
  if (answers.includes('/fault')) throw new Fault();
}

/** The points of a question: the rating, or the place of the choice. */
function pointsOf({ type, choices }: ChatbotContentBlock, [answer]: (string | number)[]): number {
  if (type === 'rating-scale') return Number(answer) || 0;
  return type === 'single-select' ? Math.max(0, choices?.indexOf(String(answer)) ?? 0) : 0;
}

export const chatbotsHandlers = {
  CONVERSATION_LIST({ world, memberId }) {
    return Object.values(scripts).map(({ blocks: _, connectionId: organizationId, ...about }) => {
      const { progress, archived, lastMessage, lastMessageTimestamp } =
        findConnection(world, memberId, organizationId) ?? {};
      return {
        ...about,
        organizationId,
        organizationExists: true,
        assigned: Boolean(progress),
        ...(progress && { progress, archived }),
        ...(lastMessage && { lastMessage, lastMessageTimestamp }),
      };
    });
  },

  SELF_ASSIGN_CONVERSATION({ world, memberId, body }) {
    check(body, { conversationId: '' });
    // The organization sent beside it may be another chatbot's.
    addChatbot(world, memberId, body.conversationId);
    return {};
  },

  GET_CHAT_TOKEN({ world, memberId, body }) {
    check(body, { contactId: '' });
    conversationOf(world, memberId, body.contactId);
    return { patientId: memberId, contactId: body.contactId };
  },

  GET_CHAT_BOT_HISTORY({ world, memberId, query }): ChatbotHistoryItem[] {
    const { history } = conversationOf(world, memberId, query.contactId ?? '');
    const skip = Math.max(0, Number(query.skip) || 0);
    return history.toReversed().slice(skip, skip + PAGE);
  },

  GET_NEXT_CONTENT_BLOCK({ world, memberId, body }) {
    check(body, { patientId: '', contactId: '' });
    checkSelf(body.patientId, memberId);
    if (body.answers) check(body.answers, [''], 'answers');
    checkTyped(body.answers ?? []);
    return goOn(world, memberId, body.contactId, body.answers ?? null);
  },

  PROCESS_FULL_PAGE_RESPONSE({ world, memberId, body }) {
    check(body, { patientId: '', contactId: '', dctId: '', answers: [{ cbId: '', answers: [] }] });
    checkSelf(body.patientId, memberId);
    const { contactId, dctId, answers } = body;
    const page = blocksOf(contactId).find((block) => block.dctId === dctId);
    const questions = page?.fullPageQuestions ?? refuse('These questions could not be found.', 'NOT_FOUND');
    checkTyped(answers.flatMap((answer) => answer.answers));

    const answered = answers.flatMap(({ cbId, answers }) => {
      const question = questions.find((one) => one.cbId === cbId);
      return question && answers.length > 0 ? [{ question, answers }] : [];
    });
    const next = goOn(world, memberId, contactId, answered.length > 0 ? [pageOfAnswers(answered)] : []);
    world.tell('questionnaireCompleted', {
      memberId,
      dctId,
      title: questionnaireTitles[dctId] ?? 'Questions',
      score: answered.reduce((sum, { question, answers }) => sum + pointsOf(question, answers), 0),
      answers: answered.map(({ question, answers }) => ({
        question: question.message ?? '',
        answer: answers.join(', '),
      })),
    });
    return next;
  },

  GET_CONVERSATION_PROGRESS({ world, memberId, params: { connectionId } }) {
    return { contactId: connectionId, ...progressOf(conversationOf(world, memberId, connectionId), connectionId) };
  },

  RESTART_CHATBOT({ world, memberId, params }) {
    restart(world, memberId, params.connectionId);
    return {};
  },
} satisfies Partial<Handlers>;
