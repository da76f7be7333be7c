import type { EligibleProvider } from 'ov-mobile-shared/src/api/records';
import { getAvatar } from 'ov-mobile-shared/src/services/avatars';
import type { Navigation } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectConnections } from '../../store/connections/connector';
import type { BookingFlowParams } from './flow';

const useMember = connectConnections(({ auth, profile }) => ({ member: auth.meta, state: profile.patient?.state }));

/** Opens a provider's or a matchmaker's profile in the middle of a booking, which goes on from there. */
export function useOpenProvider(navigation: Navigation) {
  const { member, state } = useMember();
  return (provider: EligibleProvider, flow: BookingFlowParams, colorCode?: string) => {
    const { userId, name, profilePicture, matchmaker } = provider;
    const avatar = profilePicture && getAvatar({ profilePicture });
    const person = { userId, name, avatar, profilePicture, colorCode: profilePicture ? null : colorCode };
    const memberSelectedStates = state ? [state] : [];
    if (matchmaker)
      navigation.navigate(Screens.MATCH_MAKER_DETAIL_SCREEN, {
        ...flow,
        provider: { ...person, type: 'MATCH_MAKER' },
        patient: member,
      });
    else
      navigation.navigate(Screens.PROVIDER_DETAIL_SCREEN, {
        memberSelectedStates,
        ...flow,
        provider: { ...person, type: 'PRACTITIONER' },
        patient: member,
      });
  };
}
