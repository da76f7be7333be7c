import type { Payload } from 'ov-mobile-shared/src/api/contract';
import { changed, type Slot, scheduleOf } from 'ov-mobile-shared/src/appointments/schedule';
import { SelectDateTimeV2Component } from 'ov-mobile-shared/src/components/appointments/SelectDateTimeV2Component';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { formatTime, toDate } from 'ov-mobile-shared/src/services/times';
import { useState } from 'react';
import { useAppointmentChange } from '../../flows/appointments';
import { leave, openAboveTabs } from '../../flows/places';
import { AppointmentService } from '../../services/AppointmentService';
import { ask } from '../../services/ask';
import type { ScreenProps } from '../../services/routing';
import { SchedulingService } from '../../services/SchedulingService';
import { Screens } from '../../services/Screens';
import { useScreenData } from '../../services/useScreenData';
import { useTask } from '../../services/useTask';
import { type BookingFlowParams, recordOf } from './bookingSteps';

/**
 * When? For a new appointment, for another time of one that the member wants changed, and for a new time after a provider
 * who did not come, which is booked at once.
 */
export function AppointmentSelectDateTimeScreen({ route, navigation }: ScreenProps<BookingFlowParams | undefined>) {
  const { selectedProvider, selectedService, originalAppointment, isNoShowReschedule = false } = route.params ?? {};
  const providerId =
    originalAppointment?.participantId ??
    (typeof selectedProvider === 'string' ? selectedProvider : (selectedProvider?.userId ?? ''));
  const serviceId = typeof selectedService === 'string' ? selectedService : (selectedService?.id ?? '');
  const about = `${providerId} ${serviceId}`;
  const [opened, setOpened] = useState<{ about: string; month: string }>();
  const month = opened?.about === about ? opened.month : formatTime(new Date(), 'YYYY-MM-DD');
  const change = useAppointmentChange();
  const { busyWith, run } = useTask();
  const { data, hasFailed, loadAgain } = useScreenData(
    () => ask(() => SchedulingService.searchSchedule({ providerId, serviceId, ...spanOf(month) })),
    `${about} ${month}`,
  );

  const reschedule = ({ start: startTime, end: endTime }: Slot) =>
    run(async () => {
      if (!originalAppointment) return;
      const { appointmentId, participantId: memberId } = originalAppointment;
      const wish = { serviceId, memberId, startTime };
      const done = await change(
        () => AppointmentService.rescheduleNoShowAppointment(appointmentId, wish),
        (one) => one.appointmentId === appointmentId && Date.parse(one.startTime) === Date.parse(startTime),
      );
      // Somebody else may have taken the time.
      if (!done) return void loadAgain();
      if ('message' in done) AlertUtil.showSuccessMessage(done.message);
      const known = { ...originalAppointment, status: 'BOOKED' as const, startTime, endTime };
      const appointment = 'appointment' in done ? bookedIn(done) : { ...known, ...done };
      const params = { appointment, isNoShowReschedule: true };
      openAboveTabs(navigation, { name: Screens.NEW_APPT_DETAILS_SCREEN, params });
    });

  const goOn = (slot: Slot) => {
    if (isNoShowReschedule) return reschedule(slot);
    const selectedSchedule = scheduleOf(slot);
    if (originalAppointment) {
      const appointment = changed(originalAppointment, recordOf(selectedService) ?? {}, selectedSchedule);
      navigation.navigate(Screens.NEW_APPT_DETAILS_SCREEN, { appointment });
    } else
      navigation.navigate(Screens.REQUEST_APPT_CONFIRM_DETAILS_SCREEN, {
        selectedService,
        selectedSchedule,
        selectedProvider,
        primaryConcern: route.params?.primaryConcern,
      });
  };

  return (
    <SelectDateTimeV2Component
      key={about}
      slots={data?.filter(({ start }) => formatTime(start, 'YYYY-MM') === month.slice(0, 7))}
      hasFailed={hasFailed}
      onRetry={loadAgain}
      onMonth={(first) => setOpened({ about, month: first })}
      isLoading={busyWith !== undefined}
      onNext={goOn}
      backClicked={() => leave(navigation)}
    />
  );
}

function bookedIn({ appointment }: Payload<'RESCCHDULE_NO_SHOW'>) {
  const { service, period, ...rest } = appointment;
  const { name: serviceName, duration: serviceDuration } = service;
  return Object.assign({ serviceName, serviceDuration, startTime: period.start, endTime: period.end }, rest);
}

/** The rest of that month, and a day more on both sides: the back end counts days by a time zone of its own. */
function spanOf(first: string) {
  const date = toDate(first);
  const [year, month, day] = [date.getFullYear(), date.getMonth(), date.getDate()];
  return {
    startDate: formatTime(new Date(year, month, day - 1), 'YYYY-MM-DD'),
    endDate: formatTime(new Date(year, month + 1, 1), 'YYYY-MM-DD'),
  };
}
