import { act, renderHook } from '@testing-library/react-native';
import type { KelvoContext } from 'ov-mobile-shared/src/api/records';
import { NETWORK_FAILURE } from 'ov-mobile-shared/src/api/reply';
import { Provider } from 'react-redux';
import { testStore } from '../../../store/testing';
import { useAwardToken } from './useAwardToken';

test('a token is added once, to the newest record, whatever becomes of the answers', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // The back end knows of a token that the app has not heard of.
  let stored = { tokens: 4 } as KelvoContext;
  const failures: ('refused' | 'lost' | undefined)[] = ['refused', 'lost', undefined];
  const { store } = testStore({
    state: { kelvo: { kelvoContext: { tokens: 3 } as KelvoContext } },
    outside: {
      ConversationService: {
        getKelvoContext: async () => stored,
        updateKelvoContext: async (sent) => {
          const failure = failures.shift();
          if (failure === 'refused') return { errors: [{ endUserMessage: 'No', errorCode: 'VALIDATION_FAILURE' }] };
          stored = sent;
          return failure === 'lost' ? NETWORK_FAILURE : {};
        },
      },
    },
  });
  const { result } = await renderHook(useAwardToken, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const outcomes: boolean[] = [];
  for (let tap = 0; tap < 4; tap++) await act(async () => void outcomes.push(await result.current()));
  expect(outcomes).toEqual([false, false, true, true]);
  expect(stored.tokens).toBe(5);
});
