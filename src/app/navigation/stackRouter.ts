import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { isCall, isRating, Screens } from '../../services/Screens';
import { tabScreens } from './registry';

interface NavigatePayload {
  name: string;
  params?: object;
  pop?: boolean;
}

const tabNames = tabScreens.map(({ name }) => name);

/**
 * What screens can do to a stack.
 *
 * `navigate` opens a screen anew. It leads back to one that is open already, with the new parameters beside its own, where
 * that has the same `getId`, or where the caller wants any of that name (`pop: true`); with `pop: false` it closes nothing
 * for it. A tab is found inside the tab view.
 *
 * A notification may open another matter above a call, or above the rating of a session. From there the way to the tabs
 * leads back to it, and no reset takes away a rating.
 *
 * What a covered screen asks for comes late: its answer has taken long, or somebody has tapped twice. It closes, gives way
 * or goes back where it lies, and what lies over it stays. It opens nothing more.
 */
export function stackRouter<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  const act: typeof original.getStateForAction = (state, action, options) => {
    if (action.type === 'RESET') {
      const next = original.getStateForAction(state, action, options);
      if (!next) return next;
      // The browser's history knows the stack by its key, and drops what the reset has ended.
      const fresh = { ...original.getRehydratedState(next, options), key: state.key };
      const left = upToHalfDone(state.routes, isRating);
      if (!left.length) return fresh;
      const routes = [...left, ...fresh.routes.filter(({ name }) => name !== Screens.TAB_VIEW)];
      return { ...fresh, index: routes.length - 1, routes };
    }
    // Left to itself, a push would take an open screen of the same id from where it lies.
    const push = { ...options, routeGetIdList: {} };
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, push);
    const { name, params, pop } = action.payload as NavigatePayload;
    const isTab = !state.routeNames.includes(name);
    const target = isTab ? { name: Screens.TAB_VIEW, params: { screen: name, params } } : { name, params };
    // Merged in once more, the tab that was last asked for would open again.
    if (name === Screens.TAB_VIEW && params) target.params = { screen: undefined, ...params };

    const isHome = target.name === Screens.TAB_VIEW;
    const left = isHome ? upToHalfDone(state.routes, isBegun) : [];
    if (left.length) return { ...state, index: left.length - 1, routes: left };

    const getId = options.routeGetIdList[target.name];
    const id = getId?.({ params: target.params });
    const isMeant = (route: { name: string; params?: object }) =>
      route.name === target.name && (pop || (id !== undefined && id === getId?.({ params: route.params })));
    const place = state.routes.findLastIndex(isMeant);
    const above = state.routes.slice(place + 1);
    const isKept = pop === false ? above.length > 0 : !isHome && above.some(({ name }) => isBegun(name));
    if (place < 0 || isKept)
      return original.getStateForAction(state, { ...action, type: 'PUSH', payload: target }, push);
    const open = { ...state, index: place, routes: state.routes.slice(0, place + 1) };
    return original.getStateForAction(open, { ...action, payload: { ...target, merge: true } }, push);
  };

  return {
    getStateForAction(state, action, options) {
      const { name } = (action.payload ?? {}) as Partial<NavigatePayload>;
      if (name && !state.routeNames.includes(name) && !tabNames.includes(name)) return null; // the other stack has it
      const { source } = action;
      const place = source ? state.routes.findLastIndex((route) => isFrom(route, source)) : state.index;
      if (place < 0) return state; // it has gone
      const above = state.routes.slice(place + 1);
      if (!above.length) return act(state, action, options);

      const own = { ...state, index: place, routes: state.routes.slice(0, place + 1) };
      const next = act(own, action, options);
      const opens = action.type === 'PUSH' || action.type === 'NAVIGATE';
      if (!next || (opens && next.routes.length > own.routes.length)) return next && state;
      const routes = [...next.routes, ...above];
      return { ...next, index: routes.length - 1, routes } as State;
    },

    /** A tab that answers late comes to the front of the tabs, not over what covers them. */
    getStateForRouteFocus: (state) => state,
  };
}

/** Whether an action comes from a screen, or from a tab inside it: those are known by their names alone. */
const isFrom = ({ key, name }: { key: string; name: string }, source: string) =>
  key === source || (name === Screens.TAB_VIEW && tabNames.some((tab) => source.startsWith(`${tab}-`)));

const isBegun = (name: string) => isCall(name) || isRating(name);

/** The stack up to what lies half done beneath another matter; nothing where there is no such thing. */
function upToHalfDone<Route extends { name: string }>(routes: Route[], isHalfDone: (name: string) => boolean): Route[] {
  const beneath = routes.slice(0, -1);
  // A rating has steps of its own.
  if (isRating(routes.at(-1)?.name ?? '')) return [];
  return beneath.slice(0, beneath.findLastIndex(({ name }) => isHalfDone(name)) + 1);
}
