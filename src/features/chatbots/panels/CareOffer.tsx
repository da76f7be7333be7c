import { useEffect, useState } from 'react';
import { CUSTOME_BUBBLES_MESSAGES } from '../../../services/constants/chatbots';
import { contentOf } from '../questions';
import { Offer } from './Offer';
import type { PanelProps } from './panel';

const NOT_NOW = 'I don’t have time right now';

/** Introduces the people of the clinic. Whoever goes to meet them comes back to a conversation that rests. */
export function ClinicalTeamOffer({ message, fetchNext, minimizePopup, navigateToNextScreen }: PanelProps) {
  return (
    <Offer
      onBack={minimizePopup}
      picture="welcome"
      title="Get introduced to our clinical team:"
      text="Our team includes a range of professionals, including nurse practitioners, social workers, coaches, and matchmakers."
      main={{
        text: 'Get introduced',
        onPress: () => {
          minimizePopup();
          navigateToNextScreen('PROVIDERS_LIST', contentOf(message).content?.popupText);
        },
      }}
      other={{ text: NOT_NOW, onPress: fetchNext }}
    />
  );
}

export function ProvidersOffer({ message, fetchNext, minimizePopup, navigateToNextScreen }: PanelProps) {
  const designation = contentOf(message).content?.popupText;
  const [hasLeft, leave] = useLeaving(() => navigateToNextScreen('FILTERED_PROVIDER_LIST', designation));
  return (
    <Offer
      onBack={minimizePopup}
      picture="coaching"
      title={`Connect with a ${designation || 'Provider'}`}
      text={typeof message.text === 'string' ? message.text : undefined}
      main={{ text: 'Connect', onPress: leave }}
      other={{ text: hasLeft ? 'Continue Chatbot' : NOT_NOW, onPress: fetchNext }}
    />
  );
}

export function ServicesOffer({ fetchNext, minimizePopup, navigateToNextScreen }: PanelProps) {
  const [hasLeft, leave] = useLeaving(() => navigateToNextScreen('SERVICES_LIST'));
  return (
    <Offer
      onBack={minimizePopup}
      picture="therapy"
      title={CUSTOME_BUBBLES_MESSAGES.CLINICAL_SERVICES}
      text="You can access prescriptions, therapy, coaching, family support, and much more through the Orvanta Health app. Check it out."
      main={{ text: 'Learn more', onPress: leave }}
      other={{ text: hasLeft ? 'Continue Chatbot' : NOT_NOW, onPress: fetchNext }}
    />
  );
}

/** Leads to another screen. What this one says changes once it is out of sight. */
function useLeaving(go: () => void) {
  const [isLeaving, setLeaving] = useState(false);
  const [hasLeft, setLeft] = useState(false);
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => setLeft(true), 1000);
    return () => clearTimeout(timer);
  }, [isLeaving]);
  const leave = () => {
    go();
    setLeaving(true);
  };
  return [hasLeft, leave] as const;
}
