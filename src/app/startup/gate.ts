import type { AuthTokenInfo } from 'ov-mobile-shared/src/api/records';
import { isErrorReply, isNetworkFailure } from 'ov-mobile-shared/src/api/reply';
import { environmentConfig } from 'ov-mobile-shared/src/constants/environment';
import { bugReports } from 'ov-mobile-shared/src/platform/bugReports';
import { clearPictures } from 'ov-mobile-shared/src/platform/mediaPicker';
import { splashScreen } from 'ov-mobile-shared/src/platform/splashScreen';
import { send } from 'ov-mobile-shared/src/platform/transport';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { decodeNickname } from 'ov-mobile-shared/src/services/nicknames';
import { DeepLinkService } from '../../links/DeepLinkService';
import { LINK_PROBLEMS, tryLink } from '../../links/tryLink';
import { AuthService } from '../../services/AuthService';
import { AuthStore } from '../../services/AuthStore';
import { LOGGED_OUT, USER_ID } from '../../services/constants/session';
import { KeyValueStorage } from '../../services/KeyValueStorage';
import { NavigationService, type SwitchRoute } from '../../services/NavigationService';
import { Screens } from '../../services/Screens';

const PATIENCE = 15_000;
const SPLASH_OVER_SIGN_IN = 2000;

interface Gate {
  /** A session was restored, or opened by a sign-in link. */
  onSignedIn: (session: AuthTokenInfo) => void;
  onUnreachable: () => void;
  /** The account is gone, and the app was closed before it heard of that. */
  onDeleted: () => void;
  /** The app has gone on, wherever to. */
  onOpened: () => void;
}

interface Found {
  session: AuthTokenInfo;
  /** Of an opened link: not stored yet. */
  newToken?: string;
  /** Another member was signed in before. */
  isOther?: boolean;
}

let latestRun = 0;

const askService = () => send({ url: environmentConfig.webUrl, method: 'GET', headers: {}, timeout: PATIENCE });
let early: ReturnType<typeof askService> | undefined;

/** Asks the first gate's question ahead of it: the answer travels while the app loads. */
export const askAhead = () => {
  early = askService();
};

/**
 * Decides where the app goes: on with the member's session, to sign-in, or to the offline screen. A newer run ends the
 * older ones: they store nothing more, lead nowhere and show nothing.
 */
export async function runGate({ onSignedIn, onUnreachable, onOpened, onDeleted }: Gate) {
  const run = ++latestRun;
  const isEnded = () => run !== latestRun;

  await DeepLinkService.launchLinkRead();
  const service = early ?? askService();
  early = undefined;
  const search = findSession(service, isEnded);
  if (!(await service)) {
    if (isEnded()) return;
    splashScreen.hide(); // nothing can be told over it
    return onUnreachable();
  }

  const found = await search;
  const isDeleted = found === 'refused' && (await AuthStore.hasNotedDeletion());
  if (isEnded()) return;
  if (isDeleted) onDeleted();
  let destination: SwitchRoute = found === 'no answer' ? 'NoInternetIntro' : 'Auth';
  if (typeof found === 'object') {
    const { session, newToken, isOther } = found;
    bugReports.setUserAttribute('userId', session.userId);
    destination = 'App'; // its first screen hides the splash screen
    const stored: Promise<unknown>[] = [
      AuthStore.setTokenExpiration(session.expiration),
      KeyValueStorage.set(USER_ID, session.userId),
      AuthStore.forgetDeletion(), // the account is there
    ];
    const kept = newToken ? AuthStore.setAuthToken(newToken) : true;
    if (newToken) stored.push(AuthStore.removeLinkToken());
    onSignedIn(session); // in the same step: nothing that is still sent for a former member may carry the new token
    await Promise.allSettled(stored);
    if (!(await kept)) {
      destination = 'Auth'; // without a token nothing opens
      splashScreen.hide();
    }
    if (isEnded()) return;
    if (isOther && destination === 'App') {
      const name = decodeNickname(session.nickName);
      AlertUtil.showSuccessMessage(`Signed in as ${name}`, { name });
    }
  } else setTimeout(() => splashScreen.hide(), found === 'nobody' ? SPLASH_OVER_SIGN_IN : 0);

  if (found === 'refused link') NavigationService.navigateTo(Screens.MAGIC_LINK_SCREEN, { isLinkRefused: true });
  else if (!NavigationService.isShowing(destination)) NavigationService.navigateTo(destination);
  onOpened();
}

/**
 * An opened sign-in link comes first. Its token may be good for a single use: it is tried once, when the service has
 * answered, and only an answer to it ends its waiting. Where it does not open a session, an earlier one goes on.
 */
async function findSession(
  service: Promise<unknown>,
  isEnded: () => boolean,
): Promise<Found | 'no answer' | 'refused' | 'refused link' | 'nobody'> {
  const [linkToken, token] = await Promise.all([AuthStore.getLinkToken(), AuthStore.getAuthToken()]);
  const isSignedIn = !!token && token !== LOGGED_OUT;
  let problem: string | undefined;
  if (linkToken) {
    if (!(await service)) return 'no answer';
    const found = await tryLink(linkToken);
    if (isEnded()) {
      // The newer run may be about to try the same link, whose own token may be used up by now.
      if (typeof found === 'object' && (await AuthStore.getLinkToken()) === linkToken)
        await AuthStore.storeLinkToken(found.newToken);
      return 'no answer';
    }
    if (typeof found === 'object') {
      const isOther = isSignedIn && (await KeyValueStorage.get(USER_ID)) !== found.session.userId;
      if (isOther) {
        await AuthStore.oweRemoval(token);
        await Promise.allSettled([KeyValueStorage.forgetMember(), clearPictures()]);
      }
      return { ...found, isOther };
    }
    if (found === 'refused') await AuthStore.removeLinkToken();
    if (!isSignedIn) return found === 'refused' ? 'refused link' : found;
    problem = LINK_PROBLEMS[found];
  }
  if (!isSignedIn) return 'nobody';
  let reply = await refresh();
  // Only "UNAUTHORIZED" speaks of the token: any other refusal may pass.
  if (isErrorReply(reply) && reply.errors[0]?.errorCode !== 'UNAUTHORIZED') reply = await refresh();
  if (!reply) return 'no answer';
  if (isErrorReply(reply)) return 'refused';
  if (problem) AlertUtil.showErrorMessage(problem);
  return { session: reply };
}

/** Nothing where no answer or a server fault came back: neither says anything about the token. */
async function refresh() {
  try {
    const reply = await AuthService.refreshAuthToken();
    return isNetworkFailure(reply) ? undefined : reply;
  } catch (error) {
    console.warn(error);
  }
}
