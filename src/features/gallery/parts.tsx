import { Text } from 'ov-mobile-shared/src/components/text/Text';
import type { ReactNode } from 'react';
import { View } from 'react-native';

/** One component, or one state of it, under its name. */
export function Sample({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={{ marginBottom: 24, gap: 8 }}>
      <Text size="captionText" color="mediumContrast">
        {name}
      </Text>
      {children}
    </View>
  );
}
