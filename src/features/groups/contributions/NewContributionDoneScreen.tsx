/*
 * Thanks the member and leads on to all groups. Continue pushes, so this screen stays in the stack
 * and going back from the groups returns to it.
 */
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { Thanks } from './Thanks';

export const NewContributionDoneScreen = ({ navigation }: ScreenProps) => (
  <Page
    onBack={navigation.goBack}
    footer={<PrimaryButton text="Continue" onPress={() => navigation.push(Screens.ALL_GROUPS_SCREEN)} />}
  >
    <Thanks title={'Amazing \n contribution!'} />
  </Page>
);
