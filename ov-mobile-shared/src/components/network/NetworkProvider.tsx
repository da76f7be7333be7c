import { createContext, type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { watchNetwork } from '../../platform/networkState';
import { type Color, colorOf, colors } from '../../styles/colors';
import { Text } from '../text/Text';
import { useTold } from '../text/useTold';
import { BANNER_HEIGHT, BANNER_TOP, BannerShown } from './banner';

interface Props {
  auth: { socketConnected: boolean; meta: { userId?: string } | null };
  chat: { sendbirdStatus: number };
  updateNetworkStatus: (status: { isConnected: boolean }) => void;
  nav: { getCurrentRouteParams(): { routeName: string } | undefined; isShowing(route: 'App'): boolean };
  children: ReactNode;
}

export const NetworkContext = createContext({ isConnected: true });

const CHATBOT_ROUTE = 'chatInstance';

/** Watches the network for the whole app, and says over every screen what is cut off. */
export function NetworkProvider({ auth, chat, updateNetworkStatus, nav, children }: Props) {
  const [state, setState] = useState({ isConnected: true });
  const { top } = useSafeAreaInsets();
  useEffect(
    () =>
      watchNetwork((isConnected) => {
        setState((known) => (known.isConnected === isConnected ? known : { isConnected }));
        updateNetworkStatus({ isConnected });
      }),
    [updateNetworkStatus],
  );

  const banner = chooseBanner();
  useTold(banner?.text);
  return (
    <NetworkContext value={state}>
      <BannerShown value={!!banner}>{children}</BannerShown>
      {banner && (
        <View
          role="alert"
          aria-live="polite"
          pointerEvents="none"
          style={[styles.banner, { top: top + BANNER_TOP, backgroundColor: colorOf(banner.color) }]}
        >
          <Text size="subTextM" color="white">
            {banner.text}
          </Text>
          {banner.isWorking && (
            <ActivityIndicator aria-hidden size="small" color={colors.white} style={styles.spinner} />
          )}
        </View>
      )}
    </NetworkContext>
  );

  function chooseBanner(): { text: string; color: Color; isWorking?: boolean } | undefined {
    if (!state.isConnected) return { text: 'No Internet Connection', color: 'bannerOff' };
    if (!auth.socketConnected) return { text: 'Trying to reconnect', color: 'bannerSocket', isWorking: true };
    // Before the member is in, there is no chat service to miss, and a chatbot does without it.
    const isIn = !!auth.meta?.userId && nav.isShowing('App');
    if (!isIn || nav.getCurrentRouteParams()?.routeName === CHATBOT_ROUTE) return undefined;
    if (chat.sendbirdStatus === 0) return { text: 'Chat Service disconnected', color: 'bannerOff' };
    if (chat.sendbirdStatus === 3) return { text: 'Reconnecting Chat Service', color: 'bannerChat', isWorking: true };
  }
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: 0,
    right: 0,
    minHeight: BANNER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  spinner: { marginLeft: 5 },
});
