import type { KnownAppointment } from 'ov-mobile-shared/src/appointments/appointments';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useAcceptance, useAppointmentAnswer } from '../../flows/appointments';
import { type BookingOptions, useOpenBooking } from '../../flows/booking';
import { leave } from '../../flows/places';
import { ask } from '../../services/ask';
import type { Navigation } from '../../services/routing';
import { SchedulingService } from '../../services/SchedulingService';
import { useTask } from '../../services/useTask';
import { showSubmitted } from './showSubmitted';

const NOT_AVAILABLE = 'Service not available right now';

/** What the member can answer to an appointment from its page. What is not paid yet goes on in the booking page. */
export function useAppointmentAnswers(navigation: Navigation) {
  const answer = useAppointmentAnswer();
  const { look, accept } = useAcceptance();
  const openBooking = useOpenBooking();
  const { busyWith, run } = useTask();

  const pay = (about: BookingOptions) => {
    openBooking({ ...about, returnScreenName: 'APPOINTMENTS_SCREEN' });
  };

  /** A refused one leaves the page too. */
  const cancel = ({ appointmentId, prePayment }: KnownAppointment) =>
    run(async () => {
      const isRefunded = prePayment && prePayment.paymentMethod !== 'INSURANCE';
      if (await answer(appointmentId, { action: 'REJECT', cancelAppointmentReason: null }))
        AlertUtil.showSuccessMessage(
          isRefunded
            ? 'Appointment successfully canceled. Payment refunded to your wallet.'
            : 'Your appointment has been cancelled.',
        );
      leave(navigation);
    });

  const confirm = (appointment: KnownAppointment) =>
    run(async () => {
      const request = appointment.prePayment ? appointment : await look(appointment);
      if (!request) return;
      const { appointmentId, participantId = '', serviceId, startTime, prePayment } = request;
      const [services, providers] = await Promise.all([
        ask(() => SchedulingService.getProviderServices(participantId, true)),
        prePayment ? [] : ask(SchedulingService.listProviders),
      ]);
      if (!providers || !services) return;
      const provider = providers.find(({ userId }) => userId === participantId);
      const isOffered = services.some(({ id }) => id === serviceId);
      if (!isOffered || !(provider || prePayment)) return AlertUtil.showErrorMessage(NOT_AVAILABLE);
      if (!prePayment) {
        const start = new Date(startTime).toISOString();
        return pay({ provider, serviceId, startTime: start, appointmentId });
      }
      const accepted = await accept(request);
      if (accepted) showSubmitted(navigation, { isRequest: false, appointment: accepted });
    });

  /** For a copy with another service or time. */
  const requestChanges = (appointment: KnownAppointment, onSent: () => void) =>
    run(async () => {
      const { appointmentId, participantId, serviceId = '', selectedSchedule, prePayment } = appointment;
      const startTime = selectedSchedule?.slot?.start;
      if (!startTime) return;
      if (!prePayment) {
        // Without the list the page asks for the provider itself.
        const providers = await ask(SchedulingService.listProviders);
        const provider = providers?.find(({ userId }) => userId === participantId);
        return pay({ provider, serviceId, startTime, appointmentId });
      }
      const wish = { serviceId, startTime, paymentDetails: prePayment };
      if (!(await answer(appointmentId, { action: 'REQUEST_CHANGES', appointmentRequestDto: wish }))) return;
      onSent();
      showSubmitted(navigation, { isRequest: true });
    });

  return { isBusy: busyWith !== undefined, cancel, confirm, requestChanges };
}
