import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayName, isSameDay, type Time } from '../../services/times';
import { Press } from '../press/Press';
import { Text } from '../text/Text';
import { ChatScroll } from './ChatScroll';

interface AnyMessage {
  _id: string;
  createdAt: Time;
}

interface MessageListProps<Message extends AnyMessage> {
  /** Newest first, as the store holds them. */
  messages: readonly Message[];
  /** Draws a message again only when the message or this function is another one. */
  renderMessage: (message: Message) => ReactNode;
  /** Loads earlier messages, while there are any. */
  onEarlier?: () => void;
  isLoadingEarlier?: boolean;
  /** What the reader has just written. */
  written?: string;
  /** Stands below the newest message. */
  children?: ReactNode;
}

/** So many messages are drawn at first, and so many more whenever the reader comes near the first of them. */
const STEP = 40;

/** The messages of a conversation under their days, from the newest at the lower end upwards. */
export function MessageList<Message extends AnyMessage>({
  messages,
  renderMessage,
  onEarlier,
  isLoadingEarlier = false,
  written,
  children,
}: MessageListProps<Message>) {
  /** How many of the oldest are not drawn. Whatever comes in or is loaded leaves those alone that are. */
  const [rest, setRest] = useState(Number.POSITIVE_INFINITY);
  const count = Math.max(STEP, messages.length - rest);
  const drawn = messages.slice(0, count);
  const first = drawn.at(-1);
  return (
    <ChatScroll
      written={written}
      onNearStart={() => setRest(Math.max(0, messages.length - count - STEP))}
      head={
        <>
          {onEarlier && count >= messages.length && (
            <Press onPress={onEarlier} disabled={isLoadingEarlier} style={styles.earlier}>
              <Text face="manropeBold" size="linkTextM" color={isLoadingEarlier ? 'disableText' : 'primaryText'}>
                Earlier messages
              </Text>
            </Press>
          )}
          {first && <Day time={first.createdAt} />}
        </>
      }
    >
      {drawn
        .map((message, index) => {
          const next = drawn[index - 1]?.createdAt;
          return (
            <Row
              key={message._id}
              message={message}
              nextDay={isSameDay(message.createdAt, next) ? undefined : next}
              render={renderMessage as (message: AnyMessage) => ReactNode}
            />
          );
        })
        .reverse()}
      {children}
    </ChatScroll>
  );
}

interface RowProps {
  message: AnyMessage;
  /** Stands below the last message of the day before: above its own first one it would move that when earlier ones come. */
  nextDay?: Time;
  render: (message: AnyMessage) => ReactNode;
}

const Row = memo(function Row({ message, nextDay, render }: RowProps) {
  return (
    <View collapsable={false}>
      {render(message)}
      {nextDay !== undefined && <Day time={nextDay} />}
    </View>
  );
});

function Day({ time }: { time: Time }) {
  return (
    <Text size="captionText" color="mediumContrast" center style={styles.day}>
      {dayName(time)}
    </Text>
  );
}

const styles = StyleSheet.create({
  earlier: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  day: { marginTop: 4, marginBottom: 16 },
});
