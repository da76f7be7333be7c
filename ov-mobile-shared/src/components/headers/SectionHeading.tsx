import { StyleSheet, View } from 'react-native';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

/** Begins a part of a page, and leads to all that belongs to it. */
export function SectionHeading({ title, onSeeAll }: { title: string; onSeeAll?: () => void }) {
  return (
    <View style={styles.row}>
      <Text role="heading" aria-level={2} face="manropeBold" size="TextH4" style={styles.title}>
        {title}
      </Text>
      {onSeeAll && (
        <Press aria-label={`See all: ${title}`} onPress={onSeeAll} style={styles.link}>
          <Text face="manropeBold" size="note" color="primaryText">
            See all
          </Text>
          <Icon name="arrow-right" size={20} color="primaryIcon" />
        </Press>
      )}
    </View>
  );
}

// The words of two sections are 32 apart.
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, marginTop: 22, marginBottom: 2 },
  title: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
});
