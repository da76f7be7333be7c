import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { Covered } from 'ov-mobile-shared/src/components/page/Covered';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { type ReactElement, useEffect, useEffectEvent } from 'react';
import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinkOffers } from '../../links/LinkOffers';
import { PushNotificationHandler } from '../../notifications/PushNotificationHandler';
import { type RouteName, Screens } from '../../services/Screens';
import { connectAppState } from '../../store/auth/connector';
import { connectConnections } from '../../store/connections/connector';
import { startMember } from '../startup/memberStart';
import { BadgedTabIcon } from './BadgedTabIcon';
import { hasBadge } from './badges';
import { tabScreens } from './registry';

const Tab = createBottomTabNavigator();

const tabs = {
  [Screens.APPOINTMENTS_SCREEN]: { icon: 'calendar', label: 'Appointments' },
  [Screens.CHAT_CONTACT_LIST]: { icon: 'message-circle', label: 'Chats' },
  [Screens.SERVICE_LIST_SCREEN]: { icon: 'home', label: 'Home' },
  [Screens.SECTION_LIST_SCREEN]: { icon: 'book-open', label: 'Learning library' },
  [Screens.PROGRESS_REPORT_SCREEN]: { icon: 'user', label: 'Progress report' },
} as const;
type TabName = keyof typeof tabs;

/** A keyboard comes to the bar before the many things on a tab, not after them. */
const IN_BROWSER = Platform.OS === 'web';
const shownBelow = { order: 1, borderTopWidth: StyleSheet.hairlineWidth, borderBottomWidth: 0 } as ViewStyle;

const useBadges = connectAppState((state) =>
  Object.fromEntries(Object.keys(tabs).map((name) => [name, hasBadge(name as RouteName, state)])),
);

const useConnections = connectConnections(({ auth, connections }) => ({
  memberId: auth.meta?.userId ?? '',
  hasConnections: connections.connectionsFetchedFor === auth.meta?.userId,
}));

/** In a browser the other tabs lie behind the one that shows, where the keyboard would still find them. */
const OneTab = ({ children }: { children: ReactElement }) => <Covered covered={!useIsFocused()}>{children}</Covered>;

export function TabView() {
  const { memberId, hasConnections, ...creators } = useConnections();
  const load = useEffectEvent(() => startMember(creators, memberId, hasConnections));
  useEffect(() => {
    load();
    // What waits opens above the tab view, as a step of its own: so the browser's back button leads to the tabs.
    let goes: (() => void) | undefined;
    const arrival = setTimeout(() => {
      goes = PushNotificationHandler.tabViewStands();
    });
    return () => {
      clearTimeout(arrival);
      goes?.();
    };
  }, []);
  const badges = useBadges() as Record<string, unknown>;
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <Tab.Navigator
        initialRouteName={Screens.SERVICE_LIST_SCREEN}
        screenLayout={({ children }) => <OneTab>{children}</OneTab>}
        backBehavior="initialRoute"
        screenOptions={{
          headerShown: false,
          tabBarShowLabel: false,
          tabBarPosition: IN_BROWSER ? 'top' : 'bottom',
          tabBarStyle: [
            { height: Math.max(70, 54 + bottom), borderTopColor: colors.borderColor },
            IN_BROWSER && shownBelow,
          ],
          tabBarIconStyle: { flex: 1 }, // in the middle of the bar
        }}
        screenListeners={({ route, navigation }) => ({
          // The library may have been opened to choose an article for somebody; its own tab always shows it as it is. Left
          // to itself, the press would bring back the parameters that the tab had.
          tabPress(event) {
            if (route.name !== Screens.SECTION_LIST_SCREEN) return;
            event.preventDefault();
            navigation.navigate(route.name, { forAssignment: false });
          },
        })}
      >
        {tabScreens.map(({ name, component }) => {
          const { icon, label } = tabs[name as TabName];
          const badge = badges[name] === true;
          return (
            <Tab.Screen
              key={name}
              name={name}
              component={component}
              options={{
                tabBarAccessibilityLabel: badge ? `${label}, something new` : label,
                tabBarIcon: ({ focused }) => <BadgedTabIcon iconName={icon} focused={focused} hasBadge={badge} />,
              }}
            />
          );
        })}
      </Tab.Navigator>
      <LinkOffers />
    </>
  );
}
