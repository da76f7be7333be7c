import { setSendbirdAppId } from 'ov-mobile-shared/src/clients/SendBirdAction';
import { environmentConfig } from 'ov-mobile-shared/src/constants/environment';
import { bugReports } from 'ov-mobile-shared/src/platform/bugReports';
import { splashScreen } from 'ov-mobile-shared/src/platform/splashScreen';
import { HttpClient } from 'ov-mobile-shared/src/services/HttpClient';
import { SocketClient } from 'ov-mobile-shared/src/services/SocketClient';
import 'ov-mobile-shared/src/styles/fonts'; // a browser fetches them while the rest loads
import { LogBox } from 'react-native';
import { DeepLinkService } from '../../links/DeepLinkService';
import { PushNotificationHandler } from '../../notifications/PushNotificationHandler';
import { AuthStore } from '../../services/AuthStore';
import { INSTABUG_TOKEN, SENDBIRD_APP_ID } from '../../services/constants/services';
import { NavigationService } from '../../services/NavigationService';
import { askAhead } from './gate';

/** Sets up what there is one of in the app, before anything is drawn. */
export function initializeUtils() {
  splashScreen.keep();
  askAhead();
  HttpClient.initialize(environmentConfig.baseUrl, AuthStore, NavigationService);
  setSendbirdAppId(SENDBIRD_APP_ID);
  quieten();
  SocketClient.init(environmentConfig.wsUrl, PushNotificationHandler.attachLocalListeners);
  DeepLinkService.init();
  bugReports.start(INSTABUG_TOKEN);
  bugReports.setUserAttribute('type', 'Member');
  bugReports.setUserAttribute('environment', environmentConfig.environment);
}

/**
 * Members see no developer's messages, and a fault outside of drawing leaves the app running. While the app is being
 * worked on, all of that is wanted.
 */
function quieten() {
  if (__DEV__) {
    // Whole records and callbacks travel as parameters; nothing writes the navigation state down.
    LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);
    return;
  }
  for (const level of ['log', 'warn', 'error'] as const) console[level] = () => {};
  const { ErrorUtils } = globalThis as { ErrorUtils?: { setGlobalHandler(handle: () => void): void } };
  ErrorUtils?.setGlobalHandler(() => {});
}
