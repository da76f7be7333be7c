import { PageRoot } from 'ov-mobile-shared/src/components/page/PageRoot';
import { Component, createContext, type ReactNode, useContext, useEffect, useLayoutEffect, useState } from 'react';
import { AppState } from 'react-native';
import { Provider as StoreProvider } from 'react-redux';
import { configureStore } from '../store/configureStore';
import { outside } from '../store/outside';
import { MainErrorView } from './MainErrorView';

type Started = ReturnType<typeof configureStore>;

const Crashed = createContext<Started['persistor']['crashed']>(async () => {});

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

  if (crash)
    return (
      <PageRoot>
        <MainErrorView error={crash} />
      </PageRoot>
    );
  if (!isRestored) return null;
  return (
    <Boundary onError={onError}>
      <Crashed value={persistor.crashed}>
        <StoreProvider store={store}>{children}</StoreProvider>
      </Crashed>
    </Boundary>
  );
}

interface ScreenNetProps {
  /** A screen that comes back to the member is drawn anew. */
  isShown: boolean;
  onBack?: () => void;
  children: ReactNode;
}

/** Around one screen: after a fault in it the crash page takes its place, and the rest of the app lives on. */
export function ScreenNet({ isShown, onBack, children }: ScreenNetProps) {
  const [crash, setCrash] = useState<Error>();
  const crashed = useContext(Crashed);
  useLayoutEffect(() => {
    if (!isShown) return () => setCrash(undefined);
  }, [isShown]);

  const onError = (error: Error) => {
    console.warn(error);
    void crashed(); // now: the member may end the app
    setCrash(error);
  };
  if (!crash) return <Boundary onError={onError}>{children}</Boundary>;
  return <MainErrorView error={crash} onBack={onBack} />;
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
