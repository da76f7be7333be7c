import { DefaultTheme, type LinkingOptions, NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { viewChanged } from 'ov-mobile-shared/src/components/press/secondHalf';
import { shownToast } from 'ov-mobile-shared/src/services/AlertUtil';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useRef } from 'react';
import { Platform } from 'react-native';
import { NavigationService, type TopNavigator } from '../../services/NavigationService';
import { Screens } from '../../services/Screens';
import { AuthLoading } from '../startup/AuthLoading';
import { NoInternetIntro } from '../startup/NoInternetIntro';
import { SigningOut } from '../startup/SigningOut';
import { appScreens, authScreens, type RegisteredScreen, tabScreens } from './registry';
import { createSwitchNavigator } from './SwitchNavigator';
import { stackRouter } from './stackRouter';
import { TabView } from './TabView';

const Switch = createSwitchNavigator();
const Stack = createNativeStackNavigator();

const stackProps = { screenOptions: { headerShown: false }, UNSTABLE_router: stackRouter };
const toScreen = (screen: RegisteredScreen) => <Stack.Screen key={screen.name} {...screen} />;

function AppStack() {
  return (
    <Stack.Navigator {...stackProps} initialRouteName={Screens.ENTER_NAME_SCREEN}>
      {appScreens.map(toScreen)}
      <Stack.Screen name={Screens.TAB_VIEW} component={TabView} getId={() => 'tabs'} />
    </Stack.Navigator>
  );
}

function AuthStack() {
  return (
    <Stack.Navigator {...stackProps} initialRouteName={Screens.WELCOME_SCREEN}>
      {authScreens.map(toScreen)}
    </Stack.Navigator>
  );
}

const names = (screens: RegisteredScreen[]) => screens.map(({ name }) => name);

/** A screen that the shown stack doesn't have is opened in the other one, in place of that one's first screen. */
function locate(screen: string, params: object | undefined) {
  const nested = { screen, params };
  if (names(authScreens).includes(screen)) return { name: 'Auth', params: nested };
  if (screen === Screens.TAB_VIEW || names(appScreens).includes(screen)) return { name: 'App', params: nested };
  if (names(tabScreens).includes(screen)) return { name: 'App', params: { screen: Screens.TAB_VIEW, params: nested } };
}

/**
 * In the browser the address names the screen and carries nothing else; going there anew starts the app. On a phone no
 * link opens a screen.
 */
const linking: LinkingOptions<ReactNavigation.RootParamList> | undefined =
  Platform.OS === 'web'
    ? {
        prefixes: [],
        getStateFromPath: () => undefined,
        getPathFromState: (state) => `/${NavigationService.getCurrentRouteParams(state as NavigationState)?.routeName}`,
      }
    : undefined;

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.screenBG } };

interface Props {
  ref: (navigator: TopNavigator | null) => void;
  /** Tells which screen the member has come to. */
  onScreen: (name: string) => void;
}

export function AppNavigator({ ref, onScreen }: Props) {
  const shown = useRef<string>(undefined);
  const screenChanged = (state?: NavigationState) => {
    const { routeName = '', key } = NavigationService.getCurrentRouteParams(state) ?? {};
    if (key !== shown.current) {
      viewChanged();
      shownToast.screenChanged();
    }
    shown.current = key;
    onScreen(routeName);
  };
  return (
    <NavigationContainer
      ref={ref}
      linking={linking}
      theme={theme}
      documentTitle={{ formatter: () => 'Orvanta' }}
      onStateChange={screenChanged}
    >
      <Switch.Navigator initialRouteName="AuthLoading" locate={locate}>
        <Switch.Screen name="AuthLoading" component={AuthLoading} />
        <Switch.Screen name="NoInternetIntro" component={NoInternetIntro} />
        <Switch.Screen name="App" component={AppStack} />
        <Switch.Screen name="SigningOut" component={SigningOut} />
        <Switch.Screen name="Auth" component={AuthStack} />
      </Switch.Navigator>
    </NavigationContainer>
  );
}
