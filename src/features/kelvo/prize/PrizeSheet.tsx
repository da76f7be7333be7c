import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import type { SheetPlace } from 'ov-mobile-shared/src/components/sheet/useSheets';
import { useWindowDimensions } from 'react-native';
import { KelvoPrizeSlotMachine, useKelvoPrize } from './KelvoPrizeSlotMachine';

type PrizeSheetProps = SheetPlace & { onContinue: () => void };

/** The prize over another page. Opened again, it shows the same one: stay with it once it was opened. */
export function PrizeSheet({ onContinue, ...place }: PrizeSheetProps) {
  const { draw, leave, isSaving } = useKelvoPrize();
  // On a short screen the reels come first.
  const hasRoom = useWindowDimensions().height >= 640;
  return (
    <BottomSheet
      {...place}
      label="Let’s see your prize"
      background="screenBG"
      footer={
        <PrimaryButton text="Continue" testId="Continue" isLoading={isSaving} onPress={() => leave(onContinue)} />
      }
    >
      <KelvoPrizeSlotMachine {...draw} gift={hasRoom} />
    </BottomSheet>
  );
}
