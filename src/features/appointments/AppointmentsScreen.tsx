import { useIsFocused } from '@react-navigation/native';
import type { SegmentId } from 'ov-mobile-shared/src/appointments/appointments';
import { AppointmentsV2Component } from 'ov-mobile-shared/src/components/appointments/AppointmentsV2Component';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAcceptance, useAppointmentAnswer } from '../../flows/appointments';
import { useOpenBooking } from '../../flows/booking';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { useTask } from '../../services/useTask';
import { connectAppointments } from '../../store/appointments/connector';
import type { ShownAppointment } from '../../store/appointments/types';
import { showSubmitted } from './showSubmitted';

const useAppointments = connectAppointments(({ appointments, connections }) => ({
  appointments: appointments.appointments,
  isCurrentLoading: appointments.isCurrentLoading,
  isPastLoading: appointments.isPastLoading,
  isPendingLoading: appointments.isPendingLoading,
  failed: appointments.failed,
  activeConnections: connections.activeConnections,
  pastConnections: connections.pastConnections,
}));

export interface AppointmentsParams {
  /** The list to open with. */
  segment?: SegmentId;
}

export function AppointmentsScreen({ route, navigation }: ScreenProps<AppointmentsParams | undefined>) {
  const { appointments, failed, activeConnections, pastConnections, ...store } = useAppointments();
  const { fetchAppointments, fetchAppointmentsSilently } = store;
  const answer = useAppointmentAnswer();
  const { accept } = useAcceptance();
  const openBooking = useOpenBooking();
  const { busyWith, run } = useTask();

  const isFocused = useIsFocused();
  const openSegment = useRef((_: SegmentId) => {});
  const isReading = useRef(false);
  const look = useEffectEvent(() => {
    const segment = route.params?.segment;
    const isBack = isReading.current;
    isReading.current = false;
    if (!segment && !isBack) return fetchAppointments();
    // The end of a load that shows would lead on to what is pending.
    fetchAppointmentsSilently();
    if (!segment) return;
    openSegment.current(segment);
    navigation.setParams({ segment: undefined });
  });
  useEffect(() => {
    if (isFocused) look();
  }, [isFocused]);

  const showDetails = (appointment: ShownAppointment) => {
    isReading.current = true;
    navigation.navigate(Screens.NEW_APPT_DETAILS_SCREEN, { appointment });
  };

  const confirm = (appointment: ShownAppointment) => {
    if (!appointment.prePayment) return showDetails(appointment);
    run(async () => {
      const accepted = await accept(appointment);
      if (accepted) showSubmitted(navigation, { isRequest: false, appointment: accepted });
    }, appointment.appointmentId);
  };

  const cancel = ({ appointmentId }: ShownAppointment) =>
    run(async () => {
      const patch = { action: 'REJECT', cancelAppointmentReason: 'Member requested' } as const;
      if (await answer(appointmentId, patch)) AlertUtil.showSuccessMessage('Appointment cancelled');
    }, appointmentId);

  return (
    <AppointmentsV2Component
      appointments={appointments}
      connections={{ activeConnections, pastConnections }}
      loaders={{
        pending: store.isPendingLoading,
        current: store.isCurrentLoading,
        past: store.isPastLoading,
      }}
      failures={{
        pending: failed.pendingAppointments,
        current: failed.currentAppointments,
        past: failed.pastAppointments,
      }}
      answeringId={busyWith}
      showAppointmentDetails={showDetails}
      confirmAppointment={confirm}
      cancelAppointment={cancel}
      refreshAppointments={fetchAppointmentsSilently}
      startBookingFlow={() => openBooking()}
      setTabControl={(control) => {
        openSegment.current = control;
      }}
    />
  );
}
