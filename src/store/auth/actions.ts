import { asker, creator } from '../core/actions';
import {
  CLEAR_ERRORS,
  DE_REGISTER_DEEPLINK,
  NETWORK_STATUS_CHANGED,
  REGISTER_DEEPLINK,
  USER_LOGOUT,
  USER_MAGIC_LOGIN,
  USER_ONBOARDED,
  USER_RESET_AUTH,
} from './actionTypes';

export const authActionCreators = {
  loginWithMagic: creator(USER_MAGIC_LOGIN),
  logout: asker(USER_LOGOUT),
  clearErrors: creator(CLEAR_ERRORS),
  resetAuth: creator(USER_RESET_AUTH),
  updateNetworkStatus: creator(NETWORK_STATUS_CHANGED),
  registerDeeplink: creator(REGISTER_DEEPLINK),
  deRegisterDeeplink: creator(DE_REGISTER_DEEPLINK),
  onUserOnboarded: creator(USER_ONBOARDED),
};
