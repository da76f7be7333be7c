import type { ActionOf, AppAction } from '../core/actions';
import {
  CONNECTIONS_ARCHIVED_FETCH_FAILED,
  CONNECTIONS_FETCHED_ARCHIVED,
  CONNECTIONS_FETCHED_V2,
  CONNECTIONS_LOADING_MORE,
  CONNECTIONS_V2_FAILED,
} from './actionTypes';
import { sortConnections, v2ActiveConnection } from './lists';
import type { Connection, ConnectionsState } from './types';

/** The two lists of the chats tab, which come in pages. */
export function chatLists(state: ConnectionsState, action: AppAction): ConnectionsState {
  switch (action.type) {
    case CONNECTIONS_LOADING_MORE: {
      const { status } = action.payload;
      return { ...state, activeLoadingMore: status === 'ACTIVE', archivedLoadingMore: status === 'ARCHIVED' };
    }
    case CONNECTIONS_FETCHED_V2: {
      const next = { ...state, activeLoading: false, activeLoadingMore: false };
      const { page, total } = action.payload;
      const list = withPage(state.activeConnectionsV2, state.currentPageActive, action.payload);
      if (!list) return next;
      return {
        ...next,
        activeConnectionsV2: shownChats(state, list),
        currentPageActive: Math.max(page, state.currentPageActive),
        activeTotalV2: total,
        failed: { ...state.failed, activeConnectionsV2: false },
      };
    }
    case CONNECTIONS_V2_FAILED:
      return {
        ...state,
        activeLoading: false,
        activeLoadingMore: false,
        failed: { ...state.failed, activeConnectionsV2: true },
      };
    case CONNECTIONS_FETCHED_ARCHIVED: {
      const next = { ...state, archivedLoading: false, archivedLoadingMore: false };
      const { page, total } = action.payload;
      const list = withPage(state.archivedConnections, state.currentPageArchived, action.payload);
      if (!list) return next;
      return {
        ...next,
        archivedConnections: sortConnections(v2ActiveConnection(list, state.channels, [])),
        currentPageArchived: Math.max(page, state.currentPageArchived),
        archivedTotal: total,
        failed: { ...state.failed, archivedConnections: false },
      };
    }
    case CONNECTIONS_ARCHIVED_FETCH_FAILED:
      return {
        ...state,
        archivedLoading: false,
        archivedLoadingMore: false,
        failed: { ...state.failed, archivedConnections: true },
      };
    default:
      return state;
  }
}

/** Joined groups belong to the chats, wherever the pages are; archived ones don't. */
export function shownChats(state: ConnectionsState, list: Connection[]): Connection[] {
  const archived = new Set(
    [...state.activeConnections, ...state.archivedConnections]
      .filter((entry) => entry.archived)
      .map(({ connectionId }) => connectionId),
  );
  const groups = state.allGroups.filter(({ channelUrl }) => !archived.has(channelUrl));
  return sortConnections(v2ActiveConnection(list, state.channels, groups));
}

/** Nothing, if the list was loaded anew while a later page was on its way: there would be a gap. */
function withPage(
  list: Connection[],
  current: number,
  { connections, page, isReload = page === 0 }: ActionOf<typeof CONNECTIONS_FETCHED_V2>['payload'],
): Connection[] | undefined {
  if (!isReload) return page === current + 1 ? [...list, ...connections] : undefined;
  // The next page may have come while the ones before it were loaded anew.
  const ids = new Set(connections.map(({ connectionId }) => connectionId));
  return page < current ? [...connections, ...list.filter(({ connectionId }) => !ids.has(connectionId))] : connections;
}
