import { useIsFocused } from '@react-navigation/native';
import { SquareCard, Squares } from 'ov-mobile-shared/src/components/cards/SquareCard';
import { TopicCard } from 'ov-mobile-shared/src/components/library/TopicCard';
import { useInlineSearch } from 'ov-mobile-shared/src/components/library/useInlineSearch';
import { ListPage } from 'ov-mobile-shared/src/components/page/ListPage';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { findAmongTopics, placeInTopics } from 'ov-mobile-shared/src/library/content';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectEducationalContent } from '../../store/educational/connector';
import { openFound, openTopic } from './targets';
import { useTopics } from './useTopics';

export type SectionListParams = { forAssignment?: boolean };

const useMarkers = connectEducationalContent(({ educational, profile }) => ({
  assigned: educational.assignedContent?.assignedContent,
  lacksAssigned: educational.failed.assignedContent,
  lacksMarkers: profile.failed.markAsCompleted,
  bookmarked: profile.bookmarked,
  markAsCompleted: profile.markAsCompleted,
}));

/** The library's tab: what is chosen for the member, what they like, and all topics. */
export function SectionListScreen({ route, navigation }: ScreenProps<SectionListParams | undefined>) {
  const { forAssignment } = route.params ?? {};
  const { assigned = [], bookmarked, markAsCompleted, ...store } = useMarkers();
  const { topics, status, goOn, refresh } = useTopics();
  const isFocused = useIsFocused();
  const catchUp = useEffectEvent(() => {
    if (store.lacksAssigned) store.fetchContentAssignedToMe();
    if (store.lacksMarkers) store.fetchEducationMarkers();
  });
  useEffect(() => {
    if (isFocused) catchUp();
  }, [isFocused]);
  const search = useInlineSearch({
    screenTitle: 'Learning Library',
    markedAsCompleted: markAsCompleted,
    openSelectedEducation: (entryId) => openFound(navigation, topics, entryId, findAmongTopics(topics, entryId)),
  });
  const openRecommended = () =>
    navigation.navigate(Screens.TOPIC_CONTENT_LIST_SCREEN, {
      fromRecommendedContent: true,
      content: placeInTopics(assigned, topics),
    });
  const openFavorites = () =>
    navigation.navigate(Screens.TOPIC_CONTENT_LIST_SCREEN, { fromFavouriteContent: true, content: bookmarked });

  const shelves = forAssignment !== true && (
    <View style={{ marginBottom: 28 }}>
      <Squares>
        <SquareCard
          testId="navigate-to-assigned-content"
          picture="star-vector"
          title="Recommended"
          text={`${assigned.filter(({ title }) => title).length} articles`}
          onPress={openRecommended}
        />
        <SquareCard
          testId="navigate-to-favourites-content"
          picture="heart-vector"
          title="Favorites"
          text={`${bookmarked.length} article${bookmarked.length > 1 ? 's' : ''}`}
          onPress={bookmarked.length ? openFavorites : undefined}
        />
      </Squares>
    </View>
  );
  return (
    <ListPage
      header={search.header}
      floating={search.results}
      isCovered={!!search.results}
      intro={shelves}
      rows={topics}
      keyExtractor={(topic, index) => topic.topicSlug ?? String(index)}
      renderItem={({ item, index }) => (
        <TopicCard
          topic={item}
          index={index}
          readArticles={markAsCompleted}
          onTopicSelected={(topic) => openTopic(navigation, topic, { forAssignment })}
        />
      )}
      status={topics.length ? undefined : status}
      nextPage={topics.length ? status : undefined}
      onNextPage={goOn}
      onRefresh={refresh}
      skeleton={<ContentLoader type="chat" numItems={4} />}
      empty={null}
    />
  );
}
