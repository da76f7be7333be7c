import { Animated, StyleSheet } from 'react-native';
import { type Color, colorOf, colors } from '../../styles/colors';
import { useFollow } from '../motion/useFollow';
import { Press } from '../press/Press';

type ToggleSwitchProps = {
  switchOn?: boolean;
  onPress?: () => void;
  backgroundColorOn?: Color;
  backgroundColorOff?: Color;
  /** What it switches, in words. */
  label?: string;
};

/** Shows the state it is given; a press only reports. */
export function ToggleSwitch({
  switchOn = false,
  onPress,
  backgroundColorOn = 'mainPink',
  backgroundColorOff = 'neutral100Icon',
  label,
}: ToggleSwitchProps) {
  return (
    <Press
      role="switch"
      aria-checked={switchOn}
      aria-label={label}
      testId="toggle"
      onPress={onPress}
      style={styles.touch}
    >
      <SwitchTrack isOn={switchOn} colorOn={backgroundColorOn} colorOff={backgroundColorOff} />
    </Press>
  );
}

/** What a switch shows. The control around it takes the press. */
export function SwitchTrack({ isOn, colorOn, colorOff }: { isOn: boolean; colorOn: Color; colorOff: Color }) {
  const on = useFollow(isOn ? 1 : 0);
  return (
    <Animated.View style={[styles.track, { backgroundColor: colorOf(colorOff) }]}>
      {/* Two tracks, one fading over the other: a colour can't be changed off the logic thread. */}
      <Animated.View style={[styles.cover, { backgroundColor: colorOf(colorOn), opacity: on }]} />
      <Animated.View
        style={[
          styles.knob,
          { transform: [{ translateX: on.interpolate({ inputRange: [0, 1], outputRange: [2, 32] }) }] },
        ]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  touch: { minHeight: 44, justifyContent: 'center' },
  track: { width: 64, height: 34, borderRadius: 40, justifyContent: 'center', overflow: 'hidden' },
  cover: StyleSheet.absoluteFill,
  knob: {
    position: 'absolute',
    left: 0,
    width: 30,
    height: 30,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
});
