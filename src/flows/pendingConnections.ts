import type { Body } from 'ov-mobile-shared/src/api/contract';
import { ask, askAndLook, type Failure, quietly } from '../services/ask';
import { ProfileService } from '../services/ProfileService';

let early: ReturnType<typeof ProfileService.getPendingConnections> | undefined;

/** Who would like to be connected is asked for while it is still being found out whether the member comes to that. */
export function askForPendingConnections() {
  early = ProfileService.getPendingConnections();
  early.catch(() => {}); // told where the answer is wanted
}

export function getPendingConnections() {
  const asked = early ?? ProfileService.getPendingConnections();
  early = undefined;
  return asked;
}

/** Answers those who have asked to be connected, or to have the member in a group. A lost answer is no failure. */
export const answerRequests = (answers: Body<'PROCESS_PENDING_CONNECTIONS'>, onFailure: (failure: Failure) => void) =>
  askAndLook(
    () => ProfileService.processPendingConnections(answers),
    async () => {
      const pending = await ask(() => ProfileService.getPendingConnections(), quietly);
      const answered = [...answers.acceptedConnections, ...answers.rejectedConnections];
      return !!pending && !pending.some(({ connectionId }) => answered.includes(connectionId));
    },
    onFailure,
  );
