// The native half of drawing: keeps the committed tree, checks what it gets, tells the app what happens to its views.
import type { Platform } from '../contracts.ts';
import { guard } from '../faults.ts';
import { fontNames } from './fonts.ts';
import { complain, refuse } from './modules.ts';
import { frameOf, places } from './places.ts';
import { draw, drawn, type ViewNode, within } from './tree.ts';

/** React Native's own views that its code generator knows nothing of. */
const CORE =
  /^(RCT)?(View|Text|VirtualText|RawText|ImageView|ScrollView|ScrollContentView|SinglelineTextInputView|MultilineTextInputView|Image|TextInlineImage|SafeAreaView)$|^(AndroidTextInput|AndroidHorizontalScrollView)$/;

/** Browsers show letters outside of a text, phones don't. */
function holding(parent: ViewNode) {
  const last = parent.children.at(-1);
  if (last?.view === 'RCTRawText' && !parent.view.endsWith('Text'))
    complain(`"${last.props.text}" stands outside of a text, in ${parent.view}`);
  return parent;
}

let send: (handle: unknown, type: string, event: object) => void = () => {};
let onMount: (node: ViewNode) => void = () => {};
let onEnter: (node: ViewNode, platform: Platform) => void = () => {};
const mounted = new Set<number>();

/** All views as the native half has them, and those in the window. */
export let standing = new Map<number, ViewNode>();
let window = new Set<number>();
let isAndroid = false;
let isAway = false;

/** The member leaves the app, or comes back. Android changes no view in between. */
export function leave(away: boolean) {
  isAway = away && isAndroid;
  mount();
}

/** Tells a view of the app that something happened to it. */
export const tell = (node: ViewNode, type: string, event: object = {}) =>
  guard(() => send(node.handle, type, { target: node.tag, ...event }));

interface Handlers {
  /** Plays what the views of libraries tell the app once they stand. */
  onMount: typeof onMount;
  /** Each time that a view comes into the window. */
  onEnter: typeof onEnter;
  onFrame: () => void;
}

export function makeScreen(platform: Platform, views: Set<string>, { onFrame, ...handlers }: Handlers) {
  ({ onMount, onEnter } = handlers);
  isAndroid = platform === 'android';
  const fonts = fontNames(platform);
  const check = (view: string, props: Record<string, unknown>) => {
    if (!views.has(view) && !views.has(view.replace(/^RCT/, '')) && !CORE.test(view) && !/^ViewManager/.test(view))
      refuse(`There is no view "${view}"`);
    for (const [name, value] of Object.entries(props))
      if (typeof value === 'number' && !Number.isFinite(value)) refuse(`${view}: ${name} is ${value}`);
    if (typeof props.fontFamily === 'string' && !fonts.has(props.fontFamily))
      complain(`The app has no font "${props.fontFamily}"`);
  };

  return {
    createNode(tag: number, view: string, _root: number, given: ViewNode['props'] | null, handle: unknown): ViewNode {
      const props = given ?? {};
      check(view, props);
      return { tag, view, props, handle, children: [] };
    },
    cloneNode: (node: ViewNode) => ({ ...node }),
    cloneNodeWithNewChildren: (node: ViewNode, children: ViewNode[] = []) => holding({ ...node, children }),
    cloneNodeWithNewProps(node: ViewNode, props: ViewNode['props']) {
      check(node.view, props);
      return { ...node, props: { ...node.props, ...props } };
    },
    cloneNodeWithNewChildrenAndProps(node: ViewNode, ...rest: [ViewNode['props']] | [ViewNode[], ViewNode['props']]) {
      const [children, props] = rest.length === 2 ? rest : [[], rest[0]];
      check(node.view, props);
      return holding({ ...node, children, props: { ...node.props, ...props } });
    },
    appendChild(parent: ViewNode, child: ViewNode) {
      parent.children.push(child);
      return holding(parent);
    },
    createChildSet: () => [] as ViewNode[],
    appendChildToSet: (set: ViewNode[], child: ViewNode) => void set.push(child),
    completeRoot(_root: number, set: ViewNode[]) {
      draw(set);
      onFrame();
      setTimeout(mount, 1);
    },

    ...places,
    findShadowNodeByTag_DEPRECATED: (tag: number) => [...within(drawn())].find((node) => node.tag === tag),
    setNativeProps: (node: ViewNode, props: ViewNode['props']) => check(node.view, props),
    dispatchCommand: (node: ViewNode, name: string, values: unknown[]) => command(node, name, values),
    sendAccessibilityEvent() {},
    setIsJSResponder() {},
    configureNextLayoutAnimation: (_config: object, done: () => void) => void setTimeout(done, 1),

    registerEventHandler(handler: typeof send) {
      send = handler;
    },
    unstable_DefaultEventPriority: 0x20,
    unstable_DiscreteEventPriority: 0x2,
    unstable_ContinuousEventPriority: 0x8,
    unstable_IdleEventPriority: 0x10000000,
    unstable_getCurrentEventPriority: () => 0x20,
  };
}

/** Android takes the covered screens of a stack out of it. */
function* inWindow(nodes: ViewNode[]): Generator<ViewNode> {
  for (const node of nodes) {
    yield node;
    yield* inWindow(isAndroid && node.view === 'RNSScreenStack' ? node.children.slice(-1) : node.children);
  }
}

function mount() {
  if (isAway) return;
  standing = new Map([...within(drawn())].map((node) => [node.tag, node]));
  const before = window;
  window = new Set();
  for (const node of inWindow(drawn())) {
    window.add(node.tag);
    if (!before.has(node.tag)) onEnter(node, isAndroid ? 'android' : 'ios');
  }
  for (const tag of mounted) if (!standing.has(tag)) mounted.delete(tag);
  for (const node of standing.values()) {
    if (mounted.has(node.tag)) continue;
    mounted.add(node.tag);
    if (node.props.onLayout) tell(node, 'topLayout', { layout: frameOf(node) });
    onMount(node);
  }
}

function command(node: ViewNode, name: string, _values: unknown[]) {
  if (name === 'focus') tell(node, 'topFocus');
  if (name === 'blur') tell(node, 'topBlur');
}
