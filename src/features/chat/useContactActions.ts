/*
 * Supplies the actions of a chat with one partner, together with two flags that tell the screen to
 * show that something is on its way. Opening pages and booking goes through the shared flows,
 * while the care team and calls are navigated to from here.
 */
import type { GroupDetails } from 'ov-mobile-shared/src/api/records';
import { useState } from 'react';
import { useOpenBooking } from '../../flows/booking';
import { useLoadCareTeam } from '../../flows/careTeam';
import type { ChatPartner } from '../../flows/liveChat';
import { useOpenProfile } from '../../flows/person';
import { doorTo } from '../../flows/session';
import { share } from '../../flows/sharing';
import { shareLinks } from '../../links/shareLinks';
import type { Navigation } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectLiveChat } from '../../store/chat/connector';

const CHANNEL = 'facebook';
const ARRIVAL = 1000;

const usePatient = connectLiveChat(({ profile }) => ({ patient: profile.patient }));

/** Where a chat leads: to the page of whom it is with, into a call, to others whom the contact is recommended to. */
export function useContactActions(
  connection: ChatPartner,
  group: GroupDetails | null | undefined,
  navigation: Navigation,
) {
  const [isBusy, setIsBusy] = useState(false);
  const [isBooking, setIsBooking] = useState(false);
  const { patient } = usePatient();
  const openBooking = useOpenBooking();
  const openProfile = useOpenProfile();
  const loadCareTeam = useLoadCareTeam();

  const showContact = async () => {
    const { type } = connection;
    // Partners other than a care team open at once; with no type yet the press does nothing.
    if (type !== 'CARE_TEAM') return type && openProfile({ ...connection, type });
    setIsBusy(true);
    const careTeam = await loadCareTeam(connection);
    setIsBusy(false);
    // Without a care team the member stays in the chat.
    if (careTeam) navigation.navigate(Screens.MY_CARE_TEAM_SCREEN, { connection, careTeam });
  };

  const startCall = async () => {
    // Groups pass the rules screen first. The group's fields are spread last and win over the
    // connection's.
    if (connection.type !== 'CARE_TEAM')
      return navigation.navigate(Screens.GROUP_RULES_ACCEPT_SCREEN, { connection: { ...connection, ...group } });
    const screen = await doorTo(Screens.GROUP_CALL_SCREEN);
    // The member may have gone elsewhere while the door was awaited. replace puts the call in the
    // chat's place, so going back from it doesn't lead to the chat.
    if (navigation.isFocused()) navigation.replace(screen, { connection, groupCall: true });
  };

  /** The booking page takes a moment to come. */
  const book = () => {
    openBooking({ provider: connection });
    // openBooking is called in any case; the flag is set just for a patient who is not
    // prohibitive.
    if (!patient || patient.isPatientProhibitive) return;
    setIsBooking(true);
    // Ends the flag after 1000 milliseconds, whether or not the booking page has come.
    setTimeout(() => setIsBooking(false), ARRIVAL);
  };

  return {
    isBusy,
    isBooking,
    book,
    showContact,
    startCall,
    shareProvider: () => share(shareLinks.shareProviderProfileLink(CHANNEL, connection.connectionId)),
  };
}
