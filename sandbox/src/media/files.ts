// Serves what stands behind a media key: a member's own file, a sample made for the sandbox, or a drawing.

import { createHmac, randomBytes } from 'node:crypto';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';
import { type Response, Router } from 'express';
import { HOUR } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Key } from 'ov-mobile-shared/src/api/records.ts';
import type { StoredFile, World } from '../core/world.ts';
import { worldOf } from '../core/worlds.ts';
import { pictureOf } from './pictures.ts';

const folder = join(import.meta.dirname, 'assets');
const samples = readdirSync(folder);
/** What stands in for films, sounds and documents that nobody uploaded. */
const standIns: Record<string, string> = {
  mp4: 'hello.mp4',
  mov: 'hello.mp4',
  mp3: 'breathe.mp3',
  m4a: 'breathe.mp3',
  pdf: 'toolbox.pdf',
};

const secret = randomBytes(32);
const sign = (world: World, key: Key, expires: string) =>
  createHmac('sha256', secret).update(`${world.name} ${key} ${expires}`).digest('base64url');

/** Files of chats and photos of insurance cards: only a signed address shows them, and for an hour. */
const isPrivate = (key: Key) => /^(chatMedia|idCardImages)\//.test(key);

/** The address with a signature, if it is that of a chat's file. Nobody asks for the photos again. */
export function signAddress(world: World, address: string): string {
  const url = URL.parse(address);
  const key = decode(url?.pathname ?? '').replace('/media/', '');
  if (!url || !key.startsWith('chatMedia/')) return address;
  const expires = String(Date.now() + HOUR);
  url.search = String(new URLSearchParams({ expires, signature: sign(world, key, expires) }));
  return url.href;
}

function decode(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}

/** A browser shows these by themselves. Anything else is only saved: a page or a drawing could run scripts here. */
const SHOWN = /^(image\/(png|jpe?g|gif|webp|heic|heif|avif)|video\/[\w.-]+|audio\/[\w.-]+|application\/pdf)$/;

function sendUpload(response: Response, { type, bytes }: StoredFile): void {
  const shown = SHOWN.test(type);
  response.set({
    'content-type': shown ? type : 'application/octet-stream',
    'content-disposition': shown ? 'inline' : 'attachment',
    'accept-ranges': 'bytes',
    'cache-control': 'no-cache',
  });
  // Players ask for films piece by piece.
  const ranges = response.req.range(bytes.length);
  const range = Array.isArray(ranges) && ranges.type === 'bytes' && ranges.length === 1 ? ranges[0] : undefined;
  if (!range) return void response.end(bytes);
  response.status(206).set('content-range', `bytes ${range.start}-${range.end}/${bytes.length}`);
  response.end(bytes.subarray(range.start, range.end + 1));
}

/** Drawn once, in a size that stays sharp on a phone. */
const drawings = new Map<Key, Promise<Buffer>>();
function drawingOf(key: Key): Promise<Buffer> {
  const known = drawings.get(key);
  if (known) return known;
  if (drawings.size > 500) drawings.clear();
  const svg = pictureOf(key);
  const width = svg.includes('viewBox="0 0 240') ? 480 : 1080;
  const made = renderAsync(svg, { fitTo: { mode: 'width', value: width } }).then((image) => image.asPng());
  drawings.set(key, made);
  return made;
}

export const mediaRouter = Router();
mediaRouter.get('/*path', async (request, response) => {
  const world = worldOf(request);
  const key = request.params.path.join('/');
  const { expires = '', signature } = request.query as Record<string, string | undefined>;
  if (isPrivate(key) && (signature !== sign(world, key, expires) || Number(expires) < Date.now()))
    return void response.status(403).send('This address is not valid any more.');

  response.set({ 'x-content-type-options': 'nosniff', 'content-security-policy': "default-src 'none'; sandbox" });
  const upload = world.files.get(key);
  if (upload) return sendUpload(response, upload);
  const name = key.slice(key.lastIndexOf('/') + 1);
  const file = samples.includes(name) ? name : standIns[name.slice(name.lastIndexOf('.') + 1).toLowerCase()];
  if (file) return response.sendFile(file, { root: folder, maxAge: HOUR });
  response
    .set('cache-control', 'max-age=3600')
    .type('png')
    .send(await drawingOf(key));
});
