/*
 * Draws a small box that fills with the colour of its tone and holds a white check while `isOn` is
 * true, and is an empty white box otherwise. It keeps no state and handles no presses.
 */
import { StyleSheet, View } from 'react-native';
import { accents, colors } from '../../styles/colors';
import { Icon } from '../icon/Icon';

type CheckMarkProps = { isOn: boolean; round?: boolean; tone?: 'blue' | 'pink' };

/** Shows whether something is chosen. The row or the card around it is the control. */
export function CheckMark({ isOn, round = false, tone = 'blue' }: CheckMarkProps) {
  return (
    <View style={[styles.box, isOn && on[tone], round && styles.round]}>
      {isOn && <Icon name="check" size={20} color="white" />}
    </View>
  );
}

const on = StyleSheet.create({
  blue: { borderColor: colors.mainBlue, backgroundColor: colors.mainBlue },
  pink: { borderColor: colors.mainPink, backgroundColor: colors.mainPink },
});

/**
 * `round` has a radius of 14, half the 28 of the box, which makes it a circle; change them
 * together.
 */
const styles = StyleSheet.create({
  box: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: accents.controlEdge,
    backgroundColor: colors.white,
  },
  round: { borderRadius: 14 },
});
