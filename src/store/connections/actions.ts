import { APPOINTMENTS_FETCH } from '../appointments/actionTypes';
import { REGISTER_TOKEN_REFRESH_TASK } from '../auth/actionTypes';
import { asker, creator } from '../core/actions';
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
  fetchProfile: asker(PROFILE_FETCH),
  fetchAllProviders: asker(PROFILE_GET_ALL_PROVIDERS),
  fetchWallet: asker(FETCH_WALLET),
  fetchAppointments: asker(APPOINTMENTS_FETCH),
  fetchContentAssignedToMe: asker(FETCH_ASSIGNED_CONTENT),
  registerTokenRefreshTask: creator(REGISTER_TOKEN_REFRESH_TASK),
  fetchEducationMarkers: asker(PROFILE_GET_MARKED_EDUCATION_CONTENT),
  updateProviderAccess: creator(PROFILE_UPDATE_PROVIDER_ACCESS),
  newChatGroupCreated: creator(NEW_CHAT_GROUP_CREATED),
  refreshConnections: asker(GET_CONNECTIONS_SILENT),
  archiveConnection: creator(ARCHIVE_CONNECTION),
  restartChatbot: creator(RESTART_CHATBOT),
  fetchChatbots: asker(FETCH_CHATBOTS),
  fetchEligibleProviders: asker(FETCH_LIST_APPOINTMENT_ELIGIBLE_PROVIDERS),
  loadMoreConnectionsV2: creator(CONNECTIONS_LOAD_MORE),
};
