import { Children, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '../../styles/colors';
import { Icon } from '../icon/Icon';
import { says } from '../marks/says';
import { PlatformImage } from '../pictures/PlatformImage';
import { type PictureSource, sourceOf } from '../pictures/pictures';
import { Text } from '../text/Text';
import { useLines, useTextScale } from '../text/useLines';
import { Card, type CardProps } from './Card';

type SquareCardProps = Pick<CardProps, 'onPress' | 'isChosen' | 'disabled' | 'role' | 'testId'> & {
  picture?: PictureSource;
  /** In place of the picture: an `Avatar`, 64 wide. */
  face?: ReactNode;
  title: string;
  text?: string;
  /** Below the words: a rating. */
  children?: ReactNode;
  /** Says, with a calendar at the corner, that there is a time for it: "Scheduled". */
  planned?: string;
};

/** A thing or a person to pick out of many. */
export function SquareCard({ picture, face, title, text, children, planned, ...card }: SquareCardProps) {
  const lines = useLines();
  return (
    <Card {...card}>
      <View style={styles.content}>
        {picture ? <PlatformImage source={sourceOf(picture)} fit="contain" style={styles.picture} /> : face}
        <Text face="manropeBold" size="cardName" center numberOfLines={lines(2)} style={styles.title}>
          {title}
        </Text>
        {text && (
          <Text size="small" color={card.isChosen ? 'mediumContrast' : 'lowContrast'} center numberOfLines={lines(2)}>
            {text}
          </Text>
        )}
        {children && <View style={styles.below}>{children}</View>}
      </View>
      {planned && (
        <View
          {...says}
          role="img"
          aria-label={planned}
          style={[styles.mark, card.isChosen && { backgroundColor: colors.white }]}
        >
          <Icon name="calendar" size={14} color="primaryIcon" />
        </View>
      )}
    </Card>
  );
}

/** What two cards side by side need for a long word in each. */
const ROOM = 290;

/** Cards two by two, each pair as high as the higher one; one by one where large texts leave too little room. */
export function Squares({ children }: { children: ReactNode }) {
  const isNarrow = useWindowDimensions().width < ROOM * useTextScale();
  if (isNarrow) return <View style={styles.squares}>{children}</View>;
  const cards = Children.toArray(children);
  const pairs = cards.filter((_, place) => place % 2 === 0).map((card, pair) => [card, cards[pair * 2 + 1]]);
  return (
    <View style={styles.squares}>
      {pairs.map(([one, other], place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the cards inside have keys of their own
        <View key={place} style={styles.pair}>
          <View style={styles.half}>{one}</View>
          <View style={styles.half}>{other}</View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Long words fit on narrow phones.
  content: { flexGrow: 1, minHeight: 124, marginHorizontal: -8, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 72, height: 72 },
  title: { marginTop: 8 },
  below: { marginTop: 8 },
  mark: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.primaryColorBG,
  },
  squares: { gap: 12 },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1, flexDirection: 'row' },
});
