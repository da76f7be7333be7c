import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebPageProps } from './WebPage';

const MAY = 'allow-scripts allow-forms allow-popups allow-top-navigation-to-custom-protocols';

export function WebPage({ url, title, loader, failed: Failed, onMessage, style }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoaded, setIsLoaded] = useState(false);
  // All that a page may learn about a frame that stays empty.
  const [isOffline, setIsOffline] = useState(!navigator.onLine);
  // A page of the app's own origin could reach into the app; any other keeps its origin, and with it its storage.
  const isOwn = new URL(url, window.location.href).origin === window.location.origin;

  useEffect(() => {
    const listen = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) onMessage?.(String(data));
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [onMessage]);

  if (isOffline)
    return (
      <View style={[styles.page, styles.failed, style]}>
        <Failed onRetry={() => setIsOffline(!navigator.onLine)} />
      </View>
    );
  return (
    <View style={[styles.page, style]}>
      <iframe
        ref={frame}
        src={url}
        title={title}
        sandbox={isOwn ? MAY : `${MAY} allow-same-origin`}
        onLoad={() => setIsLoaded(true)}
        style={{ border: 0, width: '100%', height: '100%' }}
      />
      {!isLoaded && loader && <View style={StyleSheet.absoluteFill}>{loader}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, failed: { justifyContent: 'center' } });
