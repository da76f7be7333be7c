import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '../../styles/colors';
import { styles as common } from '../../styles/common';
import { useFollow } from '../motion/useFollow';
import { Picture } from '../pictures/Picture';
import { Text } from '../text/Text';
import { useTold } from '../text/useTold';
import type { Prize } from './drawPrize';

interface PrizeDrawProps {
  /** Both from `usePrizeDraw`. */
  prize: Prize;
  isRevealed: boolean;
  title: string;
  text: string;
  /** A picture above the words. */
  gift?: boolean;
}

/** The prize on two reels that turn as they are first shown, below a few words. */
export function PrizeDraw({ prize, isRevealed, title, text, gift = true }: PrizeDrawProps) {
  const isShort = useWindowDimensions().height < 640;
  const { luckyNumber, unit } = prize;
  const other = unit === '$' ? 'pts' : '$';
  useTold(isRevealed ? `${luckyNumber} ${unit}` : undefined);
  return (
    <View style={styles.page}>
      {gift && (
        <View testID="Rewards-points-png1" style={[styles.gift, isShort && styles.lowGift]}>
          <Picture name="stars" size={isShort ? [200, 96] : [390, 216]} style={styles.stars} />
          <Picture name="prize" size={isShort ? 84 : 176} />
        </View>
      )}
      <Text role="heading" face="serifProBold" size="TextH2" center>
        {title}
      </Text>
      <Text size={isShort ? 'note' : 'lead'} color="mediumContrast" center>
        {text}
      </Text>
      <View
        accessible
        role="img"
        aria-label={isRevealed ? `${luckyNumber} ${unit}` : 'The prize is being drawn'}
        aria-live="polite"
        style={styles.reels}
      >
        <Reel rows={[luckyNumber - 1, luckyNumber, luckyNumber + 1]} spin={4000} isRevealed={isRevealed} />
        <Reel rows={[other, unit, other]} spin={2000} isRevealed={isRevealed} />
      </View>
    </View>
  );
}

const HEIGHT = 158;
const FRAMES = Array.from({ length: 10 }, (_, place) => place);

interface ReelProps {
  rows: [above: string | number, middle: string | number, below: string | number];
  spin: number;
  isRevealed: boolean;
}

/** Every frame that passes looks the same, so that it stands right wherever it stops. */
function Reel({ rows: [above, middle, below], spin, isRevealed }: ReelProps) {
  const place = useFollow(0, spin, -HEIGHT * (FRAMES.length - 1));
  return (
    <View style={[common.card, styles.reel]}>
      <View aria-hidden style={styles.window}>
        <Animated.View style={{ transform: [{ translateY: place }] }}>
          {FRAMES.map((frame) => (
            <View key={frame} style={styles.frame}>
              <Row text={above} />
              <Row text={middle} isMiddle isLit={isRevealed} />
              <Row text={below} />
            </View>
          ))}
        </Animated.View>
      </View>
    </View>
  );
}

function Row({ text, isMiddle, isLit }: { text: string | number; isMiddle?: boolean; isLit?: boolean }) {
  return (
    <View style={[styles.row, isMiddle && styles.middle, isLit && styles.lit]}>
      <Text
        face="manropeBold"
        maxFontSizeMultiplier={1}
        color={isLit ? 'secondaryText' : 'mainPink40'}
        style={isMiddle ? styles.large : styles.small}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 8 },
  gift: { height: 216, alignItems: 'center', justifyContent: 'center' },
  lowGift: { height: 96 },
  stars: { position: 'absolute' },
  reels: { flexDirection: 'row', justifyContent: 'center', gap: 12, marginTop: 20 },
  reel: { width: 100, height: HEIGHT },
  window: { flex: 1, borderRadius: 12, overflow: 'hidden' },
  frame: { height: HEIGHT },
  row: { height: 48, alignItems: 'center', justifyContent: 'center' },
  middle: { height: 62 },
  lit: { backgroundColor: colors.secondaryColorBG },
  small: { fontSize: 26, lineHeight: 32, letterSpacing: 0 },
  large: { fontSize: 36, lineHeight: 44, letterSpacing: 0 },
});
