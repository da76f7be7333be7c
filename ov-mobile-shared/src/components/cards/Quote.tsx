import { View } from 'react-native';
import { Text } from '../text/Text';

/** What somebody has said. */
export function Quote({ text, by }: { text: string; by?: string }) {
  return (
    <View style={{ gap: 8, paddingHorizontal: 8, paddingVertical: 24 }}>
      <Text face="serifProBold" size="TextH4" center>
        {text}
      </Text>
      {by && (
        <Text color="mediumContrast" center>
          {by}
        </Text>
      )}
    </View>
  );
}
