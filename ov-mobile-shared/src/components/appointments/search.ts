import type { Appointment } from '../../api/records';

/** By the provider's name or the service's. */
export function searchAppointments<Shown extends Appointment>(appointments: Shown[], query: string): Shown[] {
  const text = query.trim().toLowerCase();
  if (!text) return appointments;
  return appointments.filter(({ participantName, serviceName }) =>
    [participantName, serviceName].some((name) => name?.toLowerCase().includes(text)),
  );
}
