import { AccessibilityInfo, Platform } from 'react-native';

export type ToastType = 'success' | 'danger' | 'warning';
export type ToastPosition = 'top' | 'bottom';
export type Toast = { type: ToastType; position: ToastPosition; message: string; buttonText: string };
type ToastOptions = Partial<Omit<Toast, 'message'>> & {
  /** Stands in the text, and stays as it is written. */
  name?: string;
};

const DURATION = 5000;
/** What is told while the screen changes is meant for the next one. */
const CHANGE = 1000;

let current: Toast | undefined;
let shownAt = 0;
let timer: ReturnType<typeof setTimeout> | undefined;
/** Where toasts can appear, the topmost last: a sheet lies above the app and has a place of its own. */
let places: symbol[] = [];
/** What the screen keeps free of toasts, below its header. */
let free = { height: 0 };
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
  showSuccessMessage(text: string, options?: ToastOptions) {
    AlertUtil.showMessage(text, { type: 'success', ...options });
  },

  showErrorMessage(text: string | Error | undefined, callback?: () => void) {
    AlertUtil.showMessage(text, { type: 'danger' });
    callback?.();
  },

  /** Texts come in all kinds of capitals: they get one, at their beginning. */
  showMessage(
    text: string | Error | undefined,
    { type = 'warning', position = 'top', buttonText = 'Close', name = '' }: ToastOptions = {},
  ) {
    const given = text instanceof Error ? text.message : (text ?? '');
    const words = given.split(name).map((part) => part.toLowerCase());
    const lowered = words.join(name);
    const message = lowered.charAt(0).toUpperCase() + lowered.slice(1);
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
  freeHeight: () => free.height,
  keepFree(height: number) {
    const mine = { height };
    free = mine;
    tell();
    return () => {
      if (free !== mine) return;
      free = { height: 0 };
      tell();
    };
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
