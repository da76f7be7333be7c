/*
 * Shows a card for each topic of the week, with its outcome in words and a line of dots for the
 * weeks around it. The outcome of the current week goes through a table to text, sign and tone,
 * and the dots come from dotsOf, which also marks the shown week. Above the cards stands a tip
 * when more topics got better than worse, unless the check-in of the running week is still in
 * progress.
 */
import type { WeekEntry } from 'ov-mobile-shared/src/api/records';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { type Color, colorOf, colors, type Tone, tones } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, View } from 'react-native';
import { type Dot, dotsOf, isBetter, isThisWeek, type Outcome } from '../weeks';

/**
 * One element of the questionsAnswers list; the outcome types used in the tables below hang on it.
 */
type Topic = NonNullable<WeekEntry['mindAndBody']>['questionsAnswers'][number];
/**
 * Sign and tone are optional: without a sign no badge is drawn, and a missing tone becomes plain.
 */
type Status = { text: string; sign?: 'arrow-up' | 'arrow-down' | 'thumbs-up' | 'help-circle'; tone?: Tone };

/**
 * NEGATIVE has no sign, so its row shows words only. NONE also serves as the fallback for outcomes
 * that are not in this table.
 */
const MIND_BODY_OUTCOME_STATUS: Record<Topic['currentWeekOutcome'], Status> = {
  BETTER: { text: 'Better than previous week', sign: 'arrow-up', tone: 'good' },
  WORSE: { text: 'Worse than previous week', sign: 'arrow-down', tone: 'pink' },
  POSITIVE: { text: 'Positive this week', sign: 'thumbs-up', tone: 'good' },
  NEGATIVE: { text: 'Negative this week' },
  NONE: { text: 'Check-in is not completed', sign: 'help-circle', tone: 'plain' },
};
/**
 * Colors for the dots. NONE has a color of its own, so a week without a check-in looks different
 * from a place without a week.
 */
const MIND_BODY_OUTCOME_COLORS: Record<Outcome, Color> = {
  POSITIVE: 'successIcon',
  NEGATIVE: 'secondaryIcon',
  NONE: 'warningIcon',
};
/**
 * The same outcomes as words, for the spoken label of the dots.
 */
const outcomeWords: Record<Outcome, string> = { POSITIVE: 'positive', NEGATIVE: 'negative', NONE: 'no check-in' };

/** How the member felt, topic by topic, in this week and in those before. */
export function MindAndBodyDrawer({ week }: { week: WeekEntry }) {
  // A week without this part gives an empty list: no cards, and no tip either, since 0 is not more
  // than 0.
  const topics = week.mindAndBody?.questionsAnswers ?? [];
  // Both conditions are needed. A past week counts as settled even if its status still says in
  // progress, so its tip can show.
  const isOpen = isThisWeek(week) && week.sundayCheckInStatus === 'IN_PROGRESS';
  return (
    <>
      {!isOpen && isBetter(topics) && <WeeklyImprovementTip />}
      <View style={styles.topics}>
        {topics.map((topic) => (
          <Card key={topic.keyword}>
            <MindBodyOutcomeRow topic={topic} />
            <Dots dots={dotsOf(topic, week)} />
          </Card>
        ))}
      </View>
    </>
  );
}

const WeeklyImprovementTip = () => (
  <View style={styles.tip}>
    <Picture name="idea" size={40} />
    <Text size="note" style={styles.words}>
      You are doing better this week compared to a previous one.
    </Text>
  </View>
);

function MindBodyOutcomeRow({ topic: { keyword, currentWeekOutcome } }: { topic: Topic }) {
  // The types allow only outcomes from the table, but the data arrives at run time. An unknown one
  // falls back to NONE, where destructuring undefined would throw.
  const { text, sign, tone = 'plain' } = MIND_BODY_OUTCOME_STATUS[currentWeekOutcome] ?? MIND_BODY_OUTCOME_STATUS.NONE;
  // The pattern raises the first character and each one after white space, so "mental health"
  // becomes "Mental Health". Letters after a hyphen stay as they are.
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text role="heading" aria-level={3} face="manropeBold" size="entryTitle">
          {keyword.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase())}
        </Text>
        <Text size="note" color="mediumContrast">
          {text}
        </Text>
      </View>
      {sign && (
        <View style={[styles.sign, { backgroundColor: colorOf(tones[tone].ground) }]}>
          <Icon name={sign} size={20} color={tones[tone].text} />
        </View>
      )}
    </View>
  );
}

/**
 * Offered to screen readers as one image, not as twelve separate dots. Places without a week add
 * no word: two weeks of POSITIVE and NONE read "positive, no check-in". The index can be the key
 * because the dots have fixed places and hold no state.
 */
const Dots = ({ dots }: { dots: readonly Dot[] }) => (
  <View
    accessible
    role="img"
    aria-label={`Week by week: ${dots.flatMap(({ outcome }) => (outcome ? (outcomeWords[outcome] ?? []) : [])).join(', ')}`}
    style={styles.dots}
  >
    {dots.map((dot, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
      <WeeklyOutcomeDot key={place} {...dot} />
    ))}
  </View>
);

function WeeklyOutcomeDot({ outcome, isShown }: Dot) {
  // Falls back to the neutral color both without an outcome and with one that is not in the table.
  const color = colorOf((outcome && MIND_BODY_OUTCOME_COLORS[outcome]) ?? 'neutral50Icon');
  // Every circle has a border, transparent by default. The shown week only colors it, so marking a
  // dot does not move the others.
  return (
    <View style={[styles.circle, isShown && { borderColor: color }]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
    </View>
  );
}

/**
 * The margin of -4 on the dots makes up for the space around the outer ones: a dot of 12 in a
 * circle of 20 leaves 4 on each side, so the first and last dot line up with the text.
 */
const styles = StyleSheet.create({
  topics: { gap: 12, paddingBottom: 12 },
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: colors.highContrastBG,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  sign: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderBottomRightRadius: 5,
  },
  dots: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -4 },
  circle: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: 'transparent',
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
