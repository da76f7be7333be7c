import { environmentConfig } from 'ov-mobile-shared/src/constants/environment';
import { checkStoreVersion } from 'ov-mobile-shared/src/services/storeVersion';
import { useSyncExternalStore } from 'react';

export const isProduction = ['prod', 'production'].includes(environmentConfig.environment);

let storeUrl: string | undefined;
const listeners = new Set<() => void>();

function show(address: string | undefined) {
  storeUrl = address;
  for (const listener of listeners) listener();
}

/** Asks the store whether this version still does. A store that does not answer holds nobody up. */
export async function checkAppVersion() {
  try {
    const offer = await checkStoreVersion();
    if (offer.isNeeded) show(offer.storeUrl);
  } catch (error) {
    console.warn(error);
  }
}

export const dismissUpdate = () => show(undefined);

/** Where the update is to be had, while the member has to be told of it. */
export function useUpdateNotice(): string | undefined {
  return useSyncExternalStore(
    (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    () => storeUrl,
  );
}
