import type { Page } from '@playwright/test';
import { screenParams } from '../phone/screenParams.ts';
import type { RouteName } from '../src/services/Screens.ts';

interface Navigation {
  navigate(name: string, params?: object): void;
  dispatch(action: object): void;
  getState(): { routeNames: RouteName[] };
}
/** Part of React's own record of what is on the page. */
interface Fiber {
  memoizedProps: { navigation?: Navigation } | null;
  child: Fiber | null;
  sibling: Fiber | null;
}

/**
 * The navigation of the screen that shows. No part of the app has to be there for that: React keeps with the page's
 * elements what its components were given.
 */
export const navigationOf = (page: Page) =>
  page.evaluateHandle(() => {
    const root = document.getElementById('root') as unknown as Record<string, { stateNode: { current: Fiber } }>;
    const key = Object.keys(root).find((property) => property.startsWith('__reactContainer')) ?? '';
    let shown: Navigation | undefined;
    const visit = (fiber: Fiber | null | undefined) => {
      for (let one = fiber; one; one = one.sibling) {
        shown = one.memoizedProps?.navigation ?? shown;
        visit(one.child);
      }
    };
    visit(root[key]?.stateNode.current);
    return shown;
  });

/** Opens a screen that nothing in the app leads to. */
export async function openScreen(page: Page, name: RouteName, params = screenParams[name]) {
  const navigation = await navigationOf(page);
  await navigation.evaluate(
    (shown, [screen, itsParams]) => {
      performance.mark('opening');
      shown?.navigate(screen, itsParams);
    },
    [name, params] as const,
  );
}
