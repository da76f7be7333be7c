import { addNetworkStateListener, getNetworkStateAsync, type NetworkState, NetworkStateType } from 'expo-network';

/** Android asks a host of its maker whether a network leads anywhere. Where that one is out of reach, ours may not be. */
const isUsable = ({ isConnected }: NetworkState) => isConnected === true;

/** Tells how things are, now and with every change. Gives the way to stop it. */
export function watchNetwork(report: (isConnected: boolean) => void): () => void {
  const subscription = addNetworkStateListener((state) => report(isUsable(state)));
  getNetworkStateAsync().then(
    (state) => report(isUsable(state)),
    () => {}, // the next change will tell
  );
  return () => subscription.remove();
}

/** Whether there is no network at all: nothing can leave the device. */
export const isCutOff = (): Promise<boolean> =>
  getNetworkStateAsync().then(
    ({ type }) => type === NetworkStateType.NONE,
    () => false,
  );
