import type { Id } from 'ov-mobile-shared/src/api/records';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { PageHeader } from 'ov-mobile-shared/src/components/page/PageHeader';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { accents, colors } from 'ov-mobile-shared/src/styles/colors';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ask } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import type { ArticleParams } from './EducationalContentPiece';

export type FeedbackParams = ArticleParams & {
  /** The article that the question is about. */
  entryId?: Id;
  /** Shows after the answer. */
  nextEntryId?: Id;
};

export function FeedbackScreen({ route, navigation }: ScreenProps<FeedbackParams | undefined>) {
  const { entryId, nextEntryId, ...rest } = route.params ?? {};
  const [isAnswered, setIsAnswered] = useState(false);

  const answer = async (isHelpful: boolean) => {
    setIsAnswered(true);
    if (nextEntryId) navigation.replace(Screens.EDUCATIONAL_CONTENT_PIECE, { ...rest, contentSlug: nextEntryId });
    else navigation.goBack();
    if (!entryId) return;
    const taken = await ask(
      () => ProfileService.captureEducationFeedback(entryId, isHelpful),
      () => {}, // the member has gone on
    );
    if (taken) AlertUtil.showSuccessMessage('Your feedback has been submitted');
  };
  return (
    <Page
      statusBar="light"
      header={<PageHeader onBack={navigation.goBack} color="white" />}
      backdrop={<View style={styles.ground} />}
      style={styles.page}
    >
      <Text role="heading" face="serifProBold" size="TextH3" color="white" center>
        Did you find this helpful?
      </Text>
      <View style={styles.answers}>
        {(['up', 'down'] as const).map((way) => (
          <Press
            key={way}
            testId={way === 'up' ? 'like' : 'dislike'}
            aria-label={way === 'up' ? 'Yes' : 'No'}
            disabled={isAnswered}
            onPress={() => void answer(way === 'up')}
            style={styles.answer}
          >
            <Icon name={`thumbs-${way}`} size={40} color="primaryIcon" />
          </Press>
        ))}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  ground: {
    ...StyleSheet.absoluteFill,
    backgroundImage: `linear-gradient(to top right, ${accents.libraryNight}, ${colors.mainBlue})`,
  },
  page: { justifyContent: 'center', gap: 40 },
  answers: { flexDirection: 'row', justifyContent: 'center', gap: 24 },
  answer: {
    width: 104,
    height: 104,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 52,
    backgroundColor: colors.white,
  },
});
