import { appStorage } from 'ov-mobile-shared/src/platform/appStorage';
import { CALENDAR_EVENT, USER_ID } from './constants/session';

const FORMER_ID = 'userId';

/** Phones that were updated keep what goes with the member under names that don't say so. */
export async function takeOverFormerKeys() {
  const userId = await appStorage.get(FORMER_ID);
  if (!userId) return;
  for (const key of await appStorage.keys()) {
    // An appointment in the phone's calendar was noted by its id alone.
    if ((await appStorage.get(key)) !== key) continue;
    await appStorage.set(CALENDAR_EVENT + key, key);
    await appStorage.remove(key);
  }
  for (const key of ['nickName', 'branchLink', 'chatsOf']) await appStorage.remove(key);
  await appStorage.set(USER_ID, userId);
  await appStorage.remove(FORMER_ID); // last: what breaks off before is taken over at the next start
}
