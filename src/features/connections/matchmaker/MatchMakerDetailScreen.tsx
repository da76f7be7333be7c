/*
 * Loads a matchmaker's profile by the user id in the route parameters and hands it to
 * MatchmakerView. Until both profile and id are there, a bare page shows the load status and
 * offers a retry.
 */
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import type { ProviderRef } from '../../../flows/person';
import type { ScreenProps } from '../../../services/routing';
import type { RouteName } from '../../../services/Screens';
import { useProviderProfile } from '../provider/useProviderProfile';
import { MatchmakerView } from './MatchmakerView';

export interface MatchMakerDetailParams {
  provider?: ProviderRef;
  patient?: object | null;
  /** The member can't book: known where the page is opened. */
  isPatientProhibitive?: boolean;
  referrer?: RouteName;
  providerChatOpen?: boolean;
}

/** A matchmaker's profile, and what the member can do with them. */
export function MatchMakerDetailScreen({ route, navigation }: ScreenProps<MatchMakerDetailParams | undefined>) {
  const { provider = {}, isPatientProhibitive = false } = route.params ?? {};
  const { userId } = provider;
  const { data, status, loadAgain } = useProviderProfile(userId, 'Selected Matchmaker is not available', navigation);
  // Testing userId as well narrows its type, because MatchmakerView demands an id. The name may be
  // missing or empty in the route: with name '' the profile's fullName is taken, since || passes
  // over empty strings too.
  if (!data || !userId)
    return <Page title="Matchmaker" status={status} onRetry={loadAgain} onBack={navigation.goBack} />;
  return (
    <MatchmakerView
      provider={{ ...provider, userId, name: provider.name || data.fullName }}
      profile={data}
      isBarred={isPatientProhibitive}
      navigation={navigation}
    />
  );
}
