import { StyleSheet, View } from 'react-native';
import type { Color } from '../../styles/colors';
import { colorOf } from '../../styles/colors';
import { Card } from '../cards/Card';
import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';

interface ScoreCardProps {
  /** The colour of the score's band, as the back end names it. */
  color: Color;
  score: number;
  /** How much it has changed. */
  difference?: number;
  title: string;
  onPress: () => void;
}

/** A questionnaire, or one time that it was answered, with its score on a coloured block. */
export function ScoreCard({ color, score, difference, title, onPress }: ScoreCardProps) {
  return (
    <Card flush onPress={onPress}>
      <View style={styles.row}>
        <View style={[styles.score, { backgroundColor: colorOf(color) }]}>
          {difference !== undefined && (
            <Text size="small" style={styles.difference}>
              {difference}
            </Text>
          )}
          <Text face="manropeBold" size="TextH3">
            {score}
          </Text>
        </View>
        <Text face="manropeBold" size="entryTitle" numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Icon name="chevron-right" size={20} color="neutral100Icon" />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 72, paddingRight: 16 },
  score: { width: 72, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  difference: { position: 'absolute', top: 2, right: 8 },
  title: { flex: 1 },
});
