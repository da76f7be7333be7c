import type { AppointmentsState } from '../appointments/types';
import type { AuthState } from '../auth/types';
import type { ChatState } from '../chat/types';
import type { ConnectionsState } from '../connections/types';
import type { EducationalState } from '../educational/types';
import type { KelvoState } from '../kelvo/types';
import type { PaymentState } from '../payment/types';
import type { ProfileState } from '../profile/types';

export interface RootState {
  chat: ChatState;
  auth: AuthState;
  educational: EducationalState;
  profile: ProfileState;
  connections: ConnectionsState;
  appointments: AppointmentsState;
  payment: PaymentState;
  kelvo: KelvoState;
}

/**
 * A slice after a start: as it was stored, but for the fields that tell of something that was under way when the app
 * ended. These stay as they are, and so do fields that are newer than the stored copy.
 */
export function restored<State extends object>(
  current: State,
  stored: Partial<State> | undefined,
  passing: (keyof State)[],
): State {
  const kept: Partial<State> = { ...stored };
  for (const field of passing) delete kept[field];
  // A list that was answered stays known to be so; one whose load failed is asked for anew.
  const { failed } = kept as { failed?: Record<string, boolean> };
  const answered = failed && Object.fromEntries(Object.entries(failed).filter(([, hasFailed]) => !hasFailed));
  return { ...current, ...kept, ...(answered && { failed: answered }) };
}
