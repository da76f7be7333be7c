import {
  OTPublisher,
  OTSession,
  type OTSessionEventHandlers,
  OTSubscriber,
  type OTSubscriberProps,
  OTSubscriberView,
  type Stream,
} from 'opentok-react-native';
import {
  type ComponentType,
  type ReactElement,
  type ReactNode,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  type EventSubscription,
  type StyleProp,
  StyleSheet,
  type TurboModule,
  TurboModuleRegistry,
  View,
  type ViewStyle,
} from 'react-native';
import type { Id } from '../api/records';

/** What one who takes part sends: picture and sound. */
export interface VideoStream {
  streamId: Id;
  /** The name under which the back end let this one in. */
  name: string;
  creationTime: string;
}

export interface VideoSignal {
  type: string;
  data: string;
}

export interface VideoSessionProps {
  apiKey: string;
  sessionId: Id;
  token: string;
  /** A new one is sent to all others. */
  signal?: VideoSignal;
  /** Also after an interruption. */
  onConnected?: () => void;
  onDisconnected?: () => void;
  /** Streams and signals are those of others. */
  onStreamCreated?: (stream: VideoStream) => void;
  onStreamDestroyed?: (stream: VideoStream) => void;
  onSignal?: (signal: VideoSignal) => void;
  /** Somebody left. */
  onConnectionDestroyed?: () => void;
  onError?: (message: string) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export interface VideoPublisherProps {
  publishVideo: boolean;
  publishAudio: boolean;
  onError?: (message: string) => void;
  style?: StyleProp<ViewStyle>;
}

export interface VideoSubscribersProps {
  /** Who is expected, for those who can't see the picture. */
  name?: string;
  /** Picture and sound of a stream have arrived. */
  onConnected?: (stream: VideoStream) => void;
  onDisconnected?: () => void;
  /** Of each picture. */
  style?: StyleProp<ViewStyle>;
  /** Puts something around each picture. */
  children?: (video: ReactElement, streamId: Id) => ReactElement;
}

const toStream = ({ streamId, connection, creationTime }: Stream): VideoStream => ({
  streamId,
  name: connection.data,
  creationTime,
});
const messageOf = (error: unknown) => String((error as { message?: string } | undefined)?.message ?? error);

type Watch<Event> = (listener: (event: Event) => void) => EventSubscription;
/** Events that the SDK's component loses. Only one names its session, but there is never more than one session. */
interface LostEvents extends TurboModule {
  onSessionDisconnected: Watch<{ sessionId: Id }>;
  onSessionReconnecting: Watch<unknown>;
  onSessionReconnected: Watch<unknown>;
  onSessionError: Watch<unknown>;
}

const sdkEvents = () => TurboModuleRegistry.getEnforcing<LostEvents>('OpentokReactNative');

/** Sessions that have not ended yet, and who waits for one of them. */
const running = new Set<Id>();
const waiting = new Set<() => void>();
/** A session that never came about does not tell of its end. */
const END = 2000;

/** Ends with the session, however that is told. */
function awaitEnd(sessionId: Id) {
  const end = () => {
    clearTimeout(timer);
    told.remove();
    running.delete(sessionId);
    for (const enter of [...waiting]) enter();
  };
  const timer = setTimeout(end, END);
  const told = sdkEvents().onSessionDisconnected((event) => event.sessionId === sessionId && end());
}

/**
 * Joins when it is first shown and leaves when it goes. What it shows lies inside: a publisher, subscribers. Whoever
 * comes back to a session waits until it was left: the SDK knows it by its id alone, and would end the new one too.
 */
export function VideoSession(props: VideoSessionProps) {
  const { sessionId, style } = props;
  const [entered, setEntered] = useState<Id>();
  useLayoutEffect(() => {
    const enter = () => {
      if (running.has(sessionId)) return;
      waiting.delete(enter);
      running.add(sessionId);
      setEntered(sessionId);
    };
    waiting.add(enter);
    enter();
    return () => {
      if (!waiting.delete(enter)) awaitEnd(sessionId);
    };
  }, [sessionId]);
  return entered === sessionId ? <Entered key={sessionId} {...props} /> : <View style={style} />;
}

function Entered({ apiKey, sessionId, token, signal, style, children, ...handlers }: VideoSessionProps) {
  const latest = useRef(handlers);
  useEffect(() => {
    latest.current = handlers;
  });
  // What the SDK tells after that is nobody's business.
  useEffect(() => {
    return () => {
      latest.current = {};
    };
  }, []);
  useEffect(() => {
    const sdk = sdkEvents();
    const subscriptions = [
      // The one that was left before may still tell of its end.
      sdk.onSessionDisconnected((event) => event.sessionId === sessionId && latest.current.onDisconnected?.()),
      sdk.onSessionReconnecting(() => latest.current.onDisconnected?.()),
      sdk.onSessionReconnected(() => latest.current.onConnected?.()),
      sdk.onSessionError((error) => latest.current.onError?.(messageOf(error))),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [sessionId]);
  // The SDK keeps the handlers that it gets first.
  const [eventHandlers] = useState((): OTSessionEventHandlers => {
    let ownConnection: Id | undefined;
    return {
      sessionConnected: ({ connection }) => {
        ownConnection = connection.connectionId;
        latest.current.onConnected?.();
      },
      streamCreated: (stream) => latest.current.onStreamCreated?.(toStream(stream)),
      streamDestroyed: (stream) => latest.current.onStreamDestroyed?.(toStream(stream)),
      connectionDestroyed: () => latest.current.onConnectionDestroyed?.(),
      signal: ({ type, data, connectionId }) => {
        if (connectionId !== ownConnection) latest.current.onSignal?.({ type, data });
      },
    };
  });
  return (
    <OTSession
      apiKey={apiKey}
      sessionId={sessionId}
      token={token}
      signal={signal}
      eventHandlers={eventHandlers}
      options={{ androidOnTop: 'publisher', useTextureViews: true }}
      style={style}
    >
      {children}
    </OTSession>
  );
}

/** The member's own camera and microphone. */
export function VideoPublisher({ publishVideo, publishAudio, onError, style }: VideoPublisherProps) {
  return (
    <OTPublisher
      properties={{ publishVideo, publishAudio }}
      eventHandlers={{ error: (error) => onError?.(messageOf(error)) }}
      style={style}
    />
  );
}

/** Its types don't know that it takes a function. */
type Subscribers = ComponentType<
  Pick<OTSubscriberProps, 'eventHandlers' | 'style'> & { children: (streamIds: Id[]) => ReactElement[] }
>;

/** The pictures of all others. Has to be there from the session's beginning: later it would miss those who came first. */
export function VideoSubscribers({ onConnected, onDisconnected, ...video }: VideoSubscribersProps) {
  // Named here: the bundler loses a second name that a module gives to what it imports.
  const Subscriber = OTSubscriber as unknown as Subscribers;
  return (
    <Subscriber
      eventHandlers={{
        subscriberConnected: ({ stream }) => onConnected?.(toStream(stream)),
        disconnected: onDisconnected,
      }}
      style={styles.fill}
    >
      {(streamIds) => streamIds.map((streamId) => <Video key={streamId} streamId={streamId} {...video} />)}
    </Subscriber>
  );
}

/** The SDK reads `streamId` from what it is given to draw. */
function Video({ streamId, name, style, children: around }: VideoSubscribersProps & { streamId: Id }) {
  const video = (
    <View role="img" aria-label={name} style={style}>
      <OTSubscriberView streamId={streamId} />
    </View>
  );
  return around ? around(video, streamId) : video;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
