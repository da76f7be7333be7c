import { useContext, useEffect, useEffectEvent, useState } from 'react';
import type { VideoSignal, VideoStream } from '../../platform/VideoSession';
import { ScreenShown } from '../sheet/Overlay';

/** After a failure the next attempt follows; one that gets no answer at all is given up. */
const NEXT_ATTEMPT = 5000;
const NO_ANSWER = 20_000;

interface Call {
  attempt: number;
  state: 'joining' | 'connected' | 'failed';
  streams: VideoStream[];
  /** Of the first time. */
  connectedAt?: number;
  /** It broke off, or never came about, and is not back yet. */
  isLost: boolean;
}

interface VideoCallOptions {
  onSignal?: (signal: VideoSignal) => void;
  onConnectionDestroyed?: () => void;
  /** Whether the member is seen from the start. */
  startsSeen?: boolean;
  /** Another video call has begun elsewhere in the app, and ends this one. */
  onReplaced?: () => void;
}

/** Ends the call that runs: nobody is seen or heard in two at a time. */
let endRunning: (() => void) | undefined;

/**
 * How a video call stands: who is in it, and what the member sends. It connects anew until that succeeds.
 *
 *     const call = useVideoCall({ onSignal });
 *     <VideoSession key={call.attempt} {...call.session} apiKey={…} sessionId={…} token={…}>
 *       <VideoSubscribers />
 *       <OwnVideo {...call.sent} style={…} />
 *     </VideoSession>
 *     <CallControls {...call.controls} onEnd={…} />
 */
export function useVideoCall({ startsSeen = true, ...on }: VideoCallOptions = {}) {
  const [call, setCall] = useState<Call>({ attempt: 0, state: 'joining', streams: [], isLost: false });
  const [isCameraOn, setIsCameraOn] = useState(startsSeen);
  const [isMicrophoneOn, setIsMicrophoneOn] = useState(true);
  const isShown = useContext(ScreenShown);

  const { attempt, state } = call;
  useEffect(() => {
    if (state === 'connected') return;
    const timer = setTimeout(
      () => setCall((now) => ({ ...now, attempt: attempt + 1, state: 'joining', streams: [], isLost: true })),
      state === 'failed' ? NEXT_ATTEMPT : NO_ANSWER,
    );
    return () => clearTimeout(timer);
  }, [attempt, state]);

  const replaced = useEffectEvent(() => on.onReplaced?.());
  useEffect(() => {
    const end = () => replaced();
    endRunning?.();
    endRunning = end;
    return () => {
      if (endRunning === end) endRunning = undefined;
    };
  }, []);

  const fail = () => setCall((now) => ({ ...now, state: 'failed', isLost: true }));
  const withoutStream = (streams: VideoStream[], { streamId }: VideoStream) =>
    streams.filter((one) => one.streamId !== streamId);
  return {
    attempt,
    isConnected: state === 'connected',
    isLost: call.isLost,
    connectedAt: call.connectedAt,
    /** Who can be seen, the latest last. */
    streams: state === 'connected' ? call.streams : [],
    session: {
      isShown,
      onConnected: () =>
        setCall((now) => ({ ...now, state: 'connected', isLost: false, connectedAt: now.connectedAt ?? Date.now() })),
      onDisconnected: fail,
      onError: fail,
      onStreamCreated: (stream: VideoStream) =>
        setCall((now) => ({ ...now, streams: [...withoutStream(now.streams, stream), stream] })),
      onStreamDestroyed: (stream: VideoStream) =>
        setCall((now) => ({ ...now, streams: withoutStream(now.streams, stream) })),
      onSignal: on.onSignal,
      onConnectionDestroyed: on.onConnectionDestroyed,
    },
    /** While another screen lies over the call nothing is sent. */
    sent: {
      publishVideo: isCameraOn && isShown,
      publishAudio: isMicrophoneOn && isShown,
      isConnected: state === 'connected',
    },
    controls: {
      isCameraOn,
      isMicrophoneOn,
      onCamera: () => setIsCameraOn(!isCameraOn),
      onMicrophone: () => setIsMicrophoneOn(!isMicrophoneOn),
    },
  };
}
