import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import type { ConnectionsState } from './types';

const DEFAULT: ConnectionsState = {
  isLoading: false,
  activeConnections: [],
  pastConnections: [],
  requestedConnections: [],
  pendingConnections: [],
  error: null,
  connectionsFetchedFor: null,
  errorMsg: null,
  chatbotsLoading: false,
  chatbotList: [],
  channels: [],
  activeConnectionsV2: [],
  currentPageActive: 0,
  activeLoading: false,
  activeLoadingMore: false,
  activeTotalV2: 0,
  archivedConnections: [],
  archivedLoading: false,
  archivedLoadingMore: false,
  archivedTotal: 0,
  currentPageArchived: 0,
  allGroups: [],
  onlineUsers: [],
  failed: {},
};

export function connections(state = DEFAULT, action: AppAction): ConnectionsState {
  switch (action.type) {
    case STATE_RESTORED:
      return restored(state, action.payload.connections, [
        'isLoading',
        'error',
        'errorMsg',
        'chatbotsLoading',
        'activeLoading',
        'activeLoadingMore',
        'archivedLoading',
        'archivedLoadingMore',
        'onlineUsers',
        'failed',
      ]);
    default:
      return state;
  }
}
