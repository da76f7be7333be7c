import type { KelvoQuestion } from 'ov-mobile-shared/src/api/records';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { BANNER_HEIGHT, BannerShown } from 'ov-mobile-shared/src/components/network/banner';
import { column } from 'ov-mobile-shared/src/components/page/column';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { PageHeader } from 'ov-mobile-shared/src/components/page/PageHeader';
import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useContext } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { counterOf, fixedOf } from '../engine/course';
import { mediaPicture } from '../parts/pictures';
import { ActionButton } from './ActionButton';
import type { Asking } from './asking';
import { Question } from './Question';

type QuestionPageProps = {
  asking: Asking;
  title: string;
  onBack: () => void;
  /** Under the question: the member's reward, where it is about that. */
  reward?: string;
  /** Says how many answers it takes. */
  hasCounter?: boolean;
};

/** A question that has a page for itself. */
export function QuestionPage({ asking, title, onBack, reward, hasCounter = true }: QuestionPageProps) {
  const { course, run } = asking;
  const question = course.questions[run.index];
  if (!question) return <Page title={title} onBack={onBack} />;
  const picture = mediaPicture(question.kelvoMetaData.backgroundImage);
  const counter = hasCounter ? counterOf(course, run) : undefined;
  const fixed = fixedOf(question, run.answers);
  const footer = (counter || fixed.length > 0) && (
    <View style={styles.footer}>
      {counter && <Counter {...counter} />}
      {fixed.map((button) => (
        <ActionButton key={button.name} asking={asking} question={question} button={button} />
      ))}
    </View>
  );
  return (
    <Page
      key={question.id}
      {...(picture
        ? {
            opening: <Asked question={question} picture={picture} title={title} onBack={onBack} />,
            style: styles.sheet,
          }
        : { title, isPart: true, onBack })}
      footer={footer}
    >
      <Question asking={asking} question={question} isTitled={!!picture} reward={reward} />
    </Page>
  );
}

const Counter = ({ isEnough, text }: { isEnough: boolean; text: string }) => (
  <View role="status" style={styles.counter}>
    {isEnough && (
      <View style={styles.thumb}>
        <Icon name="thumbs-up" size={16} color="successText" />
      </View>
    )}
    <Text face="manropeBold" size="note">
      {text}
    </Text>
  </View>
);

type AskedProps = { question: KelvoQuestion; picture: { uri: string }; title: string; onBack: () => void };

/** The question on its picture. */
function Asked({ question, picture, title, onBack }: AskedProps) {
  const { top } = useSafeAreaInsets();
  // On a short screen the answers come first.
  const isShort = useWindowDimensions().height < 640;
  return (
    <View style={[styles.asked, isShort && styles.short, { paddingTop: top }]}>
      <PlatformImage source={picture} style={styles.picture} />
      <PageHeader title={title} isPart onBack={onBack} />
      {useContext(BannerShown) && <View style={{ height: BANNER_HEIGHT }} />}
      <Text role="heading" face="serifProBold" size="TextH3" style={[column, styles.question]}>
        {question.name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 12 },
  counter: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 28 },
  thumb: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    borderBottomRightRadius: 4,
    backgroundColor: colors.successBG,
  },
  asked: { minHeight: 390, paddingBottom: 160, backgroundColor: colors.highContrastBG },
  short: { minHeight: 240, paddingBottom: 72 },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  question: { paddingTop: 8 },
  sheet: {
    marginTop: -24,
    paddingTop: 32,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: colors.screenBG,
  },
});
