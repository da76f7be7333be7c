import type { Id } from 'ov-mobile-shared/src/api/records';
import { assetUrl } from 'ov-mobile-shared/src/clients/ContentfulClient';
import { ArticleRow } from 'ov-mobile-shared/src/components/library/ArticleRow';
import { ListBand } from 'ov-mobile-shared/src/components/library/ListBand';
import { textOf } from 'ov-mobile-shared/src/components/library/richText';
import { useInlineSearch } from 'ov-mobile-shared/src/components/library/useInlineSearch';
import { useListedArticles } from 'ov-mobile-shared/src/components/library/useListedArticles';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { FailedState } from 'ov-mobile-shared/src/components/marks/FailedState';
import { NotLoaded } from 'ov-mobile-shared/src/components/marks/NotLoaded';
import { Covered } from 'ov-mobile-shared/src/components/page/Covered';
import { column } from 'ov-mobile-shared/src/components/page/column';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import type { PictureSource } from 'ov-mobile-shared/src/components/pictures/pictures';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { isMarked, readProgress } from 'ov-mobile-shared/src/library/content';
import { accents } from 'ov-mobile-shared/src/styles/colors';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectEducationalContent } from '../../store/educational/connector';
import type { ArticleListParams } from './targets';

const useCompleted = connectEducationalContent(({ profile }) => ({ markAsCompleted: profile.markAsCompleted }));

/** The articles of a topic, those that were recommended, or the favorites. */
export function TopicContentListScreen({ route, navigation }: ScreenProps<ArticleListParams | undefined>) {
  const params = route.params ?? {};
  const { markAsCompleted } = useCompleted();
  const { articles, status, retry } = useListedArticles(params, markAsCompleted);
  const [isScrolled, setIsScrolled] = useState(false);
  const { top } = useSafeAreaInsets();

  const openSelectedEducation = (entryId: Id) =>
    navigation.navigate(Screens.EDUCATIONAL_CONTENT_PIECE, articleOf(params, entryId));
  const { header, results, isSearching } = useInlineSearch({
    screenTitle: '',
    educationOrder: articles,
    markedAsCompleted: markAsCompleted,
    openSelectedEducation,
    backClicked: navigation.goBack,
    iconColor: 'white',
  });
  const progress = readProgress(articles, markAsCompleted);
  const place = isSearching ? undefined : [styles.over, isScrolled && styles.solid];
  return (
    <Page
      scroll={false}
      statusBar={isSearching ? 'dark' : 'light'}
      opening={<View style={[{ paddingTop: top }, place]}>{header}</View>}
    >
      <View style={styles.whole}>
        <Covered covered={!!results}>
          <ScrollView
            onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 24)}
            scrollEventThrottle={50}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.content}
          >
            <ListBand
              {...lookOf(params)}
              {...progress}
              total={status ? undefined : progress.total}
              isUnderHeader={!isSearching}
            />
            <View style={[column, styles.rows]}>
              {!status && !articles.length && <EmptyState picture="no-articles" title="No Education Material Found" />}
              {articles.map((article, index) => (
                <ArticleRow
                  // biome-ignore lint/suspicious/noArrayIndexKey: an article may be in a list twice
                  key={index}
                  article={article}
                  isCompleted={isMarked(markAsCompleted, article.sys.id)}
                  onOpen={openSelectedEducation}
                  testId={`education-content-${index + 1}`}
                />
              ))}
              {status === 'loading' && <ContentLoader type="chat" numItems={articles.length ? 1 : 3} />}
              {status === 'failed' &&
                (articles.length ? <NotLoaded onRetry={retry} /> : <FailedState onRetry={retry} />)}
            </View>
          </ScrollView>
        </Covered>
        {results}
      </View>
    </Page>
  );
}

function lookOf(params: ArticleListParams): { picture: PictureSource; title?: string; text?: string } {
  if (params.fromRecommendedContent)
    return {
      picture: 'recommended-bg',
      title: 'Recommended for you',
      text: 'These recommendations have been selected for you based on your conversations with Quibly and your providers',
    };
  if (params.fromFavouriteContent)
    return { picture: 'favorites-bg', title: 'Favourites Articles ', text: 'Here’s a list of your favorites...' };
  const uri = assetUrl(params.topicImage);
  const [about] = params.topicDescription?.content ?? [];
  return { picture: uri ? { uri } : 'general-topic-bg', title: params.topicName, text: about && textOf(about) };
}

/** An article with the list that it is read in, and its place in the library as far as that is known. */
function articleOf(params: ArticleListParams, contentSlug: Id) {
  const { fromRecommendedContent, fromFavouriteContent, content = [], topicSlug, educationOrder } = params;
  if (fromRecommendedContent || fromFavouriteContent) {
    const entry = content.find((one) => ('contentSlug' in one ? one.contentSlug : one.slug) === contentSlug);
    const place = entry && 'contentSlug' in entry ? entry : undefined;
    return {
      ...{ contentSlug, fromRecommendedContent, fromFavouriteContent, educationOrder: content },
      category: { categorySlug: place?.categorySlug },
      topic: { topicSlug: place?.topicSlug },
    };
  }
  const meta = params.getMetaForSingleArticle?.(contentSlug);
  return {
    ...{ contentSlug, educationOrder },
    category: meta?.category ?? { categoryName: '' },
    topic: { topicSlug, name: meta?.topic.name ?? '' },
  };
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  solid: { backgroundColor: accents.libraryNight },
  content: { flexGrow: 1, paddingBottom: 24 },
  rows: { flexGrow: 1, gap: 12 },
});
