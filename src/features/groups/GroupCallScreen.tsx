import { GroupCallComponent } from 'ov-mobile-shared/src/components/groups/GroupCallComponent';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { leave } from '../../flows/places';
import { ask } from '../../services/ask';
import { OPENTOK_APIKEY } from '../../services/constants/services';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { type CallParams, useCallPartner } from './callPartner';

export function GroupCallScreen({ route, navigation }: ScreenProps<CallParams>) {
  const connection = useCallPartner(route.params);
  const { channelUrl, type, name, profilePicture, groupAnonymous } = connection;
  // One that is not known yet may be.
  const isAnonymous = type !== 'CARE_TEAM' && groupAnonymous !== false;
  const startOrJoin = async () => {
    let isRefused = false;
    const session = await ask(
      () => ProfileService.startOrJoinGroupCall(channelUrl, type === 'CARE_TEAM'),
      (failure) => {
        isRefused = failure.kind === 'refused' && !!failure.errorCode;
        if (isRefused) AlertUtil.showErrorMessage(failure.message);
      },
    );
    return session ?? (isRefused ? undefined : 'noAnswer');
  };
  return (
    <GroupCallComponent
      group={{ channelUrl, name, avatar: profilePicture, isAnonymous }}
      apiKey={String(OPENTOK_APIKEY)}
      startOrJoin={startOrJoin}
      showDonations={() => navigation.replace(Screens.GROUP_DONATION_SCREEN, { connection })}
      goBack={() => leave(navigation)}
    />
  );
}
