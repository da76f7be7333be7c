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
  /** Begins at once, and shows the film above the bar in all the room that there is. */
  isFilm?: boolean;
  onPrevious?: () => void;
  onNext?: () => void;
};

/** Lies at the bottom of a page, below what scrolls. */
export function SoundPlayer({ uri, label, isFilm = false, onPrevious, onNext }: SoundPlayerProps) {
  const [retried, setRetried] = useState({ uri: '', times: 0 });
  const times = retried.uri === uri ? retried.times : 0;
  return (
    <View role="group" aria-label={label} style={isFilm && styles.whole}>
      <Sound
        key={`${uri} ${times}`}
        uri={uri}
        isFilm={isFilm}
        startsAtOnce={isFilm || times > 0}
        onRetry={() => setRetried({ uri, times: times + 1 })}
        before={onPrevious && <Skip name="skip-back" label="Previous article" onPress={onPrevious} />}
        after={onNext && <Skip name="skip-forward" label="Next article" onPress={onNext} />}
      />
    </View>
  );
}

type SoundProps = {
  uri: string;
  isFilm: boolean;
  startsAtOnce: boolean;
  onRetry: () => void;
  before: ReactNode;
  after: ReactNode;
};

function Sound({ uri, isFilm, startsAtOnce, onRetry, before, after }: SoundProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const { player, isPlaying } = usePlayer(uri, startsAtOnce, () => setHasFailed(true));
  useEventListener(player, 'playToEnd', () => {
    player.pause(); // Android would begin again by itself
    player.seekBy(-player.duration);
  });
  return (
    <>
      {/* In a browser a sound needs an element to come out of, on Android a view that stops it in the background. */}
      <View aria-hidden={!isFilm} style={isFilm ? styles.whole : { display: 'none' }}>
        <VideoView player={player} nativeControls={false} playsInline style={styles.whole} />
      </View>
      <View style={styles.strip}>
        <PlayerBar
          player={player}
          isPlaying={isPlaying}
          onPlay={hasFailed ? onRetry : undefined}
          before={before}
          after={after}
        />
      </View>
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
  whole: { flex: 1, width: '100%' },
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
