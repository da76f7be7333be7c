import { useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { accents, colors } from '../../styles/colors';
import { useFollow } from '../motion/useFollow';
import { adjustable } from './adjustable';

type SliderProps = {
  /** What is set here, in words. */
  label: string;
  min?: number;
  max: number;
  /** A whole number. While there is none the thumb waits in the middle, and a touch there chooses that value. */
  value: number | undefined;
  /** The value in words, where the number alone says too little. */
  valueText?: string;
  /** How far an arrow key goes. */
  step?: number;
  onChange: (value: number) => void;
  look?: keyof typeof looks;
};

export function Slider({ label, min = 0, max, value, valueText, step, onChange, look = 'scale' }: SliderProps) {
  const [width, setWidth] = useState(0);
  const finger = useRef({ x: 0, pageX: 0, pageY: 0, slides: false });
  const { thumb, track, fill, size } = looks[look];
  const shown = value ?? middleOf(min, max);
  const place = useFollow(max > min ? (shown - min) / (max - min) : 0, 100);
  const way = Math.max(1, width - size);

  const choose = (x: number) => {
    const part = Math.min(1, Math.max(0, (x - size / 2) / way));
    const next = min + Math.round(part * (max - min));
    if (next !== value) onChange(next);
  };
  const start = ({ nativeEvent: { locationX, pageX, pageY } }: GestureResponderEvent) => {
    finger.current = { x: locationX, pageX, pageY, slides: false };
    return true; // on a phone the page under it stands still
  };
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const { x, pageX, pageY } = finger.current;
    const aside = nativeEvent.pageX - pageX;
    // Whoever means to scroll the page must not change an answer.
    finger.current.slides ||= Math.abs(aside) > Math.max(3, Math.abs(nativeEvent.pageY - pageY));
    if (finger.current.slides) choose(x + aside);
  };
  const end = ({ nativeEvent }: GestureResponderEvent) => {
    const { x, pageY, slides } = finger.current;
    if (!slides && Math.abs(nativeEvent.pageY - pageY) < 10) choose(x);
  };

  return (
    <View
      {...adjustable({
        label,
        text: value === undefined ? 'Not set' : (valueText ?? String(value)),
        min,
        max,
        value: shown,
        isUntouched: value === undefined,
        step,
        onChange,
      })}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => !finger.current.slides}
      onResponderGrant={start}
      onResponderMove={move}
      onResponderRelease={end}
      style={styles.touch}
    >
      <View style={[styles.track, track]}>
        {value !== undefined && (
          <Animated.View
            style={[
              styles.fill,
              fill,
              {
                transform: [
                  { translateX: place.interpolate({ inputRange: [0, 1], outputRange: [size / 2 - width, -size / 2] }) },
                ],
              },
            ]}
          />
        )}
      </View>
      <Animated.View
        style={[
          styles.thumb,
          thumb,
          value === undefined && styles.waiting,
          width === 0 && styles.unplaced,
          { transform: [{ translateX: place.interpolate({ inputRange: [0, 1], outputRange: [0, way] }) }] },
        ]}
      />
    </View>
  );
}

/** Of an even number of values the lower one of the two in the middle. */
const middleOf = (min: number, max: number) => min + Math.floor((max - min) / 2);

/** In a browser a finger scrolls the page up and down from here, and only sideways it slides. */
const touchAction = { touchAction: 'pan-y' } as ViewStyle;

const styles = StyleSheet.create({
  touch: { height: 44, justifyContent: 'center', ...touchAction },
  track: { overflow: 'hidden', pointerEvents: 'none' },
  fill: { ...StyleSheet.absoluteFill },
  thumb: { position: 'absolute', left: 0, pointerEvents: 'none' },
  waiting: { backgroundColor: colors.neutral100Icon },
  unplaced: { opacity: 0 },
});

const looks = {
  /** An answer between two words. */
  scale: {
    size: 36,
    track: { height: 8, borderRadius: 8, backgroundColor: colors.highContrastBG },
    fill: { backgroundColor: colors.secondaryIcon },
    thumb: {
      width: 36,
      height: 36,
      borderRadius: 18,
      borderWidth: 10,
      borderColor: colors.white,
      backgroundColor: colors.secondaryIcon,
      boxShadow: `0 0 0 1px ${accents.controlEdge}, 0 2px 8px ${accents.thumbShadow}`,
    },
  },
  /** How far a film or a sound has played. */
  seek: {
    size: 16,
    track: { height: 3, borderRadius: 2, backgroundColor: accents.controlEdge },
    fill: { backgroundColor: colors.mainBlue },
    thumb: { width: 16, height: 16, borderRadius: 8, backgroundColor: colors.mainBlue },
  },
  seekOverPicture: {
    size: 16,
    track: { height: 3, borderRadius: 2, backgroundColor: colors.white04 },
    fill: { backgroundColor: colors.white },
    thumb: { width: 16, height: 16, borderRadius: 8, backgroundColor: colors.white },
  },
} satisfies Record<string, { size: number; track: ViewStyle; fill: ViewStyle; thumb: ViewStyle }>;
