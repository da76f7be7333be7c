import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { MoneySent } from 'ov-mobile-shared/src/components/prize/MoneySent';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { ContributionParams } from './contribution';

export function CommunityCongratsScreen({ route, navigation }: ScreenProps<ContributionParams>) {
  return (
    <Page
      footer={
        <PrimaryButton
          text="Continue"
          testId="continue"
          onPress={() => navigation.replace(Screens.REWARD_POINTS_SCREEN, route.params)}
        />
      }
    >
      <MoneySent amount={route.params.amount} to="Orvanta Community" />
    </Page>
  );
}
