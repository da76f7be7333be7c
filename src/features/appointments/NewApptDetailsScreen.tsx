import type { KnownAppointment } from 'ov-mobile-shared/src/appointments/appointments';
import { AppointmentDetailV2Component } from 'ov-mobile-shared/src/components/appointments/AppointmentDetailV2Component';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { useNews } from '../../flows/appointments';
import { useOpenBooking } from '../../flows/booking';
import { useOpenLiveChat } from '../../flows/liveChat';
import { leave } from '../../flows/places';
import { useEnterSession } from '../../flows/session';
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

const useStore = connectAppointments(({ connections }) => ({
  activeConnections: connections.activeConnections,
}));

export function NewApptDetailsScreen({ route, navigation }: ScreenProps<AppointmentDetailsParams | undefined>) {
  const { appointment, isNoShowReschedule = false } = route.params ?? {};
  if (!appointment) return <NothingToShow onBack={() => leave(navigation)} />;
  return <Details opened={appointment} isNoShowReschedule={isNoShowReschedule} navigation={navigation} />;
}

type DetailsProps = { opened: KnownAppointment; isNoShowReschedule: boolean; navigation: Navigation };

function Details({ opened, isNoShowReschedule, navigation }: DetailsProps) {
  const { activeConnections } = useStore();
  const { before, news } = useNews(opened.appointmentId);
  const [isSent, setIsSent] = useState(false);
  const isWish = opened.isChanged && !isSent;
  const appointment = isWish ? opened : (news ?? { ...before, ...known(opened) });
  const provider = activeConnections.find(({ connectionId }) => connectionId === appointment.participantId);

  const openBooking = useOpenBooking();
  const openLiveChat = useOpenLiveChat();
  const addToCalendar = useCalendarEntry();
  const { enterSession, isEntering } = useEnterSession();
  const { isBusy, cancel, confirm, requestChanges } = useAppointmentAnswers(navigation);

  return (
    <AppointmentDetailV2Component
      appointment={appointment}
      colorCode={provider?.colorCode}
      isLoading={isBusy || isEntering}
      isNoShowReschedule={isNoShowReschedule}
      backClicked={() => leave(navigation)}
      BackToTabView={() => navigation.navigate(Screens.TAB_VIEW)}
      navigateToWallet={() => navigation.navigate(Screens.MY_WALLET_SCREEN)}
      addToCalender={() => void addToCalendar(appointment)}
      startSession={() => void enterSession(appointment, { replace: true })}
      cancelAppointment={() => cancel(appointment)}
      confirmAppointment={() => confirm(appointment)}
      requestChanges={() => requestChanges(appointment, () => setIsSent(true))}
      requestNewAppointment={() => openBooking({ returnScreenName: 'APPOINTMENTS_SCREEN' })}
      navigateToChat={() =>
        provider ? openLiveChat(provider) : AlertUtil.showErrorMessage("Cannot start chat, participant isn't connected")
      }
    />
  );
}

/** Without what a notification leaves open. */
const known = (appointment: KnownAppointment) =>
  Object.fromEntries(
    Object.entries(appointment).filter(([, value]) => value !== undefined && value !== null && value !== ''),
  ) as KnownAppointment;
