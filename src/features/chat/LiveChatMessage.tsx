import { MessageBubble } from 'ov-mobile-shared/src/components/chat/MessageBubble';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { ProgressRing } from 'ov-mobile-shared/src/components/marks/ProgressRing';
import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { FilmStill } from 'ov-mobile-shared/src/components/player/FilmStill';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { isImage, isVideo } from 'ov-mobile-shared/src/services/avatars';
import { accents, colors } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, View } from 'react-native';
import type { LiveChatMessageRecord } from '../../store/chat/liveMessages';
import type { Sender } from './senders';

interface LiveChatMessageProps {
  message: LiveChatMessageRecord;
  sender: Sender;
  isOwn: boolean;
  openMedia: (type: 'image' | 'video', uri: string) => void;
  sendAgain: (message: LiveChatMessageRecord) => void;
}

export function LiveChatMessage({ message, sender, isOwn, openMedia, sendAgain }: LiveChatMessageProps) {
  const { text, createdAt, system, type, fileMeta, sending, failed } = message;
  if (system)
    return (
      <Text size="captionText" color="mediumContrast" center style={styles.system}>
        {text}
      </Text>
    );
  const kind = fileMeta && (isImage(fileMeta.type) ? 'image' : isVideo(fileMeta.type) ? 'video' : undefined);
  return (
    <MessageBubble
      isOwn={isOwn}
      avatar={{ profilePicture: sender.picture }}
      name={sender.name}
      text={type !== 'file' ? text : kind ? undefined : 'Here is a file'}
      time={createdAt}
      state={failed ? 'failed' : sending ? 'sending' : undefined}
      onRetry={() => sendAgain(message)}
      media={
        kind &&
        fileMeta && (
          <Press
            aria-label={kind === 'image' ? 'Picture' : 'Video'}
            disabled={sending}
            onPress={() => openMedia(kind, fileMeta.url)}
            style={[styles.frame, kind === 'video' && styles.film]}
          >
            {kind === 'image' ? (
              <PlatformImage source={{ uri: fileMeta.url }} fit={isOwn ? 'cover' : 'contain'} style={styles.whole} />
            ) : (
              <Film uri={fileMeta.url} />
            )}
            {sending && <UploadProgress percent={fileMeta.progress ?? 0} />}
          </Press>
        )
      }
    />
  );
}

/** A film without a picture of its own still shows what it is. */
function Film({ uri }: { uri: string }) {
  return (
    <>
      <FilmStill uri={uri} style={styles.whole} />
      <View style={[styles.whole, styles.veil]}>
        <Icon name="play" size={60} color="white" />
      </View>
    </>
  );
}

function UploadProgress({ percent }: { percent: number }) {
  return (
    <View style={[styles.whole, styles.veil]}>
      <ProgressRing percent={percent} size={60} label="Sending">
        <Text aria-hidden color="white" style={{ fontSize: 18 }}>
          {Math.round(percent)}%
        </Text>
      </ProgressRing>
    </View>
  );
}

const styles = StyleSheet.create({
  system: { marginBottom: 12 },
  frame: {
    width: '100%',
    height: 200,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: colors.mediumContrastBG,
  },
  film: { height: 160 },
  whole: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: accents.playOverPicture },
});
