import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { CommonChatBanner } from 'ov-mobile-shared/src/components/chat/CommonChatBanner';
import { MessageBubble } from 'ov-mobile-shared/src/components/chat/MessageBubble';
import { MessageList } from 'ov-mobile-shared/src/components/chat/MessageList';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { ChatRoaster } from 'ov-mobile-shared/src/components/roster/ChatRoaster';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useState } from 'react';
import { View } from 'react-native';
import { type TranscriptMessage, TranscriptParts } from '../chat/TranscriptParts';
import { Sample } from './parts';

/** Talks are held on white pages. */
const white = { marginHorizontal: -24, paddingHorizontal: 24, backgroundColor: colors.white };
const HOUR = 3_600_000;

const texts = [
  'Good morning. How was the first week?',
  'Better than I thought! I wrote everything down, as you said.',
  'Bring the list on our next call. We start with the smallest one.',
  'And be kind to yourself until then. Here is the page: https://example.org/a-kind-week.',
  'Printed and on the fridge.',
];

const makeMessage = (number: number, createdAt: number) => ({
  _id: String(number),
  text: texts.at(number % texts.length),
  createdAt,
  isOwn: number % texts.length === 1 || number % texts.length === 4,
});

const makeMessages = (count: number, before: { number: number; time: number }) =>
  Array.from({ length: count }, (_, index) => makeMessage(before.number - 1 - index, before.time - index * 5 * HOUR));

export function ChatPage() {
  const [messages, setMessages] = useState(() => makeMessages(200, { number: 10_000, time: Date.now() }));
  const [newest, oldest] = [Number(messages[0]?._id), messages.at(-1)];
  return (
    <>
      <Sample name="MessageList">
        <View style={[white, { height: 560 }]}>
          <MessageList
            messages={messages}
            renderMessage={renderMessage}
            onEarlier={() =>
              setMessages([
                ...messages,
                ...makeMessages(20, { number: Number(oldest?._id), time: (oldest?.createdAt ?? 0) - HOUR }),
              ])
            }
          />
        </View>
        <PrimaryButton
          text="A message comes in"
          onPress={() => setMessages([makeMessage(newest + 1, Date.now()), ...messages])}
        />
      </Sample>
      <Sample name="MessageBubble">
        <View style={white}>
          <MessageBubble isOwn name="Alex" text="Look who came along." time={Date.now()}>
            <Picture name="lock" size={[200, 160]} label="A lock" />
          </MessageBubble>
          <MessageBubble isOwn name="Alex" text="See you at six" time={Date.now()} state="sending" />
          <MessageBubble
            isOwn
            name="Alex"
            text="Can I take them a little later on Sundays?"
            time={Date.now()}
            state="failed"
          />
          <MessageBubble isOwn={false} avatar={{ name: 'Long talk' }} text="8" time={Date.now()} />
        </View>
      </Sample>
      <Sample name="CommonChatBanner">
        <CommonChatBanner
          gredientColor1="mainBlue"
          gredientColor2="darkerBlue"
          iconName="clock"
          iconColor="primaryIcon"
          mainText="A Group session has been started"
          subText="Everybody is welcome"
          nextIcon
          onPress={() => {}}
        />
      </Sample>
      <Sample name="TranscriptParts">
        <View style={{ gap: 24 }}>
          {transcript.map((message) => (
            <TranscriptParts
              key={message._id}
              message={message}
              isNewest
              onSend={AlertUtil.showSuccessMessage}
              answerQuickReply={({ msgToRender }) => AlertUtil.showSuccessMessage(msgToRender)}
              launchEducationalContent={AlertUtil.showSuccessMessage}
              showProvidersList={() => {}}
            />
          ))}
        </View>
      </Sample>
      <Sample name="ChatRoaster">
        <ChatRoaster
          openChat={() => {}}
          chats={[
            {
              ...maya,
              lastMessage: 'See you on Sunday.',
              lastMessageTimestamp: Date.now() - HOUR,
              lastMessageUnread: true,
            },
            {
              name: 'Sleep check',
              contactType: 'CHAT_BOT',
              lastMessage: 'How was last night?',
              lastMessageUnread: true,
            },
          ]}
        />
      </Sample>
    </>
  );
}

const makePart = (contentType: string, content = {}, fields = {}): TranscriptMessage => ({
  _id: contentType,
  createdAt: 0,
  type: 'message',
  user: { _id: 'bot', name: 'Quibly' },
  attachments: [{ contentType, content }],
  ...fields,
});

const choices = ['In the morning', 'In the evening', 'I would rather not say'];
const transcript = [
  makePart('education', { contentfulData: { title: 'A kind week', contentLengthduration: '4 min' } }),
  makePart('provider-prompt'),
  makePart('rating-scale', {}, { ratingScale: { values: [1, 2, 3, 4, 5], lowLabel: 'Not at all', highLabel: 'Very' } }),
  makePart('single-select', { choices }),
  makePart('multi-select', { choices, cancelAll: 'None of these' }),
  makePart('multi-dropdown', { dropdowns: [{ label: 'When?', values: ['', ...choices] }] }),
  makePart('', {}, { dataSharePromptChoices: { values: [{ title: 'Yes, share it', value: 'yes' }] } }),
];

const maya = { name: 'Maya Okafor', profilePicture: 'people/maya-okafor.png' };

const renderMessage = ({ text, createdAt, isOwn }: ReturnType<typeof makeMessage>) => (
  <MessageBubble isOwn={isOwn} name={isOwn ? 'Alex' : maya.name} avatar={maya} text={text} time={createdAt} />
);
