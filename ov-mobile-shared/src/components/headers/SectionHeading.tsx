import { StyleSheet, View } from 'react-native';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type SectionHeadingProps = { title: string; onSeeAll?: () => void; seeAllText?: string };

/** Begins a part of a page, and leads to all that belongs to it. */
export function SectionHeading({ title, onSeeAll, seeAllText = 'See all' }: SectionHeadingProps) {
  return (
    <View style={styles.row}>
      <Text role="heading" aria-level={2} face="manropeBold" size="TextH4" style={styles.title}>
        {title}
      </Text>
      {onSeeAll && (
        <Press aria-label={`${seeAllText}: ${title}`} onPress={onSeeAll} style={styles.link}>
          <Text face="manropeBold" size="note" color="primaryText">
            {seeAllText}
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
