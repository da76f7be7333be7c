import { DAY, HOUR, MINUTE } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Id, Iso, Ms } from 'ov-mobile-shared/src/api/records.ts';
import { dayThere, momentThere } from '../core/calendar.ts';
import type { World } from '../core/world.ts';

export interface Slot {
  start: Iso;
  end: Iso;
}

/** Providers work from nine to five in New York, on weekdays, from so many days ahead. Who isn't here has no free time. */
export const OFFICE = 'America/New_York';
const firstFreeDay: Partial<Record<Id, number>> = {
  'maya-okafor': 0,
  'daniel-reyes': 1,
  'ines-laurent': 0,
  'tomasz-nowak': 32,
  'priya-raman': 1,
  'leila-haddad': 0,
  'owen-carter': 2,
};
/** She has an hour after work too, also at weekends. */
const EVENING = { provider: 'ines-laurent', time: 18 * HOUR };
/** Whoever is free today also keeps the next hours open, at whatever time of day. */
const NEXT_HOURS = 3;

/** The free times of a provider for a visit of so many minutes, in order. */
export function freeSlots(world: World, providerId: Id, minutes = 30, from: Ms = 0, to: Ms = Number.MAX_VALUE): Slot[] {
  const ahead = firstFreeDay[providerId];
  if (ahead === undefined) return [];
  const now = Date.now();
  const length = minutes * MINUTE;
  const today = dayThere(now, OFFICE);
  const starts: Ms[] = [];
  if (ahead === 0) {
    const nextHalfHour = Math.ceil((now + 10 * MINUTE) / (30 * MINUTE)) * 30 * MINUTE;
    for (let hour = 0; hour < NEXT_HOURS; hour++) starts.push(nextHalfHour + hour * Math.max(length, HOUR));
  }
  for (let day = today + Math.max(ahead, 1); day <= today + Math.max(ahead, 1) + 28; day++) {
    // 1 January 1970 was a Thursday.
    const weekday = (day + 4) % 7;
    if (weekday > 0 && weekday < 6)
      for (let time = 9 * HOUR; time + length <= 17 * HOUR; time += Math.max(length, HOUR))
        // Others have booked too: about every third time is gone.
        if ((day * 7 + time / MINUTE / 30) % 3 !== 0) starts.push(momentThere(day, time, OFFICE));
    if (providerId === EVENING.provider) starts.push(momentThere(day, EVENING.time, OFFICE));
  }
  return starts
    .filter((start) => start >= from && start <= to && isFree(world, providerId, start, start + length))
    .map((start) => ({ start: new Date(start).toISOString(), end: new Date(start + length).toISOString() }));
}

/** Whether the provider has no other appointment in that time. */
export const isFree = (world: World, providerId: Id, start: Ms, end: Ms, besides?: Id): boolean =>
  !world.appointments.bookings.some(
    ({ appointment: { appointmentId, participantId, status, startTime, endTime } }) =>
      participantId === providerId &&
      appointmentId !== besides &&
      (status === 'BOOKED' || status === 'PROPOSED') &&
      Date.parse(startTime) < end &&
      Date.parse(endTime) > start,
  );

/** From the first to the last moment of these dates in that time zone. */
export const spanOf = (from: string, to: string, timeZone: string): [Ms, Ms] => [
  momentThere(Date.parse(from) / DAY, 0, timeZone),
  momentThere(Date.parse(to) / DAY + 1, 0, timeZone) - 1,
];
