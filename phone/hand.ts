// A member's eyes and finger. Controls are found as screen readers find them: by what they are and how they are called.

import { performance } from 'node:perf_hooks';
import { setTimeout as pause } from 'node:timers/promises';
import type { RouteName } from '../src/services/Screens.ts';
import { guard } from './faults.ts';
import { reach } from './modules.ts';
import { tell } from './native/screen.ts';
import { drawn, type ViewNode, within } from './native/tree.ts';
import { screenParams } from './screenParams.ts';

type Name = string | RegExp;
/** Line breaks count as spaces. */
const fits = (text: string, name: Name) => {
  const line = text.replace(/\s+/g, ' ').trim();
  return typeof name === 'string' ? line === name : name.test(line);
};

/** What can be seen and touched: of the screens on a stack the last one alone. */
export function* visible(nodes: ViewNode[] = drawn()): Generator<ViewNode> {
  for (const node of nodes) {
    const { props, view, children } = node;
    if (props.display === 'none' || props.accessibilityElementsHidden || props['aria-hidden']) continue;
    if (props.importantForAccessibility === 'no-hide-descendants') continue;
    yield node;
    yield* visible(view === 'RNSScreenStack' ? children.slice(-1) : children);
  }
}

export const words = (nodes = drawn()) =>
  [...visible(nodes)].flatMap(({ props }) => (props.text ? [String(props.text)] : []));
const labelOf = (node: ViewNode) => String(node.props.accessibilityLabel ?? words([node]).join(''));
export const isCalled = (node: ViewNode, name: Name) => fits(labelOf(node), name);

/** Looks again and again, for fifteen seconds: several phones run side by side. */
export async function until<Found>(what: string, look: () => Found | undefined): Promise<Found> {
  for (let tries = 0; tries < 750; tries++) {
    const found = look();
    if (found !== undefined) return found;
    await pause(20);
  }
  throw new Error(`${what} does not show. What does: ${words().join(' | ')}`);
}

/** What lies on top is drawn last. */
export const find = (what: string, test: (node: ViewNode) => boolean) =>
  until(what, () => [...visible()].findLast(test));

/** Waits for it. */
export const see = (text: Name) =>
  find(`"${text}"`, (node) => /Text$/.test(node.view) && fits(words([node]).join(''), text));

const touch = (node: ViewNode, height: number) => {
  const at = { pageX: 20, pageY: height, locationX: 5, locationY: 5, screenX: 20, screenY: height, force: 1 };
  return { ...at, identifier: 0, target: node.tag, timestamp: performance.now() };
};

let presses = 0;

/**
 * A short touch, sent the way that the native half sends it. Each has a height of its own on the screen: two quick ones
 * at the same place are a double tap.
 */
export async function press(name: Name, height = 100 + 50 * (++presses % 10)) {
  const control = await find(`"${name}"`, ({ props, ...node }) => {
    const state = props.accessibilityState as { disabled?: boolean } | undefined;
    return Boolean(props.accessible) && !state?.disabled && fits(labelOf({ props, ...node }), name);
  });
  const target = [...within([control])].findLast(({ view }) => view !== 'RCTRawText') ?? control;
  const finger = touch(target, height);
  tell(target, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger], targetTouches: [finger] });
  await pause(60);
  const lifted = { ...finger, timestamp: performance.now() };
  tell(target, 'topTouchEnd', { ...lifted, touches: [], changedTouches: [lifted], targetTouches: [] });
  await pause(20);
}

export async function write(field: Name, text: string) {
  const isField = ({ view }: ViewNode) => /TextInput/.test(view);
  const input = await find(`The field "${field}"`, (node) => isField(node) && isCalled(node, field));
  tell(input, 'topFocus');
  tell(input, 'topChange', { text, eventCount: 1 });
  await pause(20);
}

/** On Android a list drops down, on iOS a wheel comes up in a sheet. */
export async function choose(list: Name, entry: string) {
  const isPicker = ({ view }: ViewNode) => /Picker/.test(view);
  if (![...visible()].some(isPicker)) await press(list);
  const picker = await find(`The list "${list}"`, isPicker);
  const entries = picker.props.items as { label: string; value?: string }[];
  const index = entries.findIndex(({ label }) => label === entry);
  if (index < 0) throw new Error(`"${entry}" is not among ${entries.map(({ label }) => label)}`);
  if (picker.view === 'RNCPicker') {
    tell(picker, 'topChange', { newValue: entries[index]?.value, newIndex: index });
    await pause(20);
    await press('Done');
  } else tell(picker, 'topSelect', { position: index });
  await pause(20);
}

interface Navigation {
  navigate(name: string, params?: object): void;
  getState(): { routeNames: string[] };
}
/** React's record of a component. */
interface Component {
  memoizedProps: { navigation?: Navigation; route?: { name: string } } | null;
  return: Component | null;
}

/** The screen that a view belongs to, as React keeps it. */
function screenOf(view: ViewNode | undefined) {
  let component = view?.handle as Component | null | undefined;
  while (component && !(component.memoizedProps?.navigation && component.memoizedProps.route))
    component = component.return;
  return component?.memoizedProps;
}

/** Messages lie over it, and belong to no screen. */
const shownScreen = () => screenOf([...visible()].findLast(screenOf));

/** Waits until a screen is there, by its name. */
export async function arrive(name: string) {
  await find(`The screen ${name}`, (view) => screenOf(view)?.route?.name === name);
  reach(`screen ${name}`);
}

/** The screens of the stack that shows. */
export const screenNames = () => shownScreen()?.navigation?.getState().routeNames ?? [];

/** Opens a screen by its name, without the way that leads there. Gives the name of the one that shows then. */
export async function open(name: string) {
  guard(() => shownScreen()?.navigation?.navigate(name, { ...screenParams[name as RouteName] }));
  await pause(50);
  await find(`${name}, or any word,`, ({ props }) => Boolean(props.text));
  return shownScreen()?.route?.name;
}
