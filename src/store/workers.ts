import { appointmentsWorker } from './appointments/worker';
import { signOutWorker } from './auth/signOutWorker';
import { authWorker } from './auth/worker';
import { liveChatWorker } from './chat/liveChatWorker';
import { chatWorker } from './chat/worker';
import { connectionsWorker } from './connections/worker';
import type { Saga } from './core/effects';
import { educationalWorker } from './educational/worker';
import { kelvoWorker } from './kelvo/worker';
import { paymentWorker } from './payment/worker';
import { profileWorker } from './profile/worker';

/** One for each slice, and one for the live chat. */
export const workers: (() => Saga)[] = [
  chatWorker,
  authWorker,
  connectionsWorker,
  liveChatWorker,
  kelvoWorker,
  profileWorker,
  educationalWorker,
  paymentWorker,
  appointmentsWorker,
];

/** These go on when a member signs out. */
export const lastingWorkers: (() => Saga)[] = [signOutWorker];
