import { chatbotIds } from 'ov-mobile-shared/src/api/examples/people.ts';
import { DAY, MINUTE } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { ChatbotContentBlock, Id } from 'ov-mobile-shared/src/api/records.ts';
import type { World } from '../core/world.ts';
import { blocksOf, historyOf, noteProgress, pageOfAnswers } from './conversation.ts';
import type { ChatbotsState, Conversation } from './records.ts';

interface Past {
  daysAgo: number;
  /** To each block passed so far; a page has several, a chatbot's message needs none. */
  answers: (string | string[] | null)[];
  /** What was said before the present script, by turns, the chatbot first. */
  before?: string[];
}

const pasts: Partial<Record<Id, Past>> = {
  [chatbotIds.sleepCheck]: { daysAgo: 2, answers: ['In pieces', 'My thoughts'] },
  [chatbotIds.longTalk]: {
    daysAgo: 5,
    before: [
      'Hello Alex! Do you have a moment?',
      'One, yes.',
      'That’s enough. How was your week, in one word?',
      'Full.',
      'And what would you like the next one to be?',
      'Roomier',
      'A good word. Let’s look for some room, then.',
      'All right.',
      'When would you have half an hour for it?',
      'On Saturday, after breakfast.',
    ],
    answers: [
      'Get Started',
      'At home',
      'The talk with my brother that I keep putting off',
      '7',
      'A friend, My provider',
      'Continue',
      'Maybe',
      ['3', '2', '3', 'Once'],
      'Bread and tea with the Sunday group',
      'Someone close to me',
      'I baked it, and I went although it was raining',
      '8',
    ],
  },
  [chatbotIds.moodDiary]: { daysAgo: 10, answers: ['6', 'A long walk in the morning', 'People'] },
  [chatbotIds.breathing]: { daysAgo: 80, answers: [null, '4', 'Yes'] },
};

function answersTo({ fullPageQuestions }: ChatbotContentBlock, answers: Past['answers'][number] = null): string[] {
  if (!Array.isArray(answers)) return answers === null ? [] : [answers];
  return [pageOfAnswers((fullPageQuestions ?? []).map((question, n) => ({ question, answers: [answers[n]] })))];
}

function makeConversation(memberId: Id, contactId: Id, { daysAgo, answers, before = [] }: Past): Conversation {
  const answered = (text: string) => ({ from: memberId, timestamp: 0, type: 'message' as const, text });
  const blocks = blocksOf(contactId);
  const open = blocks[answers.length];
  const history = [
    ...before.map((text, n) =>
      n % 2 ? answered(text) : { ...answered(text), from: contactId, type: 'provider-message' as const },
    ),
    ...blocks
      .slice(0, answers.length)
      .flatMap((block, n) => [historyOf(contactId, block), ...answersTo(block, answers[n]).map(answered)]),
    ...(open ? [historyOf(contactId, open)] : []),
  ];
  const end = Date.now() - daysAgo * DAY;
  return {
    position: answers.length,
    history: history.map((item, n) => ({ ...item, timestamp: end - (history.length - n) * MINUTE })),
  };
}

export function makeChatbotsState(world: World): ChatbotsState {
  const conversations = Object.entries(pasts).map(
    ([id, past]) => [id, past && makeConversation('alex', id, past)] as const,
  );
  for (const [id, conversation] of conversations) if (conversation) noteProgress(world, 'alex', id, conversation);
  const mine = new Map(conversations.filter((entry): entry is readonly [string, Conversation] => Boolean(entry[1])));
  return new Map([['alex', mine]]);
}
