/*
 * Offers mail, phone and text message as three rows in a bottom sheet. Each row goes through
 * reach, which calls the optional onContact, joins the scheme and the address, and tries to open
 * the link. The parent controls the open state, and reach leaves it alone.
 */
import { TransactionSingleActionItem } from 'ov-mobile-shared/src/components/rows/TransactionSingleActionItem';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { openLink } from 'ov-mobile-shared/src/services/openLink';
import { ORVANTA_CALL_NUMBER, ORVANTA_HELP_EMAIL, ORVANTA_TEXT_NUMBER } from '../../services/constants/contacts';

interface ContactDrawerProps {
  isOpen: boolean;
  onClosed: () => void;
  /** Before another app opens. */
  onContact?: () => void;
}

/** The ways to reach the support team. It stays open: the first way may not work out. */
export function ContactDrawer({ isOpen, onClosed, onContact }: ContactDrawerProps) {
  const reach = async (scheme: string, address: string) => {
    onContact?.();
    // When openLink reports no success, the message shows the bare address without its scheme, so
    // the member can still use it by hand.
    if (!(await openLink(scheme + address))) AlertUtil.showErrorMessage(`You can reach us at ${address}`);
  };
  return (
    <BottomSheet isOpen={isOpen} onClosed={onClosed} title="Contact Orvanta">
      <TransactionSingleActionItem
        title="Email Orvanta"
        iconName="mail"
        tone="blue"
        onPress={() => reach('mailto:', ORVANTA_HELP_EMAIL)}
      />
      <TransactionSingleActionItem
        title="Call Orvanta"
        iconName="phone"
        tone="blue"
        onPress={() => reach('tel:', ORVANTA_CALL_NUMBER)}
      />
      <TransactionSingleActionItem
        title="Text Orvanta"
        iconName="message-square"
        tone="blue"
        onPress={() => reach('sms:', ORVANTA_TEXT_NUMBER)}
      />
    </BottomSheet>
  );
}
