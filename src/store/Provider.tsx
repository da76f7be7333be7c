import { Component, type ReactNode, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { Provider as StoreProvider } from 'react-redux';
import { configureStore } from './configureStore';
import { MainErrorView } from './MainErrorView';
import { outside } from './outside';

type Started = ReturnType<typeof configureStore>;

/**
 * The store around the app. What is inside shows once the state of the last run is there; after a fault in the program,
 * the crash page takes its place.
 */
export function Provider({ children }: { children: ReactNode }) {
  const [crash, setCrash] = useState<Error>();
  const [isRestored, setRestored] = useState(false);
  const [{ store, persistor, onError }] = useState(() => {
    let started: Started | undefined;
    const onError = (error: Error) => {
      console.warn(error);
      started?.persistor.crashed();
      setCrash(error);
    };
    started = configureStore(onError, outside);
    return { ...started, onError };
  });

  useEffect(() => {
    persistor.restored.then(() => setRestored(true));
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') persistor.flush();
    });
    return () => {
      subscription.remove();
      persistor.flush();
    };
  }, [persistor]);

  if (crash) return <MainErrorView error={crash.stack} errorDesc={crash.message} />;
  if (!isRestored) return null;
  return (
    <Boundary onError={onError}>
      <StoreProvider store={store}>{children}</StoreProvider>
    </Boundary>
  );
}

/** Only a class can catch what is thrown while the screens are drawn. */
class Boundary extends Component<{ onError: (error: Error) => void; children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: Error) {
    this.props.onError(error);
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
