import { applicationId, nativeApplicationVersion } from 'expo-application';
import { Platform } from 'react-native';
import { send } from './transport';

export interface StoreOffer {
  latestVersion: string;
  storeUrl: string;
}

export const installedVersion = nativeApplicationVersion ?? '';

/** Asks the app store for the newest version that it offers. */
export async function askStore(): Promise<StoreOffer> {
  return Platform.OS === 'ios' ? askAppStore() : askPlayStore();
}

async function askAppStore() {
  const text = await read(`https://itunes.apple.com/lookup?bundleId=${applicationId}`);
  const { results } = JSON.parse(text) as { results: { version: string; trackViewUrl: string }[] };
  const [app] = results;
  if (!app) throw new Error('The app is not in the store');
  return { latestVersion: app.version, storeUrl: app.trackViewUrl };
}

/** The Play store has no such service: the version stands in the data of the app's page. */
async function askPlayStore() {
  const storeUrl = `https://play.google.com/store/apps/details?id=${applicationId}`;
  const version = /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(await read(storeUrl))?.[1];
  if (!version) throw new Error('No version on the store page');
  return { latestVersion: version, storeUrl };
}

async function read(url: string) {
  const answer = await send({ url, method: 'GET', headers: {}, timeout: 10_000 });
  if (answer?.status !== 200) throw new Error('The store does not answer');
  return answer.text;
}
