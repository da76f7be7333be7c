import type { Key } from 'ov-mobile-shared/src/api/records';
import type { Member } from '../../../store/auth/types';
import type { ProfileUpdate } from '../../../store/profile/types';
import type { IntakeParams } from '../useIntake';

/** The longer onboarding hands on all that it was opened with, and its own answers. */
export interface OnboardingParams {
  data?: Member | null;
  /** Null: the member goes without a picture. */
  profileImage?: Key | null;
  connectionSuggestions?: string[];
}

/** The intake form's own answers, beside what the member has chosen to book. */
export interface ConsentParams extends IntakeParams {
  profileRequest?: ProfileUpdate['profile'];
}
