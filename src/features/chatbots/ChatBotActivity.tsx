import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { Go } from 'ov-mobile-shared/src/components/marks/Go';
import { ListPage } from 'ov-mobile-shared/src/components/page/ListPage';
import { Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { OptionsSheet } from 'ov-mobile-shared/src/components/sheet/OptionsSheet';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectConnections } from '../../store/connections/connector';
import { contactsStatus } from '../../store/connections/lists';

const useConnections = connectConnections(({ connections }) => ({
  activeConnections: connections.activeConnections,
  status: contactsStatus(connections),
}));

/** The chatbots that the member has, and how they stand. */
export function ChatBotActivity({ navigation }: ScreenProps) {
  const { activeConnections, status, refreshConnections } = useConnections();
  const [hasOptions, setHasOptions] = useState(false);
  const chatbots = activeConnections.filter(({ type }) => type === 'CHAT_BOT');
  const completed = chatbots.filter(({ progress }) => progress?.completed).length;
  const active = chatbots.filter(({ progress, archived }) => !archived && !progress?.completed).length;
  return (
    <>
      <ListPage
        onBack={() => navigation.goBack()}
        title="Chatbots"
        right={<IconButton name="more-horizontal" size={30} label="Options" onPress={() => setHasOptions(true)} />}
        intro={
          chatbots.length > 0 && (
            <Text color="mediumContrast" style={{ marginBottom: 12 }}>
              {active} active, {completed} completed
            </Text>
          )
        }
        rows={chatbots}
        keyExtractor={({ connectionId }) => connectionId}
        renderItem={({ item: contact }) => {
          const isDone = !!contact.progress?.completed;
          return (
            <Card onPress={() => navigation.navigate(Screens.CHAT_INSTANCE, { contact })}>
              <Entry
                start={<Avatar user={contact} size={48} />}
                title={contact.name}
                text={isDone ? 'Completed' : 'Active'}
                end={<Go isDone={isDone} />}
              />
            </Card>
          );
        }}
        status={status}
        skeleton={<ContentLoader type="chat" numItems={4} />}
        empty={<EmptyState picture="no-chats" title="No chatbots" text="You don't have any chatbots assigned." />}
        onRefresh={() => refreshConnections()}
      />
      <OptionsSheet
        isOpen={hasOptions}
        onClosed={() => setHasOptions(false)}
        options={[
          {
            title: 'Discover New Chatbots',
            tone: 'blue',
            iconName: 'upload',
            onPress: () => navigation.navigate(Screens.CHATBOT_LIST_SCREEN),
          },
        ]}
      />
    </>
  );
}
