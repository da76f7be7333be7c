/*
 * Derives what a chat list shows from the connections state: listedChats gives the rows, loadingOf
 * the state of loading around them. Both are pure and take the segment as an argument, so they can
 * be called on every render.
 */
import type { ConnectionType } from 'ov-mobile-shared/src/api/records';
import { pagesOf } from '../../store/connections/chatLists';
import { sortConnections } from '../../store/connections/lists';
import type { Connection, ConnectionsState, ListStatus } from '../../store/connections/types';

type Lists = Pick<
  ConnectionsState,
  | 'activeConnectionsV2'
  | 'activeLoading'
  | 'activeLoadingMore'
  | 'activeTotalV2'
  | 'currentPageActive'
  | 'archivedConnections'
  | 'archivedLoading'
  | 'archivedLoadingMore'
  | 'archivedTotal'
  | 'currentPageArchived'
  | 'failed'
>;

/** The conversations of a segment, each channel once, newest first. */
export function listedChats(lists: Lists, status: ListStatus, filters: readonly ConnectionType[]): Connection[] {
  // Archived chats are neither merged by channel nor narrowed by the filters.
  if (status === 'ARCHIVED') return sortConnections(lists.archivedConnections.filter(({ archived }) => archived));
  const channels = new Set<string>();
  // The order of the checks matters. Archived entries go first, so they can't claim a channel from
  // an active one; bots are judged by progress before channels are looked at, and entries without
  // a channel are kept.
  const chats = lists.activeConnectionsV2.filter((entry) => {
    if (entry.archived) return false;
    if (entry.type === 'CHAT_BOT') return isUnderWay(entry);
    if (!entry.channelUrl) return true;
    const isFirst = !channels.has(entry.channelUrl);
    channels.add(entry.channelUrl);
    return isFirst;
  });
  // No filters means all kinds. Sorting comes last, so among entries of one channel the first in
  // the store stays, not the newest.
  return sortConnections(filters.length > 0 ? chats.filter(({ type }) => filters.includes(type)) : chats);
}

/** Begun or offered, or done and not put away yet. */
function isUnderWay({ progress }: Connection) {
  // A percentage of 0 counts as offered. One of 100 without completed fails both tests, and so
  // does missing progress.
  return !!progress && (progress.completed || (progress.percentage >= 0 && progress.percentage < 100));
}

/** How the loading of a segment stands, as lists show it. */
export function loadingOf(lists: Lists, segment: ListStatus) {
  const isActive = segment === 'ACTIVE';
  const hasRows = (isActive ? lists.activeConnectionsV2 : lists.archivedConnections).length > 0;
  const hasFailed = lists.failed[isActive ? 'activeConnectionsV2' : 'archivedConnections'];
  const isLoading = isActive ? lists.activeLoading : lists.archivedLoading;
  const isLoadingMore = isActive ? lists.activeLoadingMore : lists.archivedLoadingMore;
  const { total, hasMore } = pagesOf(lists, segment);
  // Groups come by a way of their own, maybe before everybody else.
  if (isLoading) return hasRows ? ({ nextPage: 'loading' } as const) : ({ status: 'loading' } as const);
  if (hasFailed && !hasRows) return { status: 'failed' } as const;
  // Rows without a total are groups that came while the first page failed, so that page is what
  // has to be fetched again.
  if (hasFailed && total === 0) return { nextPage: 'failed', isFirstPage: true } as const;
  if (!hasMore) return {};
  // A running retry outranks the earlier failure: the row shows loading, not failed.
  return { nextPage: isLoadingMore ? 'loading' : hasFailed ? 'failed' : 'there' } as const;
}
