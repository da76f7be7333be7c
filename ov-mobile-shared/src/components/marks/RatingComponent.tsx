import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import { StarRow } from './StarRow';

type RatingProps = {
  /** What the stars are filled to. */
  startingValue?: number;
  /** The number beside them. */
  defaultRating?: number;
  size?: number;
};

/** How somebody is rated: five stars, then the number. */
export function RatingComponent({ startingValue = 0, defaultRating, size }: RatingProps) {
  return (
    <View style={styles.row}>
      <StarRow value={startingValue} size={size} />
      <Text aria-hidden size="bodyTextExtraS">
        {defaultRating}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
