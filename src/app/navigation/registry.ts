import type { ComponentType } from 'react';
import { type AppointmentsScreens, appointmentsRoutes } from '../../features/appointments/routes';
import { type ChatScreens, chatRoutes } from '../../features/chat/routes';
import { type ChatbotsScreens, chatbotsRoutes } from '../../features/chatbots/routes';
import { type ConnectionsScreens, connectionsRoutes } from '../../features/connections/routes';
import { type GroupsScreens, groupsRoutes } from '../../features/groups/routes';
import { type IntroScreens, introRoutes } from '../../features/intro/routes';
import { type KelvoScreens, kelvoRoutes } from '../../features/kelvo/routes';
import { type LibraryScreens, libraryRoutes } from '../../features/library/routes';
import { type PaymentsScreens, paymentsRoutes } from '../../features/payments/routes';
import { type PolicyScreens, policyRoutes } from '../../features/policies/routes';
import { type ReportScreens, reportRoutes } from '../../features/report/routes';
import { type SessionScreens, sessionRoutes } from '../../features/session/routes';
import { type SettingsScreens, settingsRoutes } from '../../features/settings/routes';
import { type ExtendedSignupScreens, extendedSignupRoutes } from '../../features/signup/extended/routes';
import { type SignupScreens, signupRoutes } from '../../features/signup/routes';
import type { ParamsByRoute, RouteTable, ScreenEntry } from '../../services/routing';
import { type ScreenKey, Screens } from '../../services/Screens';
import type { Member } from '../../store/auth/types';
import { lazyScreen, loadAhead } from './LazyScreen';
import { Placeholder } from './Placeholder';

// Every feature area adds its screens here: their parameters and their table.
interface BuiltScreens
  extends AppointmentsScreens,
    ChatbotsScreens,
    ChatScreens,
    ConnectionsScreens,
    ExtendedSignupScreens,
    GroupsScreens,
    IntroScreens,
    KelvoScreens,
    LibraryScreens,
    PaymentsScreens,
    PolicyScreens,
    ReportScreens,
    SessionScreens,
    SettingsScreens,
    SignupScreens {}
const built: RouteTable<BuiltScreens> = {
  ...appointmentsRoutes,
  ...chatbotsRoutes,
  ...chatRoutes,
  ...connectionsRoutes,
  ...extendedSignupRoutes,
  ...groupsRoutes,
  ...introRoutes,
  ...kelvoRoutes,
  ...libraryRoutes,
  ...paymentsRoutes,
  ...policyRoutes,
  ...reportRoutes,
  ...sessionRoutes,
  ...settingsRoutes,
  ...signupRoutes,
};

type Unbuilt = Exclude<ScreenKey, keyof BuiltScreens | 'TAB_VIEW'>;
type Params = ParamsByRoute<BuiltScreens> & { [Key in Unbuilt as (typeof Screens)[Key]]: object | undefined } & {
  tabView: { screen?: string; params?: object; data?: Member | null; fromOnboardFlow?: boolean } | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Params {}
  }
}

/** Keys that no navigator has and nothing navigates with. */
const unused: ScreenKey[] = ['PATIENT_ON_BOARDING_SCREEN', 'REMINDERS_SCREEN', 'KELVO_ON_BOARDING_HOME', 'KELVO_HOME'];

/** The tabs in their order. The chats list is a screen of its own too. */
const tabs: ScreenKey[] = [
  'APPOINTMENTS_SCREEN',
  'CHAT_CONTACT_LIST',
  'SERVICE_LIST_SCREEN',
  'SECTION_LIST_SCREEN',
  'PROGRESS_REPORT_SCREEN',
];

export interface RegisteredScreen {
  name: string;
  component: ComponentType;
  options: { gestureEnabled?: false };
}

const placeholder: ScreenEntry<never> = { load: async () => Placeholder };

function entryOf(key: ScreenKey): ScreenEntry<never> {
  return (built as Partial<Record<ScreenKey, ScreenEntry<never>>>)[key] ?? placeholder;
}

function register(keys: ScreenKey[]): RegisteredScreen[] {
  return keys.map((key) => ({
    name: Screens[key],
    component: lazyScreen(entryOf(key).load),
    options: entryOf(key).locked ? { gestureEnabled: false } : {},
  }));
}

const keys = (Object.keys(Screens) as ScreenKey[]).filter((key) => key !== 'TAB_VIEW' && !unused.includes(key));
const inStack = (stack: 'App' | 'Auth') =>
  register(
    keys.filter(
      (key) => (entryOf(key).in ?? ['App']).includes(stack) && (!tabs.includes(key) || key === 'CHAT_CONTACT_LIST'),
    ),
  );

export const appScreens = inStack('App');
export const authScreens = inStack('Auth');
export const tabScreens = register(tabs);

/** Where the gate leads to: the first screens of both stacks. */
export const loadFirstScreens = () => {
  for (const key of ['WELCOME_SCREEN', 'ENTER_NAME_SCREEN'] as const) void loadAhead(entryOf(key).load);
};
