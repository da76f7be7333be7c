import type { ConnectionType, Id } from 'ov-mobile-shared/src/api/records';
import { FilterButton, FilterSheet } from 'ov-mobile-shared/src/components/appointments/FilterSheet';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { AddConnectionsOverlay } from 'ov-mobile-shared/src/components/connections/AddConnectionsOverlay';
import { CommonSegmentHeader } from 'ov-mobile-shared/src/components/headers/CommonSegmentHeader';
import type { ChatContact } from 'ov-mobile-shared/src/components/roster/contact';
import { OrvantaChatRoaster } from 'ov-mobile-shared/src/components/roster/OrvantaChatRoaster';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useEffectEvent, useState } from 'react';
import { useOpenBooking } from '../../flows/booking';
import { useOpenLiveChat } from '../../flows/liveChat';
import { SOMETHING_WENT_WRONG } from '../../services/ask';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectConnections } from '../../store/connections/connector';
import type { ListStatus } from '../../store/connections/types';
import { listedChats, loadingOf } from './listedChats';

const segments = [
  { title: 'Active', segmentId: 'ACTIVE' },
  { title: 'Archived', segmentId: 'ARCHIVED' },
] as const;

/** What the list can be narrowed to. */
const kinds: Record<string, ConnectionType> = {
  Chatbots: 'CHAT_BOT',
  'Support Groups': 'CHAT_GROUP',
  'Care Team': 'CARE_TEAM',
};

const useChats = connectConnections(({ connections, appointments }) => ({
  connections,
  appointments: appointments.appointments,
}));

/** All conversations of the member. It is a tab, and a screen of its own too. */
export function ChatListScreen({ navigation }: ScreenProps<object | undefined>) {
  const { connections, appointments, refreshConnections, loadMoreConnectionsV2, archiveConnection, restartChatbot } =
    useChats();
  const [segment, setSegment] = useState<ListStatus>('ACTIVE');
  const [filters, setFilters] = useState<string[]>([]);
  const [isFiltering, setIsFiltering] = useState(false);
  /** Nothing opens it yet. */
  const [isAdding, setIsAdding] = useState(false);
  const openLiveChat = useOpenLiveChat();
  const openBooking = useOpenBooking();
  useFailureTold(connections.failed.activeConnections, connections.errorMsg);

  const { isFirstPage, ...loading } = loadingOf(connections, segment);
  const isTab = navigation.getState()?.type === 'tab';
  const chats = listedChats(
    connections,
    segment,
    filters.flatMap((name) => kinds[name] ?? []),
  );
  const toggle = (name: string) =>
    setFilters(filters.includes(name) ? filters.filter((other) => other !== name) : [...filters, name]);
  const open = (contact: ChatContact) => {
    if (contact.type === 'CHAT_BOT') navigation.navigate(Screens.CHAT_INSTANCE, { contact });
    else openLiveChat(contact);
  };
  // Its card leaves the archived ones.
  const restart = (connectionId: Id) => {
    const { name = '' } = chats.find((chat) => chat.connectionId === connectionId) ?? {};
    restartChatbot(connectionId, ({ kind }) => {
      if (kind === 'done') AlertUtil.showSuccessMessage(`${name} is among your active chats again`, { name });
    });
  };

  const people = (
    <IconButton
      key="people"
      label="Connections"
      name="users"
      onPress={() => navigation.navigate(Screens.CONNECTIONS_SCREEN)}
    />
  );
  const filter = segment === 'ACTIVE' && (
    <FilterButton key="filter" isActive={filters.length > 0} onPress={() => setIsFiltering(true)} />
  );
  return (
    <>
      <OrvantaChatRoaster
        title="Chats"
        onBack={isTab ? undefined : () => navigation.goBack()}
        left={people}
        right={(filter || !isTab) && [!isTab && people, filter]}
        top={<CommonSegmentHeader segments={segments} segmentChanged={setSegment} />}
        list={segment}
        chats={chats}
        filterType={segment === 'ACTIVE' ? 'ACTIVE' : 'ALL'}
        appointments={appointments.filter(({ status }) => status === 'PROPOSED' || status === 'BOOKED')}
        onlineUsers={connections.onlineUsers}
        {...loading}
        onRefresh={refreshConnections}
        onNextPage={() => (isFirstPage ? refreshConnections() : loadMoreConnectionsV2({ status: segment }))}
        navigateToConnection={open}
        requestAppointment={(provider) => openBooking({ provider })}
        restartConversation={restart}
        archiveConnection={archiveConnection}
      />
      <AddConnectionsOverlay
        modalVisible={isAdding}
        closeOverlay={() => setIsAdding(false)}
        navigateToInvitation={(invitationType) => navigation.navigate(Screens.INVITATION, { invitationType })}
      />
      <FilterSheet
        isOpen={isFiltering}
        onClosed={() => setIsFiltering(false)}
        count={chats.length}
        sections={[{ options: Object.keys(kinds), chosen: filters, onPress: toggle }]}
      />
    </>
  );
}

/** Once, when the contacts could not be loaded; what else fails is told where it is loaded. */
function useFailureTold(hasFailed: boolean | undefined, message: string | null) {
  const tell = useEffectEvent(() => AlertUtil.showErrorMessage(message ?? SOMETHING_WENT_WRONG));
  useEffect(() => {
    if (hasFailed) tell();
  }, [hasFailed]);
}
