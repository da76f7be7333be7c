import type { FileRef } from '../api/records';
import type { FormFields, send as Native } from './transport';

export const send: typeof Native = async ({ url, method, headers, body, timeout }) => {
  const data = Array.isArray(body) ? await form(body) : body;
  try {
    const signal = AbortSignal.timeout(timeout);
    const response = await fetch(url, { method: method.toUpperCase(), headers, body: data, signal });
    const text = await response.text();
    return { status: response.status, text, header: (name) => response.headers.get(name) };
  } catch {
    return undefined;
  }
};

async function form(fields: FormFields) {
  const data = new FormData();
  for (const [name, value] of fields)
    if (typeof value === 'string') data.append(name, value);
    else data.append(name, await bytesOf(value), value.name);
  return data;
}

/** A file picked in a browser stands behind a "blob:" or "data:" address. */
async function bytesOf({ uri, type }: FileRef) {
  const file = await fetch(uri);
  return new Blob([await file.arrayBuffer()], { type });
}
