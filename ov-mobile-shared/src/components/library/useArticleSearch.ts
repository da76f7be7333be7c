import { useEffect, useRef, useState } from 'react';
import type { Article, Entry, Linked } from '../../api/records';
import { ContentfulClient } from '../../clients/ContentfulClient';
import { isResolved } from '../../library/content';
import { defaultPageSize } from '../../services/lists';
import { useNewest } from '../../services/useNewest';
import type { NextPage } from '../page/useNextPage';

/** Nobody wants to know what the beginning of a word finds. */
const PAUSE = 300;

interface Found {
  query: string;
  items: Entry<Article>[];
  total?: number;
  nextPage?: NextPage;
}

export interface ArticleSearch {
  items: Entry<Article>[];
  /** How many there are on all pages, as the last answer says. */
  total?: number;
  /** Why there are no items, if there should be some. */
  status?: 'loading' | 'failed' | 'nothing';
  nextPage?: NextPage;
  /** Asks for the next page, or once more for the one that failed. */
  loadMore?: () => void;
}

/**
 * Finds articles by their words: among some `articles` at once, else in the whole library, page by page. What it gives
 * always belongs to the `query`; without one there is nothing.
 */
export function useArticleSearch(query: string | undefined, articles?: readonly Linked<Article>[]): ArticleSearch {
  const [found, setFound] = useState<Found>();
  const newest = useNewest();
  const isRemote = !articles && !!query?.trim();

  const ask = async (text: string, before: Entry<Article>[]) => {
    setFound({ query: text, items: before, nextPage: 'loading' });
    const { items, total, failed } = await newest(
      ContentfulClient.getEntries({
        content_type: 'educationalContent',
        query: text,
        skip: before.length,
        limit: defaultPageSize,
      }),
    );
    const hasMore = items.length >= defaultPageSize;
    setFound({
      query: text,
      items: [...before, ...items.filter(isResolved)],
      total: failed ? undefined : total,
      nextPage: failed ? 'failed' : hasMore ? 'there' : undefined,
    });
  };
  const latestAsk = useRef(ask);
  latestAsk.current = ask;

  useEffect(() => {
    if (!isRemote || !query) return;
    const start = setTimeout(() => void latestAsk.current(query, []), PAUSE);
    return () => clearTimeout(start);
  }, [query, isRemote]);

  if (!query && !(articles && query !== undefined)) return { items: [] };
  if (articles) {
    const items = articles.filter(isResolved).filter(has(query));
    return outcome({ query, items, total: items.length });
  }
  if (!isRemote) return { items: [] };
  if (found?.query !== query) return outcome({ query, items: [], nextPage: 'loading' });
  return { ...outcome(found), loadMore: () => found.nextPage !== 'loading' && void ask(query, found.items) };
}

/** With the `status` of a search that has nothing to show. */
function outcome({ query, items, total, nextPage }: Found): Omit<ArticleSearch, 'loadMore'> {
  if (items.length || !query) return { items, total, nextPage };
  return { items, status: nextPage === 'loading' || nextPage === 'failed' ? nextPage : 'nothing' };
}

const has = (query: string) => {
  const wanted = query.toLowerCase();
  return ({ fields: { title, description } }: Entry<Article>) =>
    [title, description].some((text) => !!text && text.toLowerCase().includes(wanted));
};
