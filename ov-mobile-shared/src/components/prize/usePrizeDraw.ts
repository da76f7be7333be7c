import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { drawPrize, type Prize } from './drawPrize';

/** The reels stand still after 4 seconds. */
const REVEAL = 4100;

/**
 * Draws a prize as the screen opens, and reveals it once the reels stand still. `onDrawn` gets it at once, so that it is
 * not lost if the member leaves; what it says of the prize has to wait for `revealed`.
 */
export function usePrizeDraw(onDrawn?: (prize: Prize, revealed: Promise<void>) => void, random?: () => number) {
  const [prize] = useState(() => drawPrize(random));
  const [isRevealed, setIsRevealed] = useState(false);
  const draw = useEffectEvent(() => {
    const revealed = new Promise<void>((resolve) => setTimeout(resolve, REVEAL));
    void revealed.then(() => setIsRevealed(true));
    onDrawn?.(prize, revealed);
  });
  const isDrawn = useRef(false);
  useEffect(() => {
    if (isDrawn.current) return;
    isDrawn.current = true;
    draw();
  }, []);
  return { prize, isRevealed };
}
