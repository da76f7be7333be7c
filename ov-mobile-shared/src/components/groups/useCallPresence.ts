import { useEffect, useEffectEvent, useId, useRef } from 'react';
import type { Id } from '../../api/records';
import { SocketClient } from '../../services/SocketClient';

export const tellOfCall = (target: 'group-call-joined' | 'group-call-left', channelUrl: Id) =>
  SocketClient.getInstance().emitAsync({ target, payload: { channelUrl } });

/** Lets the back end know that the member is in a call, and after an interruption that they were out of it. */
export function useCallPresence(channelUrl: Id, isConnected: boolean) {
  const key = `GROUP_CALL ${useId()}`;
  const isCountedIn = useRef(false);
  const join = useEffectEvent(() => {
    if (!isConnected) return;
    isCountedIn.current = true;
    tellOfCall('group-call-joined', channelUrl);
  });
  /** It is sent before the next "joined", and once, however many attempts to connect fail. */
  const leave = useEffectEvent(() => {
    if (isCountedIn.current) tellOfCall('group-call-left', channelUrl);
    isCountedIn.current = false;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is told of each call, and each time it has connected
  useEffect(() => join(), [channelUrl, isConnected]);

  useEffect(() => {
    const client = SocketClient.getInstance();
    client.registerConnectivityCallbacks(
      key,
      () => leave(),
      () => join(),
    );
    return () => client.unregisterConnectivityCallbacks(key);
  }, [key]);
}
