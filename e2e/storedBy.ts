import type { Page } from '@playwright/test';

/** All that the app keeps in the browser, as one text. */
export const storedBy = (page: Page) =>
  page.evaluate(async () => {
    const databases = await indexedDB.databases();
    const contents = await Promise.all(
      databases.map(
        ({ name = '' }) =>
          new Promise<string>((resolve) => {
            const opening = indexedDB.open(name);
            opening.onsuccess = () => {
              const stores = [...opening.result.objectStoreNames];
              const reading = stores.map(
                (store) =>
                  new Promise((read) => {
                    const all = opening.result.transaction(store).objectStore(store).getAll();
                    all.onsuccess = () => read(all.result);
                  }),
              );
              void Promise.all(reading).then((all) => resolve(JSON.stringify(all)));
            };
          }),
      ),
    );
    return JSON.stringify({ ...localStorage, ...sessionStorage, contents });
  });
