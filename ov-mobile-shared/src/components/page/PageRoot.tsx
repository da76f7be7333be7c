import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { DoubleTapGuard } from '../press/DoubleTapGuard';
import { KeyboardProvider } from './keyboard';

// Browsers have no edges to keep clear of; without a start value the first frame would wait for them.
const noEdges = { frame: { x: 0, y: 0, width: 0, height: 0 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

/** What pages need around them, once at the root of the app. */
export function PageRoot({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? noEdges}>
      <KeyboardProvider>
        <DoubleTapGuard>{children}</DoubleTapGuard>
      </KeyboardProvider>
    </SafeAreaProvider>
  );
}
