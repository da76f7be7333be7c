import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { type ReactNode, useEffect } from 'react';
import { connectProfile } from '../../store/profile/connector';
import type { Patient } from '../../store/profile/types';

interface OfMemberProps {
  onBack: () => void;
  children: (patient: Patient) => ReactNode;
}

const useProfile = connectProfile(({ profile: { patient, isLoading, error } }) => ({ patient, isLoading, error }));

/** For screens that can't do without the member's profile. Once it is there, no reload takes the screen away. */
export function OfMember({ onBack, children }: OfMemberProps) {
  const { patient, isLoading, error, fetchProfile } = useProfile();
  const isMissing = !patient;
  useEffect(() => {
    if (isMissing) fetchProfile();
  }, [isMissing, fetchProfile]);
  if (patient) return children(patient);
  return <Page onBack={onBack} status={error && !isLoading ? 'failed' : 'loading'} onRetry={() => fetchProfile()} />;
}
