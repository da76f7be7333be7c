import type { AuthTokenInfo, Id, MagicLoginRequest } from 'ov-mobile-shared/src/api/records';
import type { Asking } from '../core/outcome';
import type {
  CLEAR_ERRORS,
  DE_REGISTER_DEEPLINK,
  MAGIC_LOGIN_EMAIL_SENT,
  NETWORK_STATUS_CHANGED,
  REGISTER_DEEPLINK,
  REGISTER_TOKEN_REFRESH_TASK,
  SOCKET_CONNECTED,
  SOCKET_DISCONNECTED,
  USER_LOGGED_IN_SUCCESSFUL,
  USER_LOGIN_FAILED,
  USER_LOGOUT,
  USER_MAGIC_LOGIN,
  USER_ONBOARDED,
  USER_RESET_AUTH,
} from './actionTypes';

/** The signed-in member. */
export interface Member {
  userId: Id;
  nickname: string;
}

/** What a link carried that was opened before there was a member to follow it. */
export interface DeepLink {
  contentSlug?: string;
  name?: string;
  formUrl?: string;
  appointment?: string;
}

export interface AuthState extends DeepLink {
  isAuthenticated: boolean;
  codeVerified: boolean;
  /** A sign-in link is being asked for. */
  isLoading: boolean;
  data: { isOnboarded?: boolean } | [] | null;
  networkConnected: boolean;
  socketConnected: boolean;
  otpSuccessful: boolean;
  error: boolean | null;
  errorMsg: string | null;
  meta: Member | null;
  /** Whose data the whole state holds. */
  dataOwner: Id | null;
  deepLink?: boolean;
}

export interface AuthActions {
  [USER_MAGIC_LOGIN]: Asking & { payload: { request: MagicLoginRequest } };
  [MAGIC_LOGIN_EMAIL_SENT]: object;
  [USER_LOGIN_FAILED]: { errorMsg: string };
  [USER_LOGGED_IN_SUCCESSFUL]: { data: AuthTokenInfo };
  [USER_ONBOARDED]: { payload: { userId: Id; nickName: string } };
  [USER_LOGOUT]: Pick<Asking, 'onEnd'>;
  [USER_RESET_AUTH]: object;
  [CLEAR_ERRORS]: object;
  [NETWORK_STATUS_CHANGED]: { payload: { isConnected: boolean } };
  [SOCKET_CONNECTED]: object;
  [SOCKET_DISCONNECTED]: object;
  [REGISTER_TOKEN_REFRESH_TASK]: object;
  [REGISTER_DEEPLINK]: { payload: DeepLink };
  [DE_REGISTER_DEEPLINK]: object;
}
