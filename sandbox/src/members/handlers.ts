import type { Handlers } from '../core/handlers.ts';
import { activityHandlers } from './activity.ts';
import { connectionHandlers } from './connections.ts';
import { groupHandlers } from './groups.ts';
import { learningHandlers } from './learning.ts';
import { profileHandlers } from './profile.ts';
import { providerHandlers } from './providers.ts';
import { signInHandlers } from './signIn.ts';

export const membersHandlers = {
  ...signInHandlers,
  ...profileHandlers,
  ...connectionHandlers,
  ...providerHandlers,
  ...learningHandlers,
  ...groupHandlers,
  ...activityHandlers,
} satisfies Partial<Handlers>;
