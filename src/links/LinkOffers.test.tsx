import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { makeGroupDetails } from 'ov-mobile-shared/src/api/examples/groups';
import { NETWORK_FAILURE } from 'ov-mobile-shared/src/api/reply';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { Provider } from 'react-redux';
import { AuthStore } from '../services/AuthStore';
import { NavigationService } from '../services/NavigationService';
import { ProfileService } from '../services/ProfileService';
import { testStore } from '../store/testing';
import { LinkOffers } from './LinkOffers';
import type { StoredLink } from './linkOffer';

const open = async (link: StoredLink) => {
  await AuthStore.storeBranchParams(link);
  await render(
    <Provider store={testStore().store}>
      <LinkOffers />
    </Provider>,
  );
  await waitFor(async () => expect(await AuthStore.getBranchParams()).toBeFalsy());
};

test('offers the group of an opened link once, and joins it although the answer is lost', async () => {
  const group = makeGroupDetails({ name: 'Evening Walkers', joinedGroup: false });
  const details = jest.spyOn(ProfileService, 'getGroupDetails').mockResolvedValue(group);
  const join = jest.spyOn(ProfileService, 'joinPublicGroup').mockImplementation(async () => {
    details.mockResolvedValue({ ...group, joinedGroup: true });
    return NETWORK_FAILURE;
  });
  const told = jest.spyOn(AlertUtil, 'showSuccessMessage').mockReturnValue();
  await open({ groupChannelInfo: { groupChannelUrl: 'walkers', contentType: 'group-recommendation' } });
  expect(await screen.findByText('Evening Walkers')).toBeTruthy();
  await fireEvent.press(screen.getByRole('button', { name: /Join Group/ }));
  await waitFor(() => expect(told).toHaveBeenCalledWith('Group Joined Successfully'));
  expect(join).toHaveBeenCalledWith('walkers');
});

test('opens the screen that a link names', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigateTo').mockReturnValue();
  await open({ navigateTo: 'PROVIDER_DETAIL_SCREEN', provider: { userId: 'maya' } });
  expect(navigate).toHaveBeenCalledWith('ProviderDetailScreen', { provider: { userId: 'maya' } });
});
