import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Telling } from 'ov-mobile-shared/src/components/page/Telling';
import { shownText } from '../messages';
import { type PanelProps, SheetPage } from './panel';
import { useFirstRead } from './useFirstRead';

const DONE = "I've already added funds";

export function PaymentOffer({ message, onSend, minimizePopup, navigateToNextScreen }: PanelProps) {
  const titleRef = useFirstRead();
  return (
    <SheetPage
      onBack={minimizePopup}
      footer={
        <>
          <PrimaryButton text="Add Funds" onPress={() => navigateToNextScreen('PAYMENT')} />
          <TextLink text={DONE} onPress={() => onSend(DONE)} />
        </>
      }
    >
      <Telling
        picture="onBoarding-5"
        title={shownText(message) ?? ''}
        titleRef={titleRef}
        text="You can add funds to your wallet from here."
      />
    </SheetPage>
  );
}
