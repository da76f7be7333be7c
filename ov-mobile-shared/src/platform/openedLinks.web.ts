import type * as Native from './openedLinks';

/** The page's own address. Its credential leaves address bar and history at once, so that a reload brings it no more. */
export const takeLaunchLink: typeof Native.takeLaunchLink = async () => {
  const { href, pathname } = window.location;
  if (pathname === '/accessToken') window.history.replaceState(null, '', '/');
  return href;
};

/** In a browser every link opens a page of its own. */
export const onOpenedLink: typeof Native.onOpenedLink = () => ({ remove() {} });

export const forgetOpenedLinks: typeof Native.forgetOpenedLinks = async () => {};
