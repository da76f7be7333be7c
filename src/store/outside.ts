import { ContentfulClient } from 'ov-mobile-shared/src/clients/ContentfulClient';
import { SendBirdAction } from 'ov-mobile-shared/src/clients/SendBirdAction';
import { SendBirdChatEvent, SendBirdConnection } from 'ov-mobile-shared/src/clients/SendBirdEvents';
import { bugReports } from 'ov-mobile-shared/src/platform/bugReports';
import { addToCalendar } from 'ov-mobile-shared/src/platform/calendar';
import { push } from 'ov-mobile-shared/src/platform/push';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { SocketClient } from 'ov-mobile-shared/src/services/SocketClient';
import { AppointmentService } from '../services/AppointmentService';
import { AuthService } from '../services/AuthService';
import { AuthStore } from '../services/AuthStore';
import { ConversationService } from '../services/ConversationService';
import { KeyValueStorage } from '../services/KeyValueStorage';
import { NavigationService } from '../services/NavigationService';
import { owedRemovals } from '../services/owedRemovals';
import { PaymentService } from '../services/PaymentService';
import { ProfileService } from '../services/ProfileService';
import { SchedulingService } from '../services/SchedulingService';
import type { Outside } from './core/outside';

/** The app's own, in place of which a test puts others. */
export const outside: Outside = {
  AlertUtil,
  AppointmentService,
  AuthService,
  AuthStore,
  // Nobody waits for what the workers read: it is asked for again, or done without.
  ContentfulClient: { getEntries: (query) => ContentfulClient.getEntries(query, true) },
  ConversationService,
  KeyValueStorage,
  NavigationService,
  PaymentService,
  ProfileService,
  SchedulingService,
  SendBirdAction,
  SendBirdChatEvent,
  SendBirdConnection,
  SocketClient,
  bugReports,
  calendar: { addToCalendar },
  owedRemovals,
  push,
};
