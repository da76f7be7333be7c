import { column } from 'ov-mobile-shared/src/components/page/column';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { colors } from 'ov-mobile-shared/src/styles/colors';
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

/** A whole page, in a frame as wide as the screen. */
export function Framed({ height, children }: { height: number; children: ReactNode }) {
  return (
    <View
      style={{
        height,
        marginHorizontal: -column.paddingHorizontal,
        borderColor: colors.borderColor,
        borderWidth: 1,
        overflow: 'hidden',
      }}
    >
      {children}
    </View>
  );
}
