import type { watchNetwork as Native, isCutOff as NativeIsCutOff } from './networkState';

export const watchNetwork: typeof Native = (report) => {
  const tell = () => report(globalThis.navigator?.onLine !== false);
  tell();
  globalThis.addEventListener?.('online', tell);
  globalThis.addEventListener?.('offline', tell);
  return () => {
    globalThis.removeEventListener?.('online', tell);
    globalThis.removeEventListener?.('offline', tell);
  };
};

export const isCutOff: typeof NativeIsCutOff = async () => globalThis.navigator?.onLine === false;
