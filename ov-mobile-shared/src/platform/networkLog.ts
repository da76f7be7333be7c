const HIDDEN = 'AccessTokenHidden';

/** A request and its answer, as the bug reporter keeps them. */
export interface NetworkEntry {
  url: string;
  requestHeaders: Record<string, string>;
  responseHeaders: Record<string, string>;
  requestBody: string;
  responseBody: string | null;
}

/** Leaves what helps to find a fault. Bodies and queries hold what members tell us, headers their tokens. */
export const withoutContents = <Entry extends NetworkEntry>(entry: Entry): Entry => ({
  ...entry,
  url: entry.url.replace(/[?#].*/, ''),
  requestHeaders: withoutTokens(entry.requestHeaders),
  responseHeaders: withoutTokens(entry.responseHeaders),
  requestBody: '',
  responseBody: '',
});

const withoutTokens = (headers: Record<string, string> = {}) =>
  Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [name, /token$|^authorization$/i.test(name) ? HIDDEN : value]),
  );
