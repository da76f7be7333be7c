import type { Navigation } from '../../services/routing';
import { isCall, Screens } from '../../services/Screens';

/**
 * Gives the way back from a chat: to the tabs as the member left them, wherever the chat was opened. Only a call that
 * goes on beneath it is not left for that: a notification has led from there to the chat.
 */
export const leaveChat = (navigation: Navigation) => () => {
  if (!navigation.isFocused()) return; // an answer came late: the member is elsewhere by now
  const open = navigation.getState()?.routes.map(({ name }) => name) ?? [];
  if (open.some(isCall)) navigation.goBack();
  else if (open.includes(Screens.TAB_VIEW)) navigation.navigate(Screens.TAB_VIEW);
  else navigation.reset({ routes: [{ name: Screens.TAB_VIEW, params: { screen: Screens.CHAT_CONTACT_LIST } }] });
};
