import type { AppAction } from '../core/actions';
import * as Type from './actionTypes';
import { sortConnections, v2ActiveConnection } from './lists';
import type { Connection, ConnectionsState, ListStatus } from './types';

/** So many more conversations come with each page. */
export const PAGE_SIZE = 10;

/** How far a list of the chats tab is loaded. */
export function pagesOf(
  state: Pick<ConnectionsState, 'currentPageActive' | 'activeTotalV2' | 'currentPageArchived' | 'archivedTotal'>,
  status: ListStatus,
) {
  const [page, total] =
    status === 'ACTIVE'
      ? [state.currentPageActive, state.activeTotalV2]
      : [state.currentPageArchived, state.archivedTotal];
  return { page, total, hasMore: (page + 1) * PAGE_SIZE < total };
}

/** The two lists of the chats tab, which come in pages. */
export function chatLists(state: ConnectionsState, action: AppAction): ConnectionsState {
  switch (action.type) {
    case Type.CONNECTIONS_LOADING_MORE: {
      const { status } = action.payload;
      return { ...state, activeLoadingMore: status === 'ACTIVE', archivedLoadingMore: status === 'ARCHIVED' };
    }
    case Type.CONNECTIONS_FETCHED_V2: {
      const { connections, page, total } = action.payload;
      return {
        ...state,
        activeLoading: false,
        activeLoadingMore: false,
        activeConnectionsV2: shownChats(state, connections),
        currentPageActive: page,
        activeTotalV2: total,
        failed: { ...state.failed, activeConnectionsV2: false },
      };
    }
    case Type.CONNECTIONS_V2_FAILED:
      return {
        ...state,
        activeLoading: false,
        activeLoadingMore: false,
        failed: { ...state.failed, activeConnectionsV2: true },
      };
    case Type.CONNECTIONS_FETCHED_ARCHIVED: {
      const { connections, page, total } = action.payload;
      return {
        ...state,
        archivedLoading: false,
        archivedLoadingMore: false,
        archivedConnections: sortConnections(v2ActiveConnection(connections, state.channels, [])),
        currentPageArchived: page,
        archivedTotal: total,
        failed: { ...state.failed, archivedConnections: false },
      };
    }
    case Type.CONNECTIONS_ARCHIVED_FETCH_FAILED:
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
