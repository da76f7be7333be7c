import type { AuthTokenInfo, Id } from 'ov-mobile-shared/src/api/records';
import { isErrorReply, type Reply } from 'ov-mobile-shared/src/api/reply';
import { environmentConfig } from 'ov-mobile-shared/src/constants/environment';
import { bugReports } from 'ov-mobile-shared/src/platform/bugReports';
import { splashScreen } from 'ov-mobile-shared/src/platform/splashScreen';
import { send } from 'ov-mobile-shared/src/platform/transport';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { isNetworkFailure } from 'ov-mobile-shared/src/services/HttpClient';
import { DeepLinkService } from '../../links/DeepLinkService';
import { AuthService } from '../../services/AuthService';
import { AuthStore } from '../../services/AuthStore';
import { LOGGED_OUT, USER_ID } from '../../services/constants/session';
import { KeyValueStorage } from '../../services/KeyValueStorage';
import { NavigationService, type SwitchRoute } from '../../services/NavigationService';

const PATIENCE = 15_000;
const SPLASH_OVER_SIGN_IN = 2000;

interface Gate {
  /** A session was restored, or opened by a sign-in link. */
  onSignedIn: (session: AuthTokenInfo) => void;
  onUnreachable: () => void;
  /** The app has gone on, wherever to. */
  onOpened: () => void;
}

let latestRun = 0;

/**
 * Decides where the app goes: on with the member's session, to sign-in, or to the offline screen. A newer run ends the
 * older ones: they store nothing more, lead nowhere and show nothing.
 */
export async function runGate({ onSignedIn, onUnreachable, onOpened }: Gate) {
  const run = ++latestRun;
  const isEnded = () => run !== latestRun;

  await DeepLinkService.launchLinkRead();
  const answer = await send({ url: environmentConfig.webUrl, method: 'GET', headers: {}, timeout: PATIENCE });
  if (isEnded()) return;
  if (!answer) {
    splashScreen.hide(); // nothing can be told over it
    return onUnreachable();
  }

  const found = await findSession(isEnded);
  if (isEnded()) return;
  let destination: SwitchRoute = found === 'no answer' ? 'NoInternetIntro' : 'Auth';
  if (typeof found === 'object') {
    await AuthStore.setTokenExpiration(found.expiration).catch(console.warn);
    if (isEnded()) return;
    bugReports.setUserAttribute('userId', found.userId);
    destination = 'App'; // its first screen hides the splash screen
    onSignedIn(found);
  } else setTimeout(() => splashScreen.hide(), found === 'nobody' ? SPLASH_OVER_SIGN_IN : 0);

  if (!NavigationService.isShowing(destination)) NavigationService.navigateTo(destination);
  onOpened();
}

/**
 * An opened sign-in link comes first. Its token may be good for a single use: it is tried once, and only an answer of
 * the back end ends its waiting. Where it is refused, an earlier session goes on.
 */
async function findSession(isEnded: () => boolean): Promise<AuthTokenInfo | 'no answer' | 'refused' | 'nobody'> {
  const [linkToken, token] = await Promise.all([AuthStore.getLinkToken(), AuthStore.getAuthToken()]);
  if (linkToken) {
    const { session } = AuthStore;
    const reply = await refresh(`Bearer ${linkToken}`);
    if (!reply || isEnded()) return 'no answer';
    await AuthStore.removeLinkToken();
    if (!isErrorReply(reply)) {
      // As a rule the answer has brought a newer token, which is stored by now.
      if (session === AuthStore.session) await AuthStore.setAuthToken(linkToken);
      if (token) void releaseDevice(token, reply.userId).catch(console.warn);
      return reply;
    }
    AlertUtil.showErrorMessage(reply.errors[0]?.endUserMessage);
  }
  if (!token || token === LOGGED_OUT) return linkToken ? 'refused' : 'nobody';
  const reply = await refresh();
  if (!reply) return 'no answer';
  return isErrorReply(reply) ? 'refused' : reply;
}

/** Nothing where no answer or a server fault came back: neither says anything about the token. */
async function refresh(token?: string): Promise<Reply<AuthTokenInfo> | undefined> {
  try {
    const reply = await AuthService.refreshAuthToken(token);
    return isNetworkFailure(reply) ? undefined : reply;
  } catch (error) {
    console.warn(error);
  }
}

/** What is pushed to the member who was signed in with this token is not for another one's eyes. */
async function releaseDevice(token: string, newMember: Id) {
  const [playerId, member] = [await KeyValueStorage.get('playerId'), await KeyValueStorage.get(USER_ID)];
  if (playerId && member !== newMember) await AuthService.removePlayerId(playerId, token);
}
