import type { Id } from 'ov-mobile-shared/src/api/records';
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { MessageList } from 'ov-mobile-shared/src/components/chat/MessageList';
import { Covered } from 'ov-mobile-shared/src/components/page/Covered';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { isOwn } from '../../store/chat/liveMessages';
import type { ChatbotMessageRecord } from '../../store/chat/types';
import type { Connection } from '../../store/connections/types';
import { ChatbotMessage } from './ChatbotMessage';
import { ChatbotSlideModal } from './ChatbotSlideModal';
import { Connecting, FailedToConnect } from './Connecting';
import { CustomChatView } from './CustomChatView';
import { DropdownQuestion } from './DropdownQuestion';
import { panelOf } from './messages';
import { OptionsDrawer } from './OptionsDrawer';
import type { Exit } from './panels/panel';
import { TypingBubble } from './TypingBubble';
import { useChatbotAvatar } from './useChatbotAvatar';
import { type Answer, useConversation } from './useConversation';
import { useOverdue } from './useOverdue';
import { Reconnecting, WaitingCover } from './WaitingCover';

/** The conversation with a chatbot: its messages, and over them what the newest one asks. */
export function ChatInstance({ route, navigation }: ScreenProps<{ contact: Connection } | undefined>) {
  const given = route.params?.contact;
  const conversation = useConversation(given);
  const { contact, messages, memberId, isPaused, isCompleted, isAwaited, isOnline } = conversation;
  const avatar = useChatbotAvatar(given);
  const [hasOptions, setHasOptions] = useState(false);
  const [answered, setAnswered] = useState<ChatbotMessageRecord>();
  /** The message that was read: it stays until the next one comes. */
  const [readId, setReadId] = useState<Id>();

  const newest = messages[0];
  /** While its answer is on the way the question stays as it is: the answer may come back. */
  const isAnswered = !!newest && isAwaited && isOwn(newest, memberId) && !!answered;
  const asking = isAnswered ? answered : newest;
  const panel = isPaused ? undefined : panelOf(asking, isCompleted);
  const isAmongMessages = panel === 'multi-dropdown';
  const isRead = panel === 'provider-message' && asking?._id === readId;
  const isWaiting = !isPaused && !isCompleted && (isAwaited ? !isRead : !panel);
  const isOverdue = useOverdue(isAwaited);
  const hasCover = isWaiting || (!!panel && !isAmongMessages);

  // The swipe back would leave the conversation from under the panel.
  useEffect(() => navigation.setOptions({ gestureEnabled: !hasCover }), [navigation, hasCover]);

  const renderMessage = (message: ChatbotMessageRecord) => (
    <ChatbotMessage message={message} isOwn={isOwn(message, memberId)} avatar={avatar} />
  );

  const leave = () => navigation.goBack();
  if (conversation.hasFailed) return <FailedToConnect onBack={leave} onRetry={conversation.retry} />;
  if (!contact || !conversation.isOpen) return <Connecting onBack={leave} />;

  const send = (answer: Answer) => {
    if (isAnswered) return; // a second tap would answer the next question, unseen
    setAnswered(asking);
    conversation.onSend(answer);
  };
  const minimizePopup = () => {
    // The message is read, and the next one about to come.
    const isChanging = isRead && isAwaited && isOnline && !isOverdue;
    if (!isChanging) conversation.pause();
  };
  const exits: Record<Exit, (filter?: string | null) => void> = {
    PAYMENT: () => navigation.navigate(Screens.MY_WALLET_SCREEN),
    PROVIDERS_LIST: () => navigation.navigate(Screens.REQUEST_APPT_SELECT_PROVIDER_SCREEN),
    SERVICES_LIST: () => navigation.navigate(Screens.APPT_SELECT_SERVICE_TYPE_SCREEN),
    FILTERED_PROVIDER_LIST: (selectedFilter) =>
      navigation.navigate(Screens.REQUEST_APPT_SELECT_PROVIDER_SCREEN, { selectedFilter }),
  };
  return (
    <View style={{ flex: 1 }}>
      <Covered covered={hasCover}>
        <Page
          onBack={leave}
          whom={<Avatar user={avatar} size={40} />}
          title={contact.name}
          onTitle={() => navigation.replace(Screens.CHATBOT_PROFILE, { contact, refScreen: Screens.CHAT_INSTANCE })}
          right={
            <IconButton
              testId="Show-Model"
              name="more-horizontal"
              size={30}
              label="Options"
              onPress={() => {
                if (!isCompleted) conversation.pause();
                setHasOptions(true);
              }}
            />
          }
          background="white"
          scroll={false}
          footer={isPaused && <PrimaryButton testId="resume-chat" text="Resume Chat" onPress={conversation.resume} />}
        >
          {!isOnline && <Reconnecting />}
          <MessageList
            key={contact.connectionId}
            messages={messages}
            renderMessage={renderMessage}
            onEarlier={conversation.loadEarlier}
            isLoadingEarlier={conversation.isLoadingEarlier}
          >
            {conversation.isTyping && <TypingBubble avatar={avatar} />}
            {isAmongMessages && asking && <DropdownQuestion key={asking._id} message={asking} onSend={send} />}
          </MessageList>
        </Page>
      </Covered>
      {hasCover && !isCompleted && (
        <WaitingCover
          isCovered={!isWaiting}
          isOnline={isOnline}
          onBack={isWaiting && (isOverdue || !isOnline) ? leave : undefined}
        />
      )}
      {asking && panel && !isAmongMessages && (!isWaiting || isAnswered) && (
        <ChatbotSlideModal
          key={panel === 'chatbot-completed' ? panel : asking._id}
          visible={!isWaiting}
          onClose={minimizePopup}
        >
          <CustomChatView
            kind={panel}
            message={asking}
            onSend={send}
            fetchNext={() => {
              setReadId(asking._id);
              conversation.fetchNext();
            }}
            minimizePopup={minimizePopup}
            navigateToNextScreen={(exit, filter) => exits[exit](filter)}
            isAwaited={isAwaited}
            archive={() => {
              conversation.archive();
              leave();
            }}
            restart={conversation.restart}
          />
        </ChatbotSlideModal>
      )}
      <OptionsDrawer
        isOpen={hasOptions}
        onClosed={() => setHasOptions(false)}
        contact={contact}
        navigation={navigation}
      />
    </View>
  );
}
