import type { Navigation } from '../../services/routing';
import { Screens } from '../../services/Screens';

/** Gives the way back from a chat: to the tabs as the member left them, wherever the chat was opened. */
export const leaveChat = (navigation: Navigation) => () => {
  if (!navigation.isFocused()) return; // an answer came late: the member is elsewhere by now
  if (navigation.getState()?.routes.some(({ name }) => name === Screens.TAB_VIEW))
    navigation.navigate(Screens.TAB_VIEW);
  else navigation.reset({ routes: [{ name: Screens.TAB_VIEW, params: { screen: Screens.CHAT_CONTACT_LIST } }] });
};
