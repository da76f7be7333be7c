/*
 * Confirms an amount as sent to the community. It only displays the customAmount that the route
 * brings and changes nothing itself; Continue goes back to the screen that opened it.
 */
import type { Money } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Sky } from 'ov-mobile-shared/src/components/page/Sky';
import { MoneySent } from 'ov-mobile-shared/src/components/prize/MoneySent';
import type { ScreenProps } from '../../../services/routing';

export const GroupPayItForwardScreen = ({ route, navigation }: ScreenProps<{ customAmount: Money }>) => (
  <Page backdrop={<Sky />} footer={<PrimaryButton text="Continue" onPress={navigation.goBack} />}>
    <MoneySent amount={route.params.customAmount} to="Orvanta community" />
  </Page>
);
