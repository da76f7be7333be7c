import type { World } from '../core/world.ts';
import { callOffUnanswered, cancel, planReminders } from './course.ts';
import type { AppointmentsState } from './records.ts';
import { seedReviews } from './reviews.ts';
import { seedBookings } from './seeds.ts';

export function makeAppointmentsState(world: World): AppointmentsState {
  const state = { bookings: seedBookings(), reviews: seedReviews() };
  for (const booking of state.bookings) {
    planReminders(world, booking);
    callOffUnanswered(world, booking);
  }
  world.on('disconnected', ({ memberId, connectionId }) => {
    for (const booking of state.bookings) {
      const { participantId, endTime } = booking.appointment;
      const isToCome = Date.parse(endTime) > Date.now();
      if (booking.memberId === memberId && participantId === connectionId && isToCome) cancel(world, booking);
    }
  });
  world.on('accountDeleted', ({ memberId }) => {
    state.bookings = state.bookings.filter((booking) => booking.memberId !== memberId);
  });
  return state;
}
