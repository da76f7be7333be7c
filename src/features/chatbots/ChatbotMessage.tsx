import type { AvatarProps } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { MessageBubble } from 'ov-mobile-shared/src/components/chat/MessageBubble';
import { connectChat } from '../../store/chat/connector';
import type { ChatbotMessageRecord } from '../../store/chat/types';
import { shownText } from './messages';
import { contentOf } from './questions';

interface ChatbotMessageProps {
  message: ChatbotMessageRecord;
  isOwn: boolean;
  avatar: AvatarProps['user'];
}

/** One message of a conversation with a chatbot. */
export function ChatbotMessage({ message, isOwn, avatar }: ChatbotMessageProps) {
  const text = shownText(message);
  if (!text || message.type === 'typing') return null;
  const bubble = { isOwn, avatar, text, time: message.createdAt };
  const leadsBack = ['provider-prompt', 'education'].includes(contentOf(message).contentType ?? '');
  return leadsBack ? <OfferBubble id={message._id} {...bubble} /> : <MessageBubble {...bubble} />;
}

const useNewest = connectChat(({ chat }) => ({ newestId: chat.chatMessages[0]?._id }));

/** While the offer is the newest message, its words lead back to its panel. */
function OfferBubble({ id, ...bubble }: Parameters<typeof MessageBubble>[0] & { id: string }) {
  const { newestId, chatResumed } = useNewest();
  return <MessageBubble {...bubble} onText={newestId === id ? () => chatResumed() : undefined} />;
}
