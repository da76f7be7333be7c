import type { KnownAppointment } from 'ov-mobile-shared/src/appointments/appointments';
import { AppointmentDetailV2Component } from 'ov-mobile-shared/src/components/appointments/AppointmentDetailV2Component';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useEffectEvent, useState } from 'react';
import { useOpenBooking } from '../../flows/booking';
import { useOpenLiveChat } from '../../flows/liveChat';
import { leave } from '../../flows/places';
import { useEnterSession } from '../../flows/session';
import { type Outcome, SOMETHING_WENT_WRONG } from '../../services/ask';
import type { Navigation, ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectAppointments } from '../../store/appointments/connector';
import { NothingToShow } from './NothingToShow';
import { useAppointmentAnswers } from './useAppointmentAnswers';
import { useCalendarEntry } from './useCalendarEntry';

export interface AppointmentDetailsParams {
  /** Of a notification, it knows only a part. */
  appointment: KnownAppointment;
  /** It has just got another time, as the provider had not come. */
  isNoShowReschedule?: boolean;
}

const useStore = connectAppointments(({ appointments, connections }) => ({
  appointments: appointments.appointments,
  hasPendingFailed: appointments.failed.pendingAppointments,
  activeConnections: connections.activeConnections,
}));

export function NewApptDetailsScreen({ route, navigation }: ScreenProps<AppointmentDetailsParams | undefined>) {
  const { appointment, isNoShowReschedule = false } = route.params ?? {};
  // The parameter stays when a notification opens another appointment here.
  const [rescheduledId] = useState(isNoShowReschedule ? appointment?.appointmentId : undefined);
  if (!appointment) return <NothingToShow onBack={() => leave(navigation)} />;
  return (
    <Details
      key={appointment.appointmentId}
      opened={appointment}
      isNoShowReschedule={rescheduledId === appointment.appointmentId}
      navigation={navigation}
    />
  );
}

type DetailsProps = { opened: KnownAppointment; isNoShowReschedule: boolean; navigation: Navigation };

function Details({ opened, isNoShowReschedule, navigation }: DetailsProps) {
  const { appointments, hasPendingFailed, activeConnections, fetchAppointmentsSilently } = useStore();
  const { appointmentId } = opened;
  const known = appointments.find((one) => one.appointmentId === appointmentId);
  const [isSent, setIsSent] = useState(false);
  const isWish = opened.isChanged && !isSent;
  const appointment: KnownAppointment = isWish ? opened : (known ?? opened);
  const provider = activeConnections.find(({ connectionId }) => connectionId === appointment.participantId);

  useEffect(() => void fetchAppointmentsSilently(), [fetchAppointmentsSilently]);

  const openBooking = useOpenBooking();
  const openLiveChat = useOpenLiveChat();
  const addToCalendar = useCalendarEntry();
  const { enterSession, isEntering } = useEnterSession();
  const { isBusy, cancel, confirm, requestChanges } = useAppointmentAnswers(navigation);

  // Only a newly loaded record tells that it is not paid: nobody should pay twice.
  const [reload, setReload] = useState<Outcome | 'running'>();
  const confirmNewest = () => {
    if (known?.prePayment) return void confirm(known);
    setReload('running');
    fetchAppointmentsSilently(setReload);
  };
  const goOn = useEffectEvent((outcome: Outcome) => {
    setReload(undefined);
    if (outcome.kind !== 'done' && hasPendingFailed) AlertUtil.showErrorMessage(outcome.message);
    else if (known) confirm(known);
    else AlertUtil.showErrorMessage(SOMETHING_WENT_WRONG);
  });
  useEffect(() => {
    if (reload && reload !== 'running') goOn(reload);
  }, [reload]);

  return (
    <AppointmentDetailV2Component
      appointment={appointment}
      colorCode={provider?.colorCode}
      isLoading={isBusy || isEntering || reload !== undefined}
      isNoShowReschedule={isNoShowReschedule}
      backClicked={() => leave(navigation)}
      BackToTabView={() => navigation.navigate(Screens.TAB_VIEW)}
      navigateToWallet={() => navigation.navigate(Screens.MY_WALLET_SCREEN)}
      addToCalender={() => void addToCalendar(appointment)}
      startSession={() => void enterSession(appointment, { replace: true })}
      cancelAppointment={() => cancel(appointment)}
      confirmAppointment={confirmNewest}
      requestChanges={() => requestChanges(appointment, () => setIsSent(true))}
      requestNewAppointment={() => openBooking({ returnScreenName: 'APPOINTMENTS_SCREEN' })}
      navigateToChat={() =>
        provider ? openLiveChat(provider) : AlertUtil.showErrorMessage("Cannot start chat, participant isn't connected")
      }
    />
  );
}
