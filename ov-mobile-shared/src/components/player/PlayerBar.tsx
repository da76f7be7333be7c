import { useEventListener } from 'expo';
import type { VideoPlayer } from 'expo-video';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { accents, colors } from '../../styles/colors';
import { Slider } from '../fields/Slider';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type PlayerBarProps = {
  player: VideoPlayer;
  isPlaying: boolean;
  onPlay?: () => void;
  /** Low, and without words. */
  isOverPicture?: boolean;
  /** Stand around the play button. */
  before?: ReactNode;
  after?: ReactNode;
  /** Stands at the end. */
  end?: ReactNode;
};

export function PlayerBar({ player, isPlaying, onPlay, isOverPicture = false, before, after, end }: PlayerBarProps) {
  return (
    <View style={[styles.bar, isOverPicture && styles.barOverPicture]}>
      {before}
      <Press
        aria-label={isPlaying ? 'Pause' : 'Play'}
        onPress={() => {
          if (isPlaying) player.pause();
          else if (onPlay) onPlay();
          else player.play();
        }}
        style={styles.play}
      >
        <Icon name={isPlaying ? 'pause' : 'play'} size={20} color="white" />
      </Press>
      {after}
      <Progress player={player} isOverPicture={isOverPicture} />
      {end}
    </View>
  );
}

/** Apart from the bar: it is drawn anew each second. */
function Progress({ player, isOverPicture }: { player: VideoPlayer; isOverPicture: boolean }) {
  const [now, setNow] = useState(0);
  const [length, setLength] = useState(0);
  const follow = () => {
    setNow(Math.floor(player.currentTime));
    setLength(Math.floor(player.duration) || 0); // unknown at first
  };
  useEventListener(player, 'timeUpdate', follow);
  useEventListener(player, 'statusChange', follow);
  const seek = (second: number) => {
    player.seekBy(second - player.currentTime);
    setNow(second);
  };
  return (
    <View style={[styles.progress, !isOverPicture && styles.withTimes]}>
      <Slider
        look={isOverPicture ? 'seekOverPicture' : 'seek'}
        label="Position"
        max={length}
        value={Math.min(now, length)}
        valueText={`${clock(now)} of ${clock(length)}`}
        step={5}
        onChange={seek}
      />
      {!isOverPicture && (
        <View aria-hidden style={styles.times}>
          <Text size="captionText" color="lowContrast">
            {clock(now)}
          </Text>
          <Text size="captionText" color="lowContrast">
            {clock(length)}
          </Text>
        </View>
      )}
    </View>
  );
}

const clock = (seconds: number) => `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 16, backgroundColor: colors.white },
  barOverPicture: { paddingHorizontal: 4, backgroundColor: accents.playOverPicture },
  play: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.mainBlue,
  },
  progress: { flex: 1, marginHorizontal: 10 },
  withTimes: { paddingBottom: 8 },
  times: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -10, pointerEvents: 'none' },
});
