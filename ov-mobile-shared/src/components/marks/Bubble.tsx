import { StyleSheet, View } from 'react-native';
import { colorOf, type Tone, tones } from '../../styles/colors';
import type { Glyph } from '../icon/glyphs';
import { Icon } from '../icon/Icon';

/** Stands for a thing where an avatar stands for a person. */
export function Bubble({ tone = 'blue', ...icon }: Glyph & { tone?: Tone }) {
  return (
    <View style={[styles.bubble, { backgroundColor: colorOf(tones[tone].ground) }]}>
      <Icon {...icon} size={22} color={tones[tone].icon} />
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    borderBottomRightRadius: 6,
  },
});
