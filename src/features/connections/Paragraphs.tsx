/*
 * Draws title and text pairs in the order given, inside a single card. The title serves as the key
 * of its pair, so two pairs in one list must not share a title. Capitals come from the style
 * alone; the texts themselves stay as passed in.
 */
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, View } from 'react-native';

/** Short texts in one card, each under its title. */
export function Paragraphs({ paragraphs }: { paragraphs: readonly (readonly [title: string, text: string])[] }) {
  return (
    <Card>
      <View style={styles.list}>
        {paragraphs.map(([title, text]) => (
          <View key={title}>
            <Text
              role="heading"
              aria-level={2}
              face="manropeBold"
              size="overlineTextS"
              color="mediumContrast"
              style={styles.title}
            >
              {title}
            </Text>
            <Text size="note">{text}</Text>
          </View>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { gap: 24, padding: 8 },
  title: { textTransform: 'uppercase' },
});
