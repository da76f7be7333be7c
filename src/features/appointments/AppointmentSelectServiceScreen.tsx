import type { EligibleProvider, ServiceOffering } from 'ov-mobile-shared/src/api/records';
import { SelectServiceV2Component } from 'ov-mobile-shared/src/components/appointments/SelectServiceV2Component';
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
import { limitSections } from './serviceFilters';
import { fits, noLimits } from './services';

function ServicesOfProvider({ route, navigation }: ScreenProps<BookingFlowParams | undefined>) {
  const { selectedProvider, originalAppointment, primaryConcern } = route.params ?? {};
  const provider = recordOf(selectedProvider);
  const providerId = originalAppointment?.participantId ?? provider?.userId ?? '';
  const beginBooking = useBeginBooking();
  const { data, status, isRefreshing, loadAgain } = useScreenData(
    () => ask(() => SchedulingService.getProviderServices(providerId, false)),
    providerId,
  );
  const [limits, setLimits] = useState(noLimits);
  const [service, setService] = useState<ServiceOffering>();

  const applyFilter = (wished: typeof noLimits) => {
    setLimits(wished);
    AlertUtil.showSuccessMessage('Filter applied');
  };

  return (
    <SelectServiceV2Component
      filteredItems={(data ?? []).filter((one) => fits(one, limits))}
      selectedItem={service}
      updateCheckStatus={setService}
      filters={limitSections(limits, applyFilter, ['duration', 'cost'])}
      status={status}
      isRefreshing={isRefreshing}
      onRefresh={loadAgain}
      backClicked={() => leave(navigation)}
      navigateLearnMoreScreen={(chosen) =>
        navigation.navigate(Screens.APPT_SELECT_SERVICE_DETAIL_SCREEN, {
          ...route.params,
          selectedItem: { service: chosen, providers: provider ? [provider as EligibleProvider] : [] },
          isProviderFlow: true,
        })
      }
      nextStep={(selectedService) =>
        beginBooking(() =>
          navigation.navigate(Screens.REQUEST_APPT_SELECT_DATE_TIME_SCREEN, {
            selectedProvider,
            originalAppointment,
            selectedService,
            primaryConcern,
          }),
        )
      }
    />
  );
}

/** What can be booked with the chosen provider. */
export const AppointmentSelectServiceScreen = anew(
  ServicesOfProvider,
  (params) => recordOf(params?.selectedProvider)?.userId,
);
