import { createContext, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Id } from '../api/records';
import { DEFAULT_IMAGE } from '../constants/pictures';
import { S3_BUCKET_LINK } from '../constants/services';
import { colors } from '../styles/colors';
import type * as Native from './VideoSession';
import type { VideoStream } from './VideoSession';

type Happening = 'connected' | 'disconnected' | 'error' | 'end' | `${string} comes` | `${string} leaves`;
type Course = [second: number, happening: Happening][];

/** What happens in a session, by the ending of its id. "Somebody" is who the app expects. */
const COURSES: Record<string, Course> = {
  join: [
    [1, 'connected'],
    [5, 'Somebody comes'],
  ],
  late: [[1, 'connected']],
  drop: [
    [1, 'connected'],
    [5, 'Somebody comes'],
    [20, 'Somebody leaves'],
    [30, 'Somebody comes'],
  ],
  /** The member's own connection is lost for a while. */
  away: [
    [1, 'connected'],
    [5, 'Somebody comes'],
    [15, 'disconnected'],
    [25, 'connected'],
  ],
  end: [
    [1, 'connected'],
    [5, 'Somebody comes'],
    [30, 'end'],
  ],
  error: [[3, 'error']],
  group: [
    [1, 'connected'],
    [4, 'Rosa comes'],
    [9, 'Theo comes'],
    [40, 'Theo leaves'],
  ],
};

const Streams = createContext<VideoStream[]>([]);

export const VideoSession: typeof Native.VideoSession = ({ sessionId, style, children, ...handlers }) => {
  const [streams, setStreams] = useState<VideoStream[]>([]);
  const latest = useRef(handlers);
  useEffect(() => {
    latest.current = handlers;
  });

  useEffect(() => {
    const come = (name: string) => {
      const stream = { streamId: `${sessionId}-${name}`, name, creationTime: new Date().toISOString() };
      setStreams((others) => [...others, stream]);
      latest.current.onStreamCreated?.(stream);
    };
    const leave = (name: string) => {
      const stream = { streamId: `${sessionId}-${name}`, name, creationTime: '' };
      setStreams((all) => all.filter(({ streamId }) => streamId !== stream.streamId));
      latest.current.onStreamDestroyed?.(stream);
      latest.current.onConnectionDestroyed?.();
    };
    const happen = (happening: Happening) => {
      const [name = '', does] = happening.split(' ');
      if (does === 'comes') come(name);
      else if (does === 'leaves') leave(name);
      else if (happening === 'connected') latest.current.onConnected?.();
      else if (happening === 'disconnected') latest.current.onDisconnected?.();
      else if (happening === 'end') latest.current.onSignal?.({ type: 'session-ended', data: 'Call Disconnected' });
      else latest.current.onError?.('The session can’t be reached');
    };
    const ending = /\w+$/.exec(sessionId)?.[0] ?? '';
    const timers = (COURSES[ending] ?? COURSES.join ?? []).map(([second, happening]) =>
      setTimeout(() => happen(happening), second * 1000),
    );
    return () => {
      for (const timer of timers) clearTimeout(timer);
      setStreams([]);
    };
  }, [sessionId]);

  return (
    <Streams value={streams}>
      <View style={[styles.fill, style]}>{children}</View>
    </Streams>
  );
};

/** The computer's camera, where there is one and the member lets it show. */
export const VideoPublisher: typeof Native.VideoPublisher = ({ publishVideo, onPublished, onError, style }) => {
  const video = useRef<HTMLVideoElement>(null);
  const tellError = useRef(onError);
  useEffect(() => {
    tellError.current = onError;
  });
  const tellPublished = useEffectEvent(() => onPublished?.(true));
  useEffect(() => tellPublished(), []);

  useEffect(() => {
    if (!publishVideo) return;
    const opened = navigator.mediaDevices?.getUserMedia({ video: true });
    opened?.then(
      (stream) => {
        if (video.current) video.current.srcObject = stream;
      },
      (error) => tellError.current?.(String(error)),
    );
    return () => {
      opened?.then(
        (stream) => {
          for (const track of stream.getTracks()) track.stop();
        },
        () => {},
      );
    };
  }, [publishVideo]);

  return (
    <View style={[styles.picture, style]}>
      <Image source={{ uri: S3_BUCKET_LINK + DEFAULT_IMAGE }} style={StyleSheet.absoluteFill} />
      {publishVideo && <video ref={video} autoPlay muted playsInline style={cover} />}
    </View>
  );
};

export const VideoSubscribers: typeof Native.VideoSubscribers = ({ onDisconnected, ...video }) => {
  const streams = use(Streams);
  const count = useRef(0);
  useEffect(() => {
    const isFewer = streams.length < count.current;
    count.current = streams.length;
    if (isFewer) onDisconnected?.();
  });
  return (
    <>
      {streams.map((stream) => (
        <Video key={stream.streamId} stream={stream} {...video} />
      ))}
    </>
  );
};

function Video({
  stream,
  name,
  onConnected,
  style,
  children: around,
}: Native.VideoSubscribersProps & { stream: VideoStream }) {
  const connected = useRef(onConnected);
  useEffect(() => connected.current?.(stream), [stream]);

  const person = name ?? stream.name;
  const video = (
    <View role="img" aria-label={person} style={[styles.picture, style]}>
      <Image source={{ uri: portraitOf(person) }} resizeMode="cover" style={StyleSheet.absoluteFill} />
    </View>
  );
  return around ? around(video, stream.streamId) : video;
}

/** The local back end draws a face for every name. */
function portraitOf(name: string): string {
  const id: Id = name
    .normalize('NFD')
    .replace(/[^\w ]/g, '')
    .trim()
    .replace(/ +/g, '-')
    .toLowerCase();
  return `${S3_BUCKET_LINK}people/${id}.png`;
}

const cover = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;
const styles = StyleSheet.create({
  fill: { flex: 1 },
  picture: { overflow: 'hidden', backgroundColor: colors.highContrast },
});
