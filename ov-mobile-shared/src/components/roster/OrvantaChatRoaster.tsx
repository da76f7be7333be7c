/*
 * Turns conversations into a page of cards: a chatbot that is still to be greeted gets a
 * WelcomeCard, the others a ChatCard. Appointments become a map and online users a set before the
 * rows are drawn, so each row finds its own by connectionId. One now serves the message times and
 * the appointments alike. A pull to refresh goes through useRefreshing, which calls the caller's
 * onRefresh and shows the sign for a fixed time.
 */
import { useEffect, useRef, useState } from 'react';
import type { Id } from '../../api/records';
import { EmptyState } from '../marks/EmptyState';
import { ListPage, type ListPageProps } from '../page/ListPage';
import { ContentLoader } from '../skeletons/ContentLoader';
import { useMinute } from '../times/useMinute';
import { type ChatActions, ChatCard } from './ChatCard';
import { type ChatContact, type NextAppointment, nextAppointments } from './contact';
import { emptyTexts, type FilterType } from './emptyTexts';
import { appointmentTime, messageTime } from './timeTexts';
import { isWelcome, WelcomeCard } from './WelcomeCard';

/**
 * What is left out of ListPageProps is filled in below, so a caller can't set it.
 */
type OrvantaChatRoasterProps = ChatActions &
  Omit<ListPageProps<ChatContact>, 'rows' | 'renderItem' | 'keyExtractor' | 'skeleton' | 'empty' | 'isRefreshing'> & {
    chats: readonly ChatContact[];
    /** Which list this is: an empty one says so. */
    filterType?: FilterType;
    /** Those that are agreed or asked for. */
    appointments: readonly NextAppointment[];
    /**
     * Compared with connectionId, as the participantId of the appointments is.
     */
    onlineUsers: readonly Id[];
    /** Who looks at it: members see their appointments with providers, providers those with members. */
    isMember?: boolean;
    /** The zone of the appointments' times; this device's without one. */
    tz?: string;
  };

/** Lists are loaded silently: the sign of it shows for so long. */
const REFRESHING = 3000;

/** The conversations as a page, each as a card with what is new and what comes next. */
export function OrvantaChatRoaster({
  chats,
  filterType = 'ALL',
  appointments,
  onlineUsers,
  isMember = true,
  tz,
  navigateToConnection,
  requestAppointment,
  restartConversation,
  archiveConnection,
  onRefresh,
  ...page
}: OrvantaChatRoasterProps) {
  const now = useMinute();
  const refreshing = useRefreshing(onRefresh);
  // An appointment drops out once now reaches its start, and a later one with the same participant
  // takes its place.
  const next = nextAppointments(appointments, now);
  const online = new Set(onlineUsers);
  const { title, text } = emptyTexts(filterType);

  const renderItem = ({ item: contact }: { item: ChatContact }) => {
    if (isWelcome(contact)) return <WelcomeCard contact={contact} onStart={navigateToConnection} />;
    const { connectionId, type, lastMessage, lastMessageTimestamp } = contact;
    const appointment = next.get(connectionId);
    // A matchmaker's appointment is shown to a member but can't be booked from the card. Booking
    // is offered only while nothing lies ahead with that provider, and a mere request counts as
    // something, because the map keeps appointments of any status.
    const isShown = isMember ? type === 'PRACTITIONER' || type === 'MATCH_MAKER' : type === 'PATIENT';
    return (
      <ChatCard
        contact={contact}
        isOnline={online.has(connectionId)}
        time={lastMessage && lastMessageTimestamp ? messageTime(lastMessageTimestamp, now) : undefined}
        next={isShown ? appointment && inWords(appointment, now, tz) : undefined}
        canBook={isMember && type === 'PRACTITIONER' && !appointment}
        navigateToConnection={navigateToConnection}
        requestAppointment={requestAppointment}
        restartConversation={restartConversation}
        archiveConnection={archiveConnection}
      />
    );
  };

  // onRefresh was taken out of page above, so the list gets the wrapped one.
  return (
    <ListPage
      {...page}
      {...refreshing}
      rows={chats}
      keyExtractor={({ connectionId }) => connectionId}
      renderItem={renderItem}
      skeleton={<ContentLoader type="chat-card" numItems={4} />}
      empty={<EmptyState picture="no-chats" title={title} text={text} />}
    />
  );
}

/**
 * Any status but BOOKED reads as "Requested", so cancelled or past kinds must be kept out by the
 * caller.
 */
const inWords = ({ status, startTime }: NextAppointment, now: number, tz?: string) =>
  status === 'BOOKED' ? appointmentTime(startTime, now, tz) : 'Requested';

/**
 * The sign doesn't follow the loading itself: it goes out 3 seconds after the last pull. Clearing
 * the earlier timer matters for a second pull: with pulls at 0 and 2 seconds the sign would
 * otherwise end at 3 seconds and not at 5.
 */
function useRefreshing(refresh: () => void) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a timer still running when the list goes away. The ref is read inside the cleanup, since
  // the timer is set long after this effect has run.
  useEffect(() => () => clearTimeout(timer.current), []);
  const onRefresh = () => {
    refresh();
    setIsRefreshing(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsRefreshing(false), REFRESHING);
  };
  return { isRefreshing, onRefresh };
}
