import type { Id, Money, SavedCard } from 'ov-mobile-shared/src/api/records';
import { SideScroll } from 'ov-mobile-shared/src/components/cards/SideScroll';
import { Pick, WIDE_PICK } from 'ov-mobile-shared/src/components/choices/Pick';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { column } from 'ov-mobile-shared/src/components/page/column';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { cardPicture } from 'ov-mobile-shared/src/components/rows/CardViewItem';
import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import { type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CardsNotLoaded } from './CardsNotLoaded';

export const WALLET = 'wallet';
export const NEW_CARD = 'new_card';

/** A saved card's id, `WALLET` or `NEW_CARD`. */
export type WayToPay = Id;

/** What is offered first: the first saved card, else a new one. */
export const firstWay = (cards: SavedCard[]): WayToPay => cards[0]?.cardId ?? NEW_CARD;

interface WaysToPayProps {
  cards: SavedCard[];
  /** The saved cards could not be loaded. */
  onRetry?: () => void;
  /** The wallet is offered with a balance. */
  balance?: Money;
  chosen: WayToPay | undefined;
  onChoose: (way: WayToPay) => void;
}

/** The wallet, the saved cards and a new one, side by side. The chosen one is always in sight. */
export function WaysToPay({ cards, onRetry, balance, chosen, onChoose }: WaysToPayProps) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const { width } = useWindowDimensions();
  const showChosen = () => {
    const ways = [...(balance === undefined ? [] : [WALLET]), ...cards.map(({ cardId }) => cardId), NEW_CARD];
    const start = ways.indexOf(chosen ?? '') * (WIDE_PICK + GAP);
    const isInSight = start + WIDE_PICK + 2 * column.paddingHorizontal <= width;
    row.current?.scrollTo({ x: isInSight ? 0 : start - (width - WIDE_PICK) / 2 });
  };
  const follow = useEffectEvent(showChosen);
  useEffect(() => {
    if (chosen) follow();
  }, [chosen]);
  const way = (way: WayToPay) => ({ wide: true, isChosen: chosen === way, onPress: () => onChoose(way) });
  return (
    <>
      <SideScroll ref={row} onContentSizeChange={showChosen}>
        <View role="radiogroup" aria-label="Ways to pay" style={styles.row}>
          {balance !== undefined && <Pick {...way(WALLET)} text="My wallet" title={`$${balance}`} />}
          {cards.map(({ cardId, brand, last4 }) => (
            <Pick
              key={cardId}
              {...way(cardId)}
              text="Saved card"
              title={last4}
              sign={<Picture name={cardPicture(brand)} size={[28, 18]} />}
            />
          ))}
          <Pick {...way(NEW_CARD)} text="New card" sign={<Icon name="plus" size={22} />} />
        </View>
      </SideScroll>
      {onRetry && <CardsNotLoaded onRetry={onRetry} />}
    </>
  );
}

const GAP = 8;
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: GAP } });
