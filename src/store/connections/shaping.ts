import type { Id } from 'ov-mobile-shared/src/api/records';
import { AVATAR_COLOR_ARRAY } from 'ov-mobile-shared/src/constants/pictures';
import type { Connection } from './types';

/** Contacts as the screens show them: the nameless are left out. */
export function shaped(connections: Connection[], memberId: Id): Connection[] {
  return connections
    .filter(({ name }) => name)
    .map((entry) =>
      entry.type === 'CARE_TEAM' && entry.connectionId === memberId
        ? { ...entry, firstName: 'Care', lastName: 'Team', name: 'Care Team' }
        : shapedPractitioner(entry),
    );
}

export const shapedPractitioner = <Entry extends Connection>(entry: Entry): Entry =>
  entry.type === 'PRACTITIONER' ? { ...entry, nickname: entry.name, userId: entry.connectionId } : entry;

/** A colour for whoever has no picture, by the place in the list. */
export const coloured = (connections: Connection[]): Connection[] =>
  connections.map((entry, index) =>
    entry.profilePicture ? entry : { ...entry, colorCode: AVATAR_COLOR_ARRAY[index % AVATAR_COLOR_ARRAY.length] },
  );
