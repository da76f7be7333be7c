import { environmentConfig } from '../constants/environment';

const APP_SCHEME = 'orvanta';
/** Servers refuse headers that are much longer. */
const LONGEST = 4000;

/**
 * The token of a sign-in link: `orvanta://magiclink/<token>`, or `https://<member web host>/accessToken?<token>`. Any
 * other link has none.
 */
export function tokenOf(link: string, hosts = environmentConfig.signInLinkHosts): string | undefined {
  const [, scheme, rest = ''] = /^(?:([a-z][a-z0-9+.-]*):\/\/)?(.*)$/is.exec(link) ?? [];
  const host = rest.split(/[/?#:]/, 1)[0]?.toLowerCase() ?? '';
  const isOurs = scheme === undefined || scheme.toLowerCase() === APP_SCHEME;
  let token: string | undefined;
  if (hosts.includes(host)) token = rest.split('accessToken?')[1];
  else if (isOurs && rest.startsWith('magiclink/')) token = rest.slice('magiclink/'.length);
  return token && token.length <= LONGEST && !/\s|%20/.test(token) ? token : undefined;
}
