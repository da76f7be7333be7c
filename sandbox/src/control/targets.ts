// Whom and what an event can be about.

import type { Connection, Id } from 'ov-mobile-shared/src/api/records.ts';
import type { Booking } from '../appointments/records.ts';
import { channelsOf } from '../chat/channels.ts';
import type { World } from '../core/world.ts';
import type { Group } from '../members/records.ts';
import { memberOf } from '../members/state.ts';

/**
 * Channels of other types are left out of the contacts below.
 */
const PEOPLE: Connection['type'][] = ['PRACTITIONER', 'MATCH_MAKER', 'PATIENT'];

/**
 * Starts from the channels, so each contact brings its channelUrl. One without a name would have
 * no label in a list, and archived ones drop out.
 */
export const contactsOf = (world: World, memberId: Id): (Connection & { channelUrl: Id })[] =>
  channelsOf(world, memberId).filter(({ type, name, archived }) => PEOPLE.includes(type) && name && !archived);

/**
 * Groups keep their members by userId, and memberId is compared with that directly.
 */
export const groupsOf = (world: World, memberId: Id): Group[] =>
  [...world.members.groups.values()].filter(({ members }) => members.some(({ userId }) => userId === memberId));

/** What is still to come or to be answered, the next one first. */
export const openBookingsOf = (world: World, memberId: Id): Booking[] =>
  world.appointments.bookings
    .filter(({ appointment: { status } }) => ['NEEDS_ACTION', 'PROPOSED', 'BOOKED'].includes(status))
    .filter((one) => one.memberId === memberId && Date.parse(one.appointment.endTime) > Date.now())
    .sort((a, b) => a.appointment.startTime.localeCompare(b.appointment.startTime));

/** What can be chosen beside the buttons of a group of events, by its id. */
export const targets: Partial<Record<string, (world: World, memberId: Id) => [id: Id, label: string][]>> = {
  // Contacts go by their connectionId but groups by their channelUrl, so a chosen id can be of
  // either kind.
  Chats: (world, memberId) => [
    ...contactsOf(world, memberId).map(({ connectionId, name }): [Id, string] => [connectionId, name]),
    ...groupsOf(world, memberId).map(({ channelUrl, name }): [Id, string] => [channelUrl, name]),
  ],
  Appointments: (world, memberId) => {
    const { timeZone } = memberOf(world, memberId);
    // Times are shown in the member's own zone, not the server's: a start at 14:00 UTC reads 9:00
    // AM for New York in winter. One formatter serves the whole list.
    const time = new Intl.DateTimeFormat('en-US', { timeZone, dateStyle: 'medium', timeStyle: 'short' });
    return openBookingsOf(world, memberId).map(({ appointment }) => [
      appointment.appointmentId,
      `${appointment.participantName}, ${time.format(Date.parse(appointment.startTime))}`,
    ]);
  },
  // The same ids as for the groups under Chats, without the contacts.
  Groups: (world, memberId) => groupsOf(world, memberId).map(({ channelUrl, name }) => [channelUrl, name]),
};
