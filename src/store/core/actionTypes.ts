/** The stored state is there: each slice takes its own. */
export const STATE_RESTORED = 'store/STATE_RESTORED';
/** Another member signs in while the state still holds the last one's data. */
export const MEMBER_CHANGED = 'store/MEMBER_CHANGED';
