/*
 * Greets somebody who has not yet talked with the service's chatbot. isWelcome picks that contact
 * out by type, name and the lack of a last message, and WelcomeCard draws the greeting with a
 * button to begin. As soon as there is a last message isWelcome turns false, and the roster draws
 * its usual card instead.
 */
import { StyleSheet, View } from 'react-native';
import { formatTime } from '../../services/times';
import { colors } from '../../styles/colors';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Card } from '../cards/Card';
import { Animation } from '../pictures/Animation';
import { Picture } from '../pictures/Picture';
import { Entry } from '../rows/Entry';
import { Text } from '../text/Text';
import type { ChatContact } from './contact';

/** The service's own chatbot, before its first message. */
export const isWelcome = ({ type, name, lastMessage }: ChatContact) =>
  type === 'CHAT_BOT' && !lastMessage && name.toLowerCase() === 'orvanta chatbot';

/**
 * The title and texts are fixed, so the contact only supplies the date and is what onStart
 * receives.
 */
export function WelcomeCard({ contact, onStart }: { contact: ChatContact; onStart: (contact: ChatContact) => void }) {
  return (
    <Card>
      <Entry
        start={
          <View style={styles.head}>
            <Picture name="quibly-head" size={48} />
          </View>
        }
        title="Orvanta Health"
        small="Chatbot"
        time={formatTime(contact.lastModified ?? '', 'DD/MM')}
      />
      <View style={styles.greeting}>
        <View style={styles.circle}>
          <Animation name="quibly-greeting" size={96} />
        </View>
        <Text role="heading" face="serifProBold" size="TextH4" center>
          Welcome to Orvanta!
        </Text>
        <Text color="mediumContrast" center>
          Answer a few questions to get started. You'll also learn more about us and how we can help you!
        </Text>
      </View>
      <PrimaryButton inCard testId="chat-now" text="Start chatbot" onPress={() => onStart(contact)} />
    </Card>
  );
}

/**
 * Half the size as radius makes a circle: 48 gets 24, 107 gets 53.5.
 */
const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

/**
 * The head needs overflow hidden, as its picture is a square of the same 48 and would stick out at
 * the corners. The greeting's circle leaves 5.5 on each side of its 96 wide animation.
 */
const styles = StyleSheet.create({
  head: { ...round(48), overflow: 'hidden', backgroundColor: colors.primaryColorBG },
  greeting: { alignItems: 'center', gap: 8, paddingVertical: 8 },
  circle: { ...round(107), alignItems: 'center', justifyContent: 'center', backgroundColor: colors.primaryColorBG },
});
