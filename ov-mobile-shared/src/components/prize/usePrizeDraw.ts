import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { drawPrize, type Prize } from './drawPrize';

/** The reels stand still after 4 seconds. */
const REVEAL = 4100;

/**
 * Draws a prize as the screen opens, and reveals it once the reels stand still. `onReveal` then runs also when the
 * member has left: no prize is lost.
 */
export function usePrizeDraw(onReveal?: (prize: Prize) => void, random?: () => number) {
  const [prize] = useState(() => drawPrize(random));
  const [isRevealed, setIsRevealed] = useState(false);
  const reveal = useEffectEvent(() => {
    setIsRevealed(true);
    onReveal?.(prize);
  });
  const isDrawn = useRef(false);
  useEffect(() => {
    if (isDrawn.current) return;
    isDrawn.current = true;
    setTimeout(reveal, REVEAL);
  }, []);
  return { prize, isRevealed };
}
