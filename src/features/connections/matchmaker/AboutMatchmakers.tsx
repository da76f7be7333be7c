/*
 * A bottom sheet of fixed text on what a matchmaker is there for, with a link that dials the
 * emergency number. It holds no state: the parent passes isOpen, and both the Okay button and the
 * sheet itself report back through onClosed, which has to set isOpen to false.
 */
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { LinkText } from 'ov-mobile-shared/src/components/text/LinkText';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { openLink } from 'ov-mobile-shared/src/services/openLink';
import { EMERGENCY_CALL_NUMBER } from '../../../services/constants/contacts';

/** Says what a matchmaker does, and what not. */
export function AboutMatchmakers({ isOpen, onClosed }: { isOpen: boolean; onClosed: () => void }) {
  // The visible 911 is typed into the text, while the number dialled comes from
  // EMERGENCY_CALL_NUMBER, so the two have to be changed together.
  return (
    <BottomSheet
      isOpen={isOpen}
      onClosed={onClosed}
      title="About Your Matchmaker"
      footer={<PrimaryButton text="Okay" onPress={onClosed} />}
    >
      <Text>
        Matchmakers are here to support you in navigating your personal journey through Orvanta. They can answer
        questions, introduce you to medical providers, help you set appointments, and be a friendly person to talk to.
      </Text>
      <Text>
        They have been trained by the Orvanta medical team, but they do not provide any clinical services or medical
        advice. They are not your doctor or psychologist or therapist. As a reminder, Orvanta is not an emergency
        service and if you need immediate assistance please call{' '}
        <LinkText onPress={() => openLink(`tel:${EMERGENCY_CALL_NUMBER}`)}>911</LinkText>.
      </Text>
    </BottomSheet>
  );
}
