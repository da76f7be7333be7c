import { useEventListener } from 'expo';
import { VideoView } from 'expo-video';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import type { Glyph } from '../icon/glyphs';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { PlayerBar } from './PlayerBar';
import { usePlayer } from './usePlayer';

type SoundPlayerProps = {
  uri: string;
  /** What it plays, in words. */
  label: string;
  onPrevious?: () => void;
  onNext?: () => void;
};

/** Lies at the bottom of a page, below what scrolls. */
export function SoundPlayer({ uri, label, onPrevious, onNext }: SoundPlayerProps) {
  const [retried, setRetried] = useState({ uri: '', times: 0 });
  const times = retried.uri === uri ? retried.times : 0;
  return (
    <View role="group" aria-label={label} style={styles.strip}>
      <Sound
        key={`${uri} ${times}`}
        uri={uri}
        startsAtOnce={times > 0}
        onRetry={() => setRetried({ uri, times: times + 1 })}
        before={onPrevious && <Skip name="skip-back" label="Previous article" onPress={onPrevious} />}
        after={onNext && <Skip name="skip-forward" label="Next article" onPress={onNext} />}
      />
    </View>
  );
}

type SoundProps = { uri: string; startsAtOnce: boolean; onRetry: () => void; before: ReactNode; after: ReactNode };

function Sound({ uri, startsAtOnce, onRetry, before, after }: SoundProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const { player, isPlaying } = usePlayer(uri, startsAtOnce, () => setHasFailed(true));
  useEventListener(player, 'playToEnd', () => {
    player.pause(); // Android would begin again by itself
    player.seekBy(-player.duration);
  });
  return (
    <>
      {/* In a browser a sound needs an element to come out of, on Android a view that stops it in the background. */}
      <View aria-hidden style={{ display: 'none' }}>
        <VideoView player={player} nativeControls={false} />
      </View>
      <PlayerBar
        player={player}
        isPlaying={isPlaying}
        onPlay={hasFailed ? onRetry : undefined}
        before={before}
        after={after}
      />
    </>
  );
}

function Skip({ label, onPress, ...icon }: { label: string; onPress: () => void } & Glyph) {
  return (
    <Press aria-label={label} onPress={onPress} style={styles.skip}>
      <Icon {...icon} size={22} color="primaryIcon" />
    </Press>
  );
}

const styles = StyleSheet.create({
  strip: {
    paddingVertical: 8,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: colors.borderColor,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.white,
  },
  skip: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
