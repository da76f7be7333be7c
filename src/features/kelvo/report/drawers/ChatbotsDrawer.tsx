/*
 * Splits the chatbots of the plan into completed, in progress and not started, and shows each
 * group as a row of cards. The store supplies the joined chatbots and the context, and plannedIds
 * picks from that context the ids that count. Pressing a card opens the profile with that chatbot
 * as its parameter.
 */
import { useNavigation } from '@react-navigation/native';
import { PictureCard } from 'ov-mobile-shared/src/components/cards/PictureCard';
import type { Navigation } from '../../../../services/routing';
import { Screens } from '../../../../services/Screens';
import { type JoinedChatbot, joinedChatbots } from '../../../../store/connections/chatbots';
import { connectConnections } from '../../../../store/connections/connector';
import { mediaPicture } from '../../parts/pictures';
import { plannedIds } from './planned';
import { Row } from './Row';

/**
 * Both values come from one selector, so the chatbots and the plan they are matched against are
 * read from the same state.
 */
const useChatbots = connectConnections((state) => ({
  chatbots: joinedChatbots(state),
  context: state.kelvo.kelvoContext,
}));

/** How far the member is with the chatbots of the plan. */
export function ChatbotsDrawer() {
  const { chatbots, context } = useChatbots();
  const ids = plannedIds(context, 'CONVERSATION');
  // Filtering the chatbots, not the ids, keeps their order from the store and drops planned ids
  // with no joined chatbot.
  const planned = chatbots.filter(({ connectionId }) => ids.includes(connectionId));
  // Only an explicit false counts as open. A chatbot without progress lands in none of the three
  // groups.
  const open = planned.filter(({ progress }) => progress?.completed === false);
  // A percentage of 40 puts an open chatbot here. A missing one counts as 0 and keeps it out.
  const begun = open.filter(({ progress }) => (progress?.percentage ?? 0) > 0);
  // Needs a known percentage, so 0 belongs here while undefined does not. Together with the line
  // above, no chatbot can be in both groups.
  const fresh = open.filter(({ progress }) => progress?.percentage !== undefined && progress.percentage <= 0);
  return (
    <>
      <Chatbots
        title="Completed"
        none="No chatbots completed this week."
        chatbots={planned.filter(({ progress }) => progress?.completed === true)}
      />
      <Chatbots title="In progress" chatbots={begun} />
      <Chatbots title="Not started" chatbots={fresh} />
    </>
  );
}

function Chatbots({ title, none, chatbots }: { title: string; none?: string; chatbots: JoinedChatbot[] }) {
  const navigation = useNavigation<Navigation>();
  // A group without a text for emptiness vanishes with its heading. "Completed" passes one and so
  // stays visible with no cards. The hook has to run before this return.
  if (!chatbots.length && !none) return null;
  return (
    <Row title={title} count={`${chatbots.length} chatbots`} none={none}>
      {chatbots.map((contact) => (
        <PictureCard
          key={contact.connectionId}
          picture={mediaPicture(contact.avatar) ?? 'quibly'}
          above={contact.chatbotToken}
          title={contact.name}
          percent={contact.progress?.percentage ?? 0}
          onPress={() => navigation.navigate(Screens.CHATBOT_PROFILE, { contact })}
        />
      ))}
    </Row>
  );
}
