import type { ProviderSummary } from 'ov-mobile-shared/src/api/records';
import { ProviderSearchComponent } from 'ov-mobile-shared/src/components/people/ProviderSearchComponent';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { type ProviderRef, useOpenProfile, usePerson } from '../../../flows/person';
import { ask } from '../../../services/ask';
import { ERROR_NOT_FOUND } from '../../../services/constants/session';
import { ProfileService } from '../../../services/ProfileService';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';

type Search = { provider?: ProviderSummary; state?: 'loading' | 'notFound' };

/** Finds a provider or a matchmaker by their code, to connect with them. */
export function ProviderSearch({ route, navigation }: ScreenProps<{ patient?: object | null } | undefined>) {
  const [{ provider, state }, setSearch] = useState<Search>({});
  const { isConnected, isRequested, colorCode, openChat } = usePerson(provider?.userId);
  const openProfile = useOpenProfile();

  const search = async (code: string) => {
    const begun: Search = { state: 'loading' };
    setSearch(begun);
    let isNobody = false;
    const found = await ask(
      () => ProfileService.searchProviderByCode(code),
      (failure) => {
        isNobody = failure.kind === 'refused' && failure.errorCode === ERROR_NOT_FOUND;
        if (!isNobody) AlertUtil.showErrorMessage(failure.message);
      },
    );
    // What an older search finds counts no more.
    setSearch((now) => (now === begun ? { provider: found, state: isNobody ? 'notFound' : undefined } : now));
  };
  const chooseAccess = ({ userId, fullName: name, profileImage, type, designation }: ProviderSummary) => {
    const person = { userId, name, type, designation, avatar: profileImage, profilePicture: profileImage };
    const providerInfo: ProviderRef = { ...person, colorCode: profileImage ? null : colorCode };
    navigation.navigate(Screens.PROVIDER_ACCESS_SCREEN, { providerInfo, patientInfo: route.params?.patient });
  };
  return (
    <ProviderSearchComponent
      isLoading={state === 'loading'}
      notFound={state === 'notFound'}
      provider={provider && { ...provider, colorCode }}
      isConnected={isConnected}
      isRequested={isRequested}
      searchProvider={search}
      hasError={() => setSearch({})}
      resetSearch={() => setSearch({})}
      connect={(isNew) => (isNew ? provider && chooseAccess(provider) : openChat())}
      openProfile={() => {
        if (!provider) return;
        const { userId: connectionId, fullName: name, profileImage, type } = provider;
        // Whoever is no provider is a matchmaker.
        const kind = type === 'PRACTITIONER' ? type : 'MATCH_MAKER';
        openProfile({ connectionId, name, profilePicture: profileImage, type: kind, colorCode });
      }}
      goBack={navigation.goBack}
    />
  );
}
