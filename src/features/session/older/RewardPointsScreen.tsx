import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { PrizeDraw } from 'ov-mobile-shared/src/components/prize/PrizeDraw';
import { usePrizeDraw } from 'ov-mobile-shared/src/components/prize/usePrizeDraw';
import { useState } from 'react';
import { useSaveReward } from '../../../flows/reward';
import type { ScreenProps } from '../../../services/routing';
import { type ContributionParams, goOnToFeedback } from './contribution';
import { StepSegments } from './StepSegments';

export function RewardPointsScreen({ route, navigation }: ScreenProps<ContributionParams>) {
  const { rewardType = null, reference = null } = route.params;
  const save = useSaveReward({ type: rewardType, reference });
  const [isLoading, setIsLoading] = useState(false);
  const draw = usePrizeDraw(async (drawn, revealed) => {
    if (drawn.luckyNumber === 0) return;
    void revealed.then(() => setIsLoading(true));
    await save(drawn, revealed);
    setIsLoading(false);
  });
  const { luckyNumber, unit } = draw.prize;
  return (
    <Page
      header={<StepSegments filled={3} />}
      isLoading={isLoading}
      footer={
        <PrimaryButton
          text="Thanks Quibly!"
          onPress={() => goOnToFeedback(navigation, { ...route.params, rewardAmount: luckyNumber, rewardUnit: unit })}
        />
      }
    >
      <PrizeDraw
        {...draw}
        gift={false}
        title={'You’re doing great! \nLet’s see your prize.'}
        text="Taking these steps to a better yourself isn’t easy but it isn’t going unnoticed! Spin the wheel to see if you’ve earned dollars that can be used toward your next appointment, or points to showcase your progress"
      />
    </Page>
  );
}
