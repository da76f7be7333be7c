import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { KelvoPrizeSlotMachine, useKelvoPrize } from './KelvoPrizeSlotMachine';

type PrizeSheetProps = { isOpen: boolean; onClosed: () => void; onContinue: () => void };

/** The prize over another page. Opened again, it shows the same one: stay with it once it was opened. */
export function PrizeSheet({ isOpen, onClosed, onContinue }: PrizeSheetProps) {
  const draw = useKelvoPrize();
  return (
    <BottomSheet
      isOpen={isOpen}
      onClosed={onClosed}
      label="Let’s see your prize"
      background="screenBG"
      footer={<PrimaryButton text="Continue" testId="Continue" onPress={onContinue} />}
    >
      <KelvoPrizeSlotMachine {...draw} />
    </BottomSheet>
  );
}
