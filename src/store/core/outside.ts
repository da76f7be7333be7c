import type { ContentfulClient } from 'ov-mobile-shared/src/clients/ContentfulClient';
import type { SendBirdAction } from 'ov-mobile-shared/src/clients/SendBirdAction';
import type { SendBirdChatEvent, SendBirdConnection } from 'ov-mobile-shared/src/clients/SendBirdEvents';
import type { TextStorage } from 'ov-mobile-shared/src/platform/appStorage';
import type { bugReports } from 'ov-mobile-shared/src/platform/bugReports';
import type { addToCalendar } from 'ov-mobile-shared/src/platform/calendar';
import type { push } from 'ov-mobile-shared/src/platform/push';
import type { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import type { SocketClient } from 'ov-mobile-shared/src/services/SocketClient';
import type { AppointmentService } from '../../services/AppointmentService';
import type { AuthService } from '../../services/AuthService';
import type { AuthStore } from '../../services/AuthStore';
import type { ConversationService } from '../../services/ConversationService';
import type { NavigationService } from '../../services/NavigationService';
import type { owedRemovals } from '../../services/owedRemovals';
import type { PaymentService } from '../../services/PaymentService';
import type { ProfileService } from '../../services/ProfileService';
import type { SchedulingService } from '../../services/SchedulingService';

/** A client of which there is one. */
type Single<Client> = { getInstance(): Client };

/** What workers reach beyond the store, under the names it has in the app. */
export interface Outside {
  AlertUtil: typeof AlertUtil;
  AppointmentService: typeof AppointmentService;
  AuthService: typeof AuthService;
  AuthStore: typeof AuthStore;
  ContentfulClient: typeof ContentfulClient;
  ConversationService: typeof ConversationService;
  KeyValueStorage: TextStorage;
  NavigationService: Pick<typeof NavigationService, 'getCurrentRouteParams' | 'isShowingTabs'>;
  PaymentService: typeof PaymentService;
  ProfileService: typeof ProfileService;
  SchedulingService: typeof SchedulingService;
  SendBirdAction: Single<SendBirdAction>;
  SendBirdChatEvent: Single<SendBirdChatEvent>;
  SendBirdConnection: Single<SendBirdConnection>;
  SocketClient: Single<SocketClient>;
  bugReports: typeof bugReports;
  calendar: { addToCalendar: typeof addToCalendar };
  owedRemovals: typeof owedRemovals;
  push: Pick<typeof push, 'unsubscribe'>;
}
