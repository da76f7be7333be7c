import { ProfileComponent } from 'ov-mobile-shared/src/components/settings/ProfileComponent';
import { useState } from 'react';
import type { ScreenProps } from '../../services/routing';
import { connectProfile } from '../../store/profile/connector';
import type { ProfileUpdate } from '../../store/profile/types';
import { OfMember } from './OfMember';

const useProfile = connectProfile(() => ({}));

export function UpdateProfileScreen({ navigation }: ScreenProps) {
  const { updateProfile } = useProfile();
  const [isSaving, setIsSaving] = useState(false);

  const save = (update: ProfileUpdate) => {
    setIsSaving(true);
    updateProfile(update, ({ kind }) => {
      setIsSaving(false);
      if (kind === 'done') navigation.goBack();
    });
  };

  return (
    <OfMember onBack={() => navigation.goBack()}>
      {(patient) => (
        <ProfileComponent
          profile={patient}
          isLoading={isSaving}
          backClicked={() => navigation.goBack()}
          updateProfile={save}
        />
      )}
    </OfMember>
  );
}
