import type { BillingProfile } from 'ov-mobile-shared/src/api/records';
import { ApptConfirmDetailsV2Component } from 'ov-mobile-shared/src/components/appointments/ApptConfirmDetailsV2Component';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { useAppointmentChange } from '../../flows/appointments';
import { useBeginBooking, useOpenBooking } from '../../flows/booking';
import { leave, openAboveTabs } from '../../flows/places';
import { AppointmentService } from '../../services/AppointmentService';
import { ask } from '../../services/ask';
import { PaymentService } from '../../services/PaymentService';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { useTask } from '../../services/useTask';
import { type BookingFlowParams, recordOf } from './bookingSteps';

/** The last look at a new appointment. Who is insured asks for it at once; all others pay on the booking page. */
export function AppointmentConfirmDetailsScreen({ route, navigation }: ScreenProps<BookingFlowParams | undefined>) {
  const { selectedProvider, selectedService, selectedSchedule = {} } = route.params ?? {};
  const provider = recordOf(selectedProvider) ?? {};
  const service = recordOf(selectedService) ?? {};
  const [primaryConcern, setPrimaryConcern] = useState(route.params?.primaryConcern ?? '');
  const change = useAppointmentChange();
  const beginBooking = useBeginBooking();
  const openBooking = useOpenBooking();
  const { busyWith, run } = useTask();

  const book = () =>
    run(async () => {
      const billing = await ask(PaymentService.getPatientInsuranceProfile);
      const { userId: providerId, connectionId } = provider;
      const { id: serviceId } = service;
      const startTime = selectedSchedule.slot?.start;
      if (!billing || !providerId || !serviceId || !startTime || !navigation.isFocused()) return;
      if (!isInsured(billing))
        return openBooking({
          provider: { connectionId, userId: providerId },
          serviceId,
          startTime: new Date(startTime).toISOString(),
          returnScreenName: 'APPOINTMENTS_SCREEN',
        });
      const request = { providerId, serviceId, startTime, primaryConcern: primaryConcern || null };
      const isRequested = await change(
        () => AppointmentService.requestAppointment(request),
        ({ participantId, status, startTime: start }) =>
          participantId === providerId && Date.parse(start) === Date.parse(startTime) && status !== 'CANCELLED',
      );
      if (!isRequested) return;
      AlertUtil.showSuccessMessage('Appointment requested successfully');
      const target = { name: Screens.APPOINTMENT_SUBMITTED, params: { isRequest: true } };
      openAboveTabs(navigation, target, Screens.APPOINTMENTS_SCREEN);
    });

  return (
    <ApptConfirmDetailsV2Component
      isLoading={busyWith !== undefined}
      selectedUser={provider}
      selectedService={service}
      selectedSchedule={selectedSchedule}
      primaryConcern={primaryConcern}
      primaryConcernChanged={setPrimaryConcern}
      changeUser={() => navigation.navigate(Screens.REQUEST_APPT_SELECT_PROVIDER_SCREEN, { primaryConcern }, back)}
      changeService={() =>
        navigation.navigate(
          Screens.REQUEST_APPT_SELECT_SERVICE_SCREEN,
          { selectedProvider: provider, primaryConcern },
          back,
        )
      }
      changeSchedule={() => navigation.navigate(Screens.REQUEST_APPT_SELECT_DATE_TIME_SCREEN, { primaryConcern }, back)}
      navigateToNextScreen={() => beginBooking(book)}
      backClicked={() => leave(navigation)}
    />
  );
}

/** To the step that lies on the way here. */
const back = { pop: true };

/** In full: whoever pays a part of it does so on the booking page. */
const isInsured = ({ insuranceProfile }: BillingProfile) =>
  !!(
    insuranceProfile?.id &&
    insuranceProfile.active &&
    insuranceProfile.patientInsuranceData?.memberId &&
    !insuranceProfile.isCopay
  );
