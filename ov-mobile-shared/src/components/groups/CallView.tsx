/*
 * Puts the member's own video and those of the others into one session, with the waiting text and
 * the buttons laid over it. `useVideoCall` holds the state of the call: its `session` drives the
 * connection, `sent` the own video, `streams` the names and `controls` the buttons. Until
 * `connectedAt` is set, an error ends the attempt through `onFailed`, and neither text nor buttons
 * show; after that, errors go back to the hook.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '../../api/records';
import { VideoSession, VideoSubscribers } from '../../platform/VideoSession';
import { accents, colors } from '../../styles/colors';
import { CallControls } from '../session/CallControls';
import { OwnVideo } from '../session/OwnVideo';
import { useVideoCall } from '../session/useVideoCall';
import { Text } from '../text/Text';
import { useCallPresence } from './useCallPresence';

interface CallViewProps {
  channelUrl: Id;
  apiKey: string;
  sessionId: Id;
  sessionToken: string;
  startsSeen: boolean;
  onConnected: () => void;
  /** It never came about. */
  onFailed: () => void;
  onReplaced: () => void;
  onEnd: () => void;
}

/** Everybody in a call, each in a square with the name on it; the member comes first. */
export function CallView({ channelUrl, apiKey, sessionId, sessionToken, startsSeen, ...on }: CallViewProps) {
  // When `attempt` changes, so does the key of `VideoSession`, and React replaces the whole
  // session with a fresh one instead of updating it.
  const call = useVideoCall({ startsSeen, onReplaced: on.onReplaced });
  const wasConnected = call.connectedAt !== undefined;
  // Follows `isConnected`, not `wasConnected`, so that the member is announced again each time the
  // connection is back.
  useCallPresence(channelUrl, call.isConnected);

  return (
    <>
      <VideoSession
        key={call.attempt}
        {...call.session}
        apiKey={apiKey}
        sessionId={sessionId}
        token={sessionToken}
        onConnected={() => {
          // This handler stands after the spread and so replaces the hook's own, which has to be
          // called here or the hook would not learn of the connection.
          call.session.onConnected();
          on.onConnected();
        }}
        onError={() => (wasConnected ? call.session.onError() : on.onFailed())}
        style={styles.fill}
      >
        <ScrollView style={styles.fill} contentContainerStyle={styles.faces}>
          <Face name="You">
            <OwnVideo {...call.sent} style={styles.picture} />
          </Face>
          <VideoSubscribers style={styles.picture}>
            {(video, streamId) => (
              <Face name={call.streams.find((stream) => stream.streamId === streamId)?.name}>{video}</Face>
            )}
          </VideoSubscribers>
        </ScrollView>
      </VideoSession>
      {wasConnected && call.streams.length === 0 && (
        <View style={styles.waiting}>
          <Text face="manropeMedium" size="TextH5" center aria-live="polite">
            {call.isConnected ? ' Waiting for others to join' : 'Reconnecting...'}
          </Text>
        </View>
      )}
      {wasConnected && <CallControls {...call.controls} onEnd={on.onEnd} />}
    </>
  );
}

/**
 * A stream that is not in `streams` has no name; its video still gets a square, without a label.
 */
function Face({ name, children }: { name?: string; children: ReactNode }) {
  return (
    <View style={styles.face}>
      {children}
      {name && (
        <View style={styles.name}>
          <Text face="manropeMedium" size="small" color="white" numberOfLines={1}>
            {name}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Two faces fit side by side: on a width of 360, 344 remain inside the padding, and twice 48% of
 * that plus the gap of 8 is about 338. `waiting` covers everything but lets touches through to the
 * faces below.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  faces: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 8,
    paddingTop: 12,
    paddingHorizontal: 8,
    // The last ones can be scrolled out from under the buttons.
    paddingBottom: 130,
  },
  face: {
    width: '48%',
    maxWidth: 180,
    aspectRatio: 1,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.neutral300Icon,
  },
  picture: { width: '100%', height: '100%', borderRadius: 0 },
  name: {
    position: 'absolute',
    left: 8,
    bottom: 8,
    maxWidth: '90%',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: accents.nameOnPicture,
  },
  waiting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    pointerEvents: 'none',
  },
});
