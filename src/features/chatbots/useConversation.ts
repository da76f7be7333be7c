import { useIsFocused } from '@react-navigation/native';
import { uuid } from 'expo';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { memberIn } from '../../store/chat/blocks';
import { connectChat } from '../../store/chat/connector';
import { ConversationStatus } from '../../store/chat/status';
import type { AnsweredQuestion, ChatbotReply } from '../../store/chat/types';
import type { Connection } from '../../store/connections/types';
import { panelOf } from './messages';

const useChat = connectChat(({ auth, chat, connections }) => ({
  chat,
  isOnline: auth.networkConnected,
  activeConnections: connections.activeConnections,
}));

/** What the member says: words, or the answers to a page of questions. */
export type Answer = string | { dctId?: string; questions: AnsweredQuestion[] };

/** Counts the conversations: a screen that closes late must not end the one that was begun after its own. */
let begun = 0;

/** The conversation with a chatbot, from the opening of its screen to its end. Another chatbot begins another one. */
export function useConversation(given: Connection | undefined) {
  const { chat, isOnline, activeConnections, ...creators } = useChat();
  const [round, setRound] = useState(0);
  const connectionId = given?.connectionId;
  const isFocused = useIsFocused();
  const mine = useRef(0);

  const start = useEffectEvent(() => {
    // What led here may hold an older copy, to which a restarted chatbot is still finished.
    const contact = activeConnections.find((one) => one.connectionId === connectionId) ?? given;
    if (!contact) return;
    const { isConnectedBefore, conversationContext, pendingAutoReply } = chat;
    creators.chatRequestInitialize({
      payload: { contact, isConnectedBefore, watermark: 0, conversationContext, pendingAutoReply },
      meta: { contact },
    });
    mine.current = ++begun;
    return () => {
      if (mine.current === begun) creators.chatExit({ meta: { contact } });
    };
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each round is a conversation of its own
  useEffect(() => start(), [connectionId, round]);
  // A conversation with another chatbot has lain over this one, and ended it.
  useEffect(() => {
    if (isFocused && mine.current !== begun) setRound((before) => before + 1);
  }, [isFocused]);

  const contact = chat.contact && chat.contact.connectionId === connectionId ? chat.contact : undefined;
  const context = contact && chat.conversationContext;
  const isCompleted = !!contact?.progress?.completed;
  const isAwaited = chat.replyAwaited;
  /** Nothing that shows leads on: the member is to see the messages, and can ask for the next one there. */
  const isStuck = !!context && !isAwaited && !panelOf(chat.chatMessages[0], isCompleted);
  const isToPause = isStuck && !chat.chatPaused;
  const { chatPaused: pause, chatResumed } = creators;
  useEffect(() => {
    if (isToPause) pause();
  }, [isToPause, pause]);

  const fetchNext = () => {
    if (contact) creators.chatFetchNext({ payload: { _id: uuid.v4(), createdAt: Date.now() }, meta: { contact } });
  };
  const onSend = (answer: Answer) => {
    Keyboard.dismiss();
    if (!contact || !context || (typeof answer === 'string' && !answer.trim())) return;
    const user = memberIn(context);
    const reply: ChatbotReply = {
      _id: uuid.v4(),
      createdAt: Date.now(),
      type: 'message',
      user,
      from: { id: user._id, name: user.name },
      ...(typeof answer === 'string'
        ? { text: answer }
        : { text: answer.questions, isFullPageDct: true, dctId: answer.dctId, ...context }),
    };
    creators.chatSendMessage({ payload: reply, meta: { contact } });
  };

  return {
    messages: chat.chatMessages,
    memberId: context && memberIn(context)._id,
    isPaused: chat.chatPaused,
    isTyping: !!chat.initTyping,
    isLoadingEarlier: chat.isLoadingEarlier,
    isOnline,
    contact,
    isOpen: !!context,
    hasFailed: !!contact && chat.connectionStatus === ConversationStatus.failed,
    isCompleted,
    isAwaited,
    onSend,
    fetchNext,
    pause,
    resume() {
      if (isStuck) fetchNext();
      chatResumed();
    },
    retry: () => setRound(round + 1),
    loadEarlier:
      contact && chat.loadEarlier
        ? () => creators.chatLoadEarlier({ payload: { watermark: chat.watermark }, meta: { contact } })
        : undefined,
    archive: () => contact && creators.archiveConnection(contact.connectionId),
    restart(onRefused: () => void) {
      if (!contact) return;
      creators.restartChatbot(contact.connectionId, ({ kind }) => {
        if (kind === 'done') setRound((before) => before + 1);
        else onRefused();
      });
    },
  };
}
