import type { Id } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { getAvatar } from 'ov-mobile-shared/src/services/avatars';
import type { Navigation } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectConnections } from '../../store/connections/connector';
import { endSession, hasComeBetween } from './leaveRating';

const useStore = connectConnections(({ connections, profile }) => ({
  activeConnections: connections.activeConnections,
  patient: profile.patient,
}));

/** "I will be Back": leaves a session for the chat with its provider, alone or above the tabs. */
export function useStepOut(navigation: Navigation, isAboveTabs = false) {
  const { activeConnections, patient } = useStore();
  return (providerId: Id | undefined) => {
    const found = activeConnections.find(({ connectionId }) => connectionId === providerId);
    if (!found) {
      AlertUtil.showErrorMessage("Cannot start chat, participant isn't connected");
      return endSession(navigation);
    }
    const connection = { ...found, profilePicture: getAvatar(found) };
    const params = { connection, provider: { ...connection, userId: found.connectionId }, patient };
    if (hasComeBetween(navigation))
      return navigation.replace(Screens.LIVE_CHAT_WINDOW_SCREEN, { ...params, fromNotification: true });
    const chat = { name: Screens.LIVE_CHAT_WINDOW_SCREEN, params };
    const routes = isAboveTabs ? [{ name: Screens.TAB_VIEW }, chat] : [chat];
    navigation.reset({ index: routes.length - 1, routes });
  };
}
