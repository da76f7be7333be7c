import { AccessibilityInfo, Platform } from 'react-native';

export type ToastType = 'success' | 'danger' | 'warning';
export type ToastPosition = 'top' | 'bottom';
export type Toast = { type: ToastType; position: ToastPosition; message: string; buttonText: string };

const DURATION = 5000;
/** What is told while the screen changes is meant for the next one. */
const CHANGE = 1000;

let current: Toast | undefined;
let shownAt = 0;
let timer: ReturnType<typeof setTimeout> | undefined;
/** Where toasts can appear, the topmost last: a sheet lies above the app and has a place of its own. */
let places: symbol[] = [];
const watchers = new Set<() => void>();

function put(toast: Toast | undefined) {
  clearTimeout(timer);
  current = toast;
  shownAt = Date.now();
  if (toast) timer = setTimeout(() => put(undefined), DURATION);
  tell();
}

function tell() {
  for (const watcher of watchers) watcher();
}

/** Short messages over the screen. A new one replaces the one that shows. */
export const AlertUtil = {
  showSuccessMessage(text: string, buttonText = 'Close', position: ToastPosition = 'top') {
    AlertUtil.showMessage(text, buttonText, position, 'success');
  },

  showErrorMessage(text: string | Error | undefined, callback?: () => void) {
    AlertUtil.showMessage(text, 'Close', 'top', 'danger');
    callback?.();
  },

  /** Texts come in all kinds of capitals. A `name` in them stays as it is written. */
  showMessage(
    text: string | Error | undefined,
    buttonText: string,
    position: ToastPosition,
    type: ToastType,
    name = '',
  ) {
    const words = (text instanceof Error ? text.message : (text ?? '')).toLowerCase();
    const named = words.replace(name.toLowerCase(), () => name);
    const message = named.charAt(0).toUpperCase() + named.slice(1);
    // Everywhere else the toast itself is read out when it appears.
    if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(message);
    put({ type, position, message, buttonText });
  },
};

/** For what draws the message: it shows in the topmost place, and stays when that place goes. */
export const shownToast = {
  at: (place: symbol) => (place === places.at(-1) ? current : undefined),
  hide: () => put(undefined),
  /** What went wrong on a screen is nothing for the next one. */
  screenChanged() {
    if (current?.type === 'danger' && Date.now() - shownAt > CHANGE) put(undefined);
  },
  /** The page tells it in its own place, and for longer. What the back end had to say stays. */
  saidByPage() {
    if (current?.type === 'danger' && current.message.startsWith('Something went wrong')) put(undefined);
  },
  watch(watcher: () => void) {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  },
  join(place: symbol) {
    places = [...places, place];
    tell();
    return () => {
      places = places.filter((other) => other !== place);
      tell();
    };
  },
};
