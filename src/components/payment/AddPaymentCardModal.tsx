import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { useState } from 'react';
import { type CardFormData, EMPTY_CARD } from './CardInputUtilities';
import { CreditCardInput } from './CreditCardInput';

interface AddPaymentCardModalProps {
  isOpen: boolean;
  onClose: () => void;
  /** It has left the screen: another sheet can come. */
  onGone?: () => void;
  /** Closes the sheet and saves the card. What was typed goes once that gives something, and else stays to be corrected. */
  onSubmit: (card: CardFormData) => Promise<unknown>;
}

export function AddPaymentCardModal({ isOpen, onClose, onGone, onSubmit }: AddPaymentCardModalProps) {
  const [card, setCard] = useState(EMPTY_CARD);
  const submit = async () => {
    if (await onSubmit(card)) setCard(EMPTY_CARD);
  };
  return (
    <BottomSheet
      title="Add new card"
      isOpen={isOpen}
      onClosed={onClose}
      onGone={onGone}
      footer={<PrimaryButton text="Add card" disabled={!card.valid} onPress={submit} />}
    >
      <CreditCardInput card={card} onChange={setCard} />
    </BottomSheet>
  );
}
