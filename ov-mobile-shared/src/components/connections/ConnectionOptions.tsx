/*
 * Turns a contact, and the segment it was chosen in, into what can be done with it. In the pending
 * segment that is a question to accept or reject; otherwise it is a sheet whose entries depend on
 * segment and type, where "Connect" leads to a second question before the action is called. The
 * owner holds the contact and whether the first sheet is open; only `isAsking` is kept here.
 */
import { useState } from 'react';
import type { Id } from '../../api/records';
import { OptionsSheet } from '../sheet/OptionsSheet';
import { QuestionSheet } from '../sheet/QuestionSheet';
import type { Contact, ContactLists, Segment } from './contacts';

export interface ConnectionActions {
  navigateToProfile: (connection: Contact) => void;
  navigateToRequestAppointment: (connection: Contact) => void;
  connect: (connection: Contact) => void;
  disconnect: (connection: Contact) => void;
  updatePendingConnections: (connection: Contact, status: 'ACCEPTED' | 'REJECTED') => void;
}

type ConnectionOptionsProps = ConnectionActions & {
  contact?: Contact;
  isOpen: boolean;
  onClosed: () => void;
  segment: Segment;
  connections: ContactLists;
};

/** What can be done with one of the connections; of a request, whether to accept it. */
export function ConnectionOptions({ contact, isOpen, onClosed, segment, connections, ...act }: ConnectionOptionsProps) {
  // Apart from `isOpen`, so the question can stay open after the options have closed. That works
  // only while the owner keeps `contact` set.
  const [isAsking, setIsAsking] = useState(false);
  // Has to stand below the hook, since hooks must run on each render, with a contact or without.
  if (!contact) return null;
  const { connectionId, type } = contact;
  const isActive = segment === 'active';
  const isProvider = type === 'PRACTITIONER' || type === 'MATCH_MAKER';
  // Compares ids, so a contact that is a different object in the other list still counts.
  const isIn = (list: readonly { connectionId: Id }[]) => list.some((other) => other.connectionId === connectionId);
  // A past contact can be asked again unless it is already active or requested: one with id 7 that
  // is also in `requestedConnections` gets no "Connect".
  const canConnect = !isActive && !isIn(connections.activeConnections) && !isIn(connections.requestedConnections);

  if (segment === 'pending')
    return (
      <QuestionSheet
        isOpen={isOpen}
        onClosed={onClosed}
        question="Are you sure you want to connect?"
        answers={[
          { text: 'Yes, Accept', onPress: () => act.updatePendingConnections(contact, 'ACCEPTED') },
          { text: 'Reject', onPress: () => act.updatePendingConnections(contact, 'REJECTED') },
        ]}
      />
    );
  return (
    <>
      <OptionsSheet
        label={`Options for ${contact.name}`}
        isOpen={isOpen}
        onClosed={onClosed}
        options={[
          isActive &&
            isProvider && {
              title: 'Request Appointment',
              iconName: 'calendar',
              tone: 'blue',
              onPress: () => act.navigateToRequestAppointment(contact),
            },
          {
            title: type === 'CHAT_GROUP' ? 'View Group' : 'View Profile',
            iconName: 'user',
            tone: 'blue',
            onPress: () => act.navigateToProfile(contact),
          },
          canConnect && { title: 'Connect', iconName: 'link', tone: 'blue', onPress: () => setIsAsking(true) },
          isActive &&
            (isProvider || type === 'PATIENT') && {
              title: 'Remove from connections',
              iconName: 'disconnect',
              type: 'AntDesign',
              tone: 'bad',
              // Called at once, with no question from this component. A 'CHAT_GROUP' doesn't get
              // this entry.
              onPress: () => act.disconnect(contact),
            },
        ]}
      />
      <QuestionSheet
        isOpen={isAsking}
        onClosed={() => setIsAsking(false)}
        question="Are you sure you want to connect?"
        answers={[{ text: 'Yes', onPress: () => act.connect(contact) }, { text: 'Cancel' }]}
      />
    </>
  );
}
