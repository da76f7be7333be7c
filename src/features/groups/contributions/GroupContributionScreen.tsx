/*
 * Thanks the member for a gift and leads on to the prize. Continue hands the route params on
 * unchanged, because the reward screen reads groupInfo from them, and replaces this screen, so
 * that going back does not show the thanks again.
 */
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Sky } from 'ov-mobile-shared/src/components/page/Sky';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { CallPartner } from '../callPartner';
import { Thanks } from './Thanks';

/** The group that was given to. */
export interface GroupGiftParams {
  groupInfo: CallPartner;
}

export const GroupContributionScreen = ({ route, navigation }: ScreenProps<GroupGiftParams>) => (
  <Page
    backdrop={<Sky />}
    footer={
      <PrimaryButton
        text="Continue"
        onPress={() => navigation.replace(Screens.GROUP_REWARD_POINTS_SCREEN, route.params)}
      />
    }
  >
    <Thanks title="Amazing Contribution" />
  </Page>
);
