import { Text } from 'ov-mobile-shared/src/components/text/Text';
import type { Color } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, View } from 'react-native';

/** What a step asks, and why. */
export function Opening({ title, text, color }: { title: string; text?: string; color?: Color }) {
  return (
    <View style={styles.opening}>
      <Text role="heading" face="serifProBold" size="TextH3" color={color}>
        {title}
      </Text>
      {text && (
        <Text size="lead" color="mediumContrast">
          {text}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ opening: { gap: 8, marginBottom: 20 } });
