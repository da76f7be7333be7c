import { ConnectionsV2Component } from 'ov-mobile-shared/src/components/connections/ConnectionsV2Component';
import type { Contact } from 'ov-mobile-shared/src/components/connections/contacts';
import type { PageHeaderProps } from 'ov-mobile-shared/src/components/page/PageHeader';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';

const NAMES = ['Amara', 'Ben', 'Carla', 'Daniel', 'Ivy', 'Jonah', 'Maya', 'Noah', 'Rosa', 'Theo'];

export const madeContacts = (count: number): Contact[] =>
  Array.from({ length: count }, (_, place) => ({
    connectionId: `contact-${place}`,
    name: `${NAMES[place % NAMES.length]} ${place + 1}`,
    type: place % 3 ? 'PATIENT' : 'PRACTITIONER',
    profilePicture: null,
    designation: 'Therapist',
    lastModified: '2026-09-01T10:00:00.000Z',
  }));

const lists = {
  activeConnections: madeContacts(1000),
  pastConnections: madeContacts(10),
  requestedConnections: [],
  pendingConnections: [],
};
const say = (what: string) => (contact?: Contact) => AlertUtil.showSuccessMessage(`${what} ${contact?.name ?? ''}`);

/** Somebody with a thousand connections. */
export function ConnectionsPage({ onBack }: PageHeaderProps) {
  return (
    <ConnectionsV2Component
      connections={lists}
      isLoading={false}
      backClicked={() => onBack?.()}
      refresh={say('Refresh')}
      navigateToProfile={say('Open')}
      navigateToRequestAppointment={say('Book')}
      connect={say('Connect')}
      disconnect={say('Disconnect')}
      updatePendingConnections={say('Answer')}
    />
  );
}
