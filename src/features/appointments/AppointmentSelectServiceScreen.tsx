import type { EligibleProvider, ServiceOffering } from 'ov-mobile-shared/src/api/records';
import { FilterButton, FilterSheet } from 'ov-mobile-shared/src/components/appointments/FilterSheet';
import { ServiceCard } from 'ov-mobile-shared/src/components/appointments/ServiceCard';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { ListPage } from 'ov-mobile-shared/src/components/page/ListPage';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { useBeginBooking } from '../../flows/booking';
import { leave } from '../../flows/places';
import { ask } from '../../services/ask';
import type { ScreenProps } from '../../services/routing';
import { SchedulingService } from '../../services/SchedulingService';
import { Screens } from '../../services/Screens';
import { useScreenData } from '../../services/useScreenData';
import { anew } from './anew';
import { type BookingFlowParams, recordOf } from './bookingSteps';
import { ScheduleButtons } from './ScheduleButtons';
import { limitSections } from './serviceFilters';
import { fits, noLimits } from './services';

function ServicesOfProvider({ route, navigation }: ScreenProps<BookingFlowParams | undefined>) {
  const { selectedProvider, originalAppointment, primaryConcern } = route.params ?? {};
  const provider = recordOf(selectedProvider);
  const providerId = originalAppointment?.participantId ?? provider?.userId ?? '';
  const beginBooking = useBeginBooking();
  const { data, status, isRefreshing, reload } = useScreenData(
    () => ask(() => SchedulingService.getProviderServices(providerId, false)),
    providerId,
  );
  const [limits, setLimits] = useState(noLimits);
  const [service, setService] = useState<ServiceOffering>();
  const [isFilterOpen, setIsFilterOpen] = useState(false);

  const shown = (data ?? []).filter((service) => fits(service, limits));

  const applyFilter = (wished: typeof noLimits) => {
    setLimits(wished);
    AlertUtil.showSuccessMessage('Filter applied');
  };

  return (
    <>
      <ListPage
        onBack={() => leave(navigation)}
        title="Select Service"
        right={
          <FilterButton
            isActive={limits.duration !== null || limits.cost !== null}
            onPress={() => setIsFilterOpen(true)}
          />
        }
        rows={shown}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ServiceCard service={item} price={item.cost} isChosen={item.id === service?.id} onPress={setService} />
        )}
        status={status}
        skeleton={<ContentLoader type="appt-v2" numItems={3} />}
        empty={
          <EmptyState
            picture="nothing-found"
            title="No Service Available"
            text="No service right now. If you don’t think this is right, Please feel free to contact us."
          />
        }
        onRefresh={reload}
        isRefreshing={isRefreshing}
        footer={
          service && (
            <ScheduleButtons
              onLearnMore={() =>
                navigation.navigate(Screens.APPT_SELECT_SERVICE_DETAIL_SCREEN, {
                  ...route.params,
                  selectedItem: { service, providers: provider ? [provider as EligibleProvider] : [] },
                  isProviderFlow: true,
                })
              }
              onSchedule={() =>
                beginBooking(() =>
                  navigation.navigate(Screens.REQUEST_APPT_SELECT_DATE_TIME_SCREEN, {
                    selectedProvider,
                    originalAppointment,
                    selectedService: service,
                    primaryConcern,
                  }),
                )
              }
            />
          )
        }
      />
      <FilterSheet
        isOpen={isFilterOpen}
        onClosed={() => setIsFilterOpen(false)}
        count={shown.length}
        sections={limitSections(limits, applyFilter, ['duration', 'cost'])}
      />
    </>
  );
}

/** What can be booked with the chosen provider. */
export const AppointmentSelectServiceScreen = anew(
  ServicesOfProvider,
  (params) => recordOf(params?.selectedProvider)?.userId,
);
