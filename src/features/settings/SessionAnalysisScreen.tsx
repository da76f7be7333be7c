import { PageTitle } from 'ov-mobile-shared/src/components/headers/PageTitle';
import { SectionHeading } from 'ov-mobile-shared/src/components/headers/SectionHeading';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { ControlRow } from 'ov-mobile-shared/src/components/rows/ControlRow';
import { Lines } from 'ov-mobile-shared/src/components/rows/Lines';
import { useCallback, useEffect, useState } from 'react';
import type { ScreenProps } from '../../services/routing';
import { connectProfile } from '../../store/profile/connector';
import type { Patient } from '../../store/profile/types';

const useProfile = connectProfile(({ profile }) => ({ patient: profile.patient }));

/** May the service analyse the member's sessions? The switch shows what the back end holds. */
export function SessionAnalysisScreen({ navigation }: ScreenProps) {
  const { patient, fetchProfile, updateProfile } = useProfile();
  const [status, setStatus] = useState<'loading' | 'failed' | undefined>('loading');
  /** What was chosen, while it is on its way. */
  const [wanted, setWanted] = useState<boolean>();
  const isAllowed = patient?.allowSessionAnalysis ?? false;

  const look = useCallback(() => {
    fetchProfile(({ kind }) => {
      setStatus(kind === 'done' ? undefined : 'failed');
      setWanted(undefined);
    });
  }, [fetchProfile]);
  const load = useCallback(() => {
    setStatus('loading');
    look();
  }, [look]);
  useEffect(load, [load]);

  const choose = () => {
    if (!patient || wanted !== undefined) return;
    setWanted(!isAllowed);
    const profile = { ...sent(patient), allowSessionAnalysis: !isAllowed };
    updateProfile({ profile, file: null }, ({ kind }) => {
      if (kind === 'done') setWanted(undefined);
      else look(); // it may have been taken all the same
    });
  };

  return (
    <Page onBack={() => navigation.goBack()} status={status} onRetry={load}>
      <PageTitle
        tight
        title="Session Analysis"
        text="We analyze your sessions to help provide the highest quality care."
      />
      <SectionHeading title="Your preferences:" />
      <Lines>
        <ControlRow title="Session Analysis" kind="switch" isOn={wanted ?? isAllowed} onPress={choose} />
      </Lines>
    </Page>
  );
}

/** What the back end asks for beside the choice, as it stands now. */
const sent = ({
  fullName,
  firstName,
  lastName,
  dob,
  emailAddress,
  phoneNumber,
  state,
  gender,
  bio,
  profileImage,
}: Patient): Patient => ({
  fullName,
  firstName,
  lastName,
  dob,
  emailAddress,
  phoneNumber,
  state,
  gender,
  bio,
  profileImage,
});
