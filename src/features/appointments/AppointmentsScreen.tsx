import { useFocusEffect } from '@react-navigation/native';
import { AppointmentsV2Component } from 'ov-mobile-shared/src/components/appointments/AppointmentsV2Component';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useCallback } from 'react';
import { useOpenBooking } from '../../flows/booking';
import { AppointmentService } from '../../services/AppointmentService';
import { ask } from '../../services/ask';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { useTask } from '../../services/useTask';
import { connectAppointments } from '../../store/appointments/connector';
import type { ShownAppointment } from '../../store/appointments/types';
import { showSubmitted } from './leave';

const useAppointments = connectAppointments(({ appointments, connections }) => ({
  appointments: appointments.appointments,
  isCurrentLoading: appointments.isCurrentLoading,
  isPastLoading: appointments.isPastLoading,
  isPendingLoading: appointments.isPendingLoading,
  failed: appointments.failed,
  activeConnections: connections.activeConnections,
  pastConnections: connections.pastConnections,
}));

export function AppointmentsScreen({ navigation }: ScreenProps) {
  const { appointments, failed, activeConnections, pastConnections, ...store } = useAppointments();
  const { fetchAppointments, fetchAppointmentsSilently } = store;
  const openBooking = useOpenBooking();
  const { busyWith, run } = useTask();
  useFocusEffect(useCallback(() => void fetchAppointments(), [fetchAppointments]));

  const showDetails = (appointment: ShownAppointment) =>
    navigation.navigate(Screens.NEW_APPT_DETAILS_SCREEN, { appointment });

  const confirm = (appointment: ShownAppointment) => {
    if (!appointment.prePayment) return showDetails(appointment);
    const { appointmentId } = appointment;
    run(async () => {
      const patch = { action: 'ACCEPT', confirmAppointmentData: { paymentDetails: null } } as const;
      if (!(await ask(() => AppointmentService.patchAppointment(appointmentId, patch)))) return;
      fetchAppointmentsSilently();
      showSubmitted(navigation, { isRequest: false, appointment });
    }, appointmentId);
  };

  const cancel = ({ appointmentId }: ShownAppointment) =>
    run(async () => {
      const patch = { action: 'REJECT', cancelAppointmentReason: 'Member requested' } as const;
      if (!(await ask(() => AppointmentService.patchAppointment(appointmentId, patch)))) return;
      AlertUtil.showSuccessMessage('Appointment cancelled');
      fetchAppointments();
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
    />
  );
}
