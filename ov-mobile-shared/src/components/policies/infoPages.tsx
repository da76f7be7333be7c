import { View } from 'react-native';
import { colors } from '../../styles/colors';
import { responsive } from '../../styles/responsive';
import { PageTitle } from '../headers/PageTitle';
import { Page } from '../page/Page';
import { Picture } from '../pictures/Picture';
import { Text } from '../text/Text';
import { aboutText } from './aboutText';
import { SupportTiles } from './SupportTiles';

interface InfoPageProps {
  goBack: () => void;
}

export function SupportInfoComponent({ goBack }: InfoPageProps) {
  return (
    <Page onBack={goBack}>
      <PageTitle title="Get Support" text="Get support or leave feedback for our team." />
      <SupportTiles />
    </Page>
  );
}

export function AboutInfoComponent({ goBack }: InfoPageProps) {
  return (
    <Page onBack={goBack} style={styles.about}>
      <View style={styles.words}>
        <Title text="About Orvanta" />
        {aboutText.map((paragraph) => (
          <Text key={paragraph} size="bodyTextM" color="mediumContrast" style={styles.paragraph}>
            {paragraph}
          </Text>
        ))}
      </View>
      <View style={styles.foot}>
        <View style={[styles.hill, styles.blue]} />
        <View style={[styles.hill, styles.white]} />
        <Picture name="quibly" size={160} style={styles.mascot} />
      </View>
    </Page>
  );
}

const Title = ({ text }: { text: string }) => (
  <Text role="heading" face="serifProExtraBold" size="TextH1" style={styles.title}>
    {text}
  </Text>
);

const HILL = 1200;

const styles = responsive(
  {
    title: { marginBottom: 20 },
    about: { maxWidth: undefined, paddingHorizontal: 0, paddingBottom: 0, justifyContent: 'space-between' },
    words: { width: '100%', maxWidth: 560, alignSelf: 'center', paddingHorizontal: 24 },
    paragraph: { marginBottom: 16 },
    foot: { height: 220, alignItems: 'center', overflow: 'hidden' },
    hill: { position: 'absolute', width: HILL, height: HILL, borderRadius: HILL / 2 },
    blue: { top: 70, backgroundColor: colors.mainBlue20 },
    white: { top: 170, backgroundColor: colors.white },
    mascot: { position: 'absolute', bottom: 35 },
  },
  [375, { words: { paddingHorizontal: 16 } }],
);
