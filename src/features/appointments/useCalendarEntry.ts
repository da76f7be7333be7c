import type { KnownAppointment } from 'ov-mobile-shared/src/appointments/appointments';
import { shareLinks } from '../../links/shareLinks';
import { connectAppointments } from '../../store/appointments/connector';

const useCalendar = connectAppointments(() => ({}));

/** Offers an appointment to the device's calendar, with a link back into the app where one can be made. */
export function useCalendarEntry() {
  const { addToCalender } = useCalendar();
  return async (appointment: KnownAppointment) => {
    const { appointmentId, participantName, startTime: startDate, endTime: endDate } = appointment;
    const title = `Appointment with ${participantName}`;
    const notes = await shareLinks.appointmentLink({ title }, appointment).catch(() => '');
    addToCalender({ title, startDate, endDate, appointmentId, notes });
  };
}
