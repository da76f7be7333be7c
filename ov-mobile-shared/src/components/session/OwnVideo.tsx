import { useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { VideoPublisher } from '../../platform/VideoSession';
import { accents, colors } from '../../styles/colors';
import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';

interface OwnVideoProps {
  publishVideo: boolean;
  publishAudio: boolean;
  /** Whether the member is in the call. */
  isConnected: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Short phones need the room for what stands beside or below. */
export const useOwnVideoSize = () =>
  useWindowDimensions().height < 640 ? { width: 100, height: 120 } : { width: 150, height: 180 };

const CONNECTING = 'Connecting your camera';

/** What the others see of the member. It tells while they see nothing. */
export function OwnVideo({ publishVideo, publishAudio, isConnected, style }: OwnVideoProps) {
  const size = useOwnVideoSize();
  const [isPublished, setIsPublished] = useState(false);
  const isSeen = isConnected && isPublished;
  return (
    <View
      accessible
      role="img"
      aria-label={publishVideo ? (isSeen ? 'Your camera' : CONNECTING) : 'Your camera is off'}
      style={[styles.picture, size, style]}
    >
      <VideoPublisher
        publishVideo={publishVideo}
        publishAudio={publishAudio}
        onPublished={setIsPublished}
        style={styles.fill}
      />
      {!publishVideo && (
        <View style={styles.off}>
          <Icon name="video-off" size={32} color="white" />
        </View>
      )}
      {publishVideo && !isSeen && (
        <Text size="small" color="white" center maxFontSizeMultiplier={1.3} style={styles.unseen}>
          {CONNECTING}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.neutral300Icon,
    boxShadow: `0 4px 16px ${accents.thumbShadow}`,
  },
  fill: { flex: 1 },
  off: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.neutral300Icon,
  },
  unseen: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 0,
    paddingHorizontal: 4,
    paddingVertical: 6,
    backgroundColor: accents.nameOnPicture,
  },
});
