/*
 * Draws a title of at most two lines in a card with a coloured stripe down its left side, with
 * nothing to press.
 */
import { StyleSheet, View } from 'react-native';
import { accents } from '../../styles/colors';
import { Card } from '../cards/Card';
import { Text } from '../text/Text';

export function RiskTag({ title }: { title: string }) {
  return (
    <Card flush>
      <View style={styles.tag}>
        <Text face="manropeBold" size="entryTitle" numberOfLines={2}>
          {title}
        </Text>
      </View>
    </Card>
  );
}

/**
 * The stripe is the left border of the inner view.
 */
const styles = StyleSheet.create({ tag: { padding: 16, borderLeftWidth: 4, borderColor: accents.riskTag } });
