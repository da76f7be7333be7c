/*
 * Shows a loaded matchmaker profile with media and texts, and offers the actions that fit the
 * connection state from usePerson. Without a connection the footer offers to connect, or shows a
 * disabled button while a request is pending; with one it leads to the chat, and booking,
 * recommending and disconnecting appear in the page. One state value decides which of three sheets
 * is open, and a counter passed to Media stops a running film before the member moves on to chat,
 * booking or contact.
 */
import type { Id, ProviderProfile } from 'ov-mobile-shared/src/api/records';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { DisconnectQuestion } from 'ov-mobile-shared/src/components/people/DisconnectQuestion';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOpenBooking } from '../../../flows/booking';
import { type ProviderRef, usePerson } from '../../../flows/person';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { ContactDrawer } from '../ContactDrawer';
import { Paragraphs } from '../Paragraphs';
import { AboutMatchmakers } from './AboutMatchmakers';
import { Media } from './Media';

interface MatchmakerViewProps {
  provider: ProviderRef & { userId: Id; name: string };
  profile: ProviderProfile;
  isBarred: boolean;
  navigation: Navigation;
}

export function MatchmakerView({ provider, profile, isBarred, navigation }: MatchmakerViewProps) {
  const { userId, name, type } = provider;
  // One value for all three sheets means that two can't be open at once. Undefined is the closed
  // state, which close sets again.
  const [sheet, setSheet] = useState<'about' | 'contact' | 'disconnect'>();
  const [stops, setStops] = useState(0);
  const { isConnected, isRequested, ...person } = usePerson(userId);
  const openBooking = useOpenBooking();
  const { backstory, training, philosophy, providerImages } = profile.providerProfile ?? {};
  const close = () => setSheet(undefined);
  // The count is part of FilmPlayer's key in Media, so raising it makes React drop the playing
  // film and mount a new player. Going from 0 to 1 turns the key '0 a.mp4' into '1 a.mp4'.
  const stopFilm = () => setStops(stops + 1);

  const book = () => {
    // A barred member leaves before the film is stopped and before any booking opens.
    if (isBarred) return navigation.navigate(Screens.PATIENT_PROHIBITIVE_SCREEN);
    stopFilm();
    openBooking({ provider });
  };
  const chat = () => {
    stopFilm();
    person.openChat();
  };
  // Everything after the request runs in the callback given to person.connect. It grants full
  // access without asking, unlike the access screen, and moves on to the provider page for a
  // PRACTITIONER; for other types the member stays here.
  const connect = () =>
    person.connect(() => {
      person.allowAccess(true);
      if (type === 'PRACTITIONER') navigation.navigate(Screens.PROVIDER_DETAIL_SCREEN, { provider });
    });
  // Keeps the order of the object's keys and drops texts that are missing or only spaces.
  // Backstory ' Hi ', Training '' and Philosophy null give just [['Backstory', 'Hi']], and with
  // nothing left Paragraphs isn't rendered.
  const texts = Object.entries({ Backstory: backstory, Training: training, Philosophy: philosophy }).flatMap(
    ([title, text]) => (text?.trim() ? [[title, text.trim()] as const] : []),
  );

  return (
    <>
      <Page
        isLoading={person.isLoading}
        onBack={navigation.goBack}
        title="Matchmaker"
        right={<IconButton name="help-circle" label="About matchmakers" onPress={() => setSheet('about')} />}
        style={styles.page}
        footer={
          <>
            {isConnected ? (
              <PrimaryButton text="GO TO CHAT" onPress={chat} />
            ) : isRequested ? (
              <PrimaryButton disabled text="CONNECTION REQUESTED" />
            ) : (
              <PrimaryButton text="CONNECT WITH MATCHMAKER" onPress={connect} />
            )}
            <TextLink text="Contact Orvanta with Questions" onPress={() => setSheet('contact')} />
          </>
        }
      >
        <Text role="heading" face="serifProBold" size="TextH3" center>
          You’ve been matched with{'\n'}
          <Text color="primaryText">{name}</Text>
        </Text>
        <Media
          stops={stops}
          addresses={providerImages}
          picture={provider.avatar || provider.profilePicture || profile.profileImage}
          name={name}
        />
        {texts.length > 0 && <Paragraphs paragraphs={texts} />}
        {isConnected && (
          <View style={styles.buttons}>
            <PrimaryButton look="second" text="Request Appointment" onPress={book} />
            <PrimaryButton look="second" text="Recommend matchmaker" onPress={person.recommend} />
            <PrimaryButton look="bad" text="Disconnect" onPress={() => setSheet('disconnect')} />
          </View>
        )}
      </Page>
      <AboutMatchmakers isOpen={sheet === 'about'} onClosed={close} />
      <ContactDrawer isOpen={sheet === 'contact'} onClosed={close} onContact={stopFilm} />
      <DisconnectQuestion isOpen={sheet === 'disconnect'} onClosed={close} disconnect={person.disconnect} name={name} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24 },
  buttons: { gap: 12 },
});
