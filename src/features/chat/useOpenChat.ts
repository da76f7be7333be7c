import { useIsFocused } from '@react-navigation/native';
import { useSeen } from 'ov-mobile-shared/src/components/motion/useSeen';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { ChatPartner } from '../../flows/liveChat';
import type { Navigation } from '../../services/routing';
import { connectLiveChat } from '../../store/chat/connector';
import { LiveChatConnectionStatus } from '../../store/chat/status';
import type { LiveChatSendPayload } from '../../store/chat/types';

const { connecting, failedToConnect } = LiveChatConnectionStatus;

const useLiveChat = connectLiveChat(({ chat }) => ({
  openWith: chat.liveChatWith,
  channelUrl: chat.channelUrl,
  status: chat.liveChatConnectionStatus,
  messages: chat.liveChatMessages,
  isServiceThere: chat.sendbirdStatus === 2,
}));

/**
 * Opens the chat with somebody as soon as the chat service is there, and again when another chat has been open
 * meanwhile: the store holds one. What it holds of another chat never shows.
 */
export function useOpenChat(partner: ChatPartner, navigation: Navigation) {
  const { openWith, channelUrl, status = connecting, messages = [], isServiceThere, ...creators } = useLiveChat();
  const { liveChatSendMessage } = creators;
  const isFocused = useIsFocused();
  const isSeen = useSeen();
  const hasOpened = useRef(false);
  const isOurs = openWith === partner.connectionId;

  const open = () => creators.liveChatInit({ payload: { provider: partner } });
  const show = useEffectEvent(() => {
    if (hasOpened.current && isOurs && status !== failedToConnect) return creators.liveChatSeen();
    hasOpened.current = true;
    open();
  });
  const canShow = isFocused && isSeen && isServiceThere;
  // Before anything is painted: what is kept of the chat shows at once.
  useLayoutEffect(() => {
    if (canShow) show();
  }, [canShow]);

  const url = (isOurs && channelUrl) || partner.channelUrl;
  // Whoever wants to know which chat shows reads it from the route.
  const tellRoute = useEffectEvent(() =>
    navigation.setParams({ connection: { ...partner, channelUrl: url, messages: undefined } }),
  );
  useEffect(() => {
    if (url) tellRoute();
  }, [url]);

  return {
    /** Nothing yet where it is about to open. */
    status: isOurs ? status : canShow ? undefined : connecting,
    messages: isOurs ? messages : [],
    open,
    /** Nothing is written before the chat has a channel. */
    send: (message: LiveChatSendPayload['message']) =>
      url && liveChatSendMessage({ payload: { message, channelUrl: url } }),
  };
}
