import { addNetworkStateListener, getNetworkStateAsync, type NetworkState, NetworkStateType } from 'expo-network';

/** Whether the device has a network that leads anywhere. Not knowing whether it does counts as yes. */
const isUsable = ({ isConnected, isInternetReachable }: NetworkState) =>
  isConnected === true && isInternetReachable !== false;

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
