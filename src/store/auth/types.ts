import type { AuthTokenInfo, Id, MagicLoginRequest } from 'ov-mobile-shared/src/api/records';
import type { Asking } from '../core/outcome';
import type * as Type from './actionTypes';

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
  [Type.USER_MAGIC_LOGIN]: Asking & { payload: { request: MagicLoginRequest } };
  [Type.MAGIC_LOGIN_EMAIL_SENT]: object;
  [Type.USER_LOGIN_FAILED]: { errorMsg: string };
  [Type.USER_LOGGED_IN_SUCCESSFUL]: { data: AuthTokenInfo };
  [Type.USER_ONBOARDED]: { payload: { userId: Id; nickName: string } };
  [Type.USER_LOGOUT]: Pick<Asking, 'onEnd'>;
  [Type.USER_RESET_AUTH]: object;
  [Type.CLEAR_ERRORS]: object;
  [Type.NETWORK_STATUS_CHANGED]: { payload: { isConnected: boolean } };
  [Type.SOCKET_CONNECTED]: object;
  [Type.SOCKET_DISCONNECTED]: object;
  [Type.REGISTER_TOKEN_REFRESH_TASK]: object;
  [Type.REGISTER_DEEPLINK]: { payload: DeepLink };
  [Type.DE_REGISTER_DEEPLINK]: object;
}
