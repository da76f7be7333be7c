/*
 * Reads a form from the raw request as it streams in, so nothing may have consumed the request
 * before. Text fields gather in body, one file in memory, and the promise settles when the parser
 * closes or either stream fails.
 */
import type { IncomingMessage } from 'node:http';
import busboy from 'busboy';
import { refuse } from './refusal.ts';
import type { StoredFile } from './world.ts';

const LARGEST = 50 * 1024 * 1024;

export interface Form {
  body: Record<string, unknown>;
  file: StoredFile | undefined;
}

/** A field may be given twice, as text and as file. Texts that hold a record come as that record. */
export function readForm(request: IncomingMessage): Promise<Form> {
  return new Promise((resolve, reject) => {
    const form: Form = { body: {}, file: undefined };
    // busboy throws at once on headers it cannot use; inside the promise that becomes a rejection
    // too, and so the refusal below.
    const reader = busboy({ headers: request.headers, limits: { fileSize: LARGEST, files: 1 } });
    reader.on('field', (name, text) => {
      form.body[name] = text.startsWith('{') ? parse(text) : text;
    });
    reader.on('file', (_, stream, { filename, mimeType }) => {
      const parts: Buffer[] = [];
      stream.on('data', (part: Buffer) => parts.push(part));
      stream.on('end', () => {
        form.file = { name: filename ?? 'file', type: mimeType, bytes: Buffer.concat(parts) };
      });
    });
    reader.on('close', () => resolve(form));
    reader.on('error', reject);
    request.on('error', reject);
    request.on('aborted', () => reject(new Error('aborted')));
    request.pipe(reader);
  }).catch(() => refuse('The form could not be read.')) as Promise<Form>;
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // Text such as {hello only looks like a record and stays as it came.
    return text;
  }
}
