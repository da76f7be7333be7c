import type { Id } from 'ov-mobile-shared/src/api/records';
import { useGroup } from '../../flows/groups';
import type { Navigation } from '../../services/routing';
import { Screens } from '../../services/Screens';

/** The group of a page, for what draws it. The page closes when the member has joined or left. */
export function useGroupPage(channelUrl: Id, navigation: Navigation) {
  const { group, loadAgain, isBusy, ...page } = useGroup(channelUrl, () => {
    if (!navigation.isFocused()) return;
    if (isOverChat(navigation, channelUrl) || !navigation.canGoBack()) navigation.navigate(Screens.TAB_VIEW);
    else navigation.goBack();
  });
  return { ...page, groupDetails: group ?? undefined, onRetry: loadAgain, isLoading: isBusy };
}

/** Whether the way back leads to the chat of this group. */
const isOverChat = (navigation: Navigation, channelUrl: Id) =>
  navigation
    .getState()
    .routes.some(
      ({ name, params }) =>
        name === Screens.LIVE_CHAT_WINDOW_SCREEN &&
        (params as { connection?: { connectionId?: Id } }).connection?.connectionId === channelUrl,
    );
