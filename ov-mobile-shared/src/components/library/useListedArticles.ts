import { useEffect, useEffectEvent, useState } from 'react';
import type { Article, Entry, Linked } from '../../api/records';
import { type ArticleMarker, isMarked, isResolved, loadEntry } from '../../library/content';
import { useNewest } from '../../services/useNewest';
import { type ArticleOrder, articleIds } from './articleOrder';

/** A topic's articles, or with one of the two flags those of `content`. */
export interface ArticleSource extends Omit<ArticleOrder, 'educationOrder'> {
  content?: ArticleOrder['educationOrder'];
  educationOrder?: readonly Linked<Article>[];
}

/**
 * The articles of a list. Those of a topic come with it; others are fetched one by one, and what was recommended once
 * more whenever the member has read some of it.
 */
export function useListedArticles(params: ArticleSource, completed: readonly ArticleMarker[]) {
  const { fromRecommendedContent, fromFavouriteContent, content, educationOrder = [] } = params;
  const isTopic = !fromRecommendedContent && !fromFavouriteContent;
  const ids = isTopic ? [] : articleIds({ ...params, educationOrder: content });
  const unread = fromRecommendedContent ? ids.filter((id) => !isMarked(completed, id)).length : 0;
  const [fetched, setFetched] = useState<{ ids: string; articles: Entry<Article>[]; status?: 'loading' | 'failed' }>();
  const newest = useNewest();
  const key = ids.join();
  const known = fetched?.ids === key ? fetched : undefined;

  const load = async () => {
    const answers = await newest(Promise.all(ids.map((id) => loadEntry('educationalContent', id))));
    setFetched((before) => {
      const old = before?.ids === key ? before.articles : [];
      const found = answers.map(
        ({ entry, failed }, place) => entry ?? (failed && old.find(({ sys }) => sys.id === ids[place])),
      );
      const lacksSome = answers.some(({ failed }, place) => failed && !found[place]);
      return { ids: key, articles: found.filter((entry) => !!entry), status: lacksSome ? 'failed' : undefined };
    });
  };
  const update = useEffectEvent(() => {
    if (!isTopic && (!known || unread)) void load();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: these say when
  useEffect(() => update(), [key, isTopic, unread]);

  if (isTopic) return { articles: educationOrder.filter(isResolved) };
  const articles = known?.articles ?? [];
  return {
    articles,
    /** How it stands with those that are missing. */
    status: known ? known.status : ('loading' as const),
    retry: () => {
      setFetched({ ids: key, articles, status: 'loading' });
      void load();
    },
  };
}
