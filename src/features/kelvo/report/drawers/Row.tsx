/*
 * Lays out a titled row of cards that scrolls sideways, or a line of text in its place. The number
 * of children decides both: with cards the count stands beside the title, without them the count
 * is hidden and the text for emptiness appears.
 */
import { SideScroll } from 'ov-mobile-shared/src/components/cards/SideScroll';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type RowProps = {
  title: string;
  /** How many there are, in words. */
  count?: string;
  /** Stands in the place of the cards when there are none. */
  none?: string;
  /**
   * Callers pass a mapped array, and an empty one counts as 0. A false or null inside an array
   * would count as a card and get a wrapper of its own.
   */
  children?: ReactNode;
};

/** Cards to browse in a drawer. */
export const Row = ({ title, count, none, children }: RowProps) => (
  <View>
    <View style={styles.heading}>
      <Text role="heading" aria-level={3} face="manropeBold" size="entryTitle" style={styles.title}>
        {title}
      </Text>
      {Children.count(children) > 0 && (
        <Text size="note" color="mediumContrast">
          {count}
        </Text>
      )}
    </View>
    {Children.count(children) > 0 ? (
      <SideScroll edge={24} hasShadows>
        {Children.map(children, (card) => (
          <View style={styles.card}>{card}</View>
        ))}
      </SideScroll>
    ) : (
      <Text size="note" color="mediumContrast">
        {none}
      </Text>
    )}
  </View>
);

/**
 * The fixed card width gives all cards in a row the same size, whatever their content. The heading
 * keeps its height of 44 with or without the count.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  title: { flex: 1 },
  card: { width: 241, flexDirection: 'row' },
});
