import type { NavigationProp } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { RouteName, ScreenKey, Screens } from './Screens';

/** The parameters of every screen, by route name. The registry fills it from the tables of the feature areas. */
export type AppParams = ReactNavigation.RootParamList;

/** What each screen gets. One that is returned to gets new parameters the same way: it has to follow them. */
export interface ScreenProps<Params = undefined> {
  route: { key: string; name: RouteName; params: Params };
  navigation: Navigation;
}

/**
 * `navigate` opens a screen wherever it is: in this stack, in the tab view, in the other stack. It leads back only to the
 * tabs, to a screen of the same `getId`, and with `{ pop: true }` to any of that name. `push`, `replace`, `reset` and
 * `pop` do what they say.
 *
 * All of them can be called after an `await`: once another screen lies over the one that asks, they close, replace or reset
 * it where it lies, and open nothing.
 */
export type Navigation = NavigationProp<AppParams> & {
  push<Name extends keyof AppParams>(...target: Target<Name>): void;
  replace<Name extends keyof AppParams>(...target: Target<Name>): void;
  pop(count?: number): void;
  popToTop(): void;
};
type Target<Name extends keyof AppParams> = undefined extends AppParams[Name]
  ? [name: Name, params?: AppParams[Name]]
  : [name: Name, params: AppParams[Name]];

export interface ScreenEntry<Params> {
  /** Screens load when they are first opened. */
  load: () => Promise<ComponentType<ScreenProps<Params>>>;
  /** Which navigators have the screen; the stack of signed-in members where nothing is said. */
  in?: ('App' | 'Auth')[];
  /**
   * For a screen that may be returned to: what it is open for. `navigate` leads back to the one that is open for the same,
   * with the new parameters beside its own. Without this it always opens anew.
   */
  getId?: (open: { params: Params }) => string | undefined;
  /** The swipe back is off. */
  locked?: true;
}

/**
 * The table of a feature area: `interface SignupScreens { WELCOME_SCREEN: undefined }` says which parameters each of its
 * screens takes, by its key in `Screens`, and `const signupRoutes: RouteTable<SignupScreens>` where the screens are.
 */
export type RouteTable<Area extends { [Key in keyof Area]: Key extends ScreenKey ? unknown : never }> = {
  [Key in keyof Area]: ScreenEntry<Area[Key]>;
};

/** The parameters of an area's screens by route name, as navigation takes them. */
export type ParamsByRoute<Area> = { [Key in keyof Area & ScreenKey as (typeof Screens)[Key]]: Area[Key] };
