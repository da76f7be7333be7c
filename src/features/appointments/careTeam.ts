import type { Connection, DirectoryProvider, Id, Iso } from 'ov-mobile-shared/src/api/records';
import { formatTime, isSameDay } from 'ov-mobile-shared/src/services/times';

/** Somebody of the care team who has time. */
export interface FreeProvider extends Connection {
  rating: number;
  firstSlot: Iso;
}

/** Those of the care team who have a free time that is still to come. The member may stand among them, and drops out. */
export function freeCareTeam(
  careTeam: readonly Connection[],
  providers: readonly DirectoryProvider[],
  memberId: Id | null | undefined,
  now: number,
): FreeProvider[] {
  const known = new Map(providers.map((provider) => [provider.providerId, provider]));
  return careTeam.flatMap((person) => {
    const provider = known.get(person.connectionId);
    const firstSlot = provider?.schedule?.slots?.find(({ start }) => Date.parse(start) > now)?.start;
    if (!provider || !firstSlot || person.connectionId === memberId) return [];
    return { ...person, rating: provider.providerProfile?.rating ?? 0, firstSlot };
  });
}

/** By the days of this device. */
export const availability = (firstSlot: Iso, now: number) =>
  isSameDay(firstSlot, now) ? 'Available Today' : `Next available - ${formatTime(firstSlot, 'MMM D')}`;
