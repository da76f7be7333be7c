import { asker, creator } from '../core/actions';
import * as Type from './actionTypes';

export const authActionCreators = {
  loginWithMagic: creator(Type.USER_MAGIC_LOGIN),
  logout: asker(Type.USER_LOGOUT),
  clearErrors: creator(Type.CLEAR_ERRORS),
  resetAuth: creator(Type.USER_RESET_AUTH),
  updateNetworkStatus: creator(Type.NETWORK_STATUS_CHANGED),
  registerDeeplink: creator(Type.REGISTER_DEEPLINK),
  deRegisterDeeplink: creator(Type.DE_REGISTER_DEEPLINK),
  onUserOnboarded: creator(Type.USER_ONBOARDED),
};
