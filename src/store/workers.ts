import { appointmentsWorker } from './appointments/worker';
import { signOutWorker } from './auth/signOutWorker';
import { authWorker } from './auth/worker';
import { catchUpWorker } from './catchUp';
import { liveChatWorker } from './chat/liveChatWorker';
import { chatWorker } from './chat/worker';
import { connectionsWorker } from './connections/worker';
import type { Saga } from './core/effects';
import type { RootState } from './core/state';
import { educationalWorker } from './educational/worker';
import { kelvoWorker } from './kelvo/worker';
import { paymentWorker } from './payment/worker';
import { profileWorker } from './profile/worker';

const ofSlices: Record<keyof RootState, () => Saga> = {
  chat: chatWorker,
  auth: authWorker,
  connections: connectionsWorker,
  kelvo: kelvoWorker,
  profile: profileWorker,
  educational: educationalWorker,
  payment: paymentWorker,
  appointments: appointmentsWorker,
};

/** One for each slice, one for the live chat, and one for what failed to load. */
export const workers: (() => Saga)[] = [...Object.values(ofSlices), liveChatWorker, catchUpWorker];

/** These go on when a member signs out. */
export const lastingWorkers: (() => Saga)[] = [signOutWorker];
