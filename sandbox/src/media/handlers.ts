/*
 * Takes uploaded files into a world's store and signs the media addresses inside messages. Both
 * kinds of upload pass the same check before anything is kept and make room only afterwards, so
 * the new file already counts towards the total.
 */
import type { Handlers } from '../core/handlers.ts';
import { check, refuse } from '../core/refusal.ts';
import type { StoredFile, World } from '../core/world.ts';
import { signAddress } from './files.ts';

const LARGEST = 25 * 1024 * 1024;
/** Of one world; beyond it the oldest files go. */
const ROOM = 200 * 1024 * 1024;

function checkFile(file: StoredFile | undefined): StoredFile {
  if (!file) refuse('The file is missing.');
  if (file.bytes.length > LARGEST) refuse('The file is too large.');
  return file;
}

function makeRoom({ files }: World): void {
  let used = 0;
  for (const { bytes } of files.values()) used += bytes.length;
  // A Map is walked in the order its keys were first set, so the oldest files come up first, and
  // deleting while walking is allowed. With 210 MB in use, a first file of 12 MB goes and the walk
  // ends at 198.
  for (const [key, { bytes }] of files) {
    if (used <= ROOM) return;
    files.delete(key);
    used -= bytes.length;
  }
}

export const mediaHandlers = {
  UPLOAD_IMAGE({ world, file }) {
    const fileUrl = world.keepFile('profileImages', checkFile(file));
    makeRoom(world);
    return { fileUrl };
  },

  S3_UPLOAD({ world, memberId, body, file, origin }) {
    check(body, { contentType: '', prefix: '' });
    const { bytes, name } = checkFile(file);
    const { contentType, prefix } = body;
    // Whoever uploads chooses the key, and must not replace the files of others.
    const folders = ['chatMedia/', `idCardImages/${memberId}-`];
    // `prefix` is the whole key, not just a folder. The dash after the member's id matters:
    // without it, member 1 could write among the cards of member 12.
    if (!folders.some((folder) => prefix.startsWith(folder))) refuse('The file can’t be kept there.');
    world.files.set(prefix, { name, type: contentType, bytes });
    makeRoom(world);
    if (name.includes('fail')) return { response: { key: prefix } };
    // Encodes part by part, so that the slashes stay: "chatMedia/a b.png" ends in
    // "chatMedia/a%20b.png".
    const location = `${origin}/media/${prefix.split('/').map(encodeURIComponent).join('/')}`;
    return { response: { key: prefix }, postResponse: { location } };
  },

  AWS_SIGNEDURL({ world, body }) {
    check(body, { messages: [{}] });
    return body.messages.map((message) =>
      message.fileMeta
        ? { ...message, fileMeta: { ...message.fileMeta, url: signAddress(world, String(message.fileMeta.url)) } }
        : message,
    );
  },
} satisfies Partial<Handlers>;
