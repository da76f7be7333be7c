import type { Id } from 'ov-mobile-shared/src/api/records';
import { PLAYER_ID, USER_ID } from './constants/session';
import { KeyValueStorage, SECRET } from './KeyValueStorage';

/** What is pushed to a member who has left this device still reaches it, until the back end has heard of that. */
export interface OwedRemoval {
  playerId: Id;
  token: string;
  memberId?: Id;
}

const removalsIn = (text: string | undefined): OwedRemoval[] => JSON.parse(text ?? '[]');
const change = (edit: (owed: OwedRemoval[]) => OwedRemoval[]) =>
  KeyValueStorage.change(SECRET.OWED_REMOVALS, async (text) => JSON.stringify(edit(removalsIn(text)))).catch(
    console.warn,
  );

export const owedRemovals = {
  getAll: () => KeyValueStorage.get(SECRET.OWED_REMOVALS).then(removalsIn, (): OwedRemoval[] => []),

  /** The member with this token leaves the device. */
  async add(token: string) {
    const playerId = await KeyValueStorage.get(PLAYER_ID);
    if (!playerId) return;
    const owed: OwedRemoval = { playerId, token, memberId: await KeyValueStorage.get(USER_ID) };
    await change((others) => [...others, owed]);
    await KeyValueStorage.remove(PLAYER_ID);
  },

  isDone: ({ token }: OwedRemoval) => change((all) => all.filter((one) => one.token !== token)),
};
