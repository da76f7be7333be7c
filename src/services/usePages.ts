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
  const newest = useRef(0);
  const latest = useRef({ load, key });
  useLayoutEffect(() => {
    latest.current = { load, key };
  });

  const [{ refresh, loadPage }] = useState(() => {
    const ask = async (page: number, mine: number) => {
      const answer = await latest.current.load(page).catch((error: unknown) => void console.warn(error));
      return mine === newest.current ? { answer } : undefined;
    };
    return {
      refresh: async () => {
        const mine = ++newest.current;
        const asked = latest.current.key;
        setStatus('loading');
        const current = await ask(0, mine);
        if (!current) return;
        const { answer } = current;
        setStatus(answer ? undefined : 'failed');
        if (answer) setList({ key: asked, pages: [answer.rows], nextPage: answer.hasMore ? 'there' : undefined });
      },
      loadPage: async (page: number) => {
        const mine = newest.current;
        setList((now) => ({ ...now, nextPage: 'loading' }));
        const current = await ask(page, mine);
        if (!current) return;
        const { answer } = current;
        setList((now) => ({
          ...now,
          pages: answer ? [...now.pages, answer.rows] : now.pages,
          nextPage: !answer ? 'failed' : answer.hasMore ? 'there' : undefined,
        }));
      },
    };
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another key is another list
  useEffect(() => {
    void refresh();
  }, [key, refresh]);
  useEffect(() => () => void newest.current++, []);

  const { pages, nextPage } = list.key === key ? list : { pages: [], nextPage: undefined };
  return {
    rows: pages.flat(),
    status,
    nextPage,
    onNextPage: () => void loadPage(pages.length),
    onRefresh: refresh,
    isRefreshing: status === 'loading' && pages.length > 0,
  };
}
