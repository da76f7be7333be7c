import { useNavigation } from '@react-navigation/native';
import { SideScroll } from 'ov-mobile-shared/src/components/cards/SideScroll';
import { useMinute } from 'ov-mobile-shared/src/components/times/useMinute';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { connectKelvo } from '../../../store/kelvo/connector';
import { GoalCard } from './GoalCard';
import { currentCheckIn, partsDone, planCount, rewardProgress } from './goals';

const useStore = connectKelvo(({ kelvo }) => ({
  context: kelvo.kelvoContext,
  checkIn: kelvo.kelvoSundayCheckIn,
  weeks: kelvo.kelvoSundayCheckInsList,
  isCheckInKnown: kelvo.kelvoSundayCheckIn !== null || kelvo.failed.kelvoSundayCheckIn === false,
  areWeeksKnown: kelvo.kelvoSundayCheckInsList.length > 0 || kelvo.failed.kelvoSundayCheckInsList === false,
}));

/** How the member stands with the weekly check-in, the reward and the plan. */
export function Goals({ checkInNow, seeProgress }: { checkInNow: () => void; seeProgress: () => void }) {
  const navigation = useNavigation<Navigation>();
  const { context, checkIn, weeks, isCheckInKnown, areWeeksKnown } = useStore();
  const done = partsDone(currentCheckIn(checkIn, useMinute()));
  const { total, completed } = planCount(context);
  const reward = rewardProgress(weeks);
  return (
    <SideScroll>
      {done !== undefined && (
        <GoalCard
          ground={['checkInFrom', 'checkInTo']}
          percent={done * 33}
          value={isCheckInKnown ? `${done}/3` : undefined}
          overline="Sunday check-in"
          title="Track progress, earn rewards"
          button="Check-in now"
          onPress={checkInNow}
        />
      )}
      <GoalCard
        ground={['mainBlue', 'mainPink']}
        percent={reward}
        value={areWeeksKnown ? `${reward}%` : undefined}
        overline="your Current reward"
        title={context?.reward?.name ?? ''}
        button="See Progress"
        onPress={seeProgress}
      />
      {total > 0 && (
        <GoalCard
          ground={['planFrom', 'planTo']}
          percent={(completed * 100) / total}
          value={`${completed}/${total}`}
          overline="your plan"
          title="Your curated plan to reach your reward"
          button="See full plan"
          onPress={() => navigation.navigate(Screens.PLAN_HOME_DETAILS_SCREEN, { seeFullPlan: true })}
        />
      )}
    </SideScroll>
  );
}
