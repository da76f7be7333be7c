import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Telling } from 'ov-mobile-shared/src/components/page/Telling';
import { contentOf } from '../questions';
import { type Exit, type PanelProps, SheetPage } from './panel';
import { useFirstRead } from './useFirstRead';

interface EarlierOfferProps extends PanelProps {
  title: string;
  text: string;
  button: string;
  exit: Exit;
  filter?: string | null;
}

/** The earlier look of what is offered on the way. */
function EarlierOffer({ title, text, button, exit, filter, ...panel }: EarlierOfferProps) {
  const { fetchNext, minimizePopup, navigateToNextScreen } = panel;
  const titleRef = useFirstRead();
  return (
    <SheetPage
      onBack={minimizePopup}
      footer={
        <>
          <PrimaryButton text="I will do this later" look="second" onPress={fetchNext} />
          <PrimaryButton
            text={button}
            onPress={() => {
              minimizePopup();
              navigateToNextScreen(exit, filter);
            }}
          />
        </>
      }
    >
      <Telling picture="care-navigation" title={title} titleRef={titleRef} text={`${text}\n\nBook Appointment Now`} />
    </SheetPage>
  );
}

export const EarlierTeamOffer = (panel: PanelProps) => (
  <EarlierOffer
    {...panel}
    title="Get introduced to our Clinical Team:"
    text="Therapists, Prescribers, Coaches, Social Workers and Matchmakers"
    button="Meet the Team"
    exit="PROVIDERS_LIST"
  />
);

export function EarlierProvidersOffer(panel: PanelProps) {
  const designation = contentOf(panel.message).content?.popupText;
  return (
    <EarlierOffer
      {...panel}
      title={`Connect with a ${designation || 'Provider'}`}
      text="Our coaches are available to meet with you"
      button="Meet the Team"
      exit="FILTERED_PROVIDER_LIST"
      filter={designation}
    />
  );
}

export const EarlierServicesOffer = (panel: PanelProps) => (
  <EarlierOffer
    {...panel}
    title="Learn more about our clinical services"
    text="Prescription, therapy, coaching, strategizing, and much more"
    button="See Our Services"
    exit="SERVICES_LIST"
  />
);
