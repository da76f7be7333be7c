import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { type Glyph, glyph } from '../icon/glyphs';
import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';

type PointsProps = {
  points: readonly ReactNode[];
  /** Before each; without one they are counted. */
} & (Glyph<'sign', 'signType'> | { sign?: undefined; signType?: undefined });

/** Rules and hints. */
export function Points({ points, sign, signType }: PointsProps) {
  return (
    <View role="list" style={styles.list}>
      {points.map((point, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a point is its place
        <View key={place} role="listitem" style={styles.point}>
          {sign ? (
            <Icon {...glyph(sign, signType)} size={20} color="neutral100Icon" style={styles.icon} />
          ) : (
            <View style={styles.number}>
              <Text face="manropeBold" size="small" color="primaryText" maxFontSizeMultiplier={1.3}>
                {place + 1}
              </Text>
            </View>
          )}
          <Text size="note" style={[styles.text, !sign && styles.besideNumber]}>
            {point}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  point: { flexDirection: 'row', gap: 12 },
  icon: { paddingTop: 1 },
  number: {
    minWidth: 28,
    minHeight: 28,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    borderRadius: 8,
    backgroundColor: colors.primaryColorBG,
  },
  text: { flex: 1 },
  besideNumber: { paddingTop: 3 },
});
