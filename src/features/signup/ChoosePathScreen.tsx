import type { PathChoice } from 'ov-mobile-shared/src/api/records';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import type { SignupAnswers } from './answers';
import { SignupPage } from './parts/SignupPage';

const CARDS = [
  {
    path: 'needAppointment',
    picture: 'path-appointment',
    title: 'Book an\nappointment',
    text: 'Pick a convenient time to meet with a therapist, prescriber, or coach.',
  },
  {
    path: 'talkToMatchMaker',
    picture: 'path-person',
    title: 'Talk to a real\nperson',
    text: 'Got questions? Our friendly team is happy to help get them answered.',
  },
  {
    path: 'exploreAppByOwn',
    picture: 'path-explore',
    title: 'Explore the app\non my own',
    text: 'Check out Kelvo, our articles, healthbots, support groups, and more.',
  },
] as const;

type Path = (typeof CARDS)[number]['path'] | 'skip';

export function ChoosePathScreen({ route, navigation }: ScreenProps<SignupAnswers | undefined>) {
  const { width } = useWindowDimensions();

  const choose = (path: Path) => {
    const shortOnBoardingDetails: PathChoice = {
      needAppointment: path === 'needAppointment',
      exploreAppByOwn: path === 'exploreAppByOwn',
      talkToMatchMaker: path === 'talkToMatchMaker',
      skip: path === 'skip',
    };
    const isForSomeTime = path === 'needAppointment' || path === 'talkToMatchMaker';
    navigation.push(isForSomeTime ? Screens.SCHEDULE_SCREEN : Screens.SELECT_STATE_SCREEN, {
      ...route.params,
      shortOnBoardingDetails,
    });
  };

  return (
    <SignupPage
      onBack={() => navigation.goBack()}
      picture="paths"
      pictureSize={width <= 320 ? 80 : 120}
      title="How would you like to get started?"
    >
      <View style={styles.cards}>
        {CARDS.map(({ path, picture, title, text }) => (
          <Card key={path} onPress={() => choose(path)}>
            <Entry start={<Picture name={picture} size={56} />} title={title} text={text} />
          </Card>
        ))}
        <TextLink text="I’m not sure what to do" onPress={() => choose('skip')} />
      </View>
    </SignupPage>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 12 },
});
