import { useNavigation } from '@react-navigation/native';
import type { ProviderRef } from '../../../flows/person';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';

/** Opens the page of a provider or a matchmaker. It reads no lists: whoever uses it is not drawn anew for a message. */
export function useOpenProvider() {
  const navigation = useNavigation<Navigation>();
  return ({ userId, name, profilePicture, colorCode }: ProviderRef, isMatchmaker = false) => {
    const person = { userId, name, profilePicture, avatar: profilePicture };
    const provider: ProviderRef = {
      ...person,
      type: 'PRACTITIONER',
      colorCode: profilePicture ? undefined : colorCode,
    };
    navigation.navigate(isMatchmaker ? Screens.MATCH_MAKER_DETAIL_SCREEN : Screens.PROVIDER_DETAIL_SCREEN, {
      provider,
    });
  };
}
