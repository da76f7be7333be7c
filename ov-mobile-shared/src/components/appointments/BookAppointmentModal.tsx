/*
 * Offers a choice between starting a booking from a provider or from a service, as two options in
 * a sheet; visibility and navigation both belong to the parent, which passes them in as props.
 */
import { OptionsSheet } from '../sheet/OptionsSheet';

type BookAppointmentModalProps = {
  visible: boolean;
  onClose: () => void;
  navigateToProviders: () => void;
  navigateToServices: () => void;
};

/** Two ways to book. */
export function BookAppointmentModal(props: BookAppointmentModalProps) {
  const { visible, onClose, navigateToProviders, navigateToServices } = props;
  return (
    <OptionsSheet
      isOpen={visible}
      onClosed={onClose}
      options={[
        { title: 'Book with a provider', iconName: 'user', tone: 'blue', onPress: navigateToProviders },
        { title: 'Book by service', iconName: 'grid', tone: 'pink', onPress: navigateToServices },
      ]}
    />
  );
}
