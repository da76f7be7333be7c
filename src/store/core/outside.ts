import type { SendBirdAction } from 'ov-mobile-shared/src/clients/SendBirdAction';
import type { SendBirdChatEvent, SendBirdConnection } from 'ov-mobile-shared/src/clients/SendBirdEvents';
import type { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import type { SocketClient } from 'ov-mobile-shared/src/services/SocketClient';
import type { AuthStore } from '../../services/AuthStore';
import type { KeyValueStorage } from '../../services/KeyValueStorage';
import type { NavigationService } from '../../services/NavigationService';

/** A client of which there is one. */
type Single<Client> = { getInstance(): Client };

/** What workers reach beyond the store, under the names it has in the app. */
export interface Outside {
  AlertUtil: typeof AlertUtil;
  AuthStore: typeof AuthStore;
  KeyValueStorage: typeof KeyValueStorage;
  NavigationService: Pick<typeof NavigationService, 'getCurrentRouteParams'>;
  SendBirdAction: Single<SendBirdAction>;
  SendBirdChatEvent: Single<SendBirdChatEvent>;
  SendBirdConnection: Single<SendBirdConnection>;
  SocketClient: Single<SocketClient>;
}
