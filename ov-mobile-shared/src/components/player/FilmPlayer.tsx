import { useEventListener } from 'expo';
import { VideoView } from 'expo-video';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Platform, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { accents, colors } from '../../styles/colors';
import { Icon } from '../icon/Icon';
import { beginIn } from '../page/beginIn';
import { PlatformImage } from '../pictures/PlatformImage';
import { type PictureSource, sourceOf } from '../pictures/pictures';
import { Press } from '../press/Press';
import { PlayerBar } from './PlayerBar';
import { usePlayer } from './usePlayer';

type FilmPlayerProps = {
  uri: string;
  /** What it shows, in words. */
  label: string;
  /** Shows before the film and after it. */
  poster?: PictureSource;
  fit?: 'cover' | 'contain';
  hasFullScreen?: boolean;
  /** A small button in the middle, where the film stands in a circle. */
  isRound?: boolean;
  /** A large dark button, for films that stand in a text. */
  isInText?: boolean;
  onStart?: () => void;
  /** It has ended, or can't be played. */
  onEnd?: () => void;
  /** Its width and height, or its shape. */
  style?: StyleProp<ViewStyle>;
};

/** Loads nothing but the poster until the member wants to see the film. */
export function FilmPlayer({
  uri,
  label,
  poster,
  fit = 'contain',
  hasFullScreen = true,
  isRound = false,
  isInText = false,
  ...rest
}: FilmPlayerProps) {
  const { onStart, onEnd, style } = rest;
  const [opened, setOpened] = useState<string>();
  const frame = useRef<ComponentRef<typeof View>>(null);
  const drawn = useRef(opened);
  // "Play" and the film's own buttons take each other's place: a browser loses the focus with the one that goes.
  useEffect(() => {
    if (Platform.OS !== 'web' || drawn.current === opened) return;
    drawn.current = opened;
    const film = frame.current as unknown as HTMLElement;
    if (document.activeElement === document.body) beginIn(film, film.querySelector('button'));
  }, [opened]);
  const close = () => {
    setOpened(undefined);
    onEnd?.();
  };
  return (
    <View ref={frame} role="group" aria-label={label} style={[styles.frame, style]}>
      {opened === uri ? (
        <Running uri={uri} fit={fit} hasFullScreen={hasFullScreen} onFail={close} onEnd={close} />
      ) : (
        <Press
          aria-label={`Play ${label}`}
          onPress={() => {
            setOpened(uri);
            onStart?.();
          }}
          style={styles.whole}
        >
          {poster && <PlatformImage source={sourceOf(poster)} fit={fit} style={styles.whole} />}
          <View style={[styles.play, isInText && styles.large, isRound && styles.small]}>
            <Icon
              name="play"
              size={isRound ? 24 : isInText ? 34 : 30}
              color={isRound || isInText ? 'white' : 'primaryIcon'}
            />
          </View>
        </Press>
      )}
    </View>
  );
}

type RunningProps = {
  uri: string;
  fit: 'cover' | 'contain';
  hasFullScreen: boolean;
  onEnd: () => void;
  onFail: () => void;
};

function Running({ uri, fit, hasFullScreen, onEnd, onFail }: RunningProps) {
  const { player, isPlaying } = usePlayer(uri, true, onFail);
  const view = useRef<VideoView>(null);
  const [isFull, setIsFull] = useState(false);
  const hasEnded = useRef(false);
  useEventListener(player, 'playToEnd', () => {
    hasEnded.current = true;
    if (isFull) view.current?.exitFullscreen();
    else onEnd();
  });
  return (
    <View style={styles.whole}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => (isPlaying ? player.pause() : player.play())}
        style={styles.whole}
      >
        <VideoView
          ref={view}
          surfaceType="textureView" // Android's other kind of surface ignores round corners
          player={player}
          contentFit={fit}
          nativeControls={isFull} // ours stay behind
          fullscreenOptions={{ enable: hasFullScreen }}
          onFullscreenEnter={() => setIsFull(true)}
          onFullscreenExit={() => {
            setIsFull(false);
            if (hasEnded.current) onEnd();
          }}
          playsInline
          style={styles.whole}
        />
      </Pressable>
      <View style={styles.bar}>
        <PlayerBar
          isOverPicture
          player={player}
          isPlaying={isPlaying}
          end={
            hasFullScreen && (
              <Press aria-label="Full screen" onPress={() => view.current?.enterFullscreen()} style={styles.full}>
                <Icon name="maximize" size={20} color="white" />
              </Press>
            )
          }
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    aspectRatio: 16 / 9,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.highContrastBG,
  },
  whole: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  play: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: colors.white,
  },
  large: { width: 84, height: 84, borderRadius: 42, backgroundColor: accents.playOverPicture },
  small: {
    right: '50%',
    bottom: '50%',
    width: 56,
    height: 56,
    marginRight: -28,
    marginBottom: -28,
    borderRadius: 28,
    backgroundColor: accents.playOverPicture,
  },
  full: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
