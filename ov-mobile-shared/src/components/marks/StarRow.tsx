import { StyleSheet, View } from 'react-native';
import type { Color } from '../../styles/colors';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { says } from './says';

type StarRowProps = {
  /** How many stars are filled; the last one may be filled in part. */
  value: number;
  count?: number;
  size?: number;
  color?: Color;
  emptyColor?: Color;
  /** Makes it a question: the member picks a number of stars. */
  onChange?: (value: number) => void;
};

export function StarRow({
  value,
  count = 5,
  size = 20,
  color = 'mainPink',
  emptyColor = 'neutral50Icon',
  onChange,
}: StarRowProps) {
  const stars = Array.from({ length: count }, (_, place) => place + 1);
  const star = (place: number) => (
    <View>
      <Icon type="AntDesign" name="star" size={size} color={emptyColor} />
      <View style={[styles.filled, { width: size * Math.min(1, Math.max(0, value - place + 1)) }]}>
        <Icon type="AntDesign" name="star" size={size} color={color} />
      </View>
    </View>
  );
  if (!onChange)
    return (
      <View {...says} role="img" aria-label={`${value} of ${count} stars`} style={styles.row}>
        {stars.map((place) => (
          <View key={place}>{star(place)}</View>
        ))}
      </View>
    );
  return (
    <View role="radiogroup" aria-label="Stars" style={[styles.row, styles.apart]}>
      {stars.map((place) => (
        <Press
          key={place}
          role="radio"
          aria-checked={place === value}
          aria-label={place === 1 ? '1 star' : `${place} stars`}
          onPress={() => onChange(place)}
          style={styles.touch}
        >
          {star(place)}
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 2 },
  apart: { gap: 4 },
  filled: { position: 'absolute', top: 0, left: 0, bottom: 0, overflow: 'hidden' },
  touch: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
