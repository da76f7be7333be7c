/*
 * Lets the member draw a prize after a gift and saves it under the group's channelUrl.
 * usePrizeDraw drives what PrizeDraw shows and calls back with the result, and the button's text
 * follows whether it was saved.
 */
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { PrizeDraw } from 'ov-mobile-shared/src/components/prize/PrizeDraw';
import { usePrizeDraw } from 'ov-mobile-shared/src/components/prize/usePrizeDraw';
import { useState } from 'react';
import { goHome } from '../../../flows/places';
import { useSaveReward } from '../../../flows/reward';
import type { ScreenProps } from '../../../services/routing';
import type { GroupGiftParams } from './GroupContributionScreen';

/** The prize after a gift to a group. */
export function GroupRewardPointsScreen({ route, navigation }: ScreenProps<GroupGiftParams>) {
  const save = useSaveReward({ type: 'GROUP', reference: route.params.groupInfo.channelUrl ?? null });
  const [isSaved, setIsSaved] = useState(false);
  const draw = usePrizeDraw(async (drawn, revealed) => {
    // A luckyNumber of 0 is not saved, so the button keeps its first text, as it does when save
    // answers false. Going home does not depend on either.
    if (drawn.luckyNumber > 0) setIsSaved(await save(drawn, revealed));
  });
  return (
    <Page
      footer={<PrimaryButton text={isSaved ? 'Thanks Quibly!' : 'I Feel Lucky'} onPress={() => goHome(navigation)} />}
    >
      <PrizeDraw {...draw} title="Let’s see your prize" text={'You’re doing great! \nHere is your prize rewards.'} />
    </Page>
  );
}
