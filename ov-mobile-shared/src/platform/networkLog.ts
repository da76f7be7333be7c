const HIDDEN = 'AccessTokenHidden';

/** A request and its answer, as the bug reporter keeps them. */
export interface NetworkEntry {
  requestHeaders: Record<string, string>;
  responseHeaders: Record<string, string>;
  requestBody: string;
  responseBody: string | null;
}

/** Masks all tokens: in headers, and at any depth of JSON bodies. */
export function hideCredentials<Entry extends NetworkEntry>(entry: Entry): Entry {
  return {
    ...entry,
    requestHeaders: inHeaders(entry.requestHeaders),
    responseHeaders: inHeaders(entry.responseHeaders),
    requestBody: inBody(entry.requestBody),
    responseBody: inBody(entry.responseBody),
  };
}

const mask = (name: string, value: unknown) => (value && /token$|^authorization$/i.test(name) ? HIDDEN : value);

const inHeaders = (headers: Record<string, string> = {}) =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, String(mask(name, value))]));

function inBody<Body extends string | null>(body: Body): Body | string {
  try {
    const content: unknown = JSON.parse(body ?? '', mask);
    // The SDK packs the text of an answer into JSON once more.
    return JSON.stringify(typeof content === 'string' ? inBody(content) : content);
  } catch {
    return body;
  }
}
