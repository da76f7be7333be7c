import { useEffect, useLayoutEffect, useRef } from 'react';
import { Platform } from 'react-native';

/**
 * Begins a screen at its heading, and comes back to what led on from there. Phones do so by themselves: a browser loses
 * the focus with what was pressed.
 */
export function useScreenFocus(isShown: boolean) {
  const left = useRef<Element>(null);
  useLayoutEffect(() => {
    if (Platform.OS !== 'web' || !isShown) return;
    return () => {
      left.current = document.activeElement;
    };
  }, [isShown]);
  useEffect(() => {
    if (Platform.OS !== 'web' || !isShown) return;
    // By the first look the screen before it is hidden; while it loads there may be no heading yet.
    let looks = 0;
    const timer = setInterval(() => {
      if (hasFocus() || returnTo(left.current) || beginAtHeading() || ++looks === 50) clearInterval(timer);
    }, 100);
    return () => clearInterval(timer);
  }, [isShown]);
}

const hasFocus = () => document.activeElement !== document.body;

function returnTo(element: Element | null) {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true });
  return hasFocus();
}

function beginAtHeading() {
  const headings = Array.from(document.querySelectorAll<HTMLElement>('[role=heading], h1, h2'));
  const first = headings.find((one) => one.checkVisibility() && !one.closest(OUT_OF_REACH));
  if (!first) return false;
  first.tabIndex = -1;
  first.style.outline = 'none';
  first.focus({ preventScroll: true });
  return true;
}

/** What is covered, and the names of buttons. */
const OUT_OF_REACH = '[inert], [aria-hidden=true], [role=button], button, a';
