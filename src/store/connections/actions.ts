import { APPOINTMENTS_FETCH } from '../appointments/actionTypes';
import { REGISTER_TOKEN_REFRESH_TASK } from '../auth/actionTypes';
import { creator } from '../core/actions';
import { FETCH_ASSIGNED_CONTENT } from '../educational/actionTypes';
import { kelvoActionCreators } from '../kelvo/actions';
import { FETCH_WALLET } from '../payment/actionTypes';
import {
  PROFILE_FETCH,
  PROFILE_GET_ALL_PROVIDERS,
  PROFILE_GET_MARKED_EDUCATION_CONTENT,
  PROFILE_UPDATE_PROVIDER_ACCESS,
} from '../profile/actionTypes';
import {
  ARCHIVE_CONNECTION,
  CONNECT,
  CONNECTIONS_LOAD_MORE,
  DISCONNECT,
  FETCH_ALL_GROUPS,
  FETCH_CHATBOTS,
  FETCH_LIST_APPOINTMENT_ELIGIBLE_PROVIDERS,
  GET_CONNECTIONS,
  GET_CONNECTIONS_SILENT,
  NEW_CHAT_GROUP_CREATED,
  RESTART_CHATBOT,
} from './actionTypes';

export const connectActionCreators = {
  ...kelvoActionCreators,
  fetchConnections: creator(GET_CONNECTIONS),
  connect: creator(CONNECT),
  disconnect: creator(DISCONNECT),
  fetchProfile: creator(PROFILE_FETCH),
  fetchAllProviders: creator(PROFILE_GET_ALL_PROVIDERS),
  fetchWallet: creator(FETCH_WALLET),
  fetchAppointments: creator(APPOINTMENTS_FETCH),
  fetchContentAssignedToMe: creator(FETCH_ASSIGNED_CONTENT),
  registerTokenRefreshTask: creator(REGISTER_TOKEN_REFRESH_TASK),
  fetchEducationMarkers: creator(PROFILE_GET_MARKED_EDUCATION_CONTENT),
  updateProviderAccess: creator(PROFILE_UPDATE_PROVIDER_ACCESS),
  newChatGroupCreated: creator(NEW_CHAT_GROUP_CREATED),
  refreshConnections: creator(GET_CONNECTIONS_SILENT),
  archiveConnection: creator(ARCHIVE_CONNECTION),
  restartChatbot: creator(RESTART_CHATBOT),
  fetchChatbots: creator(FETCH_CHATBOTS),
  fetchEligibleProviders: creator(FETCH_LIST_APPOINTMENT_ELIGIBLE_PROVIDERS),
  fetchAllGroups: creator(FETCH_ALL_GROUPS),
  loadMoreConnectionsV2: creator(CONNECTIONS_LOAD_MORE),
};
