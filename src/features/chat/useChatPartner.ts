import { useIsFocused } from '@react-navigation/native';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ChatPartner } from '../../flows/liveChat';
import type { Outcome } from '../../services/outcome';
import { LiveChatConnectionStatus } from '../../store/chat/status';
import { connectConnections } from '../../store/connections/connector';
import { isContact } from '../../store/connections/lists';

const useContacts = connectConnections(({ auth, connections }) => ({
  isSignedIn: !!auth.meta,
  activeConnections: connections.activeConnections,
}));

/**
 * Whom the chat is with, as the member's contacts have them now. When they are no contact any more, the chat is left.
 * Somebody new may not be in the lists yet: these are then loaded before anything is decided.
 */
export function useChatPartner(given: ChatPartner, leave: () => void) {
  const { isSignedIn, activeConnections, refreshConnections } = useContacts();
  const isFocused = useIsFocused();
  const wasKnown = useRef(false);
  const [reloaded, setReloaded] = useState<Outcome['kind']>();
  const known = activeConnections.find(isContact(given.connectionId));
  const isKnown = !!known;
  const end = useEffectEvent(() => {
    AlertUtil.showErrorMessage("You're disconnected from this chat.");
    leave();
  });
  const loadAgain = () => {
    setReloaded(undefined);
    refreshConnections(({ kind }) => setReloaded(kind));
  };
  const look = useEffectEvent(loadAgain);

  const isGroup = given.type === 'CHAT_GROUP';
  const isReloaded = reloaded === 'done';
  useEffect(() => {
    if (isKnown) wasKnown.current = true;
    if (isKnown || isGroup || !isFocused || !isSignedIn) return;
    if (wasKnown.current || isReloaded) end();
    else look();
  }, [isKnown, isGroup, isFocused, isSignedIn, isReloaded]);

  const connection: ChatPartner = { ...given, ...known, userId: given.connectionId };
  const { connecting, failedToConnect } = LiveChatConnectionStatus;
  const loadStatus = reloaded && !isReloaded ? failedToConnect : connecting;
  return {
    connection,
    /** Until it is known what the chat is: an anonymous group may not name anybody. */
    status: connection.type ? undefined : loadStatus,
    loadAgain,
  };
}
