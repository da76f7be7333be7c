import type { Id, SavedCard } from 'ov-mobile-shared/src/api/records';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { pick } from 'ov-mobile-shared/src/components/choices/pick';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { cardPicture } from 'ov-mobile-shared/src/components/rows/CardViewItem';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CardsNotLoaded } from '../../components/payment/CardsNotLoaded';

interface CardListProps {
  cards: SavedCard[];
  /** They could not be loaded. */
  onRetry?: () => void;
  chosen?: Id;
  onChoose?: (cardId: Id) => void;
  /** Leads to where cards are deleted. */
  onManage?: () => void;
  /** Swiping a card to the left shows what deletes it. */
  onDelete?: (cardId: Id) => void;
}

/** The saved cards: one to pay with, or all of them to look after. */
export function CardListComponent({ cards, onRetry, chosen, onChoose, onManage, onDelete }: CardListProps) {
  if (onRetry) return <CardsNotLoaded onRetry={onRetry} />;
  if (cards.length === 0)
    return (
      <Text color="mediumContrast" center style={styles.none}>
        You need to add a card to your account to pay. Click Add Card at the bottom of this page.
      </Text>
    );
  return (
    <View testID="card-box" style={styles.list}>
      {onManage && (
        <View style={styles.head}>
          <Text role="heading" aria-level={2} face="manropeBold">
            Payment Method(s)
          </Text>
          <TextLink text="Manage" onPress={onManage} />
        </View>
      )}
      <View role={onChoose && 'radiogroup'} aria-label={onChoose && 'Payment Method(s)'} style={styles.list}>
        {cards.map((card) => {
          const { cardId, brand, last4, cardHolderName } = card;
          const content = (
            <>
              <Picture name={cardPicture(brand)} size={[48, 31]} />
              <Text face="manropeBold" style={styles.name}>
                {cardHolderName}
              </Text>
              <Text color="mediumContrast">Ending {last4}</Text>
            </>
          );
          if (onDelete)
            return (
              <Swiped key={cardId} label={`Delete the card ending ${last4}`} onDelete={() => onDelete(cardId)}>
                {content}
              </Swiped>
            );
          const isChosen = cardId === chosen;
          return (
            <Press
              key={cardId}
              role="radio"
              aria-checked={isChosen}
              testId="Pay-Now-Button"
              onPress={() => onChoose?.(cardId)}
              style={[pick.row, isChosen && styles.chosen]}
            >
              {content}
            </Press>
          );
        })}
      </View>
    </View>
  );
}

interface SwipedProps {
  label: string;
  onDelete: () => void;
  children: ReactNode;
}

/** A row that scrolls by the width of its button: keyboards and screen readers reach that too. */
function Swiped({ label, onDelete, children }: SwipedProps) {
  const [width, setWidth] = useState(0);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToOffsets={[0, DELETE]}
      decelerationRate="fast"
      bounces={false}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.swiped}
    >
      <View style={[pick.row, { width }]}>{children}</View>
      <Press testId="Delete" aria-label={label} onPress={onDelete} style={styles.delete}>
        <Text face="manropeBold" color="white">
          Delete
        </Text>
      </Press>
    </ScrollView>
  );
}

const DELETE = 85;
const styles = StyleSheet.create({
  none: { marginVertical: 24 },
  list: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chosen: { borderColor: colors.mainBlue, boxShadow: `inset 0 0 0 1px ${colors.mainBlue}` },
  name: { flex: 1 },
  swiped: { flexGrow: 0, borderRadius: 8 },
  delete: { width: DELETE, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.errorText },
});
