import { useEffect, useEffectEvent, useId } from 'react';
import type { Id } from '../../api/records';
import { SocketClient } from '../../services/SocketClient';

export const tellOfCall = (target: 'group-call-joined' | 'group-call-left', channelUrl: Id) =>
  SocketClient.getInstance().emitAsync({ target, payload: { channelUrl } });

/** Lets the back end know that the member is in a call. After an interruption it may have counted the member out. */
export function useCallPresence(channelUrl: Id, isConnected: boolean) {
  const key = `GROUP_CALL ${useId()}`;
  useEffect(() => {
    if (isConnected) tellOfCall('group-call-joined', channelUrl);
  }, [channelUrl, isConnected]);

  const tellAgain = useEffectEvent(() => {
    if (isConnected) tellOfCall('group-call-joined', channelUrl);
  });
  useEffect(() => {
    const client = SocketClient.getInstance();
    client.registerConnectivityCallbacks(key, undefined, () => tellAgain());
    return () => client.unregisterConnectivityCallbacks(key);
  }, [key]);
}
