import { PageRoot } from 'ov-mobile-shared/src/components/page/PageRoot';
import { lazy, Suspense } from 'react';
import { RootApp } from './RootApp';

const Gallery =
  process.env.EXPO_OS === 'web' && globalThis.location?.pathname === '/gallery'
    ? lazy(async () => ({ default: (await import('../features/gallery/GalleryScreen')).GalleryScreen }))
    : undefined;

export function App() {
  if (Gallery)
    return (
      <PageRoot>
        <Suspense>
          <Gallery />
        </Suspense>
      </PageRoot>
    );
  return <RootApp />;
}
