/*
 * Renders up to two headed sections, a description paragraph and a bulleted list of those who can
 * benefit. Each depends on its own prop alone, so one can show without the other, and with neither
 * the result is an empty fragment.
 */
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, View } from 'react-native';

interface ChatbotTextsProps {
  description?: string | null;
  /**
   * Null or a missing value hides the whole section, while an empty array still shows its heading.
   * The strings double as React keys, so no two may be the same.
   */
  whoCanBenefit?: readonly string[] | null;
}

export function ChatbotTexts({ description, whoCanBenefit }: ChatbotTextsProps) {
  return (
    <>
      {!!description && (
        <View>
          <Title text="About chatbot" />
          <Text size="note">{description}</Text>
        </View>
      )}
      {whoCanBenefit && (
        <View style={styles.list}>
          <Title text="Who can benefit" />
          {whoCanBenefit.map((who) => (
            <View key={who} style={styles.point}>
              <View style={styles.mark} />
              <Text size="note" style={styles.text}>
                {who}
              </Text>
            </View>
          ))}
        </View>
      )}
    </>
  );
}

const Title = ({ text }: { text: string }) => (
  <Text role="heading" aria-level={2} face="manropeBold" size="entryTitle">
    {text}
  </Text>
);

const styles = StyleSheet.create({
  list: { gap: 6 },
  point: { flexDirection: 'row', gap: 10 },
  mark: {
    width: 8,
    height: 8,
    marginTop: 7,
    borderRadius: 4,
    borderBottomRightRadius: 1,
    backgroundColor: colors.mainPink,
  },
  text: { flex: 1 },
});
