/*
 * Draws one conversation as a card, in one of two forms set by `isCompleted`. A running one shows
 * its last message, its progress if it is a chatbot, and a booking button where allowed. A
 * completed one shows a closing note and a button to archive it or start it over. The card keeps
 * no state: presses go out through the `ChatActions`, and a change shows once new props come in.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '../../api/records';
import { formatTime } from '../../services/times';
import { colors } from '../../styles/colors';
import { Avatar } from '../avatar/Avatar';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Card } from '../cards/Card';
import { ProgressBar } from '../marks/ProgressBar';
import { Entry } from '../rows/Entry';
import { Text } from '../text/Text';
import { type ChatContact, hasPresence, isCompleted, kindOf } from './contact';

export interface ChatActions {
  navigateToConnection: (contact: ChatContact) => void;
  /** Books with a provider. */
  requestAppointment: (contact: ChatContact & { userId: Id }) => void;
  /**
   * Offered only for a completed conversation that is already archived.
   */
  restartConversation: (connectionId: Id) => void;
  /**
   * Offered only for a completed conversation that is not archived yet.
   */
  archiveConnection: (connectionId: Id) => void;
}

/**
 * `memo` compares these one by one and by identity. A changed contact must therefore be a new
 * object, and the actions should stay the same functions, or every card is drawn again.
 */
type ChatCardProps = ChatActions & {
  contact: ChatContact;
  isOnline: boolean;
  /** When the last message was, in words. */
  time?: string;
  /** When the next appointment with them is, in words. */
  next?: string;
  /**
   * Has no effect on a completed conversation, whose button is always the one from `EndButton`.
   */
  canBook: boolean;
};

/** A conversation in the list of chats. Drawn anew only when something on it changes. */
export const ChatCard = memo(function ChatCard(props: ChatCardProps) {
  // `isOnline` reaches the avatar only if the contact has a presence at all; otherwise it gets
  // undefined, which is not the same as false.
  const { contact, isOnline, time, next, canBook, navigateToConnection } = props;
  const { name, type, profilePicture, lastModified, lastMessage, progress, restartInProgress } = contact;
  // Once over, the card shows the day of `lastModified` in place of `time`, counts nothing as
  // unread and hides the last message. While a restart is in progress, the card cannot be pressed.
  const isOver = isCompleted(contact);
  return (
    <Card
      onPress={() => navigateToConnection(contact)}
      disabled={restartInProgress}
      buttons={isOver ? <EndButton {...props} /> : canBook && <BookButton {...props} />}
    >
      <Entry
        start={
          <Avatar
            user={contact}
            size={48}
            isOnline={hasPresence(contact) ? isOnline : undefined}
            ring={type === 'CHAT_BOT' && !profilePicture ? 'mainBlue20' : undefined}
          />
        }
        title={name}
        small={kindOf(contact) || undefined}
        lines={1}
        time={isOver ? formatTime(lastModified ?? '', 'DD/MM') : time}
        unread={!isOver && contact.lastMessageUnread ? contact.unreadMessageCount : 0}
      />
      {isOver && (
        <View>
          <Text face="manropeBold">Chatbot completed</Text>
          <Text size="note" color="mediumContrast">
            {contact.archived
              ? 'Great job! You can come back to this chatbot at any time.'
              : 'This conversation has been completed'}
          </Text>
        </View>
      )}
      {!isOver && !!lastMessage?.trim() && (
        <Text size="note" color="mediumContrast" numberOfLines={2}>
          {lastMessage}
        </Text>
      )}
      {!isOver && type === 'CHAT_BOT' && progress && (
        <ProgressBar percent={progress.percentage} label="Conversation" hasNumber />
      )}
      {next && (
        <View style={styles.next}>
          <Text size="note">Next Appointment</Text>
          <Text face="manropeBold" size="note" color="primaryText">
            {next}
          </Text>
        </View>
      )}
    </Card>
  );
});

/**
 * The request needs a `userId`, which is filled with the contact's `connectionId`.
 */
function BookButton({ contact, requestAppointment }: ChatCardProps) {
  return (
    <PrimaryButton
      inCard
      text="Book Appointment"
      iconName="calendar"
      size={22}
      onPress={() => requestAppointment({ ...contact, userId: contact.connectionId })}
    />
  );
}

/**
 * Archiving comes first and starting over second, so the two buttons are never shown together.
 */
function EndButton({ contact, restartConversation, archiveConnection }: ChatCardProps) {
  const { archived, connectionId, restartInProgress } = contact;
  if (!archived)
    return (
      <PrimaryButton
        inCard
        isFinal
        text="Archive Chatbot"
        iconName="delete"
        type="AntDesign"
        size={22}
        onPress={() => archiveConnection(connectionId)}
      />
    );
  // Disabled during a restart, so a second press cannot ask for another one.
  return (
    <PrimaryButton
      inCard
      text="Start over"
      look="light"
      disabled={restartInProgress}
      onPress={() => restartConversation(connectionId)}
    />
  );
}

/**
 * `flexWrap` lets the time of the appointment drop below its label when both do not fit on one
 * line.
 */
const styles = StyleSheet.create({
  next: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: colors.primaryColorBG,
  },
});
