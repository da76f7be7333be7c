/*
 * Shows another member's picture, name and connection state above a set of help texts, and offers
 * chat and disconnecting while the two are connected. The route brings what the previous screen
 * knew, and usePerson brings the connection and the actions. For picture and date the connection's
 * values come first, for the name the route's. Disconnecting takes two steps: an action opens the
 * question, and its confirmation disconnects and leaves for the tab view.
 */
import type { Id, Iso, Key } from 'ov-mobile-shared/src/api/records';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { ActionsPanel } from 'ov-mobile-shared/src/components/people/ActionsPanel';
import { DisconnectQuestion } from 'ov-mobile-shared/src/components/people/DisconnectQuestion';
import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { TransactionSingleActionItem } from 'ov-mobile-shared/src/components/rows/TransactionSingleActionItem';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { fullSize, getAvatar } from 'ov-mobile-shared/src/services/avatars';
import { formatTime } from 'ov-mobile-shared/src/services/times';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePerson } from '../../flows/person';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { helpTexts } from './helpTexts';
import { Paragraphs } from './Paragraphs';

export interface MemberProfileParams {
  userId?: Id;
  name?: string;
  profilePicture?: Key | null;
  lastModified?: Iso | null;
}

/** Another member, and how to be there for them. */
export function MemberProfileScreen({ route, navigation }: ScreenProps<MemberProfileParams | undefined>) {
  // Opened without params, the screen still renders: these values are undefined and usePerson gets
  // no id.
  const { userId, name, profilePicture, lastModified } = route.params ?? {};
  const { connection, isConnected, openChat, disconnect } = usePerson(userId);
  // One state for both overlays, so at most one of them is open: setting 'question' closes the
  // actions panel in the same render, and undefined closes both.
  const [opened, setOpened] = useState<'actions' | 'question'>();
  const close = () => setOpened(undefined);
  const since = connection?.lastModified ?? lastModified;
  // A null picture on the connection falls through to the route's: null and 'a.png' give 'a.png'.
  const picture = connection?.profilePicture ?? profilePicture;

  // Used twice, as rows on the page and in the panel behind the More button. The titles double as
  // row keys, so they must differ.
  const actions = [
    { title: 'Go to chat', iconName: 'message-circle', tone: 'good', onPress: openChat },
    {
      title: 'Disconnect',
      iconName: 'disconnect',
      type: 'AntDesign',
      tone: 'bad',
      onPress: () => setOpened('question'),
    },
  ] as const;
  return (
    <>
      <Page
        onBack={navigation.goBack}
        right={isConnected && <IconButton name="more-horizontal" label="More" onPress={() => setOpened('actions')} />}
        style={styles.page}
      >
        <View style={styles.person}>
          <PlatformImage source={{ uri: getAvatar({ profilePicture: fullSize(picture) }) }} style={styles.picture} />
          <Text role="heading" face="manropeBold" size="TextH4" center>
            {name || connection?.name}
          </Text>
          <Text face="manropeBold" size="overlineTextS" color="mediumContrast" center style={styles.status}>
            {isConnected ? 'Connected' : 'Disconnected'}
            {since && ` Since: ${formatTime(since, 'MMM, Y')}`}
          </Text>
        </View>
        <Paragraphs paragraphs={helpTexts} />
        {isConnected && actions.map((action) => <TransactionSingleActionItem key={action.title} {...action} />)}
      </Page>
      <ActionsPanel isOpen={opened === 'actions'} onClosed={close} actions={actions} />
      <DisconnectQuestion
        isOpen={opened === 'question'}
        onClosed={close}
        disconnect={() => {
          // The member moves on at once; the code doesn't wait for the disconnect to finish.
          disconnect();
          navigation.navigate(Screens.TAB_VIEW);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12 },
  person: { alignItems: 'center', gap: 4, marginBottom: 16 },
  picture: { width: 160, height: 160, marginBottom: 8, borderRadius: 80, backgroundColor: colors.highContrastBG },
  status: { textTransform: 'uppercase' },
});
