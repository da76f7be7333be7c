import { PageRoot } from 'ov-mobile-shared/src/components/page/PageRoot';
import { lazy, Suspense } from 'react';
import { Provider } from './Provider';
import { RootApp } from './RootApp';

// It stands in builds that live on the sandbox: what it shares with the screens would be loaded with the first of them.
const Gallery =
  process.env.EXPO_OS === 'web' && !process.env.EXPO_PUBLIC_ENVIRONMENT && globalThis.location?.pathname === '/gallery'
    ? lazy(async () => ({ default: (await import('../features/gallery/GalleryScreen')).GalleryScreen }))
    : undefined;

export function App() {
  if (Gallery)
    return (
      <PageRoot>
        <Provider>
          <Suspense>
            <Gallery />
          </Suspense>
        </Provider>
      </PageRoot>
    );
  return <RootApp />;
}
