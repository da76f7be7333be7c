import type { Body } from 'ov-mobile-shared/src/api/contract';
import { ApiEndpoints } from 'ov-mobile-shared/src/api/endpoints';
import type { Id } from 'ov-mobile-shared/src/api/records';
import { clearPictures } from 'ov-mobile-shared/src/platform/mediaPicker';
import { forgetOpenedLinks } from 'ov-mobile-shared/src/platform/openedLinks';
import { clearWebPages } from 'ov-mobile-shared/src/platform/webPages';
import { AuthStore } from './AuthStore';
import { KeyValueStorage, storageSettled } from './KeyValueStorage';
import { request } from './request';

/** Signing in and out. */
export const AuthService = {
  loginViaMagicLink: (body: Body<'MAGIC_LOGIN'>) => request(ApiEndpoints.MAGIC_LOGIN, { body }),

  /**
   * The new token comes in the answer's header, which the client stores. Another than the stored one can be tried: then
   * `onNewToken` gets the new one.
   */
  refreshAuthToken: (authToken?: string, onNewToken?: (token: string) => void) =>
    request(ApiEndpoints.REFRESH_AUTH_TOKEN, { authToken, onNewToken }),

  /** Speaks of whoever held this token, or of nobody in particular. */
  suicidalCriteria: (authToken = '') => request(ApiEndpoints.SUICIDAL_CRITERIA, { authToken }),

  registerPlayerId: (playerId: Id) => request(ApiEndpoints.REGISTER_PLAYERID, { pathParams: { playerId } }),

  /** Sent after signing out, hence the token. */
  removePlayerId: (playerId: Id, authToken: string) =>
    request(ApiEndpoints.REMOVE_PLAYERID, { pathParams: { playerId }, authToken }),

  /**
   * Forgets the member on this device, what was still being written included. Whatever fails, all else is removed; tells
   * whether the token is gone.
   */
  async logout(): Promise<boolean> {
    const isSignedOut = await AuthStore.deleteAuthToken();
    // A link that still waits for an answer would sign in again at the next start.
    await Promise.allSettled([AuthStore.removeLinkToken(), AuthService.forgetMember(), forgetOpenedLinks()]);
    await storageSettled();
    return isSignedOut;
  },

  /** Removes what was kept for the member beside the state. */
  forgetMember: () => Promise.allSettled([KeyValueStorage.forgetMember(), clearPictures(), clearWebPages()]),

  getPatientOnBoardingGoals: () => request(ApiEndpoints.GET_PATIENT_ON_BOARDING_GOALS),

  getSendbirdSessionToken: () => request(ApiEndpoints.GET_SENDBIRD_TOKEN),
};
