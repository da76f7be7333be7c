import type { Id, ServiceOffering } from 'ov-mobile-shared/src/api/records';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import type { ProviderRef } from '../../../flows/person';
import type { ScreenProps } from '../../../services/routing';
import type { RouteName } from '../../../services/Screens';
import { ProviderView } from './ProviderView';
import { useProviderProfile } from './useProviderProfile';

export interface ProviderDetailParams {
  provider?: ProviderRef;
  patient?: object | null;
  /** False where the member has come by a service: it is the one to be booked, and no others are offered. */
  isProviderFlow?: boolean;
  selectedService?: Partial<ServiceOffering> | Id | null;
  isPatientProhibitive?: boolean;
  referrer?: RouteName;
  providerChatOpen?: boolean;
}

/** A provider's profile, and what the member can do with them. */
export function ProviderDetailScreen({ route, navigation }: ScreenProps<ProviderDetailParams | undefined>) {
  const { provider = {}, isProviderFlow = true, selectedService } = route.params ?? {};
  const { data, status, loadAgain } = useProviderProfile(
    provider.userId,
    'Selected provider is not available',
    navigation,
  );
  if (!data || !provider.userId) return <Page status={status} onRetry={loadAgain} onBack={navigation.goBack} />;
  return (
    <ProviderView
      provider={{ ...provider, userId: provider.userId }}
      profile={data}
      hasServices={isProviderFlow}
      chosenService={!isProviderFlow && typeof selectedService === 'object' ? selectedService : null}
      navigation={navigation}
    />
  );
}
