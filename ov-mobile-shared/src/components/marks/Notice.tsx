import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colorOf, tones } from '../../styles/colors';
import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';

const icons = { blue: 'info', good: 'check-circle', waiting: 'clock', bad: 'alert-circle' } as const;

/** Something that the member should know, among the content of a page. */
export function Notice({ tone = 'blue', children }: { tone?: keyof typeof icons; children: ReactNode }) {
  return (
    <View style={[styles.notice, { backgroundColor: colorOf(tones[tone].ground) }]}>
      <Icon name={icons[tone]} size={22} color={tones[tone].text} />
      <Text size="note" style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', gap: 12, padding: 16, borderRadius: 12 },
  text: { flex: 1 },
});
