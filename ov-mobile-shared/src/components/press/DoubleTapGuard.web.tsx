import { type ReactNode, useEffect } from 'react';
import { isSecondHalf } from './secondHalf';

/** Keeps the second half of a double click from what the first half opened. */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  useEffect(() => {
    document.addEventListener('click', stopSecondHalf, true);
    return () => document.removeEventListener('click', stopSecondHalf, true);
  }, []);
  return children;
}

function stopSecondHalf(click: MouseEvent) {
  const { clientX: x, clientY: y, timeStamp: time, detail } = click;
  if (detail === 0) return; // the keyboard's
  const isMouse = (click as PointerEvent).pointerType === 'mouse';
  if (!isSecondHalf({ x, y, time }, isMouse ? detail > 1 : undefined)) return;
  click.stopPropagation();
  click.preventDefault();
}
