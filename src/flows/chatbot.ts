import { useNavigation } from '@react-navigation/native';
import type { Chatbot, Id } from 'ov-mobile-shared/src/api/records';
import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useEffectEvent, useState } from 'react';
import { failureOf } from '../services/ask';
import { ConversationService } from '../services/ConversationService';
import type { Navigation } from '../services/routing';
import { Screens } from '../services/Screens';
import { connectConnections } from '../store/connections/connector';
import type { Connection } from '../store/connections/types';

const NOT_REACHED = "Something went wrong, we couldn't reach Orvanta Services";
/** So long may the member's connection with a chatbot take to come. */
const PATIENCE = 15_000;

const useConnections = connectConnections(({ connections }) => ({ activeConnections: connections.activeConnections }));

/** An entry of the chatbot list or a connection: both name a chatbot, each by ids of its own. */
export type StartedChatbot = Partial<
  Pick<Chatbot, 'id' | 'organizationId' | 'assigned'> & Pick<Connection, 'connectionId'>
>;

/**
 * Leads into the conversation with a chatbot. One that the member does not have yet is started first. Until the
 * conversation opens, or the member is told why it does not, `isStarting` is true and nothing on the screen may be
 * pressed.
 */
export function useStartChatbot(): { startChatbot: (chatbot: StartedChatbot) => void; isStarting: boolean } {
  const navigation = useNavigation<Navigation>();
  const { activeConnections, refreshConnections, fetchChatbots } = useConnections();
  const [isAsking, setIsAsking] = useState(false);
  /** Of the connection that is to come. */
  const [awaited, setAwaited] = useState<Id>();

  const find = (connectionId: Id) => activeConnections.find((one) => one.connectionId === connectionId);
  const open = (contact: Connection) => navigation.navigate(Screens.CHAT_INSTANCE, { contact });

  const startChatbot = async ({ id, organizationId, connectionId = organizationId, assigned }: StartedChatbot) => {
    const target = organizationId ?? connectionId;
    const conversationId = id ?? connectionId;
    if (isAsking || awaited || !target || !conversationId) return;
    const contact = find(target);
    if (contact) return open(contact);
    if (!assigned) {
      setIsAsking(true);
      const reply = await ConversationService.selfAssignConversation(conversationId, organizationId).catch(
        () => undefined,
      );
      setIsAsking(false);
      if (!reply || isErrorReply(reply)) return AlertUtil.showErrorMessage(failureOf(reply, NOT_REACHED).message);
      fetchChatbots();
    }
    refreshConnections();
    setAwaited(target);
  };

  const arrived = awaited && find(awaited);
  const enter = useEffectEvent((contact: Connection) => {
    setAwaited(undefined);
    // Whoever has gone on to another screen meanwhile is not fetched back.
    if (navigation.isFocused()) open(contact);
  });
  useEffect(() => {
    if (arrived) enter(arrived);
  }, [arrived]);

  useEffect(() => {
    if (!awaited) return;
    const timer = setTimeout(() => {
      setAwaited(undefined);
      AlertUtil.showErrorMessage(NOT_REACHED);
    }, PATIENCE);
    return () => clearTimeout(timer);
  }, [awaited]);

  return { startChatbot, isStarting: isAsking || awaited !== undefined };
}
