import type { push as Native } from './push';

const ID = 'pushId';

/** Nothing is pushed to a browser, but it has an id, like every phone. */
export const push: typeof Native = {
  async subscribe(_, tellId) {
    const id = globalThis.localStorage?.getItem(ID) ?? `browser-${Math.random().toString(36).slice(2)}`;
    globalThis.localStorage?.setItem(ID, id);
    tellId(id);
  },
  async unsubscribe() {},
  getId: async () => globalThis.localStorage?.getItem(ID) ?? undefined,
};
