import { PageRoot } from 'ov-mobile-shared/src/components/page/PageRoot';
import { lazy, Suspense } from 'react';
import { Text, View } from 'react-native';

const Gallery =
  __DEV__ && globalThis.location?.pathname === '/gallery'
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
  return (
    <View>
      <Text>Orvanta</Text>
    </View>
  );
}
