/*
 * Fills a chat without messages with the partner's large picture, the name in bold and a line
 * saying what kind of contact it is. All of it is derived from the connection passed in, with no
 * state of its own.
 */
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { kindOf } from 'ov-mobile-shared/src/components/roster/contact';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { getAvatar } from 'ov-mobile-shared/src/services/avatars';
import { StyleSheet, View } from 'react-native';
import type { ChatPartner } from '../../flows/liveChat';

/** Whom the chat is with, as long as nobody has written. */
export function NewChat({ connection }: { connection: ChatPartner }) {
  const { type, designation, name } = connection;
  // Without a type kindOf is not asked, and the line below the name is left out.
  const kind = type && kindOf({ type, designation });
  return (
    <View style={styles.whom}>
      <Avatar user={{ profilePicture: getAvatar(connection) }} size={96} />
      <Text face="serifProBold" size="TextH4" center>
        {name}
      </Text>
      {!!kind && (
        <Text color="mediumContrast" center>
          {kind}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whom: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24, overflow: 'hidden' },
});
