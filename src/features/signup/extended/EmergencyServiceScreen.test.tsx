import { act, render } from '@testing-library/react-native';
import { NETWORK_FAILURE, type Reply } from 'ov-mobile-shared/src/api/reply';
import { Provider } from 'react-redux';
import { AuthService } from '../../../services/AuthService';
import { AuthStore } from '../../../services/AuthStore';
import { testStore } from '../../../store/testing';
import { EmergencyServiceScreen } from './EmergencyServiceScreen';

test('a report speaks of whoever opened the screen, and signs nobody else out', async () => {
  await AuthStore.setAuthToken('alex');
  const answer = Promise.withResolvers<Reply<object>>();
  const report = jest.spyOn(AuthService, 'suicidalCriteria').mockReturnValueOnce(answer.promise).mockResolvedValue({});
  const { store } = testStore({ state: { auth: { isAuthenticated: true } } });
  await render(
    <Provider store={store}>
      <EmergencyServiceScreen />
    </Provider>,
  );
  await act(async () => {
    await AuthStore.setAuthToken('nora');
    answer.resolve(NETWORK_FAILURE);
  });
  expect(report.mock.calls).toEqual([['Bearer alex'], ['Bearer alex']]);
  expect(store.getState().auth.isAuthenticated).toBe(true);
});
