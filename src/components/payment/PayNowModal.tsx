import type { Id, Money, SavedCard } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { NEW_CARD, WALLET, WaysToPay, type WayToPay } from './WaysToPay';

interface PayNowModalProps {
  visible: boolean;
  onClose: () => void;
  /** It has left the screen: another sheet can come. */
  onGone?: () => void;
  amount: Money | string;
  /** Without it the wallet is not offered. */
  wallet?: { balance: Money };
  paymentCards: SavedCard[];
  addCardSelected: () => void;
  payByWallet: () => void;
  payByCard: (cardId: Id) => void;
}

/** Lets a member choose how to pay. The owner closes it, and pays. */
export function PayNowModal(props: PayNowModalProps) {
  const { visible, onClose, onGone, amount, wallet, paymentCards, addCardSelected, payByWallet, payByCard } = props;
  const [picked, setPicked] = useState<WayToPay>();
  const balance = wallet && wallet.balance > 0 ? wallet.balance : undefined;
  const isEnough = balance !== undefined && balance >= Number(amount);
  // A card may have been deleted since. The wallet stays chosen when it holds too little by now: no card pays in its place.
  const isThere = picked === NEW_CARD || picked === WALLET || paymentCards.some(isPicked);
  const chosen = isThere ? picked : paymentCards[0]?.cardId;

  function isPicked({ cardId }: SavedCard) {
    return cardId === picked;
  }
  const choose = (way: WayToPay) => {
    if (way === WALLET && !isEnough) AlertUtil.showErrorMessage('Not enough funds in wallet');
    else setPicked(way);
  };
  const pay = () => {
    if (chosen === NEW_CARD) addCardSelected();
    else if (chosen === WALLET) payByWallet();
    else if (chosen) payByCard(chosen);
  };

  return (
    <BottomSheet
      title="Select payment method"
      isOpen={visible}
      onClosed={onClose}
      onGone={onGone}
      footer={
        <PrimaryButton
          isFinal
          text={`Pay $${amount}`}
          disabled={!chosen || (chosen === WALLET && !isEnough)}
          onPress={pay}
        />
      }
    >
      <WaysToPay cards={paymentCards} balance={balance} chosen={chosen} onChoose={choose} />
    </BottomSheet>
  );
}
