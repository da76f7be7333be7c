/*
 * Translates a chat partner into a screen name and the params which that screen takes, without
 * navigating itself. The type picks the screen; types without a case, such as the care team or a
 * chatbot, yield undefined, which callers have to handle.
 */
import type { GroupDetails } from 'ov-mobile-shared/src/api/records';
import { getAvatar } from 'ov-mobile-shared/src/services/avatars';
import type { ChatPartner, LiveChatWindowParams } from '../../flows/liveChat';
import { Screens } from '../../services/Screens';

/** The page of the person or group that a chat is with. The care team's needs its people first. */
export function contactPage(
  connection: ChatPartner,
  { provider, patient }: Pick<LiveChatWindowParams, 'provider' | 'patient'>,
  group?: GroupDetails | null,
) {
  const { connectionId, name, profilePicture, lastModified, type, colorCode, channelUrl } = connection;
  const avatar = getAvatar(connection);
  // Shared by the two staff pages. The given provider is spread last, so its fields win over those
  // taken from the connection.
  const staff = {
    provider: { userId: connectionId, name, avatar, type, profilePicture, colorCode, ...provider },
    patient,
    referrer: Screens.LIVE_CHAT_WINDOW_SCREEN,
    providerChatOpen: true,
  };
  switch (type) {
    case 'PATIENT':
      return {
        screen: Screens.MEMBER_PROFILE_SCREEN,
        params: { userId: connectionId, name, profilePicture, lastModified, isConnected: true },
      };
    case 'PRACTITIONER':
      return { screen: Screens.PROVIDER_DETAIL_SCREEN, params: staff };
    case 'MATCH_MAKER':
      // Differs from a practitioner's page in the avatar, which is the profilePicture as it stands
      // instead of what getAvatar made.
      return {
        screen: Screens.MATCH_MAKER_DETAIL_SCREEN,
        params: { ...staff, provider: { ...staff.provider, avatar: staff.provider.profilePicture } },
      };
    // An empty or null channelUrl falls back to the connectionId. Without group details
    // publicGroupType stays undefined.
    case 'CHAT_GROUP':
      return {
        screen: Screens.GROUP_DETAIL_SCREEN,
        params: {
          name,
          profilePicture,
          channelUrl: channelUrl || connectionId,
          joinedGroup: true,
          publicGroupType: group?.groupTypePublic,
        },
      };
  }
}
