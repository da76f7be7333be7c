import type { AuthTokenInfo } from 'ov-mobile-shared/src/api/records';
import { isErrorReply, isNetworkFailure, isSignedOut } from 'ov-mobile-shared/src/api/reply';
import { environmentConfig } from 'ov-mobile-shared/src/constants/environment';
import { bugReports } from 'ov-mobile-shared/src/platform/bugReports';
import { splashScreen } from 'ov-mobile-shared/src/platform/splashScreen';
import { send } from 'ov-mobile-shared/src/platform/transport';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { decodeNickname } from 'ov-mobile-shared/src/services/nicknames';
import { DeepLinkService } from '../../links/DeepLinkService';
import { LINK_PROBLEMS, tryLink } from '../../links/tryLink';
import { AuthService } from '../../services/AuthService';
import { AuthStore } from '../../services/AuthStore';
import { ACCOUNT_DELETED, LOGGED_OUT, USER_ID } from '../../services/constants/session';
import { KeyValueStorage } from '../../services/KeyValueStorage';
import { NavigationService, type SwitchRoute } from '../../services/NavigationService';
import { owedRemovals } from '../../services/owedRemovals';
import { Screens } from '../../services/Screens';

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

const askService = () => send({ url: environmentConfig.webUrl, method: 'GET', headers: {}, timeout: PATIENCE });
let early: ReturnType<typeof askService> | undefined;

/** Asks the first gate's question ahead of it: the answer travels while the app loads. */
export const askAhead = () => {
  early = askService();
};

/**
 * Decides where the app goes: on with the member's session, to sign-in, or to the offline screen. A newer run ends the
 * older ones: they store nothing more, lead nowhere and show nothing.
 *
 * An opened sign-in link comes first. Where it does not open a session, an earlier one goes on.
 */
export async function runGate({ onSignedIn, onUnreachable, onOpened }: Gate) {
  const run = ++latestRun;
  const isEnded = () => run !== latestRun;

  await DeepLinkService.launchLinkRead();
  const service = early ?? askService();
  early = undefined;
  const [linkToken, stored] = await Promise.all([AuthStore.getLinkToken(), AuthStore.getAuthToken()]);
  const token = stored === LOGGED_OUT ? undefined : stored;
  const restoring = linkToken ? undefined : restoreSession(token);
  if (!(await service)) {
    if (isEnded()) return;
    splashScreen.hide(); // nothing can be told over it
    return onUnreachable();
  }

  const link = linkToken ? await openLink(linkToken, isEnded) : undefined;
  if (isEnded()) return;
  const isOpened = typeof link === 'object';
  const found = isOpened || (link && !token) ? link : await (restoring ?? restoreSession(token));
  const isOther = isOpened && !!token && (await KeyValueStorage.get(USER_ID)) !== link.session.userId;
  if (isOther) {
    await owedRemovals.add(token).catch(console.warn);
    await AuthService.forgetMember();
  }
  // The account is gone, and the app was closed before it heard of that.
  const isDeleted = found === 'ended' && (await AuthStore.hasNotedDeletion());
  if (isEnded()) return;
  if (isDeleted) AlertUtil.showSuccessMessage(ACCOUNT_DELETED);

  let destination: SwitchRoute = found === 'no answer' ? 'NoInternetIntro' : isDeleted ? 'SigningOut' : 'Auth';
  if (typeof found === 'object') {
    const isIn = await enter(found.session, isOpened ? link.newToken : undefined, onSignedIn);
    // The app's first screen hides the splash screen.
    if (isIn) destination = 'App';
    else splashScreen.hide();
    if (isEnded()) return;
    if (isIn && isOther) {
      const name = decodeNickname(found.session.nickName) || 'another member';
      AlertUtil.showSuccessMessage(`Signed in as ${name}`, { name });
    }
  } else setTimeout(() => splashScreen.hide(), found === 'nobody' ? SPLASH_OVER_SIGN_IN : 0);

  if (link && !isOpened && (destination === 'App' || found === 'not now'))
    AlertUtil.showErrorMessage(LINK_PROBLEMS[link]);
  if (link === 'refused' && !token) NavigationService.navigateTo(Screens.MAGIC_LINK_SCREEN, { isLinkRefused: true });
  else if (!NavigationService.isShowing(destination)) NavigationService.navigateTo(destination);
  onOpened();
}

/** Tells whether the member is in: without a token nothing opens. */
async function enter(session: AuthTokenInfo, newToken: string | undefined, onSignedIn: Gate['onSignedIn']) {
  bugReports.setUserAttribute('userId', session.userId);
  const writing: Promise<unknown>[] = [
    AuthStore.setTokenExpiration(session.expiration),
    KeyValueStorage.set(USER_ID, session.userId),
    AuthStore.forgetDeletion(), // the account is there
  ];
  const kept = newToken ? AuthStore.setAuthToken(newToken) : true;
  if (newToken) writing.push(AuthStore.removeLinkToken());
  onSignedIn(session); // in the same step: nothing that is still sent for a former member may carry the new token
  await Promise.allSettled(writing);
  return kept;
}

/** Its token may be good for a single use: it is tried once, and only an answer to it ends its waiting. */
async function openLink(token: string, isEnded: () => boolean) {
  const found = await tryLink(token);
  // The newer run may be about to try the same link, whose own token may be used up by now.
  if (isEnded() && typeof found === 'object' && (await AuthStore.getLinkToken()) === token)
    await AuthStore.storeLinkToken(found.newToken);
  if (!isEnded() && found === 'refused') await AuthStore.removeLinkToken();
  return found;
}

async function restoreSession(token: string | undefined) {
  if (!token) return 'nobody';
  let reply = await refresh();
  // Any other refusal may pass.
  if (isErrorReply(reply) && !isSignedOut(reply)) reply = await refresh();
  if (!reply) return 'no answer';
  if (isSignedOut(reply)) return 'ended';
  return isErrorReply(reply) ? 'refused' : { session: reply };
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
