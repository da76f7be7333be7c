import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '../../api/records';
import { VideoSession, VideoSubscribers } from '../../platform/VideoSession';
import { accents, colors } from '../../styles/colors';
import { Avatar } from '../avatar/Avatar';
import { Page } from '../page/Page';
import { CallControls } from '../session/CallControls';
import { OwnVideo } from '../session/OwnVideo';
import { useVideoCall } from '../session/useVideoCall';
import { Text } from '../text/Text';
import type { CallGroup } from './GroupCallComponent';
import { useCallPresence } from './useCallPresence';

interface CallViewProps {
  group: CallGroup;
  apiKey: string;
  sessionId: Id;
  sessionToken: string;
  onConnected: () => void;
  /** It never came about. */
  onFailed: () => void;
  onReplaced: () => void;
  onEnd: () => void;
}

/** Everybody in a call, each in a square with the name on it; the member comes first. */
export function CallView({ group, apiKey, sessionId, sessionToken, ...on }: CallViewProps) {
  const call = useVideoCall({ onReplaced: on.onReplaced });
  const wasConnected = call.connectedAt !== undefined;
  useCallPresence(group.channelUrl, call.isConnected);

  return (
    <Page
      scroll={false}
      isLoading={!wasConnected}
      background="white"
      backdrop={<View style={styles.below} />}
      whom={<Avatar user={{ name: group.name, profilePicture: group.avatar }} size={40} />}
      title={group.name}
    >
      <View style={styles.ground}>
        <VideoSession
          key={call.attempt}
          {...call.events}
          apiKey={apiKey}
          sessionId={sessionId}
          token={sessionToken}
          onConnected={() => {
            call.events.onConnected();
            on.onConnected();
          }}
          onError={() => (wasConnected ? call.events.onError() : on.onFailed())}
          style={styles.fill}
        >
          <ScrollView style={styles.fill} contentContainerStyle={styles.faces}>
            <Face name="You">
              <OwnVideo {...call.sent} style={styles.picture} />
            </Face>
            <VideoSubscribers style={styles.picture}>
              {(video, streamId) => (
                <Face key={streamId} name={call.streams.find((stream) => stream.streamId === streamId)?.name}>
                  {video}
                </Face>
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
      </View>
    </Page>
  );
}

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

const styles = StyleSheet.create({
  fill: { flex: 1 },
  ground: { flex: 1, backgroundColor: accents.callGround },
  // Where the system's bar lies over the lower edge.
  below: { position: 'absolute', right: 0, bottom: 0, left: 0, height: '50%', backgroundColor: accents.callGround },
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
