import { sandboxAddress } from './sandboxAddress';
import type { askStore as Native, StoreOffer } from './storeVersion';

export const installedVersion = '1.0.0';

/** The local back end plays the store. */
export const askStore: typeof Native = async () => {
  const answer = await fetch(`${sandboxAddress}/sandbox/store`, { signal: AbortSignal.timeout(10_000) });
  if (!answer.ok) throw new Error('The store does not answer');
  return (await answer.json()) as StoreOffer;
};
