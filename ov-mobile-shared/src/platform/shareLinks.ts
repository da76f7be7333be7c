import { Share } from 'react-native';
import type { ShareRequest } from '../api/records';
import { settings } from '../constants/settings';
import { createSandboxLink } from './sandboxLink';

export interface ShareSheet {
  messageHeader: string;
  messageBody: string;
}

export interface ShareLink {
  url: string;
  /** Opens the share sheet. Done when it closes, whatever the member chose. */
  share(sheet: ShareSheet): Promise<void>;
}

/** The link service's own sheet would add the link once more, to a text that has it. */
const share: ShareLink['share'] = async ({ messageHeader, messageBody }) =>
  void (await Share.share({ title: messageHeader, message: messageBody }));

/** Makes a short link to something in the app. Fails where the link service does. */
export async function createShareLink(request: ShareRequest): Promise<ShareLink> {
  if (!settings) return { url: await createSandboxLink(request), share };
  const { identifier, options = {}, linkProperties, controlParams } = request;
  const { default: branch } = await import('react-native-branch');
  // A copy: the SDK writes into what it gets, and warns of entries without a value.
  const object = await branch.createBranchUniversalObject(identifier, JSON.parse(JSON.stringify(options)));
  const { url } = await object.generateShortUrl(linkProperties, controlParams);
  return { url, share };
}
