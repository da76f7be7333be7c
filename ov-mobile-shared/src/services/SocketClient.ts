import io from 'socket.io-client';
import type { ClientEvents, Id, ServerEvents } from '../api/records';

type Listener<Event extends keyof ServerEvents> = (payload: ServerEvents[Event]) => void;

/** The connection as its users see it: it may be up, coming back or closed. */
export interface ConnectedSocket {
  readonly connected: boolean;
  on<Event extends keyof ServerEvents>(event: Event, listener: Listener<Event>): unknown;
  /** Without a listener: all that listen to the event. */
  off<Event extends keyof ServerEvents>(event: Event, listener?: Listener<Event>): unknown;
  emit<Event extends keyof ClientEvents>(
    event: Event,
    payload?: ClientEvents[Event],
    acknowledged?: (answer: unknown) => void,
  ): unknown;
}

/** Whoever was sent away by the server comes back after this time. */
const PAUSE = 1000;

type AsyncEvent = {
  [Event in keyof ClientEvents]: { target: Event; payload?: ClientEvents[Event] };
}[keyof ClientEvents];

/** The one real-time connection. Once made it comes back by itself, until `disconnect`. */
export class SocketClient {
  private static url: string | undefined;
  private static onConnected: ((socket: ConnectedSocket) => void) | undefined;
  private static instance: SocketClient | undefined;

  private connectedSocket: SocketIOClient.Socket | undefined;
  private userId: Id | undefined;
  private comingBack: ReturnType<typeof setTimeout> | undefined;
  private asyncEvents: AsyncEvent[] = [];
  private disconnectedCallbacks = new Map<string, (() => void) | undefined>();
  private reconnectedCallbacks = new Map<string, (() => void) | undefined>();

  private constructor() {}

  /** `onConnected` gets each new connection at once, to listen on it. */
  static init(url: string, onConnected: (socket: ConnectedSocket) => void) {
    SocketClient.url = url;
    SocketClient.onConnected = onConnected;
  }

  static getInstance(): SocketClient {
    if (!SocketClient.url) throw new Error('Socket Not Initialized');
    SocketClient.instance ??= new SocketClient();
    return SocketClient.instance;
  }

  /** Tells the owner of `key` when the connection is lost and when it is back. */
  registerConnectivityCallbacks(key: string, onDisconnected?: () => void, onReconnected?: () => void) {
    console.log('Registering Callbacks');
    this.disconnectedCallbacks.set(key, onDisconnected);
    this.reconnectedCallbacks.set(key, onReconnected);
  }

  unregisterConnectivityCallbacks(key: string) {
    this.disconnectedCallbacks.delete(key);
    this.reconnectedCallbacks.delete(key);
  }

  notifyDisconnected() {
    notify(this.disconnectedCallbacks);
  }

  notifyReconnected() {
    notify(this.reconnectedCallbacks);
  }

  /** Closes an earlier connection: it may be another member's. */
  connect(userId: Id, type: string) {
    this.connectedSocket?.removeAllListeners();
    this.close();
    if (this.userId && this.userId !== userId) this.asyncEvents = [];
    this.userId = userId;
    this.connectedSocket = io(SocketClient.url ?? '', { query: { userId, type } });
    this.attachEventListeners();
    SocketClient.onConnected?.(this.connectedSocket);
  }

  getOnlineUsers(callback: (userIds: Id[]) => void) {
    const socket = this.connectedSocket;
    if (!socket) return console.error('Socket is not connected');
    socket.emit('get-online-users');
    socket.on('online-users', (userIds: Id[]) => {
      console.log('Received online users:', userIds);
      callback(userIds);
    });
  }

  checkOnlineStatus(userIds: Id[], callback: (answer: unknown) => void) {
    if (!this.connectedSocket) return console.error('Socket is not connected');
    this.connectedSocket.emit('check-users-online-status', userIds, (answer: unknown) => {
      console.log('Online Status:', answer);
      callback(answer);
    });
  }

  /** Sends now, or as soon as there is a connection. */
  emitAsync(event: AsyncEvent) {
    if (!event.target) throw new Error('Target not supplied for Socket event');
    if (this.connectedSocket?.connected) this.connectedSocket.emit(event.target, event.payload);
    else this.asyncEvents.push(event);
  }

  /** The member leaves: what still waits to be sent is theirs. */
  disconnect() {
    this.close();
    this.asyncEvents = [];
  }

  getConnectedSocket(): ConnectedSocket {
    if (!this.connectedSocket) throw new Error("Socket isn't connected");
    return this.connectedSocket;
  }

  private attachEventListeners() {
    const socket = this.connectedSocket;
    socket?.on('connect_error', (error: unknown) => {
      console.warn('Connect Error', error);
      this.notifyDisconnected();
    });
    // The library comes back by itself after all but this.
    socket?.on('disconnect', (reason: string) => {
      if (reason === 'io server disconnect') this.comeBack(socket);
    });
    socket?.on('connect_timeout', () => console.warn('Socket connection timeout'));
    socket?.on('reconnect_attempt', () => console.log('Socket Reconnect Attempt'));
    socket?.on('reconnect', () => {
      console.log('Socket Reconnected Successfully');
      this.notifyReconnected();
    });
    socket?.on('reconnecting', () => console.log('Socket Reconnecting..'));
    socket?.on('reconnect_error', (error: unknown) => console.warn('Socket Reconnect Attempt failed', error));
    socket?.on('reconnect_failed', () =>
      console.warn('Socket Reconnection failed at all. Not trying to reconnect now.'),
    );
    socket?.on('connect', () => {
      console.log('Socket connected successfully');
      for (const { target, payload } of this.asyncEvents.splice(0)) socket.emit(target, payload);
    });
  }

  private close() {
    clearTimeout(this.comingBack);
    this.connectedSocket?.close();
  }

  private comeBack(socket: SocketIOClient.Socket) {
    this.notifyDisconnected();
    this.comingBack = setTimeout(() => {
      socket.once('connect', () => this.notifyReconnected());
      socket.open();
    }, PAUSE);
  }
}

/** In the order of registration; a callback that an earlier one removes is skipped. */
function notify(callbacks: Map<string, (() => void) | undefined>) {
  for (const key of [...callbacks.keys()]) {
    const callback = callbacks.get(key);
    if (callback) console.log('Has Callback');
    callback?.();
  }
}
