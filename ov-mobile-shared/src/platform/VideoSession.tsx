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
  createContext,
  type ReactElement,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import {
  AppState,
  type EventSubscription,
  Platform,
  type StyleProp,
  StyleSheet,
  type TurboModule,
  TurboModuleRegistry,
  View,
  type ViewStyle,
} from 'react-native';
import type { Id } from '../api/records';
import { watchNetwork } from './networkState';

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
  /** Whether its screen is the one that shows. */
  isShown: boolean;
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
  /** Whether the others get what the member sends. In the beginning they don't. */
  onPublished?: (isPublished: boolean) => void;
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

const isAndroid = Platform.OS === 'android';

/** What publisher and subscribers need to know of the session around them. */
const Around = createContext({ isJoined: false, isShown: true });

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

function Entered({ apiKey, sessionId, token, isShown, signal, style, children, ...handlers }: VideoSessionProps) {
  const [isJoined, setIsJoined] = useState(false);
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
  useEffect(() => (isAndroid ? onNetworkLost(() => latest.current.onDisconnected?.()) : undefined), []);
  // The SDK keeps the handlers that it gets first.
  const [eventHandlers] = useState((): OTSessionEventHandlers => {
    let ownConnection: Id | undefined;
    return {
      sessionConnected: ({ connection }) => {
        ownConnection = connection.connectionId;
        setIsJoined(true);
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
      <Around value={{ isJoined, isShown }}>{children}</Around>
    </OTSession>
  );
}

/** A phone that changes from one network to another is without one for less. */
const CHANGE = 2000;

/** On Android the SDK's component tells of no interruption. Gives the way to stop it. */
function onNetworkLost(tell: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let wasThere = false;
  const stop = watchNetwork((isThere) => {
    if (isThere === wasThere) return;
    wasThere = isThere;
    clearTimeout(timer);
    if (!isThere) timer = setTimeout(tell, CHANGE);
  });
  return () => {
    clearTimeout(timer);
    stop();
  };
}

const watchApp = (onChange: () => void) => {
  const app = AppState.addEventListener('change', onChange);
  return () => app.remove();
};

/**
 * The member's own camera and microphone. On a phone that is locked, or shows another app, iOS goes on with the sound.
 * Android gives neither, and changes no view meanwhile: its publisher goes, and a new one comes with the member.
 */
export function VideoPublisher({ publishVideo, ...props }: VideoPublisherProps) {
  const isAway = useSyncExternalStore(watchApp, () => AppState.currentState === 'background');
  const { isShown } = use(Around);
  if (isAndroid && (isAway || !isShown)) return <View style={props.style} />;
  return <Publisher publishVideo={publishVideo && !isAway} {...props} />;
}

/** By then the camera's view stands. */
const STANDS = 300;
/** A camera that nobody sees after this time is replaced; the next one gets twice as long. */
const PATIENCE = 4000;

function Publisher({ publishVideo, publishAudio, onPublished, onError, style }: VideoPublisherProps) {
  const { isJoined } = use(Around);
  const [attempt, setAttempt] = useState(0);
  const [isPublished, setIsPublished] = useState(false);
  const [wasJoined] = useState(isJoined);
  const sdk = useRef<InstanceType<typeof OTPublisher> & { onSessionConnected(): void }>(null);
  // In a session that runs already, Android's half of the SDK may publish before the camera stands: nothing happens then.
  const isMissing = isAndroid && isJoined && !isPublished;
  const isLate = wasJoined || attempt > 0;
  useEffect(() => {
    if (!isMissing) return;
    const again = setTimeout(() => isLate && sdk.current?.onSessionConnected(), STANDS);
    const timer = setTimeout(() => setAttempt(attempt + 1), PATIENCE * 2 ** attempt);
    return () => {
      clearTimeout(again);
      clearTimeout(timer);
    };
  }, [isMissing, isLate, attempt]);
  const tell = useEffectEvent((is: boolean) => onPublished?.(is));
  useEffect(() => {
    tell(isPublished);
    return () => tell(false);
  }, [isPublished]);
  return (
    <OTPublisher
      key={attempt}
      ref={sdk}
      properties={{ publishVideo, publishAudio }}
      eventHandlers={{
        streamCreated: () => setIsPublished(true),
        streamDestroyed: () => setIsPublished(false),
        error: (error) => onError?.(messageOf(error)),
      }}
      style={style}
    />
  );
}

/** Its types don't know that it takes a function. */
type Subscribers = ComponentType<
  Pick<OTSubscriberProps, 'eventHandlers' | 'style'> & { children: (streamIds: Id[]) => ReactElement[] }
>;

/**
 * The pictures of all others. Has to be there from the session's beginning: later it would miss those who came first. Each
 * picture goes with the screen on Android: a view of the SDK that comes into the window a second time ends the app.
 */
export function VideoSubscribers({ onConnected, onDisconnected, ...video }: VideoSubscribersProps) {
  const { isShown } = use(Around);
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
      {(streamIds) =>
        isAndroid && !isShown
          ? []
          : streamIds.map((streamId) => <Video key={streamId} streamId={streamId} {...video} />)
      }
    </Subscriber>
  );
}

/** The SDK reads `streamId` from what it is given to draw. */
function Video({ streamId, name, style, children: around }: VideoSubscribersProps & { streamId: Id }) {
  const video = (
    <View accessible={!!name} role="img" aria-label={name} style={style}>
      <OTSubscriberView streamId={streamId} />
    </View>
  );
  return around ? around(video, streamId) : video;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
