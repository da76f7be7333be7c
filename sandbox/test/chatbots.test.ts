/*
 * Leads Alex through conversations with chatbot contacts and checks the blocks, the progress, the
 * history and the list of contacts. talk binds a member and a contact once and returns the calls
 * of one conversation: some move it on, the others read where it stands. The position is kept by
 * the sandbox and not in the returned object, so steps have to be awaited in turn, while pages of
 * the history can be read at the same time.
 */
import { chatbotIds } from 'ov-mobile-shared/src/api/examples/people';
import type { ChatbotContentBlock } from 'ov-mobile-shared/src/api/records';
import { type Member, signIn, startSandbox } from './sandbox';

startSandbox();

const talk = (alex: Member, contactId: string) => {
  const ids = { patientId: 'alex', contactId };
  return {
    // null stands for no answer: it fetches the block that is due, and moves past those that ask
    // nothing.
    next: (answers: string[] | null) => alex('GET_NEXT_CONTENT_BLOCK', { body: { ...ids, answers } }),
    // Answers each question of the page with [7], under the cbId taken from the block itself. A
    // block without questions sends an empty list.
    answerAll: ({ dctId, fullPageQuestions }: ChatbotContentBlock) =>
      alex('PROCESS_FULL_PAGE_RESPONSE', {
        body: {
          ...ids,
          dctId: dctId ?? '',
          answers: fullPageQuestions?.map(({ cbId }) => ({ cbId, answers: [7] })) ?? [],
        },
      }),
    progress: () => alex('GET_CONVERSATION_PROGRESS', { params: { connectionId: contactId } }),
    history: (skip = 0) => alex('GET_CHAT_BOT_HISTORY', { query: { contactId, skip } }),
  };
};

test('a conversation leads through every kind of block to its end, and starts anew', async () => {
  const alex = await signIn('alex');
  const { next, answerAll, progress, history } = talk(alex, chatbotIds.allQuestions);
  // Blocks of these types move on with null. The rest, apart from 'dct', have to be given an
  // answer, even 'education' and 'activity'.
  const needNoAnswer = ['provider-message', 'provider-prompt', 'filtered-providers', 'telehealth-services'];
  const kinds: string[] = [];
  let block = await next(null);
  // The block that carries conversationEnded is not added to kinds, so the list below ends with
  // 'dct', the last one before it.
  while (!block.conversationEnded) {
    kinds.push(block.type);
    if (block.type === 'dct') block = await answerAll(block);
    else if (needNoAnswer.includes(block.type)) block = await next(null);
    else {
      // Without an answer the question stays open.
      expect(await next(null)).toEqual(block);
      // The same text serves text, choice, scale and payment blocks alike. If one of them did not
      // move on, it would come back each time and the loop would not end.
      block = await next(['Fine']);
      expect((await progress()).percentage).toBeGreaterThan(0);
    }
  }
  expect(kinds).toEqual([
    'provider-message',
    'text-input',
    'single-select',
    'multi-select',
    'rating-scale',
    'multi-dropdown',
    'education',
    'provider-prompt',
    'filtered-providers',
    'telehealth-services',
    'payment',
    'activity',
    'dct',
  ]);
  expect(await progress()).toMatchObject({ percentage: 100, completed: true });
  const { recentActivities } = await alex('USER_ACTIVITY', {
    params: { userId: 'alex' },
    query: { pageNumber: 0, pageSize: 3 },
  });
  // Order is left open and so is the third entry of the page; both activities just have to be
  // among the latest three.
  expect(recentActivities.map(({ activityActionType }) => activityActionType)).toEqual(
    expect.arrayContaining(['CONVERSATION_COMPLETED', 'DCT_COMPLETED']),
  );

  await alex('RESTART_CHATBOT', { params: { connectionId: chatbotIds.allQuestions } });
  // Restarting clears the messages as well as the percentage, and the next call gives the opening
  // block again.
  expect([await history(), (await progress()).percentage]).toEqual([[], 0]);
  expect((await next(null)).type).toBe('provider-message');
});

test('a long history comes in pages, newest first', async () => {
  const { history } = talk(await signIn('alex'), chatbotIds.longTalk);
  // map passes the index and the array as well, but history takes one parameter and so gets just
  // the skip.
  const pages = await Promise.all([0, 10, 20, 30].map(history));
  // The last page is short because the talk has 35 messages: 10, 10, 10 and 5.
  expect(pages.map(({ length }) => length)).toEqual([10, 10, 10, 5]);
  const times = pages.flat().map(({ timestamp }) => timestamp);
  // toSorted works on a copy, so the order received is compared with a sorted one and not with
  // itself.
  expect(times).toEqual(times.toSorted((a, b) => b - a));
});

test('the answers to a page stand behind their questions', async () => {
  const { history } = talk(await signIn('alex'), chatbotIds.longTalk);
  const texts = (await Promise.all([0, 10].map(history))).flat().map(({ text }) => text);
  // Question and answer share one text, the answer ending the line. An entry that is just '2'
  // would mean that the answers were listed on their own.
  expect(texts).toContainEqual(expect.stringContaining('I woke up tired. 2\n'));
  expect(texts).not.toContain('2');
});

test('a chatbot’s contact says what its card shows', async () => {
  const { activeConnections } = await (await signIn('alex'))('GET_CONNECTIONS');
  expect(activeConnections.find(({ connectionId }) => connectionId === chatbotIds.sleepCheck)).toMatchObject({
    description: expect.any(String),
    tags: ['Sleep', '3 minutes'],
    whoCanBenefit: expect.any(Array),
    chatbotToken: expect.any(String),
  });
});

test.each([
  ['its conversation', 'conversation-missing-article'],
  ['its contact', chatbotIds.missingArticle],
])('a chatbot is found by the id of %s', async (_, conversationId) => {
  const alex = await signIn('alex');
  await alex('SELF_ASSIGN_CONVERSATION', { body: { conversationId, organizationId: chatbotIds.sleepCheck } });
  const { activeConnections } = await alex('GET_CONNECTIONS');
  // Whichever of the two ids was sent, the contact's id comes back, at the head of the list and
  // with no progress yet.
  expect(activeConnections[0]).toMatchObject({
    connectionId: chatbotIds.missingArticle,
    progress: { percentage: 0, completed: false },
  });
});

test('nobody answers for another member', async () => {
  const sam = await signIn('sam');
  const body = { patientId: 'alex', contactId: chatbotIds.longTalk, answers: ['Hello'] };
  await expect(sam('GET_NEXT_CONTENT_BLOCK', { body })).rejects.toThrow('another member');
  // talk fixes the patient as alex, but history sends just the contact, so this refusal is about
  // Sam's own contacts and not about the patientId.
  await expect(talk(sam, chatbotIds.longTalk).history()).rejects.toThrow('not one of your contacts');
});
