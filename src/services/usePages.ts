import { useNewest } from 'ov-mobile-shared/src/services/useNewest';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';

/** How the page after the rows stands. One that has failed waits for a press. */
type NextPage = 'there' | 'loading' | 'failed';

/** One page of a list, and whether there is another. */
export interface PageOfRows<Row> {
  rows: Row[];
  hasMore: boolean;
}

/**
 * A list that the back end gives page by page, for `ListPage`. `load` gets the page's number, from 0, and gives nothing
 * when it failed. Another `key` is another list.
 *
 *     const { rows, ...list } = usePages((page) => loadReviews(providerId, page), providerId);
 *     return <ListPage {...list} rows={rows} …/>
 */
export function usePages<Row>(load: (page: number) => Promise<PageOfRows<Row> | undefined>, key = '') {
  const [list, setList] = useState<{ key: string; pages: Row[][]; nextPage?: NextPage }>({ key, pages: [] });
  const [status, setStatus] = useState<'loading' | 'failed' | undefined>('loading');
  const newest = useNewest();
  const latest = useRef({ load, key });
  useLayoutEffect(() => {
    latest.current = { load, key };
  });

  const [{ refresh, loadPage }] = useState(() => {
    const ask = (page: number) => latest.current.load(page).catch((error: unknown) => void console.warn(error));
    return {
      refresh: async () => {
        const asked = latest.current.key;
        setStatus('loading');
        const answer = await newest(ask(0));
        setStatus(answer ? undefined : 'failed');
        if (answer) setList({ key: asked, pages: [answer.rows], nextPage: answer.hasMore ? 'there' : undefined });
      },
      loadPage: async (pages: Row[][]) => {
        setList((now) => ({ ...now, nextPage: 'loading' }));
        const answer = await ask(pages.length);
        // It goes on the list that it was asked for, not on one that was loaded anew since.
        setList((now) => {
          if (now.pages !== pages) return now;
          if (!answer) return { ...now, nextPage: 'failed' };
          return { ...now, pages: [...pages, answer.rows], nextPage: answer.hasMore ? 'there' : undefined };
        });
      },
    };
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another key is another list
  useEffect(() => {
    void refresh();
  }, [key, refresh]);

  const { pages, nextPage } = list.key === key ? list : { pages: [], nextPage: undefined };
  return {
    rows: pages.flat(),
    status,
    nextPage,
    onNextPage: () => void loadPage(pages),
    onRefresh: refresh,
    isRefreshing: status === 'loading' && pages.length > 0,
  };
}
