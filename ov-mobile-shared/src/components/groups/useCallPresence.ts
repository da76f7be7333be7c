import { useEffect, useEffectEvent, useId } from 'react';
import type { Id } from '../../api/records';
import { SocketClient } from '../../services/SocketClient';

const tell = (target: 'group-call-joined' | 'group-call-left', channelUrl: Id) =>
  SocketClient.getInstance().emitAsync({ target, payload: { channelUrl } });

/**
 * Lets the back end know that the member is in a call, until the view goes. After an interruption it is told anew, as it
 * may have counted the member out.
 */
export function useCallPresence(channelUrl: Id, isConnected: boolean) {
  const key = `GROUP_CALL ${useId()}`;
  useEffect(() => () => tell('group-call-left', channelUrl), [channelUrl]);
  useEffect(() => {
    if (isConnected) tell('group-call-joined', channelUrl);
  }, [channelUrl, isConnected]);

  const tellAgain = useEffectEvent(() => {
    if (isConnected) tell('group-call-joined', channelUrl);
  });
  useEffect(() => {
    const client = SocketClient.getInstance();
    client.registerConnectivityCallbacks(key, undefined, () => tellAgain());
    return () => client.unregisterConnectivityCallbacks(key);
  }, [key]);
}
