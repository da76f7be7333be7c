import { useEffect, useRef, useState } from 'react';

/**
 * Gives a function that waits for an answer while nothing newer is waited for. What an older one brings, or one that comes
 * when the screen is gone, never settles: nothing that would follow it counts any more.
 *
 *     const newest = useNewest();
 *     setReviews(await newest(loadReviews(providerId)));
 */
export function useNewest() {
  const count = useRef(0);
  useEffect(() => () => void count.current++, []);
  const [newest] = useState(() => <Answer>(wait: Promise<Answer>) => {
    const mine = ++count.current;
    return wait.finally(() => (mine === count.current ? undefined : new Promise(() => {})));
  });
  return newest;
}
