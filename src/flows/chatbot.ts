import { useNavigation } from '@react-navigation/native';
import type { Chatbot, Id } from 'ov-mobile-shared/src/api/records';
import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { failureOf, inSession, later } from '../services/ask';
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
  const { activeConnections, refreshConnections } = useConnections();
  /** Of the connection that is to come. */
  const [awaited, setAwaited] = useState<Id>();
  /** Counts the waits: what comes after the end of one changes nothing. */
  const wait = useRef(0);
  useEffect(() => () => void wait.current++, []);

  const find = (connectionId: Id) => activeConnections.find((one) => one.connectionId === connectionId);
  const open = (contact: Connection) => navigation.navigate(Screens.CHAT_INSTANCE, { contact });
  const end = () => {
    wait.current++;
    setAwaited(undefined);
  };
  const startChatbot = async ({ id, organizationId, connectionId, assigned }: StartedChatbot) => {
    const target = organizationId ?? connectionId;
    const conversationId = id ?? target;
    if (awaited || !target || !conversationId) return;
    const contact = find(target);
    if (contact) return open(contact);

    setAwaited(target);
    const mine = ++wait.current;
    const giveUp = (reason: string) => {
      if (mine !== wait.current) return;
      end();
      AlertUtil.showErrorMessage(reason);
    };
    void later(PATIENCE).then(() => giveUp(NOT_REACHED));
    const reply = assigned
      ? {}
      : await inSession(
          ConversationService.selfAssignConversation(conversationId, organizationId).catch(() => undefined),
        );
    // Without an answer it may have been started all the same: the next press is to find it then.
    refreshConnections({ isQuiet: true });
    if (!reply || isErrorReply(reply)) giveUp(failureOf(reply, NOT_REACHED).message);
  };

  const arrived = awaited && find(awaited);
  const enter = useEffectEvent((contact: Connection) => {
    end();
    open(contact);
  });
  useEffect(() => {
    if (arrived) enter(arrived);
  }, [arrived]);

  return { startChatbot, isStarting: awaited !== undefined };
}
