// Fills a world with so much that a slow list shows.

import { makeAppointment } from 'ov-mobile-shared/src/api/examples/appointments.ts';
import { connectionWith } from 'ov-mobile-shared/src/api/examples/connections.ts';
import { channelOf, type Person, peers } from 'ov-mobile-shared/src/api/examples/people.ts';
import { DAY, fromNow, HOUR, MINUTE } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Id } from 'ov-mobile-shared/src/api/records.ts';
import { contentsOf } from '../chat/channels.ts';
import type { World } from '../core/world.ts';
import { memberOf } from '../members/state.ts';

/**
 * Of very different lengths, so that rows differ in height. They are used in turn, by index modulo
 * 5.
 */
const texts = [
  'Good morning! Did you sleep?',
  'Better than yesterday. The rain helped.',
  'I made soup. There is enough for three days, or for one evening with my brother.',
  'Ha!',
  'See you at six, at the corner. I’ll bring the umbrella, the conversation and, if the bakery is still open, something with seeds on it.',
];
/** One id for each of so many records; a second filling adds others. */
function idsFor(size: number): string[] {
  // Eight random characters set one filling apart from the next.
  const batch = crypto.randomUUID().slice(0, 8);
  // A batch `1a2b3c4d` of two gives `bulk-1a2b3c4d-0` and `bulk-1a2b3c4d-1`.
  return Array.from({ length: size }, (_, n) => `bulk-${batch}-${n}`);
}

/** What can be had in bulk, by its name in the request. */
export const bulk: Record<string, (world: World, memberId: Id, size: number) => void> = {
  /** Every second one is still to come. */
  appointments(world, memberId, size) {
    for (const [n, id] of idsFor(size).entries()) {
      const isOver = n % 2 === 0;
      // Moves away from now on both sides, half a day further with each step: n = 0 lies 20 days
      // back, n = 1 lies 20.5 days ahead, n = 2 lies 21 days back.
      const startTime = fromNow((isOver ? -1 : 1) * (20 * DAY + n * 12 * HOUR));
      const appointmentId = `appointment-${id}`;
      const status = isOver ? 'FULFILLED' : 'BOOKED';
      const appointment = makeAppointment({ appointmentId, startTime, status, participantId: 'grace-whitfield' });
      world.appointments.bookings.push({ memberId, appointment });
    }
  },

  connections(world, memberId, size) {
    const { connections } = memberOf(world, memberId);
    const made = idsFor(size).map((id, n) => {
      // Peers lend their names in turn, and the number keeps them apart: with ten peers, the
      // eleventh contact has the first name again, followed by 11.
      const { name } = peers[n % peers.length] as Person;
      const person: Person = {
        id,
        name: `${name} ${n + 1}`,
        type: 'PATIENT',
        picture: `people/${id}.png`,
      };
      world.members.crowd.set(person.id, person);
      // The first is ten days old, and each further one is an hour older.
      const at = Date.now() - 10 * DAY - n * HOUR;
      const lastMessage = texts[n % texts.length] ?? '';
      const connection = connectionWith(person, memberId, {
        lastMessage,
        lastMessageTimestamp: at,
        lastMessageTimestampUnix: at,
      });
      // The chat gets the same text and time as the connection's last message, so that list and
      // chat agree.
      const { messages, readAt } = contentsOf(world, channelOf(memberId, person.id));
      messages.push({ id: `message-${person.id}`, kind: 'user', from: person.id, text: lastMessage, at });
      // Set to the time of that very message, so none in the chat is later than what the member
      // has read.
      readAt.set(memberId, at);
      return connection;
    });
    // Those already there keep their places at the front.
    connections.active = [...connections.active, ...made];
  },

  /** In the chat with Jonah, before all that stands there. */
  messages(world, memberId, size) {
    const channel = contentsOf(world, channelOf(memberId, 'jonah'));
    // In an empty chat the new messages are counted back from now.
    const first = channel.messages[0]?.at ?? Date.now();
    // Seven minutes apart, oldest first: with a size of 3 they lie 21, 14 and 7 minutes before
    // `first`.
    const earlier = idsFor(size).map((id, n) => ({
      id: `message-${id}`,
      kind: 'user' as const,
      from: n % 2 ? memberId : 'jonah',
      text: texts[n % texts.length] ?? '',
      at: first - (size - n) * 7 * MINUTE,
    }));
    // Put in front, they keep the whole list in order of time.
    channel.messages = [...earlier, ...channel.messages];
  },
};
