import { colors } from '../styles/colors';
import { element } from './element';
import type { localNotifications as Native } from './localNotifications';

const DURATION = 12_000;

let handle: ((data: object) => void) | undefined;
let shown: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

function remove() {
  clearTimeout(timer);
  shown?.remove();
  shown = undefined;
}

/** Notifications show inside the page, as a banner at its top. */
export const localNotifications: typeof Native = {
  async createChannel() {},

  async onTap(newHandle) {
    handle = newHandle;
  },

  show({ title, message, data }) {
    remove();
    if (!globalThis.document) return;
    const open = element('button', styles.open, [
      element('div', styles.title, [title]),
      element('div', styles.message, [message]),
    ]);
    open.onclick = () => {
      remove();
      handle?.(data);
    };
    const close = element('button', styles.close, ['Close']);
    close.onclick = remove;
    shown = element('div', styles.banner, [open, close]);
    shown.role = 'status';
    document.body.append(shown);
    timer = setTimeout(remove, DURATION);
  },

  removeAll: remove,
};

const button = { border: '0', background: 'none', cursor: 'pointer', fontSize: '15px', lineHeight: '21px' };
const styles = {
  banner: {
    position: 'fixed',
    zIndex: '10000', // above sheets and dialogs, as a phone shows it
    top: '12px',
    left: '50%',
    transform: 'translateX(-50%)',
    display: 'flex',
    boxSizing: 'border-box',
    width: '92%',
    maxWidth: '480px',
    borderRadius: '12px',
    background: colors.white,
    boxShadow: '0 8px 24px rgba(17, 28, 36, 0.2)',
  },
  open: { ...button, flex: '1', minWidth: '0', padding: '14px 0 14px 16px', textAlign: 'left' },
  title: { color: colors.highContrast, fontFamily: 'Manrope-Bold', overflowWrap: 'anywhere' },
  message: { color: colors.mediumContrast, fontFamily: 'Manrope-Medium', overflowWrap: 'anywhere' },
  close: { ...button, padding: '14px 16px', color: colors.primaryText, fontFamily: 'Manrope-Bold' },
} satisfies Record<string, Partial<CSSStyleDeclaration>>;
