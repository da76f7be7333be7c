import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** How the page after the rows stands. One that has failed waits for a press. */
export type NextPage = 'there' | 'loading' | 'failed';

/** Rows from the end at which the next page is wanted. */
const CLOSE = 5;

/**
 * Asks for each next page once, as soon as one of the last rows can be seen. Rows are counted, not points: so it also
 * goes on after a page that fills no screen, or of which a search shows nothing. Gives what a list tells of seen rows.
 */
export function useNextPage(count: number, nextPage: NextPage | undefined, onNextPage?: () => void) {
  const lastSeen = useRef(0);
  const look = useRef(() => {});
  const ask = useEffectEvent(() => onNextPage?.());
  useEffect(() => {
    let isAsked = nextPage !== 'there';
    look.current = () => {
      if (isAsked || lastSeen.current < count - CLOSE) return;
      isAsked = true;
      ask();
    };
    look.current();
  }, [count, nextPage]);
  // A list keeps the first function that it gets.
  const [seeRows] = useState(() => ({ viewableItems }: { viewableItems: { index?: number | null }[] }) => {
    lastSeen.current = viewableItems.at(-1)?.index ?? 0;
    look.current();
  });
  return seeRows;
}
