import { AuthStore } from './AuthStore';
import { ask } from './ask';

test.each([
  ['an answer', {}],
  ['a refusal', { errors: [{ endUserMessage: 'No', errorCode: 'NOT_FOUND' as const }] }],
])('%s reaches nobody who has signed in since', async (_, reply) => {
  const told = jest.fn();
  const answer = Promise.withResolvers<typeof reply>();
  void ask(() => answer.promise, told).then(told);
  await AuthStore.setAuthToken('another member');
  answer.resolve(reply);
  await new Promise((resolve) => setTimeout(resolve));
  expect(told).not.toHaveBeenCalled();

  await ask(async () => reply, told).then(told);
  expect(told).toHaveBeenCalled();
});
