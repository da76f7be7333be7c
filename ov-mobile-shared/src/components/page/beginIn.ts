/**
 * For browsers, which lose the focus with what had it: gives it to what is told, else to the first heading on the page.
 * Without either there is nothing to begin at yet.
 */
export function beginIn(page: ParentNode, at: Element | null): Element | undefined {
  return focus(at) ?? focus(firstHeading(page));
}

function focus(element: Element | null | undefined) {
  if (!(element instanceof HTMLElement) || element === document.body) return;
  element.focus({ preventScroll: true });
  return document.activeElement === element ? element : undefined;
}

function firstHeading(page: ParentNode) {
  const headings = Array.from(page.querySelectorAll<HTMLElement>('[role=heading], h1, h2'));
  const first = headings.find((one) => one.checkVisibility() && !one.closest(OUT_OF_REACH));
  if (first) {
    first.tabIndex = -1;
    first.style.outline = 'none';
  }
  return first;
}

/** What is covered, and the names of buttons. */
const OUT_OF_REACH = '[inert], [aria-hidden=true], [role=button], button, a';
