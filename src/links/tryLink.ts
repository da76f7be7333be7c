import type { AuthTokenInfo } from 'ov-mobile-shared/src/api/records';
import { isErrorReply, isNetworkFailure } from 'ov-mobile-shared/src/api/reply';
import { statusOf } from 'ov-mobile-shared/src/services/HttpClient';
import { AuthService } from '../services/AuthService';
import { SOMETHING_WENT_WRONG } from '../services/ask';

export const LINK_PROBLEMS = {
  refused: 'This link doesn’t work any more.',
  'no answer': SOMETHING_WENT_WRONG,
};

/** Asks the back end for the session that a sign-in link's token opens. Nothing is stored. */
export async function tryLink(
  token: string,
): Promise<{ session: AuthTokenInfo; newToken: string } | keyof typeof LINK_PROBLEMS> {
  let newToken = token;
  try {
    const session = await AuthService.refreshAuthToken(`Bearer ${token}`, (renewed) => {
      newToken = renewed;
    });
    if (isNetworkFailure(session)) return 'no answer';
    return isErrorReply(session) ? 'refused' : { session, newToken };
  } catch (error) {
    console.warn(error);
    const status = statusOf(error);
    // Any other fault says nothing about the token.
    return status >= 400 && status < 500 ? 'refused' : 'no answer';
  }
}
