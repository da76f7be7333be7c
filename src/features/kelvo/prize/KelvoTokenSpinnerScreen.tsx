import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useSystemBack } from 'ov-mobile-shared/src/components/page/useSystemBack';
import { goHome } from '../../../flows/places';
import type { ScreenProps } from '../../../services/routing';
import { KelvoPrizeSlotMachine, useKelvoPrize } from './KelvoPrizeSlotMachine';

/** The prize, on a page of its own. It may have taken the place of all others. */
export function KelvoTokenSpinnerScreen({ navigation }: ScreenProps) {
  const { draw, leave, isSaving } = useKelvoPrize();
  const end = () => goHome(navigation);
  useSystemBack(end);
  return (
    <Page footer={<PrimaryButton text="Continue" testId="Continue" isLoading={isSaving} onPress={() => leave(end)} />}>
      <KelvoPrizeSlotMachine {...draw} />
    </Page>
  );
}
