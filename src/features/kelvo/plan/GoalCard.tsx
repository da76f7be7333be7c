import { ProgressRing } from 'ov-mobile-shared/src/components/marks/ProgressRing';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useLines } from 'ov-mobile-shared/src/components/text/useLines';
import { accents, type Color, colorOf, colors } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

type GoalCardProps = {
  ground: readonly [from: Color, to: Color];
  /** Of the ring, and what stands in it once it is known. */
  percent: number;
  value?: string;
  overline: string;
  title: string;
  /** What a press anywhere on the card does. */
  button: string;
  onPress: () => void;
};

/** Something that the member is on the way to. */
export function GoalCard({ ground, percent, value, overline, title, button, onPress }: GoalCardProps) {
  const [from, to] = ground.map(colorOf);
  const lines = useLines()(2);
  // On a narrow phone the next one still looks in.
  const width = Math.min(324, useWindowDimensions().width - 56);
  return (
    <Press
      aria-label={`${overline}: ${title}, ${value ?? 'Loading'}. ${button}`}
      onPress={onPress}
      style={[styles.card, { width, backgroundColor: from, backgroundImage: `linear-gradient(72deg, ${from}, ${to})` }]}
    >
      <View style={[styles.hill, styles.left]} />
      <View style={[styles.hill, styles.right]} />
      <ProgressRing percent={percent} size={80} width={8} color="white" trackColor="trackOnGoal">
        <Text face="manropeBold" size="entryTitle" color="white" maxFontSizeMultiplier={1.2}>
          {value}
        </Text>
      </ProgressRing>
      <Text face="manropeBold" size="overlineTextS" color="white" center style={styles.overline}>
        {overline}
      </Text>
      <Text face="serifProBold" size="TextH3" color="white" center numberOfLines={lines}>
        {title}
      </Text>
      <View style={styles.button}>
        <Text face="manropeBold" size="note" center>
          {button}
        </Text>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 395,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingVertical: 32,
    borderRadius: 12,
    overflow: 'hidden',
  },
  hill: { position: 'absolute', backgroundColor: accents.goalShade },
  left: { width: 640, height: 640, left: -260, top: 236, borderRadius: 320 },
  right: { width: 520, height: 520, left: 60, top: 288, borderRadius: 260 },
  overline: { marginTop: 28, marginBottom: 6, textTransform: 'uppercase' },
  button: {
    minWidth: 180,
    minHeight: 48,
    justifyContent: 'center',
    marginTop: 28,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
});
