/*
 * Presents a chatbot, the mascot or a staff contact, all from the one contact in the route. Its
 * type and name choose between three looks: a chatbot gets texts, a footer button and a menu, the
 * mascot an animation and its own texts, and staff a picture and a name alone. The button and the
 * menu share one action, which starts the conversation or restarts a completed one. The store's
 * chatbot list is needed for sharing only.
 */
import type { Chatbot } from 'ov-mobile-shared/src/api/records';
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { RenderTextChipComponent } from 'ov-mobile-shared/src/components/marks/RenderTextChipComponent';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Animation } from 'ov-mobile-shared/src/components/pictures/Animation';
import { OptionsSheet } from 'ov-mobile-shared/src/components/sheet/OptionsSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { fullSize } from 'ov-mobile-shared/src/services/avatars';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStartChatbot } from '../../../flows/chatbot';
import { share } from '../../../flows/sharing';
import { shareLinks } from '../../../links/shareLinks';
import type { ScreenProps } from '../../../services/routing';
import type { RouteName } from '../../../services/Screens';
import { connectConnections } from '../../../store/connections/connector';
import type { Connection } from '../../../store/connections/types';
import { AboutQuibly } from './AboutQuibly';
import { ChatbotTexts } from './ChatbotTexts';

/**
 * Fields known to both records take Connection's type, except type and archived, which follow
 * Chatbot. All are partial, so the screen has to cope with each one missing.
 */
export interface ChatbotProfileParams {
  /** A chatbot as its list has it, or the member's connection with it. Staff and the care team have no other profile. */
  contact: Partial<Omit<Chatbot, keyof Connection> & Omit<Connection, 'type' | 'archived'>> &
    Partial<Pick<Chatbot, 'type' | 'archived'>>;
  refScreen?: RouteName;
}

/**
 * Compared with the contact's name exactly, so another spelling or case makes it an ordinary
 * chatbot.
 */
const MASCOT = 'Orvanta ChatBot';
const PEOPLE = ['CARE_TEAM', 'CARE_NAVIGATOR', 'ADMIN', 'BILLING_SUPPORT'] as const;

const useChatbots = connectConnections(({ connections }) => ({ chatbotList: connections.chatbotList }));

/** What a chatbot is good for, and the way into its conversation. */
export function ChatbotProfileScreen({ route, navigation }: ScreenProps<ChatbotProfileParams>) {
  const { contact } = route.params;
  const { connectionId, name, type, tags } = contact;
  const { chatbotList, fetchChatbots, restartChatbot } = useChatbots();
  const { startChatbot, isStarting } = useStartChatbot();
  const [hasOptions, setHasOptions] = useState(false);
  const isMascot = name === MASCOT;
  // A missing or unknown type finds nothing here and is treated as a chatbot.
  const staff = PEOPLE.find((one) => one === type);
  const isChatbot = !staff;

  // Needs both an existing connection and completed progress; a chatbot without a connectionId is
  // started, as is one still under way.
  const restart = connectionId && contact.progress?.completed;
  // Label and action are chosen together so that they can't drift apart between the footer and the
  // menu.
  const [begin, beginText] = restart
    ? [
        () => {
          restartChatbot(connectionId);
          navigation.goBack();
        },
        'Restart chatbot',
      ]
    : [() => startChatbot(contact), 'Start chatbot'];
  const shareIt = () => {
    // A contact without an organizationId is looked up by its connectionId: with connectionId 'q1'
    // alone, the entry whose organizationId is 'q1' matches.
    const chatbot = chatbotList.find(
      ({ organizationId }) => organizationId === (contact.organizationId ?? connectionId),
    );
    // Without a match the list is requested for a later press, and this one hands share a rejected
    // promise instead of a link.
    if (!chatbot) fetchChatbots();
    void share(chatbot ? shareLinks.shareChatbot('facebook', chatbot) : Promise.reject('The list is missing'));
  };

  // The mascot and staff get neither the footer nor the More button, and so no way to open the
  // sheet below.
  const hasActions = isChatbot && !isMascot;
  return (
    <>
      <Page
        isLoading={isStarting}
        onBack={navigation.goBack}
        right={hasActions && <IconButton name="more-horizontal" label="More" onPress={() => setHasOptions(true)} />}
        footer={hasActions && <PrimaryButton look="main" text={beginText} iconName="message-circle" onPress={begin} />}
      >
        {isMascot ? (
          <View style={styles.mascot}>
            <Animation name="quibly-greeting" size={120} />
          </View>
        ) : (
          <View style={styles.head}>
            <Avatar
              user={{
                name,
                type: staff ?? 'CHAT_BOT',
                profilePicture: fullSize(contact.avatar || contact.profilePicture),
                colorCode: contact.colorCode,
              }}
              size={120}
            />
            <Text role="heading" face="manropeBold" size="TextH4" style={styles.name}>
              {name}
            </Text>
          </View>
        )}
        {isChatbot && tags && (
          <View style={isMascot && styles.middle}>
            <RenderTextChipComponent renderList={tags} />
          </View>
        )}
        {isMascot && (
          <Text role="heading" face="serifProBold" size="TextH3" center style={styles.greeting}>
            MEET QUIBLY
          </Text>
        )}
        {isChatbot && (isMascot || contact.description || contact.whoCanBenefit) && (
          <Card style={styles.card}>
            {isMascot && <AboutQuibly />}
            <ChatbotTexts
              description={isMascot ? undefined : contact.description}
              whoCanBenefit={contact.whoCanBenefit}
            />
          </Card>
        )}
      </Page>
      <OptionsSheet
        isOpen={hasOptions}
        onClosed={() => setHasOptions(false)}
        options={[
          { title: beginText, iconName: 'message-circle', tone: 'blue', onPress: begin },
          { title: 'Share chatbot', iconName: 'upload', tone: 'blue', onPress: shareIt },
        ]}
      />
    </>
  );
}

/**
 * The mascot's hidden overflow cuts the animation to a circle, whose radius of 60 is half of its
 * 120 width.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  name: { flex: 1 },
  mascot: {
    width: 120,
    height: 120,
    alignSelf: 'center',
    borderRadius: 60,
    overflow: 'hidden',
    backgroundColor: colors.primaryColorBG,
  },
  middle: { alignItems: 'center' },
  greeting: { marginTop: 20 },
  card: { marginTop: 24 },
});
