import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Quote } from 'ov-mobile-shared/src/components/cards/Quote';
import { PageTitle } from 'ov-mobile-shared/src/components/headers/PageTitle';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { FailedState } from 'ov-mobile-shared/src/components/marks/FailedState';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { FilmPlayer } from 'ov-mobile-shared/src/components/player/FilmPlayer';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { View } from 'react-native';
import { share } from '../../../flows/sharing';
import { shareLinks } from '../../../links/shareLinks';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { TypeContent } from '../parts/typeContent';
import type { PartParams } from '../questions/useCourse';
import { useIntroduction } from './useIntroduction';

/** Introduces a part of the programme. Whoever has begun it already goes on with it at once. */
export function KelvoTypeHomeScreen({ route, navigation }: ScreenProps<PartParams>) {
  const { kelvoTypeData: type } = route.params;
  const [isAboutOpen, setIsAboutOpen] = useState(false);
  const goOn = (content: TypeContent | null) => {
    const isPlan = type.name === 'Plan';
    navigation.navigate(isPlan ? Screens.KELVO_PLAN_ONBOARDING : Screens.KELVO_QUESTIONS_SCREEN, {
      kelvoTypeData: type,
      contentfulData: content,
    });
  };
  const { content, isLoading, hasFailed, loadAgain } = useIntroduction(type, goOn);
  return (
    <Page
      onBack={() => navigation.goBack()}
      right={<IconButton name="info" label={`About ${type.name}`} onPress={() => setIsAboutOpen(true)} />}
      status={isLoading ? 'loading' : undefined}
      footer={
        <>
          {content && <ShareButton {...content} />}
          <PrimaryButton text="Continue" onPress={() => goOn(content)} />
        </>
      }
    >
      {content ? (
        <Introduction {...content} name={type.name} />
      ) : hasFailed ? (
        <FailedState onRetry={loadAgain} />
      ) : (
        <EmptyState
          picture="nothing-found"
          title="No Data Available"
          text="Data not available. If you don’t think this is right, Please feel free to contact us."
        />
      )}
      <BottomSheet
        isOpen={isAboutOpen}
        onClosed={() => setIsAboutOpen(false)}
        title={`About ${type.name}`}
        maxShare={0.7}
      >
        <Text size="note">{content?.detailDescription || 'No Data Available'}</Text>
      </BottomSheet>
    </Page>
  );
}

const Introduction = ({ name, description, poster, video, quote, quoteAuthor }: TypeContent & { name: string }) => (
  <View>
    <PageTitle title={name} text={description} />
    {video && (
      <FilmPlayer
        uri={video}
        label={`the film about ${name}`}
        poster={poster ? { uri: poster } : undefined}
        fit="cover"
        hasFullScreen={false}
      />
    )}
    {!!quote && <Quote text={quote} by={quoteAuthor} />}
  </View>
);

const ShareButton = ({ quote = '', quoteAuthor = '' }: TypeContent) => (
  <PrimaryButton
    look="light"
    inCard
    bgColor="screenBG"
    text="Share quote"
    iconName="upload"
    onPress={() => share(shareLinks.shareQuote('facebook', quote.trim(), quoteAuthor.trim()))}
  />
);
