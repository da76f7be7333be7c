import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { VideoPublisher } from '../../platform/VideoSession';
import { accents, colors } from '../../styles/colors';
import { Icon } from '../icon/Icon';

interface OwnVideoProps {
  publishVideo: boolean;
  publishAudio: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Short phones need the room for what stands beside or below. */
export const useOwnVideoSize = () =>
  useWindowDimensions().height < 640 ? { width: 100, height: 120 } : { width: 150, height: 180 };

/** What the others see of the member. */
export function OwnVideo({ publishVideo, publishAudio, style }: OwnVideoProps) {
  const size = useOwnVideoSize();
  return (
    <View
      accessible
      role="img"
      aria-label={publishVideo ? 'Your camera' : 'Your camera is off'}
      style={[styles.picture, size, style]}
    >
      <VideoPublisher publishVideo={publishVideo} publishAudio={publishAudio} style={styles.fill} />
      {!publishVideo && (
        <View style={styles.off}>
          <Icon name="video-off" size={32} color="white" />
        </View>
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
});
