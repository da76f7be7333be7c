import type { Appointment, Connection, ConnectionType, Id } from '../../api/records';

/** Somebody or something to chat with, as the rosters show it. */
export interface ChatContact extends Connection {
  colorCode?: string;
  lastMessageUnread?: boolean;
  unreadMessageCount?: number;
  restartInProgress?: boolean;
}

const kinds: Partial<Record<ConnectionType, string>> = {
  ADMIN: 'Orvanta Admin',
  BILLING_SUPPORT: 'Billing Support',
  CARE_NAVIGATOR: 'Care Navigator',
  MATCH_MAKER: 'Matchmaker',
  CHAT_BOT: 'Chatbot',
  CHAT_GROUP: 'Chat Group',
  CARE_TEAM: '',
};

/** What kind of contact it is, as it stands under the name. */
export const kindOf = ({ type, designation }: Pick<ChatContact, 'type' | 'designation'>) =>
  type === 'PRACTITIONER' ? designation || 'Therapist' : (kinds[type] ?? 'Member');

/** A chatbot that has been put away or has nothing more to ask. */
export const isCompleted = ({ type, archived, progress }: ChatContact) =>
  type === 'CHAT_BOT' && (archived || !!progress?.completed);

const STAFF: ConnectionType[] = ['ADMIN', 'BILLING_SUPPORT', 'CARE_NAVIGATOR'];

/** Who can be there or away. A care team counts as a person only where it has a face. */
export function hasPresence({ type, profilePicture }: ChatContact) {
  if (type === 'CHAT_BOT' || type === 'CHAT_GROUP') return false;
  return !!profilePicture || STAFF.includes(type) || type !== 'CARE_TEAM';
}

export type NextAppointment = Pick<Appointment, 'participantId' | 'startTime' | 'status'>;

/** The earliest appointment still to come with each participant. */
export function nextAppointments(appointments: readonly NextAppointment[], now: number): Map<Id, NextAppointment> {
  const next = new Map<Id, NextAppointment>();
  for (const appointment of appointments) {
    const start = Date.parse(appointment.startTime);
    const known = next.get(appointment.participantId);
    if (start > now && !(known && Date.parse(known.startTime) <= start))
      next.set(appointment.participantId, appointment);
  }
  return next;
}
