import type { push as Native } from './push';

/** Nothing is pushed to a browser, but it has an id, like every phone. */
export const push: typeof Native = {
  async subscribe(_, tellId) {
    const id = globalThis.localStorage?.getItem('pushId') ?? `browser-${Math.random().toString(36).slice(2)}`;
    globalThis.localStorage?.setItem('pushId', id);
    tellId(id);
  },
};
