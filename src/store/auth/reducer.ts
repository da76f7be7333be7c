import { decodeNickname } from 'ov-mobile-shared/src/services/nicknames';
import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import { PROFILE_UPDATED } from '../profile/actionTypes';
import * as Type from './actionTypes';
import type { AuthState } from './types';

const DEFAULT: AuthState = {
  isAuthenticated: false,
  codeVerified: false,
  isLoading: false,
  data: [],
  networkConnected: true,
  socketConnected: true,
  otpSuccessful: false,
  error: null,
  errorMsg: null,
  meta: null,
  dataOwner: null,
};

export function auth(state = DEFAULT, action: AppAction): AuthState {
  switch (action.type) {
    case STATE_RESTORED:
      return restored(state, action.payload.auth, [
        'isLoading',
        'networkConnected',
        'socketConnected',
        'error',
        'errorMsg',
      ]);
    case Type.USER_MAGIC_LOGIN:
      return { ...state, isLoading: true };
    case Type.MAGIC_LOGIN_EMAIL_SENT:
      return { ...state, isLoading: false };
    case Type.USER_LOGIN_FAILED:
      return {
        ...state,
        isAuthenticated: false,
        isLoading: false,
        data: null,
        error: true,
        errorMsg: action.errorMsg,
      };
    case Type.USER_LOGGED_IN_SUCCESSFUL: {
      const { userId, nickName } = action.data;
      return {
        ...state,
        isAuthenticated: true,
        isLoading: false,
        error: false,
        errorMsg: null,
        meta: { userId, nickname: decodeNickname(nickName) },
        dataOwner: userId,
      };
    }
    case Type.USER_ONBOARDED:
      return { ...state, meta: { userId: action.payload.userId, nickname: action.payload.nickName } };
    case Type.USER_RESET_AUTH:
      return { ...DEFAULT, dataOwner: state.dataOwner };
    case Type.CLEAR_ERRORS:
      return { ...state, error: false, errorMsg: null };
    case Type.NETWORK_STATUS_CHANGED:
      return { ...state, networkConnected: action.payload.isConnected };
    case Type.SOCKET_CONNECTED:
      return { ...state, socketConnected: true };
    case Type.SOCKET_DISCONNECTED:
      return { ...state, socketConnected: false };
    case Type.REGISTER_DEEPLINK: {
      const { contentSlug, name, formUrl, appointment } = action.payload;
      return { ...state, deepLink: true, contentSlug, name, formUrl, appointment };
    }
    case Type.DE_REGISTER_DEEPLINK:
      return { ...state, deepLink: false, contentSlug: '', name: '', formUrl: '', appointment: '' };
    case PROFILE_UPDATED:
      return action.payload.fullName && state.meta
        ? { ...state, meta: { ...state.meta, nickname: action.payload.fullName } }
        : state;
    default:
      return state;
  }
}
