import { useIsFocused } from '@react-navigation/native';
import type { Id } from 'ov-mobile-shared/src/api/records';
import { SocketClient } from 'ov-mobile-shared/src/services/SocketClient';
import { useEffect } from 'react';

/** Asks whether a call of the group is running, also on the way back from it. The answer reaches the store. */
export function useGroupCall(channelUrl: Id | undefined) {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (channelUrl && isFocused)
      SocketClient.getInstance().emitAsync({ target: 'check-group-call-active', payload: { channelUrl } });
  }, [channelUrl, isFocused]);
}
