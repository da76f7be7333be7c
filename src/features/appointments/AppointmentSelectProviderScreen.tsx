import { FilterButton, FilterChips, FilterSheet } from 'ov-mobile-shared/src/components/appointments/FilterSheet';
import { ProviderCard } from 'ov-mobile-shared/src/components/appointments/ProviderCard';
import { Pair } from 'ov-mobile-shared/src/components/buttons/Pair';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { ListPage } from 'ov-mobile-shared/src/components/page/ListPage';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { DEFAULT_STATES_OPTIONS } from 'ov-mobile-shared/src/constants/formLabels';
import { DEFAULT_AVATAR_COLOR } from 'ov-mobile-shared/src/constants/pictures';
import { useState } from 'react';
import { useBeginBooking } from '../../flows/booking';
import { useOpenProvider } from '../../flows/person';
import { leave } from '../../flows/places';
import { ask } from '../../services/ask';
import type { ScreenProps } from '../../services/routing';
import { SchedulingService } from '../../services/SchedulingService';
import { Screens } from '../../services/Screens';
import { useScreenData } from '../../services/useScreenData';
import { connectConnections } from '../../store/connections/connector';
import { anew } from './anew';
import { type BookingFlowParams, recordOf } from './bookingSteps';
import { toggled } from './serviceFilters';
import { distinct, filterProviders, offeredBy, type ServiceProvider } from './services';

const useContacts = connectConnections(({ connections, profile }) => ({
  state: profile.patient?.state,
  activeConnections: connections.activeConnections,
  pastConnections: connections.pastConnections,
}));

function Providers({ route, navigation }: ScreenProps<BookingFlowParams | undefined>) {
  const params = route.params ?? {};
  const { isProviderFlow = false, selectedServiceProviders, selectedFilter, memberSelectedStates } = params;
  const { state, activeConnections, pastConnections } = useContacts();
  const beginBooking = useBeginBooking();
  const openProvider = useOpenProvider();
  const isGiven = !isProviderFlow && selectedServiceProviders !== undefined;
  const { data, status, isRefreshing, loadAgain } = useScreenData<ServiceProvider[]>(
    async () => (isGiven ? selectedServiceProviders : ask(SchedulingService.listProviders)),
    recordOf(params.selectedService)?.id,
  );
  const [designations, setDesignations] = useState<readonly string[]>(selectedFilter ? [selectedFilter] : []);
  const [specialities, setSpecialities] = useState<readonly string[]>([]);
  const [states, setStates] = useState<readonly string[]>(
    distinct(isProviderFlow ? [state ?? ''] : (memberSelectedStates ?? [])),
  );
  const [picked, setPicked] = useState<ServiceProvider>();
  const [isFilterOpen, setIsFilterOpen] = useState(false);

  const all = data ?? [];
  const allDesignations = distinct(all.map(({ designation }) => designation));
  const wished = designations.filter((designation) => allDesignations.includes(designation));
  const shown = filterProviders(all, { designations: wished, specialities, states });
  const colorOf = ({ userId }: ServiceProvider) =>
    [...activeConnections, ...pastConnections].find(({ connectionId }) => connectionId === userId)?.colorCode ??
    DEFAULT_AVATAR_COLOR;

  const removeState = (name: string) => {
    setStates(toggled(states, name));
    setPicked(undefined);
  };
  const serviceOf = (provider: ServiceProvider) => {
    const service = recordOf(params.selectedService);
    return service && offeredBy(provider, service);
  };
  const openProfile = (provider: ServiceProvider) => {
    const type = provider.matchmaker ? 'MATCH_MAKER' : 'PRACTITIONER';
    const selectedService = serviceOf(provider);
    openProvider({ ...provider, type, colorCode: colorOf(provider) }, { isProviderFlow, selectedService });
  };
  const goOn = (provider: ServiceProvider) =>
    beginBooking(() => {
      const selectedService = serviceOf(provider);
      if (selectedService)
        navigation.navigate(Screens.REQUEST_APPT_SELECT_DATE_TIME_SCREEN, {
          ...params,
          selectedService,
          selectedProvider: provider,
        });
      else
        navigation.navigate(Screens.REQUEST_APPT_SELECT_SERVICE_SCREEN, {
          selectedProvider: provider,
          primaryConcern: params.primaryConcern,
        });
    });

  return (
    <>
      <ListPage
        onBack={() => leave(navigation)}
        title={isProviderFlow ? 'Meet our providers' : 'Select a provider'}
        right={
          <FilterButton
            isActive={wished.length + specialities.length + states.length > 0}
            onPress={() => setIsFilterOpen(true)}
          />
        }
        intro={<FilterChips texts={states} onRemove={removeState} />}
        rows={shown}
        keyExtractor={({ userId, serviceId }) => `${userId} ${serviceId}`}
        renderItem={({ item }) => (
          <ProviderCard
            provider={item}
            colorCode={item.profilePicture ? undefined : colorOf(item)}
            hasSpecialities={isProviderFlow}
            isChosen={item.userId === picked?.userId && item.serviceId === picked.serviceId}
            onPress={setPicked}
          />
        )}
        status={status}
        skeleton={<ContentLoader type="appt-v2" numItems={3} />}
        empty={
          <EmptyState
            picture="nothing-found"
            title="No Provider Available"
            text="Provider not available in your selected state, If you don’t think this is right, Please feel free to contact us."
          />
        }
        onRefresh={loadAgain}
        isRefreshing={isRefreshing}
        footer={
          picked && (
            <Pair>
              <PrimaryButton look="second" text="Open profile" iconName="info" onPress={() => openProfile(picked)} />
              <PrimaryButton look="main" text="Select provider" iconName="user" onPress={() => goOn(picked)} />
            </Pair>
          )
        }
      />
      <FilterSheet
        isOpen={isFilterOpen}
        onClosed={() => setIsFilterOpen(false)}
        count={shown.length}
        sections={[
          {
            title: 'Who are you looking for?',
            options: allDesignations,
            chosen: designations,
            onPress: (name) => setDesignations(toggled(wished, name)),
            chips: true,
          },
          {
            title: 'What speciality are you looking for?',
            options: distinct(all.flatMap((provider) => provider.specialities ?? [])),
            chosen: specialities,
            onPress: (name) => setSpecialities(toggled(specialities, name)),
            chips: true,
          },
          {
            title: 'Provider in States ?',
            options: DEFAULT_STATES_OPTIONS,
            chosen: states,
            onPress: (name) => setStates(toggled(states, name)),
          },
        ]}
      />
    </>
  );
}

/** With whom? First of all, or for a service that is chosen already. */
export const AppointmentSelectProviderScreen = anew(Providers, (params) => [
  params?.isProviderFlow,
  params?.selectedFilter,
  recordOf(params?.selectedService)?.id,
]);
