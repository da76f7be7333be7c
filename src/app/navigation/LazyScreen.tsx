import { useIsFocused } from '@react-navigation/native';
import { NetworkContext } from 'ov-mobile-shared/src/components/network/NetworkProvider';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { ScreenShown } from 'ov-mobile-shared/src/components/sheet/Overlay';
import { type ComponentType, type ReactNode, useCallback, useContext, useEffect, useState } from 'react';
import type { Navigation, ScreenEntry, ScreenProps } from '../../services/routing';
import { ScreenNet } from '../Provider';
import { NoConnection } from '../startup/NoConnection';
import { useScreenFocus } from './useScreenFocus';

type Load = ScreenEntry<never>['load'];

const loaded = new Map<Load, ComponentType<ScreenProps<never>>>();

/** For a screen that is sure to come soon: it then shows without a blank page before it. */
export const loadAhead = (load: Load) =>
  load().then(
    (screen) => void loaded.set(load, screen),
    () => {}, // it is tried again when the screen opens
  );

/** A screen whose code loads when it is first opened, as the navigators want it. */
export const lazyScreen = (load: Load) => (props: object) => (
  <LazyScreen load={load} {...(props as ScreenProps<never>)} />
);

/** In the browser the loading can fail, and be tried again. */
function LazyScreen({ load, ...props }: ScreenProps<never> & { load: Load }) {
  const [, setLoads] = useState(0);
  const [failed, setFailed] = useState(false);
  const fetch = useCallback(() => {
    setFailed(false);
    load().then(
      (screen) => {
        loaded.set(load, screen);
        setLoads((count) => count + 1);
      },
      () => setFailed(true),
    );
  }, [load]);
  const isMissing = !loaded.has(load);
  const { isConnected } = useContext(NetworkContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is tried again once the network is back
  useEffect(() => {
    if (isMissing) fetch();
  }, [isMissing, fetch, isConnected]);

  const Screen = loaded.get(load);
  if (Screen)
    return (
      <Focus navigation={props.navigation}>
        <Screen {...props} />
      </Focus>
    );
  const onBack = wayBack(props.navigation);
  if (failed) return <NoConnection onBack={onBack} onRetry={fetch} />;
  return <Waiting onBack={onBack} />;
}

const wayBack = (navigation: Navigation) => (navigation.canGoBack() ? () => navigation.goBack() : undefined);

/** Mostly the code is there at once: the mascot comes when it is not. */
function Waiting({ onBack }: { onBack?: () => void }) {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), 300);
    return () => clearTimeout(timer);
  }, []);
  return isLong ? <Page onBack={onBack} status="loading" /> : <Page />;
}

function Focus({ navigation, children }: { navigation: Navigation; children: ReactNode }) {
  const isShown = useIsFocused();
  useScreenFocus(isShown);
  return (
    <ScreenShown value={isShown}>
      <ScreenNet isShown={isShown} onBack={wayBack(navigation)}>
        {children}
      </ScreenNet>
    </ScreenShown>
  );
}
