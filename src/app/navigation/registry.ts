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
import { Screens } from '../../services/Screens';
import type { Member } from '../../store/auth/types';
import { lazyScreen, loadAhead } from './LazyScreen';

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

type Params = ParamsByRoute<BuiltScreens> & {
  tabView: { screen?: string; params?: object; data?: Member | null; fromOnboardFlow?: boolean } | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Params {}
  }
}

/** The tabs in their order. The chats list is a screen of its own too. */
const tabs: (keyof BuiltScreens)[] = [
  'APPOINTMENTS_SCREEN',
  'CHAT_CONTACT_LIST',
  'SERVICE_LIST_SCREEN',
  'SECTION_LIST_SCREEN',
  'PROGRESS_REPORT_SCREEN',
];

export interface RegisteredScreen {
  name: string;
  component: ComponentType;
  getId?: (open: { params: object | undefined }) => string | undefined;
  options: { gestureEnabled?: false };
}

type Key = keyof BuiltScreens;
/** Each is registered with parameters of its own, and opened with these alone. */
const screens = built as Record<Key, ScreenEntry<never>>;

function register(keys: Key[]): RegisteredScreen[] {
  return keys.map((key) => ({
    name: Screens[key],
    component: lazyScreen(screens[key].load),
    getId: screens[key].getId as RegisteredScreen['getId'],
    options: screens[key].locked ? { gestureEnabled: false } : {},
  }));
}

const inStack = (stack: 'App' | 'Auth') =>
  register(
    (Object.keys(screens) as Key[]).filter(
      (key) => (screens[key].in ?? ['App']).includes(stack) && (!tabs.includes(key) || key === 'CHAT_CONTACT_LIST'),
    ),
  );

export const appScreens = inStack('App');
export const authScreens = inStack('Auth');
export const tabScreens = register(tabs);

/** Where the gate leads to: members to their home tab, others to the first screens of both stacks. */
export const loadFirstScreens = (isMember: boolean) => {
  const keys = isMember ? (['SERVICE_LIST_SCREEN'] as const) : (['WELCOME_SCREEN', 'ENTER_NAME_SCREEN'] as const);
  for (const key of keys) void loadAhead(screens[key].load);
};
