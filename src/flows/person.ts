import { useNavigation } from '@react-navigation/native';
import type { ConnectionType, Id, Key, ServiceOffering } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { shareLinks } from '../links/shareLinks';
import type { Outcome } from '../services/outcome';
import type { Navigation } from '../services/routing';
import { Screens } from '../services/Screens';
import { connectConnections } from '../store/connections/connector';
import { isPerson } from '../store/connections/lists';
import type { Connection } from '../store/connections/types';
import { useOpenLiveChat } from './liveChat';
import { share } from './sharing';

/** A provider or a matchmaker, as one screen hands them to the next. Without the id there is no profile. */
export interface ProviderRef {
  userId?: Id;
  name?: string;
  profilePicture?: Key | null;
  /** The same picture under another name. */
  avatar?: string | null;
  type?: ConnectionType;
  colorCode?: string | null;
  designation?: string | null;
}

const NOT_CONNECTED = 'Unable to connect at the moment. Please try again later';

const useContacts = connectConnections(({ connections }) => ({
  activeConnections: connections.activeConnections,
  pastConnections: connections.pastConnections,
  requestedConnections: connections.requestedConnections,
  isLoading: connections.isLoading,
}));

/** Gives a function that asks somebody to be connected. `onAsked` runs once they have the request; a failure is told. */
export function useConnect() {
  const { connect } = useContacts();
  return (userId: Id, onAsked?: () => void) =>
    connect({ userId }, ({ kind }) => {
      if (kind === 'done') onAsked?.();
      else AlertUtil.showErrorMessage(NOT_CONNECTED);
    });
}

/**
 * How the member stands with somebody, as the contacts say at every drawing, and what the two can do.
 *
 *     const { isConnected, isRequested, connect, openChat } = usePerson(provider.userId);
 */
export function usePerson(userId: Id | undefined) {
  const contacts = useContacts();
  const connect = useConnect();
  const openLiveChat = useOpenLiveChat();
  const isMeant = isPerson(userId);
  const connection = contacts.activeConnections.find(isMeant);

  return {
    /** Of those who are connected. */
    connection,
    isConnected: !!connection,
    /** The member has asked, and waits for the answer. */
    isRequested: !connection && contacts.requestedConnections.some(isMeant),
    /** Contacts are loading or changing: a loader covers what could be pressed. */
    isLoading: contacts.isLoading,
    /** Behind the initial of somebody without a picture. */
    colorCode: (connection ?? contacts.pastConnections.find(isMeant))?.colorCode,

    /** Asks them to be connected. */
    connect(onAsked: () => void) {
      if (userId) connect(userId, onAsked);
    },
    /** How much a provider or matchmaker may see of the member: all, or general things alone. */
    allowAccess(allowed: boolean, onEnd?: (outcome: Outcome) => void) {
      if (!userId) return;
      contacts.updateProviderAccess({ providerId: userId, allowed }, (outcome) => {
        if (outcome.kind !== 'done') AlertUtil.showErrorMessage(outcome.message);
        onEnd?.(outcome);
      });
    },
    disconnect() {
      if (userId) contacts.disconnect({ userId });
    },
    openChat() {
      if (connection) openLiveChat(connection);
    },
    /** Shares a link to a provider's or matchmaker's profile. */
    recommend() {
      if (!userId) return;
      void share(shareLinks.recommendProviderProfileLink('facebook', userId));
    },
  };
}

/** How the member has come to a provider, where that was in the middle of a booking. */
interface BookingWay {
  /** False where a service came first. */
  isProviderFlow?: boolean;
  /** It can be booked on the provider's page. */
  selectedService?: Partial<ServiceOffering>;
}

/** Opens the page of a provider or a matchmaker. */
export function useOpenProvider() {
  const navigation = useNavigation<Navigation>();
  return (person: ProviderRef, { isProviderFlow = true, selectedService }: BookingWay = {}) => {
    const { userId, name, profilePicture, type = 'PRACTITIONER', colorCode } = person;
    const provider = { userId, name, profilePicture, avatar: profilePicture, type, colorCode };
    if (type === 'MATCH_MAKER') navigation.navigate(Screens.MATCH_MAKER_DETAIL_SCREEN, { provider });
    else navigation.navigate(Screens.PROVIDER_DETAIL_SCREEN, { provider, isProviderFlow, selectedService });
  };
}

/** Opens the profile that fits what somebody is: a person's, a group's or a chatbot's. */
export function useOpenProfile() {
  const navigation = useNavigation<Navigation>();
  const openProvider = useOpenProvider();
  return (connection: Partial<Connection> & Pick<Connection, 'connectionId' | 'type'>) => {
    const { connectionId: userId, name, profilePicture, type, colorCode, lastModified } = connection;
    switch (type) {
      case 'PRACTITIONER':
      case 'MATCH_MAKER':
        return openProvider({ userId, name, profilePicture, type, colorCode });
      case 'PATIENT':
        return navigation.navigate(Screens.MEMBER_PROFILE_SCREEN, { userId, name, profilePicture, lastModified });
      case 'CHAT_GROUP':
        return navigation.navigate(Screens.GROUP_DETAIL_SCREEN, { channelUrl: connection.channelUrl || userId });
      default:
        return navigation.navigate(Screens.CHATBOT_PROFILE, { contact: connection });
    }
  };
}
