import { useState } from 'react';
import { EmptyState } from '../marks/EmptyState';
import { FailedState } from '../marks/FailedState';
import { Page } from '../page/Page';
import { PlatformImage } from '../pictures/PlatformImage';
import { SoundPlayer } from '../player/SoundPlayer';

type MediaViewProps = { type?: 'image' | 'video'; uri?: string; goBack: () => void };

/** A picture or a film, as large as the screen. */
export function MediaViewComponent({ type, uri, goBack }: MediaViewProps) {
  return (
    <Page onBack={goBack} scroll={false} background="white">
      {!uri ? (
        <EmptyState picture="something-wrong" title="That didn’t load" />
      ) : type === 'video' ? (
        <SoundPlayer key={uri} isFilm uri={uri} label="Film" />
      ) : (
        <PictureView key={uri} uri={uri} />
      )}
    </Page>
  );
}

function PictureView({ uri }: { uri: string }) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <FailedState onRetry={() => setHasFailed(false)} />;
  return (
    <PlatformImage
      source={{ uri }}
      fit="contain"
      label="Picture"
      onError={() => setHasFailed(true)}
      style={{ flex: 1, width: '100%' }}
    />
  );
}
