/*
 * Checks that `ask` drops a reply when the session has changed meanwhile, and which refusals it
 * shows as a message.
 */
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { AuthStore } from './AuthStore';
import { ask } from './ask';
import { NavigationService } from './NavigationService';

test.each([
  ['an answer', {}],
  ['a refusal', { errors: [{ endUserMessage: 'No', errorCode: 'NOT_FOUND' as const }] }],
])('%s reaches nobody who has signed in since', async (_, reply) => {
  // Serves as failure handler and as `then` callback, so it notices a payload, a failure or a bare
  // settling alike.
  const told = jest.fn();
  const answer = Promise.withResolvers<typeof reply>();
  void ask(() => answer.promise, told).then(told);
  await AuthStore.setAuthToken('another member');
  answer.resolve(reply);
  // A timer runs after the pending promise callbacks, so a reply that slipped through would have
  // been noticed by now.
  await new Promise((resolve) => setTimeout(resolve));
  expect(told).not.toHaveBeenCalled();

  // The counterpart: with the session unchanged, the same reply does arrive.
  await ask(async () => reply, told).then(told);
  expect(told).toHaveBeenCalled();
});

test('tells why something was refused, but nobody on the sign-in screens that they are signed out', async () => {
  const toast = jest.spyOn(AlertUtil, 'showErrorMessage').mockImplementation();
  const refused = (errorCode: 'UNAUTHORIZED' | 'NOT_FOUND', route: string) => {
    jest.spyOn(NavigationService, 'isShowing').mockImplementation((shown) => shown === route);
    return ask(async () => ({ errors: [{ endUserMessage: `${errorCode} ${route}`, errorCode }] }));
  };
  await refused('UNAUTHORIZED', 'App');
  await refused('NOT_FOUND', 'Auth');
  await refused('UNAUTHORIZED', 'Auth');
  expect(toast.mock.calls).toEqual([['UNAUTHORIZED App'], ['NOT_FOUND Auth']]);
});
