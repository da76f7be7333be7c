import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { Text } from '../text/Text';

/** Short texts side by side; the row scrolls sideways. */
export function ChipRow({ texts = [] }: { texts?: readonly string[] }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={{ paddingRight: 20 }}
    >
      {texts.map((text) => (
        <View key={text} style={styles.chip}>
          <Text size="captionText" color="mediumContrast" numberOfLines={1}>
            {text}
          </Text>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, marginTop: 16 },
  chip: {
    maxWidth: 150,
    marginRight: 4,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 16,
    backgroundColor: colors.highContrastBG,
  },
});
