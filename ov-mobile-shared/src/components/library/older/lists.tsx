import { StyleSheet, View } from 'react-native';
import type { Article, Id, Linked, RichText } from '../../../api/records';
import { SEGMENT_RECOMMENDED_CATEGORY } from '../../../constants/library';
import {
  type ArticleMarker,
  type CategoryItem,
  isMarked,
  readProgress,
  type TopicItem,
  topicsOf,
} from '../../../library/content';
import { accents } from '../../../styles/colors';
import { Card } from '../../cards/Card';
import { SectionHeading } from '../../headers/SectionHeading';
import { QuiblyLoader } from '../../loading/QuiblyLoader';
import { Bubble } from '../../marks/Bubble';
import { ProgressBar } from '../../marks/ProgressBar';
import { EmptyContent } from '../../rows/EmptyContent';
import { ContentLoader } from '../../skeletons/ContentLoader';
import { Text } from '../../text/Text';
import { textOf } from '../richText';
import { useListedArticles } from '../useListedArticles';
import { InlineSearch } from './InlineSearch';
import { ArticleLine, TopicLine } from './rows';

type Markers = readonly ArticleMarker[];

type TopicsProps = {
  isLoading: boolean;
  filteredItems: readonly TopicItem[];
  bookmarked: Markers;
  readArticles: Markers;
  backClicked?: () => void;
  openSelectedEducation: (entryId: Id) => void;
  onTopicSelected: (topic: TopicItem) => void;
};

type SectionListProps = TopicsProps & {
  isMemberApp: boolean;
  forAssignment: boolean;
  assignedContent?: { totalCount: number } | null;
  navigateToAssignedContent: (category: typeof SEGMENT_RECOMMENDED_CATEGORY) => void;
};

/** All topics, below what was recommended. */
export function SectionListComponent(props: SectionListProps) {
  const { isLoading, isMemberApp, forAssignment, assignedContent, navigateToAssignedContent } = props;
  if (isLoading) return <QuiblyLoader />;
  return (
    <InlineSearch options={{ ...searchOf(props), screenTitle: 'Learning Library' }}>
      {isMemberApp && !forAssignment && !!assignedContent?.totalCount && (
        <Card
          look="tinted"
          testId="navigate-to-assigned-content"
          onPress={() => navigateToAssignedContent(SEGMENT_RECOMMENDED_CATEGORY)}
        >
          <Text face="manropeBold" size="entryTitle">
            {SEGMENT_RECOMMENDED_CATEGORY.categoryName}
          </Text>
        </Card>
      )}
      <Topics {...props} />
    </InlineSearch>
  );
}

type TopicListProps = TopicsProps & { category: CategoryItem; categoryName: string; showReadInfo?: boolean };

/** The topics of a category. */
export function TopicListComponent(props: TopicListProps) {
  const { isLoading, category, categoryName, filteredItems, readArticles, showReadInfo } = props;
  const educationOrder = topicsOf(category).flatMap((topic) => topic.educationOrder);
  return (
    <InlineSearch options={{ ...searchOf(props), screenTitle: categoryName, educationOrder }}>
      {isLoading ? (
        <ContentLoader type="chat" numItems={12} />
      ) : (
        <>
          {filteredItems.length > 0 && <SectionHeading title="Education Topics" />}
          <Topics {...props} shown={showReadInfo ? readArticles : undefined} />
        </>
      )}
    </InlineSearch>
  );
}

const searchOf = ({ readArticles, bookmarked, backClicked, openSelectedEducation }: TopicsProps) => ({
  ...{ markedAsCompleted: readArticles, bookmarked, backClicked, openSelectedEducation },
  iconColor: 'blue3' as const,
});

function Topics({ filteredItems, shown, onTopicSelected }: TopicsProps & { shown?: Markers }) {
  if (!filteredItems.length) return <EmptyContent message="No Education Topics Found" />;
  return filteredItems.map((topic, index) => (
    <TopicLine key={topic.topicSlug} {...{ topic, index, onTopicSelected }} readArticles={shown} />
  ));
}

type TopicDetailsListProps = {
  topic: { name?: string; description?: RichText; educationOrder?: readonly Linked<Article>[] };
  fromRecommendedContent?: boolean;
  assignedContent?: { assignedContent: readonly { contentSlug: Id }[] } | null;
  bookmarked: Markers;
  markAsCompleted: Markers;
  backClicked: () => void;
  openSelectedEducation: (entryId: Id) => void;
};

/** The articles of a topic, or those that were recommended. */
export function TopicDetailsListComponent(props: TopicDetailsListProps) {
  const { topic, fromRecommendedContent, assignedContent, bookmarked, markAsCompleted, ...actions } = props;
  const { educationOrder } = topic;
  const source = { fromRecommendedContent, content: assignedContent?.assignedContent, educationOrder };
  const { articles, status } = useListedArticles(source, markAsCompleted);
  const { read, total, percent } = readProgress(articles, markAsCompleted);
  const [about] = topic.description?.content ?? [];
  if (status === 'loading') return <QuiblyLoader />;
  return (
    <InlineSearch
      options={{
        screenTitle: '',
        educationOrder: articles,
        markedAsCompleted: markAsCompleted,
        bookmarked,
        ...actions,
      }}
    >
      <View style={styles.head}>
        <Bubble name={fromRecommendedContent ? 'heart' : 'book'} />
        <Text role="heading" size="TextH3" color="white" center>
          {fromRecommendedContent ? 'Recommended for you' : topic.name}
        </Text>
        {fromRecommendedContent ? (
          <View style={styles.progress}>
            <ProgressBar percent={percent} color="white" track="trackOnNight" height={6} label="Completed" />
            <Text color="white">{`Completed ${read} of ${total}`}</Text>
          </View>
        ) : (
          about && (
            <Text color="white" center numberOfLines={4}>
              {textOf(about)}
            </Text>
          )
        )}
      </View>
      {articles.map((article, index) => (
        <ArticleLine
          // biome-ignore lint/suspicious/noArrayIndexKey: an article may be in a list twice
          key={index}
          article={article}
          isCompleted={isMarked(markAsCompleted, article.sys.id)}
          isBookmarked={isMarked(bookmarked, article.sys.id)}
          onOpen={actions.openSelectedEducation}
          testId={`education-content-${index + 1}`}
        />
      ))}
      {!articles.length && <EmptyContent message="No Education Material Found" />}
    </InlineSearch>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 8, padding: 24, borderRadius: 12, backgroundColor: accents.libraryNight },
  progress: { alignSelf: 'stretch', gap: 8 },
});
