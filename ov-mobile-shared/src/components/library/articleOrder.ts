import type { Id, Linked } from '../../api/records';
import { type ArticleMarker, isResolved } from '../../library/content';

/** A list to read through. What its entries are is said by where it comes from. */
export interface ArticleOrder {
  educationOrder?: readonly (Linked<unknown> | ArticleMarker | { contentSlug: Id })[] | null;
  fromRecommendedContent?: boolean;
  fromFavouriteContent?: boolean;
}

/** The articles of a list in their order. Those of a topic that are gone are passed over. */
export function articleIds({ educationOrder, fromRecommendedContent, fromFavouriteContent }: ArticleOrder): Id[] {
  const entries = educationOrder ?? [];
  if (fromRecommendedContent) return (entries as { contentSlug: Id }[]).map(({ contentSlug }) => contentSlug);
  if (fromFavouriteContent) return (entries as ArticleMarker[]).map(({ slug }) => slug);
  return (entries as Linked<unknown>[]).filter(isResolved).map(({ sys }) => sys.id);
}
