import type { ServiceOffering } from 'ov-mobile-shared/src/api/records';
import { FilterButton, FilterChips, FilterSheet } from 'ov-mobile-shared/src/components/appointments/FilterSheet';
import { ScheduleButtons } from 'ov-mobile-shared/src/components/appointments/ScheduleButtons';
import { ServiceCard } from 'ov-mobile-shared/src/components/appointments/ServiceCard';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { ListPage } from 'ov-mobile-shared/src/components/page/ListPage';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { DEFAULT_STATES_OPTIONS } from 'ov-mobile-shared/src/constants/formLabels';
import { useState } from 'react';
import { useBeginBooking } from '../../flows/booking';
import { leave } from '../../flows/places';
import { ask } from '../../services/ask';
import type { ScreenProps } from '../../services/routing';
import { SchedulingService } from '../../services/SchedulingService';
import { Screens } from '../../services/Screens';
import { useScreenData } from '../../services/useScreenData';
import { connectConnections } from '../../store/connections/connector';
import { anew } from './anew';
import { limitSections, toggled } from './serviceFilters';
import {
  distinct,
  filterServices,
  isOffered,
  mergeServices,
  noLimits,
  providerServes,
  type ServiceLimits,
} from './services';

const usePatient = connectConnections(({ profile }) => ({ state: profile.patient?.state }));

function ServicesOfType({ route, navigation }: ScreenProps<{ serviceType: string } | undefined>) {
  const { serviceType = '' } = route.params ?? {};
  const { state } = usePatient();
  const beginBooking = useBeginBooking();
  const { data, status, isRefreshing, loadAgain } = useScreenData(
    () => ask(() => SchedulingService.getServicesByType(serviceType)),
    serviceType,
  );
  const [limits, setLimits] = useState<ServiceLimits>(noLimits);
  const [states, setStates] = useState<readonly string[]>(state ? [state] : []);
  const [pickedName, setPickedName] = useState<string>();
  const [isFilterOpen, setIsFilterOpen] = useState(false);

  const all = mergeServices(data ?? []);
  const filtered = filterServices(all, limits);
  const shown = filtered.filter((entry) => isOffered(entry, states));
  // Another filter may hide what is picked; it stays picked.
  const picked = [...filtered, ...all].find(({ service }) => service.name === pickedName);

  const toggleState = (name: string) => {
    setStates(toggled(states, name));
    setPickedName(undefined);
  };
  const schedule = () =>
    beginBooking(
      () =>
        picked &&
        navigation.navigate(Screens.REQUEST_APPT_SELECT_PROVIDER_SCREEN, {
          selectedService: picked.service,
          selectedServiceProviders: picked.providers,
          isProviderFlow: false,
          memberSelectedStates: [...states],
        }),
    );

  return (
    <>
      <ListPage
        onBack={() => leave(navigation)}
        title={serviceType}
        right={
          <FilterButton
            isActive={states.length > 0 || Object.values(limits).some((limit) => limit !== null)}
            onPress={() => setIsFilterOpen(true)}
          />
        }
        intro={data && <FilterChips texts={states} onRemove={toggleState} />}
        rows={shown}
        keyExtractor={({ service }) => service.name}
        renderItem={({ item: { service, providers } }) => (
          <ServiceCard<ServiceOffering>
            service={service}
            price={service.cost && (service.cashRate || service.cost)}
            isChosen={service.name === pickedName}
            onPress={({ name }) => setPickedName(name)}
            faces={providers.filter((provider) => providerServes(provider, states))}
            count={providers.length}
          />
        )}
        status={status}
        skeleton={<ContentLoader type="appt-v2" numItems={3} />}
        empty={
          <EmptyState
            picture="nothing-found"
            title="No Service Available"
            text="Services not available in your selected state, If you don’t think this is right, Please feel free to contact us."
          />
        }
        onRefresh={loadAgain}
        isRefreshing={isRefreshing}
        footer={
          picked && (
            <ScheduleButtons
              onLearnMore={() =>
                navigation.navigate(Screens.APPT_SELECT_SERVICE_DETAIL_SCREEN, {
                  selectedItem: picked,
                  isProviderFlow: false,
                })
              }
              onSchedule={schedule}
            />
          )
        }
      />
      <FilterSheet
        isOpen={isFilterOpen}
        onClosed={() => setIsFilterOpen(false)}
        count={filtered.length}
        sections={[
          ...limitSections(limits, setLimits, ['duration', 'cost', 'rating']),
          {
            title: 'Provider Type',
            options: distinct(all.flatMap(({ providers }) => providers.map(({ designation }) => designation))),
            chosen: limits.designation ? [limits.designation] : [],
            onPress: (designation) =>
              setLimits({ ...limits, designation: limits.designation === designation ? null : designation }),
          },
          {
            title: 'Services in States ?',
            options: data ? DEFAULT_STATES_OPTIONS : [],
            chosen: states,
            onPress: toggleState,
          },
        ]}
      />
    </>
  );
}

/** All services of one kind, each with those who offer it. */
export const SelectServiceByTypeScreen = anew(ServicesOfType, (params) => params?.serviceType);
