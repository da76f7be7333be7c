import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import type { RootState } from '../../../store/core/state';

// What the plan's home shows of the member's lists. Each stays the same until something of it changes: a message that
// arrives draws none of it anew.

const isSame = { memoizeOptions: { resultEqualityCheck: shallowEqual } };

const providerIds = createSelector(
  [({ connections }: RootState) => connections.activeConnections],
  (connections) =>
    connections
      .filter(({ type }) => type === 'PRACTITIONER' || type === 'MATCH_MAKER')
      .map(({ connectionId }) => connectionId),
  isSame,
);

const idsWithAppointment = createSelector(
  [({ appointments }: RootState) => appointments.currentAppointments],
  (appointments) => appointments.map(({ participantId }) => participantId),
  isSame,
);

/** Those whom the member is connected with and may book, and whether there is an appointment with them. */
export const bookableProviders = createSelector(
  [({ connections }: RootState) => connections.eligibleProviders, providerIds, idsWithAppointment],
  (providers, connected, booked) =>
    (providers ?? [])
      .filter(({ userId }) => connected.includes(userId))
      .map((provider) => ({ provider, hasAppointment: booked.includes(provider.userId) })),
);

/** Favorites first, then what was recommended, each once. */
export const markedArticles = createSelector(
  [({ profile }: RootState) => profile.bookmarked, ({ educational }: RootState) => educational.assignedContent],
  (bookmarked, assigned) => [
    ...new Set([
      ...bookmarked.map(({ slug }) => slug),
      ...(assigned?.assignedContent ?? []).map(({ contentSlug }) => contentSlug),
    ]),
  ],
  isSame,
);
