import { useNavigation } from '@react-navigation/native';
import type { Id, Key } from 'ov-mobile-shared/src/api/records';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { connectConnections } from '../../../store/connections/connector';

interface AnyProvider {
  userId: Id;
  name: string;
  profilePicture?: Key | null;
  colorCode?: string | null;
  matchmaker?: boolean;
}

const useMember = connectConnections(({ auth, profile }) => ({
  patient: auth.meta,
  isPatientProhibitive: profile.patient?.isPatientProhibitive,
}));

/** Opens the profile of a provider or a matchmaker. */
export function useOpenProvider() {
  const navigation = useNavigation<Navigation>();
  const member = useMember();
  return (record: AnyProvider) => {
    const { profilePicture, colorCode, matchmaker } = record;
    const provider = {
      ...record,
      avatar: profilePicture,
      type: 'PRACTITIONER',
      colorCode: profilePicture ? undefined : colorCode,
    };
    const { patient, isPatientProhibitive } = member;
    const params = { provider, patient, isPatientProhibitive };
    if (matchmaker) navigation.navigate(Screens.MATCH_MAKER_DETAIL_SCREEN, params);
    else navigation.navigate(Screens.PROVIDER_DETAIL_SCREEN, params);
  };
}
