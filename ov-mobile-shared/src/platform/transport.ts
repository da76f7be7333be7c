import type { FileRef } from '../api/records';

/** A form's fields in order; a name may come more than once. */
export type FormFields = [name: string, value: string | FileRef][];

export interface OutgoingRequest {
  url: string;
  method: string;
  headers: Record<string, string>;
  body?: string | FormFields;
  /** Milliseconds until the answer must be complete. */
  timeout: number;
}

export interface Answer {
  status: number;
  text: string;
  header: (name: string) => string | null;
}

/**
 * Completes without an answer when the server can't be reached or is too slow.
 *
 * XMLHttpRequest, not fetch: Expo's fetch refuses files that are named by their address, and the bug reporter's network
 * log knows only of these requests.
 */
export function send({ url, method, headers, body, timeout }: OutgoingRequest): Promise<Answer | undefined> {
  return new Promise((resolve) => {
    const request = new XMLHttpRequest();
    request.open(method.toUpperCase(), url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.timeout = timeout;
    request.onload = () =>
      resolve({
        status: request.status,
        text: request.responseText,
        header: (name) => request.getResponseHeader(name),
      });
    request.onerror = () => resolve(undefined);
    request.ontimeout = () => resolve(undefined);
    request.send(Array.isArray(body) ? form(body) : body);
  });
}

function form(fields: FormFields) {
  const data = new FormData();
  // React Native reads a file from its address while it sends it; the browser's types know only texts and blobs.
  for (const [name, value] of fields) data.append(name, value as string);
  return data;
}
