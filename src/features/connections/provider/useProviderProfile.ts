import type { Id, ProviderProfile } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useRef } from 'react';
import { ask } from '../../../services/ask';
import { ProfileService } from '../../../services/ProfileService';
import type { Navigation } from '../../../services/routing';
import { useScreenData } from '../../../services/useScreenData';

/**
 * The profile of a provider or matchmaker. When there is none the member is told so and led back, unless they have gone
 * on by themselves; after a fault, and without a network, the page offers to try again.
 */
export function useProviderProfile(userId: Id | undefined, missing: string, navigation: Navigation) {
  const shown = useRef<Id>(undefined);
  return useScreenData<ProviderProfile>(async () => {
    const giveUp = () => {
      if (!navigation.isFocused()) return;
      AlertUtil.showErrorMessage(missing);
      navigation.goBack();
    };
    if (!userId) return void giveUp();
    const profile = await ask(
      () => ProfileService.getProviderProfile(userId),
      (failure) => {
        const isRefusal = failure.kind === 'refused' && failure.errorCode;
        if (isRefusal && shown.current !== userId) giveUp();
      },
    );
    if (profile) shown.current = userId;
    return profile;
  }, userId);
}
