import type { Navigation } from '../../services/routing';
import { isCall, Screens } from '../../services/Screens';

/**
 * Gives the way back from a chat: to the tabs as the member left them, wherever the chat was opened. One that a
 * notification has opened lies over what the member was doing, a half-filled form or a call: there it leads back.
 */
export const leaveChat =
  (navigation: Navigation, fromNotification = false) =>
  () => {
    if (!navigation.isFocused()) return; // an answer came late: the member is elsewhere by now
    const open = navigation.getState()?.routes.map(({ name }) => name) ?? [];
    if (open.some(isCall) || (fromNotification && open.length > 1)) navigation.goBack();
    else if (open.includes(Screens.TAB_VIEW)) navigation.navigate(Screens.TAB_VIEW);
    else navigation.reset({ routes: [{ name: Screens.TAB_VIEW, params: { screen: Screens.CHAT_CONTACT_LIST } }] });
  };
