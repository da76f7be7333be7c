import { useIsFocused } from '@react-navigation/native';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { Pair } from 'ov-mobile-shared/src/components/buttons/Pair';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { CommonSegmentHeader } from 'ov-mobile-shared/src/components/headers/CommonSegmentHeader';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { ListPage } from 'ov-mobile-shared/src/components/page/ListPage';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { useEffect, useState } from 'react';
import { useStartChatbot } from '../../flows/chatbot';
import { ORVANTA_HELP_EMAIL } from '../../services/constants/contacts';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectConnections } from '../../store/connections/connector';
import { ChatbotCard } from './ChatbotCard';
import { idOf, isCompletedChatbot, type ListedChatbot, tagsOf, withTags } from './chatbotList';
import { FilterDrawer } from './FilterDrawer';

const useConnections = connectConnections(({ connections }) => ({
  chatbots: connections.chatbotList,
  activeConnections: connections.activeConnections,
  isLoading: connections.chatbotsLoading,
  hasFailed: !!connections.failed.chatbotList,
}));

const segments = [
  { title: 'All chatbots', segmentId: 'all-chatbots' },
  { title: 'Completed', segmentId: 'completed-chatbots' },
] as const;
type Segment = (typeof segments)[number]['segmentId'];

const EMPTY = {
  'all-chatbots': {
    title: 'Chatbots not available',
    text: `Currently we do not have any chatbots available in our system. If you don’t think this is right, you can let us know by emailing ${ORVANTA_HELP_EMAIL} and we’ll check it out for you.`,
  },
  'completed-chatbots': {
    title: 'No chatbot completed',
    text: `You have not completed any chatbot. If you don’t think this is right, please check your chat list or you can let us know by emailing ${ORVANTA_HELP_EMAIL} and we’ll check it out for you.`,
  },
};

/** All chatbots of the service: to choose one, and to start it or to begin it again. */
export function ChatBotListScreen({ navigation }: ScreenProps) {
  const { chatbots, activeConnections, isLoading, hasFailed, ...creators } = useConnections();
  const { fetchChatbots, refreshConnections, restartChatbot } = creators;
  const { startChatbot, isStarting } = useStartChatbot();
  const [segment, setSegment] = useState<Segment>('all-chatbots');
  const [chosenId, setChosenId] = useState<string>();
  const [applied, setApplied] = useState<string[]>([]);
  const [isFiltering, setFiltering] = useState(false);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) fetchChatbots();
  }, [isFocused, fetchChatbots]);

  const isAll = segment === 'all-chatbots';
  const list: ListedChatbot[] = isAll ? chatbots : activeConnections.filter(isCompletedChatbot);
  const shown = withTags(list, applied);
  const chosen = chosenId ? list.find((chatbot) => idOf(chatbot) === chosenId) : undefined;
  const choose = (chatbot: ListedChatbot) => setChosenId(idOf(chatbot));

  const changeSegment = (next: Segment) => {
    setSegment(next);
    setChosenId(undefined);
    setApplied([]);
  };
  const restart = ({ connectionId }: ListedChatbot) => {
    if (connectionId) restartChatbot(connectionId);
    setChosenId(undefined);
  };
  return (
    <>
      <ListPage
        onBack={() => navigation.goBack()}
        title="Browse chatbots"
        right={
          <IconButton name="sliders" label="Filter" isActive={applied.length > 0} onPress={() => setFiltering(true)} />
        }
        top={<CommonSegmentHeader segments={segments} segmentChanged={changeSegment} />}
        list={segment}
        rows={shown}
        keyExtractor={(chatbot) => idOf(chatbot) ?? chatbot.name}
        renderItem={({ item, index }) => (
          <ChatbotCard
            testId={`Select-service-${index + 1}`}
            chatbot={item}
            connections={activeConnections}
            isChosen={!!chosen && item === chosen}
            onChoose={choose}
          />
        )}
        status={isAll && isLoading ? 'loading' : isAll && hasFailed ? 'failed' : undefined}
        skeleton={<ContentLoader type="chat-card" numItems={4} />}
        empty={<EmptyState picture="no-chats" {...EMPTY[segment]} />}
        onRefresh={() => {
          fetchChatbots();
          refreshConnections();
        }}
        isLoading={isStarting}
        footer={
          chosen && (
            <Pair>
              <PrimaryButton
                testId="learn-more"
                text="Learn more"
                look="second"
                iconName="info"
                onPress={() => navigation.navigate(Screens.CHATBOT_PROFILE, { contact: chosen })}
              />
              <PrimaryButton
                testId="schedule"
                text={isAll ? 'Start chatbot' : 'Restart chatbot'}
                look="main"
                iconName="message-circle"
                onPress={() => (isAll ? startChatbot(chosen) : restart(chosen))}
              />
            </Pair>
          )
        }
      />
      <FilterDrawer
        isOpen={isFiltering}
        onClosed={() => setFiltering(false)}
        tags={tagsOf(list)}
        applied={applied}
        found={shown.length}
        onChange={setApplied}
      />
    </>
  );
}
