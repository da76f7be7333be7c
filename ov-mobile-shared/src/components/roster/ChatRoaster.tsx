/*
 * Draws contacts as the rows of one card and hands the pressed one back to the caller. While the
 * list is loading, placeholder rows stand in for it. The age beside each row is worked out by
 * timeAgo during rendering, so it moves on only when something renders the list again.
 */
import { StyleSheet, View } from 'react-native';
import type { ConnectionType, Key } from '../../api/records';
import { getAvatar } from '../../services/avatars';
import { type Time, toDate } from '../../services/times';
import { colors } from '../../styles/colors';
import { Avatar } from '../avatar/Avatar';
import { Entries, Entry } from '../rows/Entry';
import { ContentLoader } from '../skeletons/ContentLoader';

interface RosterContact {
  name: string;
  type?: ConnectionType;
  contactType?: string;
  profilePicture?: Key | null;
  lastMessage?: string | null;
  lastMessageTimestamp?: Time;
  lastMessageUnread?: boolean;
}

interface ChatRoasterProps<Contact> {
  chats: readonly Contact[];
  isLoading?: boolean;
  /**
   * Gets the very object from chats, so a caller with a richer contact type keeps its extra
   * fields.
   */
  openChat: (contact: Contact) => void;
}

/** The earlier look of a list of chats: names only, in one card. */
export function ChatRoaster<Contact extends RosterContact>({ chats, isLoading, openChat }: ChatRoasterProps<Contact>) {
  // Loading wins over chats: rows already at hand are hidden until it ends.
  if (isLoading) return <ContentLoader type="chat" numItems={9} />;
  return (
    <Entries>
      {chats.map((contact, place) => {
        // The unread dot goes by contactType, not by type: a contact marked CHAT_BOT there gets
        // none, even with an unread message.
        const { name, lastMessage, lastMessageTimestamp, lastMessageUnread, contactType } = contact;
        return (
          <Entry
            // biome-ignore lint/suspicious/noArrayIndexKey: nothing else tells these contacts apart
            key={place}
            start={
              <View>
                <Avatar user={{ name, profilePicture: getAvatar(contact) }} size={50} ring="mainBlue" />
                {lastMessageUnread && contactType !== 'CHAT_BOT' && (
                  <View role="img" aria-label="Unread" style={styles.dot} />
                )}
              </View>
            }
            title={name}
            small={lastMessage ?? undefined}
            lines={1}
            time={lastMessageTimestamp ? timeAgo(lastMessageTimestamp) : undefined}
            chevron
            onPress={() => openChat(contact)}
          />
        );
      })}
    </Entries>
  );
}

/**
 * Largest first, because timeAgo takes the first unit that fits. With minutes in front, two days
 * would be told as 2880 minutes.
 */
const units = [
  ['day', 86_400_000],
  ['hour', 3_600_000],
  ['minute', 60_000],
] as const;

/**
 * For 90 minutes, past is 5,400,000: less than a day but at least an hour, and 1.5 is rounded
 * down, which gives "1 hour ago". Under a minute, or for a time ahead of this device's clock, no
 * unit fits and name stays undefined.
 */
function timeAgo(time: Time) {
  const past = Date.now() - toDate(time).getTime();
  const [name, size] = units.find((unit) => past >= unit[1]) ?? [];
  if (!name) return 'Just now';
  const count = Math.floor(past / size);
  return `${count} ${name}${count === 1 ? '' : 's'} ago`;
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 21,
    left: -4,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: colors.darkerBlue,
  },
});
