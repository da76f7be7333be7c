import type { Article, Id, Linked, RichText } from 'ov-mobile-shared/src/api/records';
import type { Asset } from 'ov-mobile-shared/src/api/records/content';
import {
  type ArticleMarker,
  type ArticleMeta,
  type CategoryItem,
  orderOf,
  type TopicItem,
} from 'ov-mobile-shared/src/library/content';
import type { Navigation } from '../../services/routing';
import { Screens } from '../../services/Screens';

export type MetaLookup = (entryId: Id) => ArticleMeta | undefined;

/** A topic's articles, or with one of the two flags those of `content`: what was assigned, or the favorites. */
export interface ArticleListParams {
  fromRecommendedContent?: boolean;
  fromFavouriteContent?: boolean;
  content?: readonly ({ contentSlug: Id; topicSlug?: string; categorySlug?: string } | ArticleMarker)[];
  topicName?: string;
  topicDescription?: RichText | null;
  topicImage?: Asset | null;
  topicSlug?: string;
  educationOrder?: readonly Linked<Article>[];
  category?: CategoryItem;
  /** Finds the places of articles in the library, where the opener knows them. */
  getMetaForSingleArticle?: MetaLookup;
}

interface TopicWay {
  /** The member wants to choose articles for themselves. */
  forAssignment?: boolean;
  category?: CategoryItem;
  getMetaForSingleArticle?: MetaLookup;
}

export function openTopic(navigation: Navigation, topic: TopicItem, { forAssignment, ...place }: TopicWay) {
  const { topic: topicName, topicDescription, topicImage, topicSlug, educationOrder } = topic;
  if (forAssignment) navigation.navigate(Screens.ASSIGNABLE_CONTENT_LIST, { topicName, educationOrder });
  else
    navigation.navigate(Screens.TOPIC_CONTENT_LIST_SCREEN, {
      ...{ topicName, topicDescription, topicImage, topicSlug, educationOrder },
      ...place,
    });
}

/** Opens what a search among topics has found. */
export function openFound(navigation: Navigation, topics: readonly TopicItem[], entryId: Id, meta?: ArticleMeta) {
  navigation.navigate(Screens.EDUCATIONAL_CONTENT_PIECE, {
    contentSlug: entryId,
    educationOrder: orderOf(topics, entryId),
    topic: meta?.topic ?? { name: '' },
    category: meta?.category ?? { categoryName: '' },
  });
}
