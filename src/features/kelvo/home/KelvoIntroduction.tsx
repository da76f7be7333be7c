import { useNavigation } from '@react-navigation/native';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { PictureCard } from 'ov-mobile-shared/src/components/cards/PictureCard';
import { Quote } from 'ov-mobile-shared/src/components/cards/Quote';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { SupportTiles } from 'ov-mobile-shared/src/components/policies/SupportTiles';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOpenBooking } from '../../../flows/booking';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { connectConnections } from '../../../store/connections/connector';
import { HomeFilm } from './HomeFilm';
import { useGetPlan } from './useGetPlan';
import { useHomeContent } from './useHomeContent';

/** The home of a member who has no plan yet. */
export function KelvoIntroduction() {
  const { poster, video, quote, quoteAuthor, serviceTypes } = useHomeContent();
  const { getPlan, isStarting } = useGetPlan();
  // Whoever comes back sees how far they are, in place of a film that stopped half-way.
  const [departures, setDepartures] = useState(0);
  const leave = () => {
    setDepartures(departures + 1);
    void getPlan();
  };
  return (
    <Page isLoading={isStarting} style={styles.page}>
      <View style={styles.words}>
        <Text role="heading" face="serifProBold" size="TextH3">
          Complete Kelvo to get a personalized plan based on your values and goals.
        </Text>
        <Text size="lead" color="mediumContrast">
          Informed by science. Powered by you.
        </Text>
      </View>
      {video && <HomeFilm key={departures} video={video} poster={poster} />}
      {quote && quoteAuthor ? <Quote text={quote} by={quoteAuthor} /> : <View style={styles.gap} />}
      <PrimaryButton text="Get Your Plan" onPress={leave} />
      <Heading text="Not ready for a personalized approach?" />
      <Shortcuts serviceTypes={serviceTypes} />
      <Heading text="Need some help?" />
      <SupportTiles asCards />
    </Page>
  );
}

const Heading = ({ text }: { text: string }) => (
  <Text role="heading" aria-level={2} face="manropeBold" size="TextH4" style={styles.heading}>
    {text}
  </Text>
);

const useCounts = connectConnections(({ connections }) => ({
  providers: connections.eligibleProviders?.length,
  groups: connections.failed.allGroups === undefined ? undefined : connections.allGroups.length,
  chatbots: connections.chatbotsLoading ? undefined : connections.chatbotList.length,
}));

const counted = (count: number | undefined, what: string) => (count === undefined ? undefined : `${count} ${what}`);

/** What the member can do without a plan. A number that is not known yet is not shown. */
function Shortcuts({ serviceTypes }: { serviceTypes: number | undefined }) {
  const navigation = useNavigation<Navigation>();
  const openBooking = useOpenBooking();
  const { providers, groups, chatbots } = useCounts();
  return (
    <View style={styles.cards}>
      <PictureCard
        layout="beside"
        picture="home-providers"
        title="Meet our providers"
        text="Connect with therapists, prescribers, and coaches."
        count={counted(providers, 'providers')}
        onPress={() => openBooking()}
      />
      <PictureCard
        layout="beside"
        picture="home-appointment"
        title="Book an appointment"
        text="Browse services and schedule an appointment."
        count={counted(serviceTypes, 'service types')}
        onPress={() => openBooking()}
      />
      <PictureCard
        layout="beside"
        picture="home-groups"
        title="Explore groups"
        text="Connect with people just like you who get it."
        count={counted(groups, 'Groups')}
        onPress={() => navigation.navigate(Screens.ALL_GROUPS_SCREEN)}
      />
      <PictureCard
        layout="beside"
        picture="home-chatbots"
        title="Start with a healthbot"
        text="Learn or track progress with our ChatBots."
        count={counted(chatbots, 'chatbots')}
        onPress={() => navigation.navigate(Screens.CHATBOT_LIST_SCREEN)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 20 },
  words: { gap: 8, marginBottom: 20 },
  gap: { height: 24 },
  heading: { marginTop: 40, marginBottom: 16 },
  cards: { gap: 12 },
});
