import type { Page } from '@playwright/test';
import { screenParams } from '../phone/screenParams.ts';
import type { RouteName } from '../src/services/Screens.ts';

/** Part of React's own record of what is on the page. */
interface Fiber {
  memoizedProps: { navigation?: { navigate(name: string, params?: object): void } } | null;
  child: Fiber | null;
  sibling: Fiber | null;
}

/**
 * Opens a screen that nothing in the app leads to, with the navigation of the screen that shows. No part of the app has
 * to be there for that: React keeps with the page's elements what its components were given.
 */
export async function openScreen(page: Page, name: RouteName, params = screenParams[name]) {
  await page.evaluate(
    ([screen, itsParams]) => {
      const root = document.getElementById('root') as unknown as Record<string, { stateNode: { current: Fiber } }>;
      const key = Object.keys(root).find((property) => property.startsWith('__reactContainer')) ?? '';
      let shown: Fiber['memoizedProps'] = null;
      const visit = (fiber: Fiber | null | undefined) => {
        for (let one = fiber; one; one = one.sibling) {
          if (one.memoizedProps?.navigation) shown = one.memoizedProps;
          visit(one.child);
        }
      };
      visit(root[key]?.stateNode.current);
      performance.mark('opening');
      (shown as Fiber['memoizedProps'])?.navigation?.navigate(screen, itsParams);
    },
    [name, params] as const,
  );
}
