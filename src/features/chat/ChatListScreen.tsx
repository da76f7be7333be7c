import type { ConnectionType } from 'ov-mobile-shared/src/api/records';
import { CommonSegmentHeader } from 'ov-mobile-shared/src/components/headers/CommonSegmentHeader';
import { Icon, type IconProps } from 'ov-mobile-shared/src/components/icon/Icon';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import type { ChatContact } from 'ov-mobile-shared/src/components/roster/contact';
import { OrvantaChatRoaster } from 'ov-mobile-shared/src/components/roster/OrvantaChatRoaster';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOpenBooking } from '../../flows/booking';
import { useOpenLiveChat } from '../../flows/liveChat';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectConnections } from '../../store/connections/connector';
import type { ListStatus } from '../../store/connections/types';
import { FilterSheet } from './FilterSheet';
import { listedChats, loadingOf } from './listedChats';

const segments = [
  { title: 'Active', segmentId: 'ACTIVE' },
  { title: 'Archived', segmentId: 'ARCHIVED' },
] as const;

const useChats = connectConnections(({ connections, appointments }) => ({
  connections,
  appointments: appointments.appointments,
}));

/** All conversations of the member. It is a tab, and a screen of its own too. */
export function ChatListScreen({ navigation }: ScreenProps<object | undefined>) {
  const { connections, appointments, refreshConnections, loadMoreConnectionsV2, archiveConnection, restartChatbot } =
    useChats();
  const [segment, setSegment] = useState<ListStatus>('ACTIVE');
  const [filters, setFilters] = useState<ConnectionType[]>([]);
  const [isFiltering, setIsFiltering] = useState(false);
  const openLiveChat = useOpenLiveChat();
  const openBooking = useOpenBooking();
  useFailureTold(connections.failed.activeConnections, connections.errorMsg);

  const isTab = navigation.getState()?.type === 'tab';
  const chats = listedChats(connections, segment, filters);
  const open = (contact: ChatContact) => {
    if (contact.type === 'CHAT_BOT') navigation.navigate(Screens.CHAT_INSTANCE, { contact });
    else openLiveChat(contact);
  };

  const people = (
    <IconButton label="Connections" name="users" onPress={() => navigation.navigate(Screens.CONNECTIONS_SCREEN)} />
  );
  return (
    <>
      <OrvantaChatRoaster
        title="Chats"
        onBack={isTab ? undefined : () => navigation.goBack()}
        left={people}
        right={
          <>
            {!isTab && people}
            {segment === 'ACTIVE' && <FilterButton isOn={filters.length > 0} onPress={() => setIsFiltering(true)} />}
          </>
        }
        top={<CommonSegmentHeader segments={segments} segmentChanged={setSegment} />}
        list={segment}
        chats={chats}
        filterType={segment === 'ACTIVE' ? 'ACTIVE' : 'ALL'}
        appointments={appointments.filter(({ status }) => status === 'PROPOSED' || status === 'BOOKED')}
        onlineUsers={connections.onlineUsers}
        {...loadingOf(connections, segment)}
        onRefresh={refreshConnections}
        onNextPage={() => loadMoreConnectionsV2({ status: segment })}
        navigateToConnection={open}
        requestAppointment={(provider) => openBooking({ provider })}
        restartConversation={restartChatbot}
        archiveConnection={archiveConnection}
      />
      <FilterSheet
        isOpen={isFiltering}
        onClosed={() => setIsFiltering(false)}
        total={chats.length}
        chosen={filters}
        onChange={setFilters}
      />
    </>
  );
}

function useFailureTold(hasFailed: boolean | undefined, message: string | null) {
  useEffect(() => {
    if (hasFailed && message) AlertUtil.showErrorMessage(message);
  }, [hasFailed, message]);
}

function FilterButton({ isOn, onPress }: { isOn: boolean; onPress: () => void }) {
  return (
    <View>
      <IconButton label={isOn ? 'Filter, switched on' : 'Filter'} name="sliders" onPress={onPress} />
      {isOn && <View style={styles.dot} />}
    </View>
  );
}

function IconButton({ label, name, onPress }: Pick<IconProps, 'name'> & { label: string; onPress: () => void }) {
  return (
    <Press aria-label={label} onPress={onPress} style={styles.button}>
      <Icon name={name as 'users'} size={24} color="mainBlue" />
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: 6,
    right: 4,
    width: 12,
    height: 12,
    borderWidth: 2,
    borderRadius: 6,
    borderColor: colors.screenBG,
    backgroundColor: colors.mainPink,
  },
});
