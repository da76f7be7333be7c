import type { AuthTokenInfo } from 'ov-mobile-shared/src/api/records';
import { isErrorReply, isNetworkFailure, isSignedOut } from 'ov-mobile-shared/src/api/reply';
import { statusOf } from 'ov-mobile-shared/src/services/HttpClient';
import { AuthService } from '../services/AuthService';
import { SOMETHING_WENT_WRONG } from '../services/ask';

/** Only after 'refused' is the link worth nothing; after 'not now' the back end is there, but wants to be asked later. */
export const LINK_PROBLEMS = {
  refused: 'This link doesn’t work any more.',
  'not now': SOMETHING_WENT_WRONG,
  'no answer': SOMETHING_WENT_WRONG,
};

export interface OpenedLink {
  session: AuthTokenInfo;
  /** Not stored yet. */
  newToken: string;
}

/** Timeout, too early, too many requests. */
const PASSING = [408, 425, 429];

/** Asks the back end for the session that a sign-in link's token opens. Nothing is stored. */
export async function tryLink(token: string): Promise<OpenedLink | keyof typeof LINK_PROBLEMS> {
  let newToken = token;
  try {
    const session = await AuthService.refreshAuthToken(`Bearer ${token}`, (renewed) => {
      newToken = renewed;
    });
    if (isNetworkFailure(session)) return 'no answer';
    if (isErrorReply(session)) return isSignedOut(session) ? 'refused' : 'not now';
    return { session, newToken };
  } catch (error) {
    console.warn(error);
    const status = statusOf(error);
    if (PASSING.includes(status)) return 'not now';
    // It can't even be read. A fault of the back end says nothing about the token.
    return status >= 400 && status < 500 ? 'refused' : 'no answer';
  }
}
