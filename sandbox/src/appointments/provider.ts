// What providers do of their own accord: each changes the appointment, then tells the member.

import { randomUUID } from 'node:crypto';
import { DAY } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Id } from 'ov-mobile-shared/src/api/records.ts';
import { refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { arrange, callOffUnanswered, tellMember } from './course.ts';
import type { Booking } from './records.ts';
import { freeSlots } from './schedule.ts';
import { servicesOfProvider } from './services.ts';

/** A free time from the day after tomorrow on, other than the one that the appointment has. */
function otherTime(world: World, providerId: Id, minutes: number, besides = ''): string {
  const slots = freeSlots(world, providerId, minutes, Date.now() + 2 * DAY);
  return slots.find(({ start }) => start !== besides)?.start ?? refuse('This provider has no free time.');
}

/** Offers the member an appointment that still needs an answer. */
export function propose(world: World, memberId: Id, providerId: Id): boolean {
  const service = servicesOfProvider(providerId, false)[0] ?? refuse('This person offers no appointments.');
  const wish = { providerId, serviceId: service.id, startTime: otherTime(world, providerId, service.duration) };
  const appointmentId = randomUUID();
  const booking: Booking = {
    memberId,
    appointment: {
      appointmentId,
      instantAppointment: false,
      encounterId: `encounter-${appointmentId}`,
      sessionId: `session-${appointmentId}-join`,
      ...arrange(world, wish),
      status: 'NEEDS_ACTION',
      statusChangingAuthority: 'PRACTITIONER',
    },
  };
  world.appointments.bookings.push(booking);
  callOffUnanswered(world, booking);
  return tellMember(world, booking, 'APPOINTMENT_REQUESTED');
}

/** Moves the appointment. The member has to agree, and what was paid stays paid. */
export function move(world: World, booking: Booking): boolean {
  const { appointment } = booking;
  const { appointmentId, participantId: providerId, serviceId, serviceDuration, startTime } = appointment;
  const wish = { providerId, serviceId, startTime: otherTime(world, providerId, serviceDuration, startTime) };
  booking.appointment = {
    ...appointment,
    ...arrange(world, wish, appointmentId),
    status: 'NEEDS_ACTION',
    statusChangingAuthority: 'PRACTITIONER',
  };
  callOffUnanswered(world, booking);
  return tellMember(world, booking, 'APPOINTMENT_NEEDS_ACTION');
}
