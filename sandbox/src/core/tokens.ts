import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { DAY } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Id, Ms } from 'ov-mobile-shared/src/api/records.ts';

const LIFE = 14 * DAY;
const KEY_FILE = join(import.meta.dirname, '..', '..', '.key');

export interface Token {
  memberId: Id;
  expiration: Ms;
  /** Milliseconds; a renewed token lives as long again. */
  life: Ms;
}

/** The signing key is random and stays on this machine, so that a restart signs nobody out. */
function readKey(): string {
  try {
    writeFileSync(KEY_FILE, randomBytes(32).toString('hex'), { flag: 'wx', mode: 0o600 });
  } catch {}
  try {
    return readFileSync(KEY_FILE, 'utf8');
  } catch {
    return randomBytes(32).toString('hex');
  }
}
const key = readKey();

const sign = (payload: string) => createHmac('sha256', key).update(payload).digest();

export function makeToken(memberId: Id, life: Ms = LIFE): string {
  const payload = Buffer.from(JSON.stringify({ memberId, life, expiration: Date.now() + life })).toString('base64url');
  return `${payload}.${sign(payload).toString('base64url')}`;
}

/** What the token says, if it is one of ours and still valid. */
export function readToken(token: string | undefined): Token | undefined {
  const [payload = '', signature = ''] = (token ?? '').split('.');
  const given = Buffer.from(signature, 'base64url');
  const right = sign(payload);
  if (given.length !== right.length || !timingSafeEqual(given, right)) return undefined;
  const read = JSON.parse(Buffer.from(payload, 'base64url').toString()) as Token;
  return read.expiration > Date.now() ? read : undefined;
}
