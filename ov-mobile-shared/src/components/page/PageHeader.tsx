import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '../buttons/BackButton';
import { Text } from '../text/Text';

export type PageHeaderProps = {
  /** Shows the back control. */
  onBack?: () => void;
  title?: string;
  /** Controls at the right end. */
  right?: ReactNode;
};

export function PageHeader({ onBack, title, right }: PageHeaderProps) {
  if (!onBack && !title && !right) return null;
  return (
    <View style={styles.row}>
      <View style={styles.side}>{onBack && <BackButton onPress={onBack} />}</View>
      {title && (
        <Text role="heading" face="manropeBold" size="TextH5" center style={styles.title}>
          {title}
        </Text>
      )}
      <View style={right ? [styles.side, styles.right] : styles.side}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: 12, paddingVertical: 4 },
  // Equal without controls at the right: the title stands in the middle.
  side: { flexGrow: 1, flexShrink: 0, flexBasis: 44 },
  right: { flexBasis: 'auto', flexDirection: 'row', justifyContent: 'flex-end' },
  title: { flexShrink: 1 },
});
