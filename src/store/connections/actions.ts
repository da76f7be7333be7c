import { APPOINTMENTS_FETCH } from '../appointments/actionTypes';
import { REGISTER_TOKEN_REFRESH_TASK } from '../auth/actionTypes';
import { asker, creator } from '../core/actions';
import { FETCH_ASSIGNED_CONTENT } from '../educational/actionTypes';
import { kelvoActionCreators } from '../kelvo/actions';
import { FETCH_WALLET } from '../payment/actionTypes';
import * as ProfileType from '../profile/actionTypes';
import * as Type from './actionTypes';

export const connectActionCreators = {
  ...kelvoActionCreators,
  fetchConnections: creator(Type.GET_CONNECTIONS),
  connect: creator(Type.CONNECT),
  disconnect: creator(Type.DISCONNECT),
  fetchProfile: asker(ProfileType.PROFILE_FETCH),
  fetchAllProviders: asker(ProfileType.PROFILE_GET_ALL_PROVIDERS),
  fetchWallet: asker(FETCH_WALLET),
  fetchAppointments: asker(APPOINTMENTS_FETCH),
  fetchContentAssignedToMe: asker(FETCH_ASSIGNED_CONTENT),
  registerTokenRefreshTask: creator(REGISTER_TOKEN_REFRESH_TASK),
  fetchEducationMarkers: asker(ProfileType.PROFILE_GET_MARKED_EDUCATION_CONTENT),
  updateProviderAccess: creator(ProfileType.PROFILE_UPDATE_PROVIDER_ACCESS),
  newChatGroupCreated: creator(Type.NEW_CHAT_GROUP_CREATED),
  refreshConnections: asker(Type.GET_CONNECTIONS_SILENT),
  archiveConnection: creator(Type.ARCHIVE_CONNECTION),
  restartChatbot: creator(Type.RESTART_CHATBOT),
  fetchChatbots: asker(Type.FETCH_CHATBOTS),
  fetchEligibleProviders: asker(Type.FETCH_LIST_APPOINTMENT_ELIGIBLE_PROVIDERS),
  loadMoreConnectionsV2: creator(Type.CONNECTIONS_LOAD_MORE),
};
