/*
 * Shows one care team member in a sheet with the actions that fit them. The parent owns the open
 * state and passes the person; the connection state and the chat, recommend and disconnect actions
 * come from usePerson, while booking and past appointments are opened from here. Two conditions
 * pick the rows: whether the person is a provider, and whether the member is connected with them.
 */
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { Subject } from 'ov-mobile-shared/src/components/page/Subject';
import { OptionsSheet } from 'ov-mobile-shared/src/components/sheet/OptionsSheet';
import { useOpenBooking } from '../../flows/booking';
import type { CareTeamMember } from '../../flows/careTeam';
import { usePerson } from '../../flows/person';
import type { Navigation } from '../../services/routing';
import { Screens } from '../../services/Screens';

interface CareTeamOptionsProps {
  person: CareTeamMember & { connectionId?: string };
  name: string;
  isOpen: boolean;
  onClosed: () => void;
  navigation: Navigation;
}

/** Somebody of the care team, and what the member can do with them. */
export function CareTeamOptions({ person, name, isOpen, onClosed, navigation }: CareTeamOptionsProps) {
  // The connection's id wins where there is one, and the same value serves both the connection
  // lookup and the booking.
  const userId = person.connectionId ?? person.userId;
  const { isConnected, openChat, recommend, disconnect } = usePerson(userId);
  const openBooking = useOpenBooking();
  // A connected PATIENT, for example, gets past appointments, chat and disconnect, but no booking
  // and no recommendation.
  const isProvider = person.type === 'PRACTITIONER' || person.type === 'MATCH_MAKER';
  return (
    <OptionsSheet
      isOpen={isOpen}
      onClosed={onClosed}
      options={[
        isProvider && {
          title: 'Schedule an appointment',
          iconName: 'calendar',
          tone: 'blue',
          onPress: () => openBooking({ provider: { userId } }),
        },
        {
          title: 'View past appointments',
          iconName: 'clock',
          tone: 'blue',
          onPress: () => navigation.navigate(Screens.APPOINTMENTS_SCREEN, { segment: 'past' }),
        },
        isConnected && { title: 'Go to chat', iconName: 'message-circle', tone: 'blue', onPress: openChat },
        isProvider && { title: 'Recommend', iconName: 'upload', tone: 'pink', onPress: recommend },
        isConnected && {
          title: 'Disconnect',
          iconName: 'disconnect',
          type: 'AntDesign',
          tone: 'bad',
          onPress: disconnect,
        },
      ]}
    >
      <Subject face={<Avatar user={{ ...person, name }} size={68} />} title={name} text={person.designation} />
    </OptionsSheet>
  );
}
