import { type ChildProcess, spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  accessSync,
  constants,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { createServer } from 'node:net';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

export const root = join(import.meta.dirname, '..');
const binaries = join(root, 'node_modules', '.bin');
const environment = {
  ...process.env,
  PATH: `${binaries}${delimiter}${process.env.PATH}`,
  // The tools neither ask the network for anything nor tell it anything.
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
};

/** Starts one of the project's tools; `node_modules/.bin` comes first on its PATH. */
export function start(
  command: string,
  args: string[],
  env: Record<string, string> = {},
  output: 'inherit' | 'ignore' | 'pipe' = 'inherit',
) {
  return spawn(command, args, {
    cwd: root,
    env: { ...environment, ...env },
    stdio: ['ignore', output, 'inherit'],
  });
}

/** Runs a tool to its end and gives its exit code. What a quiet one prints shows only when it fails, of a silent one nothing. */
export function run(
  command: string,
  args: string[],
  env: Record<string, string> = {},
  quiet: boolean | 'silent' = false,
  folder = root,
): number {
  const { status, stdout, stderr, error } = spawnSync(command, args, {
    cwd: folder,
    env: { ...environment, ...env },
    stdio: quiet ? 'pipe' : 'inherit',
    encoding: 'utf8',
    maxBuffer: 1e9,
  });
  if (error) console.error(error.message);
  else if (quiet === true && status) console.error(stdout + stderr);
  return status ?? 1;
}

/** The first program of these names on the PATH. */
export function findProgram(...names: string[]): string | undefined {
  for (const folder of (process.env.PATH ?? '').split(delimiter))
    for (const name of names) {
      const file = join(folder, name);
      try {
        accessSync(file, constants.X_OK);
        return file;
      } catch {}
    }
}

const buildInputs = [
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  '.env',
  'assets',
  'src',
  'ov-mobile-shared',
];

/** Tells whether anything that goes into a build has changed. Tests don't go into it. */
function fingerprint(env: NodeJS.ProcessEnv): string {
  const hash = createHash('sha256');
  const add = (path: string) => {
    if (/node_modules|\.test\.tsx?$/.test(path) || !existsSync(join(root, path))) return;
    try {
      hash.update(path).update(readFileSync(join(root, path)));
    } catch {
      for (const name of readdirSync(join(root, path)).sort()) add(join(path, name));
    }
  };
  buildInputs.forEach(add);
  for (const name of Object.keys(env).sort()) if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${env[name]}`);
  return hash.digest('hex');
}

/** Builds the app into `dist/<name>`, unless the build there is of the same sources and settings. */
export function build(
  name: string,
  platforms: string[],
  options: string[] = [],
  settings: Record<string, string> = {},
) {
  const folder = join(root, 'dist', name);
  const stamp = `${folder}.sha256`;
  const now = fingerprint({ ...process.env, ...settings });
  if (existsSync(folder) && existsSync(stamp) && readFileSync(stamp, 'utf8') === now) return;
  rmSync(stamp, { force: true });
  rmSync(folder, { recursive: true, force: true });
  const targets = platforms.flatMap((platform) => ['--platform', platform]);
  if (run('expo', ['export', ...targets, ...options, '--output-dir', `dist/${name}`], { CI: '1', ...settings }, true))
    throw new Error(`The app could not be built for ${platforms.join(' and ')}.`);
  mkdirSync(join(root, 'dist'), { recursive: true });
  writeFileSync(stamp, now);
}

export const buildForBrowser = () => build('web', ['web']);

/** Waits until the address answers, whatever it answers. */
export async function answers(address: string, seconds = 60): Promise<void> {
  for (const end = Date.now() + seconds * 1000; Date.now() < end; await new Promise((wake) => setTimeout(wake, 100)))
    try {
      await fetch(address);
      return;
    } catch {}
  throw new Error(`${address} does not answer.`);
}

/** Where systems keep a browser that is not on the PATH. */
const browserPlaces = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/opt/google/chrome/chrome',
  '/usr/lib/chromium/chromium',
  '/snap/bin/chromium',
];

/** Where browser tests find their browser: the machine's own, else Playwright's, else Debian's package. */
export function findBrowser(): string {
  const found = () =>
    process.env.CHROMIUM ??
    findProgram('chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable') ??
    [...browserPlaces, chromium.executablePath()].find(existsSync);
  const ready = found();
  if (ready) return ready;
  console.log('No Chromium on this machine: fetching one.');
  if (run('playwright', ['install', 'chromium'], {}, 'silent') && process.getuid?.() === 0 && findProgram('apt-get')) {
    run('apt-get', ['update'], {}, true);
    run('apt-get', ['install', '--yes', 'chromium'], { DEBIAN_FRONTEND: 'noninteractive' }, true);
  }
  const fetched = found();
  if (fetched) return fetched;
  console.error(
    'The browser tests need Chromium or Chrome, and none could be fetched.\n' +
      'Install one (Debian: sudo apt-get install chromium) so that it is on the PATH, or set CHROMIUM to its file.',
  );
  process.exit(1);
}

/** A port that nobody uses at the moment, or the wanted one. */
export const freePort = (wanted = 0) =>
  new Promise<number>((resolve, reject) => {
    const server = createServer();
    server.on('error', reject);
    server.listen(wanted, '127.0.0.1', () => {
      const address = server.address();
      server.close(() => resolve(typeof address === 'object' && address ? address.port : 0));
    });
  });

/** The port that the app is to have. Asked for first of all: later, whoever has it would answer in the app's place. */
export async function appPort(): Promise<string> {
  const port = process.env.PORT || '8090';
  try {
    return String(await freePort(Number(port)));
  } catch (error) {
    const isTaken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
    console.error(isTaken ? `Port ${port} is taken: set PORT to another one.` : (error as Error).message);
    process.exit(1);
  }
}

/** Ends the script and its servers together, whichever is the first to end. */
export function endTogether(...servers: ChildProcess[]): void {
  const stop = () => {
    for (const server of servers) server.kill();
  };
  let running = servers.length;
  for (const server of servers)
    server.on('exit', (code) => {
      process.exitCode ||= code ?? 0;
      stop();
      if (--running === 0) process.exit();
    });
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, stop);
  // npm's shell keeps some signals to itself and leaves the script behind.
  const parent = process.ppid;
  if (process.env.npm_lifecycle_event) setInterval(() => process.ppid !== parent && stop(), 1000);
}
