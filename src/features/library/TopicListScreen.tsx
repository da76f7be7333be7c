import { TopicCard } from 'ov-mobile-shared/src/components/library/TopicCard';
import { useInlineSearch } from 'ov-mobile-shared/src/components/library/useInlineSearch';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { Covered } from 'ov-mobile-shared/src/components/page/Covered';
import { column } from 'ov-mobile-shared/src/components/page/column';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { pictures } from 'ov-mobile-shared/src/components/pictures/pictures';
import { type CategoryItem, topicsOf } from 'ov-mobile-shared/src/library/content';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '../../services/routing';
import { connectEducationalContent } from '../../store/educational/connector';
import { type MetaLookup, openFound, openTopic } from './targets';

export type TopicListParams = {
  category?: CategoryItem;
  forAssignment?: boolean;
  getMetaForSingleArticle?: MetaLookup;
};

const useCompleted = connectEducationalContent(({ profile }) => ({ markAsCompleted: profile.markAsCompleted }));

/** The topics of one category. */
export function TopicListScreen({ route, navigation }: ScreenProps<TopicListParams | undefined>) {
  const { category, forAssignment, getMetaForSingleArticle } = route.params ?? {};
  const { markAsCompleted } = useCompleted();
  const topics = category ? topicsOf(category) : [];
  const { header, results, cancelSearch } = useInlineSearch({
    screenTitle: category?.categoryName ?? '',
    educationOrder: topics.flatMap(({ educationOrder }) => educationOrder),
    markedAsCompleted: markAsCompleted,
    openSelectedEducation: (entryId) => openFound(navigation, topics, entryId, getMetaForSingleArticle?.(entryId)),
    backClicked: navigation.goBack,
  });
  const leave = useEffectEvent(cancelSearch);
  useEffect(() => navigation.addListener('blur', () => leave()), [navigation]);
  return (
    <Page
      header={header}
      scroll={false}
      backdrop={<PlatformImage source={pictures['signin-bg']} style={styles.backdrop} />}
    >
      <Covered covered={!!results}>
        <ScrollView contentContainerStyle={[column, styles.topics]}>
          {topics.map((topic, index) => (
            <TopicCard
              key={topic.topicSlug}
              topic={topic}
              index={index}
              readArticles={markAsCompleted}
              onTopicSelected={(chosen) =>
                openTopic(navigation, chosen, { forAssignment, category, getMetaForSingleArticle })
              }
            />
          ))}
          {!topics.length && <EmptyState picture="no-articles" title="No Education Topics Found" />}
        </ScrollView>
      </Covered>
      {results}
    </Page>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  topics: { flexGrow: 1, gap: 12, paddingTop: 4, paddingBottom: 24 },
});
