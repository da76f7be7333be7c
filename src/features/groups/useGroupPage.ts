import type { GroupDetails, Id } from 'ov-mobile-shared/src/api/records';
import { useState } from 'react';
import { useLeaveGroup } from '../../flows/groups';
import { share } from '../../flows/sharing';
import { shareLinks } from '../../links/shareLinks';
import { ask, WHOOPS } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { Navigation } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { useScreenData } from '../../services/useScreenData';
import { connectConnections } from '../../store/connections/connector';

const useStore = connectConnections(() => ({}));

/** The group of a page, as the back end has it now, and what can be done with it. Without a group the page closes. */
export function useGroupPage(channelUrl: Id, navigation: Navigation) {
  const { refreshConnections } = useStore();
  const leaveGroup = useLeaveGroup();
  const [isBusy, setIsBusy] = useState(false);

  const { data: group } = useScreenData(async () => {
    const details = await ask(() => ProfileService.getGroupDetails(channelUrl), WHOOPS);
    if (!details) {
      refreshConnections();
      if (navigation.isFocused()) navigation.navigate(Screens.TAB_VIEW);
    }
    return details;
  }, channelUrl);

  /** One thing at a time, under the loader. Then the page closes, if that worked and it still shows. */
  const closeAfter = async (task: (shown: GroupDetails) => Promise<boolean>) => {
    if (!group || isBusy) return;
    setIsBusy(true);
    const isDone = await task(group);
    setIsBusy(false);
    if (!isDone || !navigation.isFocused()) return;
    if (isOverChat(navigation, channelUrl) || !navigation.canGoBack()) navigation.navigate(Screens.TAB_VIEW);
    else navigation.goBack();
  };
  return {
    group,
    isBusy,
    closeAfter,
    leaveGroup: () => closeAfter(({ name }) => leaveGroup(channelUrl, name)),
    shareGroup: () => void share(shareLinks.shareGroupLink('facebook', channelUrl)),
  };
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
