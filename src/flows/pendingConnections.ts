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
