import type { Id } from 'ov-mobile-shared/src/api/records';
import { AVATAR_COLOR_ARRAY } from 'ov-mobile-shared/src/constants/pictures';
import type { Connection } from './types';

/** Contacts as the screens show them: the nameless are left out. */
export function shaped(connections: Connection[], memberId: Id): Connection[] {
  return connections.filter(({ name }) => name).map((entry) => shapedOne(entry, memberId));
}

/** The care team's entry comes with the member's own id and name. */
export function shapedOne<Entry extends Connection>(entry: Entry, memberId: Id | undefined): Entry {
  const { type, connectionId, name } = entry;
  if (type === 'CARE_TEAM' && connectionId === memberId)
    return { ...entry, firstName: 'Care', lastName: 'Team', name: 'Care Team' };
  return type === 'PRACTITIONER' ? { ...entry, nickname: name, userId: connectionId } : entry;
}

/** A colour for whoever has no picture, by the place in the list. */
export const coloured = (connections: Connection[]): Connection[] =>
  connections.map((entry, index) =>
    entry.profilePicture ? entry : { ...entry, colorCode: AVATAR_COLOR_ARRAY[index % AVATAR_COLOR_ARRAY.length] },
  );
