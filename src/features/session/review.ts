import type { Appointment, Id } from 'ov-mobile-shared/src/api/records';
import type { SessionReview } from 'ov-mobile-shared/src/components/session/TelehealthCompletedComponent';
import type { TelesessionDetails } from '../../flows/session';

/** What is known of a session that is over. It travels through all that follows. */
export type CompletedSessionParams = Omit<Partial<TelesessionDetails>, 'appointment'> & {
  appointment: Partial<Appointment>;
  providerId?: Id;
  /** The provider's. */
  name?: string;
  startedAt?: string;
  completedAt?: string;
  /** The session was some time ago. */
  delayedFeedback?: boolean;
};

export type FeedbackParams = CompletedSessionParams & Partial<SessionReview> & { publicFeedback?: string | null };
