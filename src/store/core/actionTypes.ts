/** The stored state is there: each slice takes its own. */
export const STATE_RESTORED = 'store/STATE_RESTORED';
/** A member signs in who is not the one whose data the state holds. */
export const MEMBER_CHANGED = 'store/MEMBER_CHANGED';
