import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { NETWORK_FAILURE } from 'ov-mobile-shared/src/api/reply';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { Provider } from 'react-redux';
import { AuthStore } from '../../services/AuthStore';
import { NavigationService } from '../../services/NavigationService';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { testStore } from '../../store/testing';
import { AreYouSureScreen } from './AreYouSureScreen';

const told: unknown[] = [];
for (const tell of ['showSuccessMessage', 'showErrorMessage'] as const)
  jest.spyOn(AlertUtil, tell).mockImplementation((...[text]: unknown[]) => void told.push(text));
const navigateTo = jest.spyOn(NavigationService, 'navigateTo');
const remove = jest.spyOn(ProfileService, 'deleteUserAccount');
jest.spyOn(ProfileService, 'getProfile').mockResolvedValue(NETWORK_FAILURE);

const ended = { errors: [{ endUserMessage: 'Please sign in again.', errorCode: 'UNAUTHORIZED' as const }] };
const [deleted, unsure] = ['Your account has been deleted.', 'Whoops ! something went wrong ! '];

test.each([
  ['the session had ended before', [ended, ended], [], true],
  ['an answer was lost and the session has ended since', [NETWORK_FAILURE, ended], [unsure, deleted], false],
  ['the answer is empty', [{}], [deleted], false],
])('what is kept of a member after a deletion: %s', async (_, answers, texts, isKept) => {
  told.length = 0;
  navigateTo.mockClear();
  await AuthStore.forgetDeletion();
  const { store } = testStore({ state: { profile: { patient: { userId: 'alex' } as never } } });
  const navigation = { goBack() {}, navigate() {} } as unknown as ScreenProps['navigation'];
  await render(
    <Provider store={store}>
      <AreYouSureScreen navigation={navigation} route={{ key: '', name: '', params: undefined } as never} />
    </Provider>,
  );
  for (const [index, answer] of answers.entries()) {
    remove.mockClear().mockResolvedValue(answer);
    await fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));
    await waitFor(() => expect(remove).toHaveBeenCalled());
    if (index < answers.length - 1) await screen.findByRole('button', { name: 'Confirm' });
  }
  await waitFor(() => expect(told).toEqual(texts));
  expect(navigateTo.mock.calls).toEqual(isKept ? [] : [['SigningOut']]);
});
