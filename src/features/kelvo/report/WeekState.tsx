import { useNavigation } from '@react-navigation/native';
import type { WeekEntry } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { ProgressRing } from 'ov-mobile-shared/src/components/marks/ProgressRing';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { formatTime } from 'ov-mobile-shared/src/services/times';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Outcome } from '../../../services/outcome';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { useTask } from '../../../services/useTask';
import { connectKelvo } from '../../../store/kelvo/connector';
import { isThisWeek } from './weeks';

/** What a week came to, or why that can't be said yet. */
export function WeekState({ week }: { week: WeekEntry }) {
  if (isThisWeek(week))
    return (
      <Told sign={<Picture name="hourglass" size={72} />}>
        Full progress report for this week will be ready on{' '}
        <Text face="manropeBold" color="secondaryText">
          {formatTime(week.endDateTime, 'dddd, MMMM Do')}
        </Text>{' '}
        after you complete the check-in.
      </Told>
    );
  const { rewardProgress } = week.progress;
  switch (week.sundayCheckInStatus) {
    case 'COMPLETED':
      return (
        <Told
          speaks
          sign={
            <ProgressRing
              percent={rewardProgress}
              size={80}
              width={8}
              color="mainPink"
              trackColor="mediumContrastBG"
              label="Progress towards your reward"
            >
              <Text aria-hidden face="manropeExtraBold" size="TextH4" maxFontSizeMultiplier={1.3}>
                {rewardProgress}
              </Text>
            </ProgressRing>
          }
        >
          {rewardProgress >= 30
            ? 'Great progress! Keep doing what you are doing.'
            : 'There’s room for improvement in reaching your reward.'}
        </Told>
      );
    case 'IN_PROGRESS':
      return (
        <Told sign={<Picture name="locked" size={72} />} button={<CompleteCheckIn id={week.id} />}>
          Complete a check-in to unlock your full progress report for this week!
        </Told>
      );
    case 'LOCKED':
      return (
        <Told sign={<Picture name="locked" size={72} />}>
          Full progress report for this week is locked because you didn’t complete the check-in.
        </Told>
      );
    default:
      return null;
  }
}

type ToldProps = { sign: ReactNode; speaks?: boolean; button?: ReactNode; children: ReactNode };

const Told = ({ sign, speaks, button, children }: ToldProps) => (
  <View style={styles.card}>
    <Card>
      <View style={styles.row}>
        {sign}
        <Text {...(speaks ? { face: 'serifProBold', size: 'TextH4' } : { size: 'note' })} style={styles.text}>
          {children}
        </Text>
      </View>
      {button}
    </Card>
  </View>
);

const useStore = connectKelvo(() => ({}));

/** Opens the check-in of a week that is over. */
function CompleteCheckIn({ id }: { id: WeekEntry['id'] }) {
  const navigation = useNavigation<Navigation>();
  const { fetchKelvoSundayCheckin } = useStore();
  const { busyWith, run } = useTask();
  const open = async () => {
    const outcome = await new Promise<Outcome>((onEnd) => fetchKelvoSundayCheckin(id, onEnd));
    if (outcome.kind === 'done' && navigation.isFocused())
      return navigation.navigate(Screens.SUNDAY_CHECK_IN_HOME_SCREEN);
    if (outcome.kind !== 'done') AlertUtil.showErrorMessage(outcome.message);
    fetchKelvoSundayCheckin(); // everywhere else it is this week's that counts
  };
  return <PrimaryButton inCard text="Complete check-in" isLoading={!!busyWith} onPress={() => void run(open)} />;
}

const styles = StyleSheet.create({
  card: { marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 4 },
  text: { flex: 1 },
});
