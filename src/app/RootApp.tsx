/*
 * Puts the app together from the outside in: the store first, then push notifications, the page,
 * the network layer and the navigator. `Network` takes its state and action from the store, so it
 * can only stand inside `Provider`. The toasts lie beside the network layer, not in it.
 */
import { Toasts } from 'ov-mobile-shared/src/components/common/Toasts';
import { NetworkProvider } from 'ov-mobile-shared/src/components/network/NetworkProvider';
import { PageRoot } from 'ov-mobile-shared/src/components/page/PageRoot';
import { bugReports } from 'ov-mobile-shared/src/platform/bugReports';
import type { ReactNode } from 'react';
import { PushNotificationHandler } from '../notifications/PushNotificationHandler';
import { NavigationService } from '../services/NavigationService';
import { connectAuth } from '../store/auth/connector';
import { AppNavigator } from './navigation/AppNavigator';
import { Provider } from './Provider';
import { UpdateDialog } from './startup/UpdateDialog';

export function RootApp() {
  return (
    <Provider>
      <PushNotificationHandler>
        <PageRoot>
          <Network>
            <AppNavigator ref={NavigationService.setTopNavigator} onScreen={bugReports.reportScreen} />
            <UpdateDialog />
          </Network>
          <Toasts />
        </PageRoot>
      </PushNotificationHandler>
    </Provider>
  );
}

/**
 * Picks the two slices that `NetworkProvider` is given; the hook adds the action creators, of
 * which `Network` uses `updateNetworkStatus`.
 */
const useNetwork = connectAuth(({ auth, chat }) => ({ auth, chat }));

function Network({ children }: { children: ReactNode }) {
  const { auth, chat, updateNetworkStatus } = useNetwork();
  return (
    <NetworkProvider auth={auth} chat={chat} updateNetworkStatus={updateNetworkStatus} nav={NavigationService}>
      {children}
    </NetworkProvider>
  );
}
