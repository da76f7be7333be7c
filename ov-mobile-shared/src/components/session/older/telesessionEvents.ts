import { useEffect, useEffectEvent } from 'react';
import type { ClientEvents, ServerEvents } from '../../../api/records';
import { type ConnectedSocket, SocketClient } from '../../../services/SocketClient';

/** The real-time connection, if there has been one since the sign-in. */
function currentSocket(): ConnectedSocket | undefined {
  try {
    return SocketClient.getInstance().getConnectedSocket();
  } catch {
    return undefined;
  }
}

/** Tells whether there was a connection to send by. */
export function send<Event extends keyof ClientEvents>(event: Event, payload: ClientEvents[Event]): boolean {
  const socket = currentSocket();
  socket?.emit(event, payload);
  return socket !== undefined;
}

/** Hears an event for as long as the component stands; it stays attached while the connection comes back. */
export function useSocketEvent<Event extends keyof ServerEvents>(
  event: Event,
  onEvent: (payload: ServerEvents[Event]) => void,
) {
  const hear = useEffectEvent(onEvent);
  useEffect(() => {
    const socket = currentSocket();
    const listener = (payload: ServerEvents[Event]) => hear(payload);
    socket?.on(event, listener);
    return () => void socket?.off(event, listener);
  }, [event]);
}

/** Does something again and again while it `isOn`. */
export function usePoll(act: () => void, period: number, isOn: boolean) {
  const tick = useEffectEvent(act);
  useEffect(() => {
    if (!isOn) return;
    const timer = setInterval(() => tick(), period);
    return () => clearInterval(timer);
  }, [period, isOn]);
}
