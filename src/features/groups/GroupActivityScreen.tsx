import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { PageTitle } from 'ov-mobile-shared/src/components/headers/PageTitle';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { Go } from 'ov-mobile-shared/src/components/marks/Go';
import { ListPage } from 'ov-mobile-shared/src/components/page/ListPage';
import { Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { useOpenLiveChat } from '../../flows/liveChat';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectConnections } from '../../store/connections/connector';
import { contactsStatus } from '../../store/connections/lists';

const useConnections = connectConnections(({ connections }) => ({
  activeConnections: connections.activeConnections,
  status: contactsStatus(connections),
}));

/** The groups that the member belongs to. Each leads to its chat. */
export function GroupActivityScreen({ navigation }: ScreenProps) {
  const { activeConnections, status, refreshConnections } = useConnections();
  const openLiveChat = useOpenLiveChat();
  const groups = activeConnections.filter(({ type }) => type === 'CHAT_GROUP');
  return (
    <ListPage
      onBack={navigation.goBack}
      intro={<PageTitle title="Groups" text={groups.length > 0 ? `${groups.length} groups joined` : undefined} />}
      rows={groups}
      keyExtractor={({ connectionId }) => connectionId}
      renderItem={({ item }) => (
        <Card onPress={() => openLiveChat(item)}>
          <Entry
            start={<Avatar user={item} size={48} />}
            title={item.name}
            text={item.lastMessage ?? undefined}
            lines={[2, 1]}
            end={<Go />}
          />
        </Card>
      )}
      status={status}
      skeleton={<ContentLoader type="chat" numItems={4} />}
      empty={
        <EmptyState
          picture="no-groups"
          title="No groups joined"
          text="You don't have any chat groups joined."
          buttonText="Find a New Group for Members"
          onPress={() => navigation.navigate(Screens.ALL_GROUPS_SCREEN)}
        />
      }
      onRefresh={refreshConnections}
    />
  );
}
