// How long the app takes to its first words in the browser, beside an empty app of the same versions; the size of the
// phone bundles; the store under load.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { timeChats } from './chat-times.ts';
import { timeAnswers } from './chatbot-times.ts';
import { DISTANCE, openNetwork, type Visit } from './first-words.ts';
import { timeRestarts } from './restart-times.ts';
import { answers, buildForBrowser, findBrowser, freePort, root, run, start } from './tools.ts';

/**
 * Odd, so that the median is a visit that took place: index 4 of 9.
 */
const ROUNDS = 9;

/**
 * Lies inside the repository and lists no dependencies of its own, so its imports are found in the
 * folders above it. Metro needs the root among its `watchFolders` to reach them.
 */
const emptyApp = join(root, 'dist', 'bench', 'empty');
const emptySources = {
  'package.json': JSON.stringify({ name: 'empty', version: '1.0.0', main: 'index.js' }),
  'app.json': JSON.stringify({ expo: { name: 'Empty', slug: 'empty', web: { bundler: 'metro', output: 'single' } } }),
  'metro.config.js': `const config = require('expo/metro-config').getDefaultConfig(__dirname);
config.watchFolders = [${JSON.stringify(root)}];
module.exports = config;`,
  'index.js': `import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
registerRootComponent(() => <Text>Hello member</Text>);`,
};

function buildEmptyApp() {
  mkdirSync(emptyApp, { recursive: true });
  for (const [name, text] of Object.entries(emptySources)) writeFileSync(join(emptyApp, name), text);
  const folder = join(emptyApp, 'web');
  // A code other than 0 counts as a failure and ends the run before a server starts.
  if (run('expo', ['export', '--platform', 'web', '--output-dir', folder], { CI: '1' }, true, emptyApp))
    throw new Error('The empty app could not be built.');
  return folder;
}

/**
 * Sorts the list it is given in place, and gives 0 for an empty one.
 */
const median = (numbers: number[]) => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0;

buildForBrowser();
const app = async (name: string, folder: string) => ({
  name,
  folder,
  port: String(await freePort()),
  visits: [] as Visit[],
});
/**
 * The order matters: the chatbot, chat and restart timings below take `apps[1]`, and the networks
 * are matched to the apps by index.
 */
const apps = [await app('Empty Expo app', buildEmptyApp()), await app('Orvanta', join(root, 'dist', 'web'))];
/**
 * Both apps get the same server and differ only in port and folder, so the server adds the same to
 * each.
 */
const servers = apps.map(({ port, folder }) =>
  start('node', ['sandbox/src/server.ts'], { PORT: port, APP_FOLDER: folder }, 'ignore'),
);
/**
 * Declared outside the `try` because they are printed after it.
 */
let answerTimes: number[] = [];
let restartTimes: number[] = [];
let chatTimes: Awaited<ReturnType<typeof timeChats>> = { chat: [], empty: [] };
try {
  await Promise.all(apps.map(({ port }) => answers(`http://127.0.0.1:${port}/`)));
  const networks = await Promise.all(apps.map(({ port }) => openNetwork(port)));
  // The apps take turns, one visit at a time. A machine that slows down during the run then
  // burdens both alike, and no two visits compete.
  for (let round = 0; round < ROUNDS; round++)
    for (const [index, { visit }] of networks.entries()) apps[index]?.visits.push(await visit());
  for (const { close } of networks) close();
  const browser = await chromium.launch({ executablePath: findBrowser() });
  answerTimes = await timeAnswers(browser, apps[1]?.port ?? '');
  chatTimes = await timeChats(browser, apps[1]?.port ?? '');
  restartTimes = await timeRestarts(browser, apps[1]?.port ?? '');
  await browser.close();
} finally {
  // Runs after a failure too, so no server stays behind; the error then goes on and nothing is
  // printed.
  for (const server of servers) server.kill();
}

console.log(`First words in the browser, ${DISTANCE} ms an answer, median of ${ROUNDS} first visits`);
for (const { name, visits } of apps) {
  // Each median stands for itself: time, bytes and modules may come from three different visits.
  const time = median(visits.map((one) => one.time)).toFixed(0);
  const bytes = median(visits.map((one) => one.bytes));
  const modules = median(visits.map((one) => one.modules));
  console.log(`  ${name}: ${time} ms, ${(bytes / 1e6).toFixed(2)} MB of JavaScript, ${modules} modules run`);
}
// The 1350 repeats `MEANT` in chatbot-times.ts, 1000 + 350, so both have to change together.
console.log('\nA chatbot’s next question, beside the back end and the 1350 ms that are meant');
console.log(`  ${median(answerTimes).toFixed(0)} ms`);
console.log('\nA chat that was open before, from the tap to its first message');
console.log(`  ${median(chatTimes.chat).toFixed(0)} ms; an empty screen ${median(chatTimes.empty).toFixed(0)} ms`);
console.log('\nA restart with a plan, to the greeting, before the back end has answered for the home tab');
console.log(`  ${median(restartTimes).toFixed(0)} ms`);
console.log('\nPhone bundles');
// A process of its own, as is the store's below: one may call `process.exit`, the other changes
// NODE_ENV and how modules are found.
run('node', ['scripts/bundle.ts']);
console.log('\nStore');
run('node', ['scripts/bench-store.ts']);
