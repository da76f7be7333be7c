/*
 * Opens an options sheet with a single entry, which hands 'MEMBER' to the owner's
 * `navigateToInvitation`. Whether the sheet is open is the owner's state, so `closeOverlay` has to
 * change it.
 */
import { OptionsSheet } from '../sheet/OptionsSheet';

interface AddConnectionsOverlayProps {
  modalVisible: boolean;
  closeOverlay: () => void;
  navigateToInvitation: (invitationType: 'MEMBER') => void;
}

/** The ways to get somebody into the service. */
export function AddConnectionsOverlay({
  modalVisible,
  closeOverlay,
  navigateToInvitation,
}: AddConnectionsOverlayProps) {
  return (
    <OptionsSheet
      isOpen={modalVisible}
      onClosed={closeOverlay}
      options={[
        { title: 'Invite member', iconName: 'plus', tone: 'blue', onPress: () => navigateToInvitation('MEMBER') },
      ]}
    />
  );
}
