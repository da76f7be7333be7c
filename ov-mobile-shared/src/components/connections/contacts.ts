import type { Connection, ConnectionType, PendingConnection } from '../../api/records';
import { GET_SUPPORT_EMAIL } from '../../constants/services';
import { initialOf } from '../../services/avatars';
import { formatTime } from '../../services/times';

/** Somebody or something that the member is, was or may soon be connected with. */
export type Contact = Partial<Pick<Connection, 'lastModified' | 'designation'>> &
  Pick<Connection, 'connectionId' | 'name' | 'type' | 'profilePicture'> & { colorCode?: string };

export interface ContactLists {
  activeConnections: readonly Contact[];
  pastConnections: readonly Contact[];
  /** The member waits for their answers. */
  requestedConnections: readonly Contact[];
  /** They wait for the member's answer. */
  pendingConnections: readonly PendingConnection[];
}

export type Segment = 'pending' | 'active' | 'past';

const ROLES: Partial<Record<ConnectionType, string>> = {
  PRACTITIONER: 'Provider',
  CHAT_GROUP: 'Group Chat',
  MATCH_MAKER: 'Matchmaker',
};
export const roleOf = (type: ConnectionType) => ROLES[type] ?? 'Member';

const since = (word: string, { lastModified }: Contact) =>
  lastModified ? `${word} Since ${formatTime(lastModified, 'MMM YYYY')}` : '';

const KINDS: Partial<Record<ConnectionType, string>> = {
  PRACTITIONER: 'PRACTITIONER',
  CHAT_GROUP: 'Group Chat',
  CARE_TEAM: 'Group Chat',
  CARE_NAVIGATOR: 'Care Navigator',
  ADMIN: 'Admin',
  BILLING_SUPPORT: 'Billing Support',
};

/** What stands under somebody's name. */
export function getConnectionSubText(contact: Contact, isActive: boolean): string {
  if (!isActive) return since('Disconnected', contact);
  if (contact.type === 'PATIENT' || contact.type === 'MATCH_MAKER') return since('Connected', contact);
  return KINDS[contact.type] ?? 'Chatbot';
}

/** The same in the earlier list, which says what providers and matchmakers do. */
export function getEarlierSubText(contact: Contact, isActive: boolean): string | undefined {
  const isProvider = contact.type === 'PRACTITIONER' || contact.type === 'MATCH_MAKER';
  return isActive && isProvider ? (contact.designation ?? undefined) : getConnectionSubText(contact, isActive);
}

type LetterRow = { letter: string } | { contact: Contact; isFirst: boolean; isLast: boolean };

/** The contacts by letter, each letter before its own. Inside a letter they keep their order. */
export function alphabeticSections(contacts: readonly Contact[]): LetterRow[] {
  const sections = new Map<string, Contact[]>();
  for (const contact of contacts) {
    const letter = initialOf(contact.name);
    const section = sections.get(letter);
    if (section) section.push(contact);
    else sections.set(letter, [contact]);
  }
  return [...sections.keys()].sort().flatMap((letter) => {
    const section = sections.get(letter) ?? [];
    const last = section.length - 1;
    return [
      { letter },
      ...section.map((contact, place) => ({ contact, isFirst: place === 0, isLast: place === last })),
    ];
  });
}

const writeUs = `If you don’t think this is right, you can let us know by emailing ${GET_SUPPORT_EMAIL} and we’ll check it out for you.`;

/** What a list without contacts says. */
export const emptyContacts = {
  active: {
    title: 'You Have No Active connections',
    text: `You do not have any active connections right now. ${writeUs}`,
  },
  past: {
    title: 'You Have No past connections',
    text: `You don’t have any past connections. Past connections are people, groups or chatbots that you were previously connected to, but have disconnected from. ${writeUs}`,
  },
};
