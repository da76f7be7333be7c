import { act, renderHook } from '@testing-library/react-native';
import type { KelvoContext } from 'ov-mobile-shared/src/api/records';
import { type ErrorResponse, NETWORK_FAILURE } from 'ov-mobile-shared/src/api/reply';
import { Provider } from 'react-redux';
import { kelvoActionCreators } from '../../../store/kelvo/actions';
import { testStore } from '../../../store/testing';
import { useAwardToken } from './useAwardToken';

const refusal: ErrorResponse = { errors: [{ endUserMessage: 'No', errorCode: 'VALIDATION_FAILURE' }] };

test.each<[string, { load?: ErrorResponse; save?: ErrorResponse; held?: true }, boolean[]]>([
  ['the record is saved', { held: true }, [true, true]],
  ['that is refused at first', { held: true, save: refusal }, [false, true]],
  ['only the answer is lost', { held: true, save: NETWORK_FAILURE }, [true, true]],
  ['the record does not load', { held: true, load: refusal }, [true, true]],
  ['it has never been loaded', { load: refusal }, [true, true]],
])('a token is added once, to the newest record, when %s', async (_, { load, save, held }, outcomes) => {
  jest.spyOn(console, 'warn').mockImplementation();
  // The back end knows of a token that the app has not heard of.
  let stored = { tokens: 4 } as KelvoContext;
  const failures = { load, save };
  const failure = (name: keyof typeof failures) => {
    const { [name]: reply } = failures;
    failures[name] = undefined;
    return reply;
  };
  const { store } = testStore({
    state: { kelvo: { kelvoContext: held ? ({ tokens: 3 } as KelvoContext) : null } },
    outside: {
      ConversationService: {
        getKelvoContext: async () => failure('load') ?? stored,
        updateKelvoContext: async (sent) => {
          const reply = failure('save');
          if (reply !== refusal) stored = sent;
          return reply ?? {};
        },
      },
    },
  });
  const { result } = await renderHook(useAwardToken, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  for (const outcome of outcomes) await act(async () => expect(await result.current()).toBe(outcome));
  await act(async () => void store.dispatch(kelvoActionCreators.fetchKelvoContext()));
  expect(stored.tokens).toBe(5);
  expect(store.getState().kelvo.owedTokens).toBe(0);
});
