import { forgetOpenedLinks, onOpenedLink, takeLaunchLink } from 'ov-mobile-shared/src/platform/openedLinks';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { tokenOf } from 'ov-mobile-shared/src/services/signInLink';
import { AuthStore } from '../services/AuthStore';
import { NavigationService } from '../services/NavigationService';
import { type BranchLinkParams, offerOf, type StoredLink } from './linkOffer';
import { shareLinks } from './shareLinks';
import { LINK_PROBLEMS, tryLink } from './tryLink';

let launchLinkRead: Promise<unknown> | undefined;
let lastUriServed = '';

/** Takes in opened links, and makes links to share. The only opened link that does anything is the sign-in link. */
export const DeepLinkService = {
  ...shareLinks,

  init() {
    onOpenedLink(DeepLinkService.handleUrl);
    launchLinkRead = takeLaunchLink()
      .then((link) => storeToken(link ?? ''))
      .catch(() => {});
  },

  /** Settles once the link that opened the app has been looked at. The start-up gate waits for it. */
  launchLinkRead: () => launchLinkRead,

  handleUrl({ url }: { url: string }) {
    void DeepLinkService.navigateToUrl(url);
  },

  async navigateToUrl(url: string) {
    const token = await storeToken(url);
    if (!token) return;
    // Whoever is signed in may be in the middle of something: only a link that works ends it.
    if (!NavigationService.isShowing('App') || (await isAccepted(token))) NavigationService.navigateTo('AuthLoading');
  },

  /** What the share-link service tells of an opened link. */
  async handleBranchLink({ error, params, uri }: { error?: unknown; params?: BranchLinkParams; uri?: string }) {
    const plainLink = params?.['+non_branch_link'];
    if (plainLink?.includes('magiclink')) {
      if (plainLink === lastUriServed) return;
      lastUriServed = plainLink;
      return DeepLinkService.navigateToUrl(plainLink);
    }
    if (uri?.includes('magiclink')) return DeepLinkService.navigateToUrl(uri);
    if (error) return console.log('Error from branch: ', error);
    if (params?.['+clicked_branch_link'] !== true) return console.log('No Link was opened');
    await DeepLinkService.persistParams(offerOf(params));
    NavigationService.navigateTo('AuthLoading');
  },

  /** Keeps what an opened share link offers until a home tab shows it. */
  async persistParams(offer: StoredLink | undefined) {
    if (!offer) return;
    const { navigateTo, ...rest } = offer;
    const filled = Object.fromEntries(Object.entries(rest).filter(([, value]) => value));
    await AuthStore.storeBranchParams({ ...filled, navigateTo });
  },
};

/** Keeps the token of a sign-in link for the start-up gate. */
async function storeToken(url: string): Promise<string | undefined> {
  const token = tokenOf(url);
  if (token) await AuthStore.storeLinkToken(token);
  return token;
}

/** Leaves the renewed token to the gate. Says so where the link doesn't work: it can be tapped again. */
async function isAccepted(token: string): Promise<boolean> {
  const found = await tryLink(token);
  if ((await AuthStore.getLinkToken()) !== token) return false; // a newer link counts
  if (typeof found === 'object') {
    await AuthStore.storeLinkToken(found.newToken);
    return true;
  }
  AlertUtil.showErrorMessage(LINK_PROBLEMS[found]);
  if (found === 'refused') await AuthStore.removeLinkToken();
  await forgetOpenedLinks();
  return false;
}
