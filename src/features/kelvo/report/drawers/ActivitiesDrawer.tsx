/*
 * Turns the activity part of a week's entry into a progress bar with its counts, two rings and a
 * list of check-in cards. The counts fall back to zeros when they are missing, so the bar and
 * rings are drawn for a week without activity too. The bar and both rings take their fill from the
 * same helper, which looks at the completed count alone, while the printed percentage compares
 * completed with scheduled. The cards keep the order in which the check-ins arrive.
 */
import type { Count, WeekEntry } from 'ov-mobile-shared/src/api/records';
import { ProgressBar } from 'ov-mobile-shared/src/components/marks/ProgressBar';
import { ProgressRing } from 'ov-mobile-shared/src/components/marks/ProgressRing';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import type { Color } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ActivityCheckInCard } from './ActivityCheckInCard';

const NONE: Count = { completedCount: 0, totalCount: 0 };

/** Ten check-ins make a full bar or ring. */
const tenths = ({ completedCount }: Count) => Math.min(100, 10 * completedCount);

/** What the member did in a week, and how it felt. */
export function ActivitiesDrawer({ activity }: { activity: WeekEntry['activity'] }) {
  // The defaults replace undefined only. activityCheckIns gets none, which is why the list below
  // is reached with ?. and stays empty without it.
  const { overallStats = NONE, towardsGoal = NONE, aligned = NONE, activityCheckIns } = activity ?? {};
  const { completedCount, totalCount } = overallStats;
  // 7 completed check-ins fill 70, and 10 or 12 both fill 100, whatever number was scheduled.
  const percent = tenths(overallStats);
  // Zero scheduled would divide by zero, so it gives 0. 3 of 8 is 37.5 and rounds to 38, while the
  // bar above it stands at 30. More completed than scheduled stays at 100.
  const share = totalCount ? Math.min(100, Math.round((completedCount / totalCount) * 100)) : 0;
  return (
    <>
      <View>
        <ProgressBar
          percent={percent}
          label="Check-ins"
          color={percent < 100 ? 'successText' : 'successIcon'}
          height={10}
        />
        <View style={styles.counts}>
          <Text face="manropeBold" size="small" style={styles.text}>
            {completedCount} completed of {totalCount} scheduled
          </Text>
          <Text size="small" color="mediumContrast">
            {share}%
          </Text>
        </View>
      </View>
      <View style={styles.rings}>
        <Ring text="Towards goal" count={towardsGoal} color="successText" />
        <Ring text="Aligned" count={aligned} color="secondaryText" />
      </View>
      <View style={styles.checkIns}>
        {activityCheckIns?.map((checkIn) => (
          <ActivityCheckInCard key={`${checkIn.activity.name} ${checkIn.checkInDate}`} checkIn={checkIn} />
        ))}
      </View>
    </>
  );
}

/**
 * Reads the window width through a hook, so the ring gets a new size when the window changes. A
 * width of 320 gives (320 - 60) / 2 = 130, and from 360 upwards the size stays at 150.
 */
function Ring({ text, count, color }: { text: string; count: Count; color: Color }) {
  // Two fit side by side, on a narrow phone too.
  const size = Math.min(150, (useWindowDimensions().width - 60) / 2);
  return (
    <ProgressRing percent={tenths(count)} size={size} width={8} color={color} trackColor="highContrastBG" label={text}>
      <Text face="manropeExtraBold" size="TextH2" color={color} maxFontSizeMultiplier={1.2}>
        {count.totalCount}/{count.completedCount}
      </Text>
      <Text size="small" color={color} maxFontSizeMultiplier={1.2}>
        {text}
      </Text>
    </ProgressRing>
  );
}

const styles = StyleSheet.create({
  counts: { flexDirection: 'row', gap: 12, marginTop: 8 },
  text: { flex: 1 },
  rings: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', gap: 12, marginVertical: 12 },
  checkIns: { gap: 12, paddingBottom: 12 },
});
