import {
  BaseRouter,
  type CommonNavigationAction,
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type DefaultRouterOptions,
  type EventMapBase,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type Router,
  useNavigationBuilder,
} from '@react-navigation/native';

type SwitchState = NavigationState<ParamListBase>;

/** Tells in which route a screen lives that is not a route of the switch itself, and how to open it there. */
type Locate = (screen: string, params: object | undefined) => { name: string; params: object } | undefined;

let visits = 0;
const newKey = (name: string) => `${name}-${++visits}`;

const shownKey = (state?: { routes?: { key?: string }[] }) => state?.routes?.[0]?.key;

type SwitchRouterOptions = DefaultRouterOptions & { locate: Locate };

/**
 * One route at a time, and nothing kept of the one that was left: each visit starts afresh, also a visit to the route
 * that already shows. Going back never leads from one route to another.
 */
function SwitchRouter({ initialRouteName, locate }: SwitchRouterOptions): Router<SwitchState, NavigationAction> {
  const show = (state: { key: string; routeNames: string[] }, name: string, params?: object): SwitchState => ({
    stale: false,
    type: 'switch',
    key: state.key,
    index: 0,
    routeNames: state.routeNames,
    routes: [{ key: newKey(name), name, params }],
  });
  return {
    ...BaseRouter,
    type: 'switch',
    getInitialState: ({ routeNames, routeParamList }) => {
      const name = initialRouteName ?? routeNames[0] ?? '';
      return show({ key: newKey('switch'), routeNames }, name, routeParamList[name]);
    },
    getRehydratedState(partial, options) {
      const route = partial.routes[partial.index ?? 0];
      if (!route) return this.getInitialState(options);
      const state = show({ key: partial.key ?? newKey('switch'), routeNames: options.routeNames }, route.name);
      return { ...state, routes: [{ ...route, key: route.key ?? newKey(route.name) }] };
    },
    getStateForRouteNamesChange: (state, { routeNames }) => ({ ...state, routeNames }),
    getStateForRouteFocus: (state) => state,
    getStateForAction(state, action) {
      // The browser's history leads to a past state. Of a visit that is over nothing comes back: a member may have signed
      // out meanwhile. The state stays, as a new record, so that the address names the screen that shows.
      if (action.type === 'RESET' && shownKey(action.payload) !== shownKey(state)) return { ...state };
      if (action.type !== 'NAVIGATE') return BaseRouter.getStateForAction(state, action as CommonNavigationAction);
      const { name, params } = action.payload as { name: string; params?: object };
      if (state.routeNames.includes(name)) return show(state, name, params);
      const found = locate(name, params);
      return found ? show(state, found.name, found.params) : null;
    },
    shouldActionChangeFocus: (action) => action.type === 'NAVIGATE',
  };
}

type Props = DefaultNavigatorOptions<ParamListBase, string | undefined, SwitchState, object, EventMapBase, unknown> & {
  locate: Locate;
};

function SwitchNavigator(props: Props) {
  const { state, descriptors, render } = useNavigationBuilder(SwitchRouter, props);
  const shown = state.routes[state.index];
  return render(shown ? descriptors[shown.key]?.render() : null);
}

export const createSwitchNavigator = createNavigatorFactory(SwitchNavigator);
