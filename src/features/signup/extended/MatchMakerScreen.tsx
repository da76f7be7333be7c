import { useIsFocused } from '@react-navigation/native';
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOpenBooking } from '../../../flows/booking';
import { useOpenLiveChat } from '../../../flows/liveChat';
import { goHome } from '../../../flows/places';
import { ask } from '../../../services/ask';
import { ProfileService } from '../../../services/ProfileService';
import type { Navigation, ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { connectConnections } from '../../../store/connections/connector';
import type { Connection } from '../../../store/connections/types';
import { SignupPage } from '../parts/SignupPage';

/** The mascot's, which knows nothing of appointments. */
const MASCOT = 'Orvanta ChatBot';

const useContacts = connectConnections(({ profile, connections }) => ({
  isLoading: profile.isLoading || connections.isLoading,
  patient: profile.patient,
  activeConnections: connections.activeConnections,
}));

/**
 * The member meets somebody of ours, and chooses how to begin. Whatever was chosen is noted at the back end; from then
 * on this screen leads straight on to the tabs.
 */
export function MatchMakerScreen({ navigation }: ScreenProps) {
  const { isLoading, patient, activeConnections, fetchProfile, fetchConnections } = useContacts();
  const openBooking = useOpenBooking();
  const openLiveChat = useOpenLiveChat((params) =>
    navigation.reset({ routes: [{ name: Screens.LIVE_CHAT_WINDOW_SCREEN, params }] }),
  );
  const isFocused = useIsFocused();
  const { needAppointment, talkToMatchMaker, postOnboardingAttempt } = patient?.shortOnBoardingDetail ?? {};
  const isExpected = needAppointment || talkToMatchMaker;
  const matchmaker = activeConnections.find(({ type }) => type === 'PRACTITIONER' || type === 'MATCH_MAKER');
  const chatbot = activeConnections.find(({ type, name }) => type === 'CHAT_BOT' && name !== MASCOT);

  useEffect(() => {
    fetchProfile();
    fetchConnections();
  }, [fetchProfile, fetchConnections]);

  useEffect(() => {
    if (isFocused && !isLoading && postOnboardingAttempt) openTabs(navigation, fetchProfile);
  }, [isFocused, isLoading, postOnboardingAttempt, navigation, fetchProfile]);

  const chatWith = (connection: Connection) => {
    noteAttempt(fetchProfile);
    if (connection.type === 'CHAT_BOT') return navigation.push(Screens.CHAT_INSTANCE, { contact: connection });
    openLiveChat(connection);
  };

  const book = () => {
    noteAttempt(fetchProfile);
    openBooking({ provider: matchmaker });
  };

  return (
    <SignupPage
      isLoading={isLoading}
      picture={
        matchmaker ? (
          <View style={styles.ring}>
            <Avatar user={matchmaker} size={110} />
          </View>
        ) : (
          'paths'
        )
      }
      title={matchmaker && `Hi! I’m ${matchmaker.name}, your\nmatchmaker.`}
      text={
        matchmaker &&
        (isExpected
          ? 'I’ll be confirming your appointment details with you. Expect to hear from me in the next 24 hours.'
          : 'I’ll answer your questions and help you book appointments.')
      }
    >
      <View style={styles.cards}>
        {matchmaker && (
          <Way
            title="Chat with me"
            text="Answering questions is what I do! Insurance? Services? Cost? I can answer all that and more."
            onPress={() => chatWith(matchmaker)}
          />
        )}
        {isExpected && chatbot && (
          <Way
            title={'Complete your pre-\nappointment form'}
            text="Help us understand your background and unique needs."
            onPress={() => chatWith(chatbot)}
          />
        )}
        {!isExpected && (
          <Way
            title="Book an appointment yourself"
            text="Find a good time to meet and the right person from our team for you."
            onPress={book}
          />
        )}
        <Way
          title="Start using our digital tools"
          text="Try Kelvo - our DIY behavior change program, explore healthbots, read articles, and more."
          onPress={() => openTabs(navigation, fetchProfile)}
        />
      </View>
    </SignupPage>
  );
}

/** Nothing waits for it. `onNoted` reads the profile anew, and that is what leads on. */
async function noteAttempt(onNoted: () => void) {
  if (await ask(() => ProfileService.updatePostOnboardingAttempt({ postOnboardingAttempt: true }))) onNoted();
}

function openTabs(navigation: Navigation, onNoted: () => void) {
  noteAttempt(onNoted);
  goHome(navigation);
}

function Way({ title, text, onPress }: { title: string; text: string; onPress: () => void }) {
  return (
    <Card onPress={onPress}>
      <Entry title={title} text={text} />
    </Card>
  );
}

const styles = StyleSheet.create({
  ring: { borderWidth: 5, borderRadius: 60, borderColor: colors.mediumContrastBG },
  cards: { gap: 12 },
});
