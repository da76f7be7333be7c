/*
 * Lets the member upload a profile picture or skip it, then moves on to the difficulties screen.
 * The uploaded picture's key decides what the page shows: without one it offers upload and skip,
 * with one it offers continue and edit. Both ways open the same photo sheet, and both leave
 * through the same handler, which adds the key to the params.
 */
import type { FileRef, Key } from 'ov-mobile-shared/src/api/records';
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { PhotoSheet } from 'ov-mobile-shared/src/components/sheet/PhotoSheet';
import { useState } from 'react';
import { AuthStore } from '../../../services/AuthStore';
import { ask } from '../../../services/ask';
import { ProfileService } from '../../../services/ProfileService';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { connectAuth, useMember } from '../../../store/auth/connector';
import { SignupPage } from '../parts/SignupPage';
import type { OnboardingParams } from './params';

const useAuth = connectAuth(({ auth }) => ({ isLoading: auth.isLoading }));

export function ProfileImageScreen({ route, navigation }: ScreenProps<OnboardingParams | undefined>) {
  const { nickname } = useMember();
  const { isLoading } = useAuth();
  // Starts at null even if the params already carry a picture; only an upload made here fills it.
  const [profileImage, setProfileImage] = useState<Key | null>(null);
  const [isUploading, setIsUploading] = useState(false);
  const [isChoosing, setIsChoosing] = useState(false);

  // profileImage comes after the spread, so this screen's value wins over an earlier one. Skipping
  // therefore hands on an explicit null.
  const goOn = () => navigation.push(Screens.DIFFICULTIES_SCREEN, { ...route.params, profileImage });
  const choose = () => setIsChoosing(true);

  // Runs when the sheet delivers a file. The page shows as loading from here until ask has
  // settled, so ask has to resolve for the flag to be cleared again.
  const upload = async (file: FileRef) => {
    setIsUploading(true);
    // The token is fetched inside the function given to ask, so trouble in reading it is met in
    // the same way as trouble in the upload itself.
    const image = await ask(async () => ProfileService.uploadImage({ file }, (await AuthStore.getAuthToken()) ?? ''));
    setIsUploading(false);
    // With no result the state is left alone: a second upload that yields nothing keeps the first
    // picture, and the buttons stay as they were.
    if (image) setProfileImage(image.fileUrl);
  };

  return (
    <SignupPage
      onBack={() => navigation.goBack()}
      isLoading={isUploading || isLoading}
      picture={
        <Avatar
          user={{ name: nickname, profilePicture: profileImage }}
          size={130}
          ring={profileImage ? 'mainBlue' : undefined}
        />
      }
      title="Upload a profile picture"
      text={
        profileImage
          ? 'Here is how we’ll see you in the app. Want to update your profile picture?'
          : 'You can remain mysterious or you can upload a better profile picture here.'
      }
      footer={
        <>
          {profileImage ? (
            <>
              <PrimaryButton text="Continue" onPress={goOn} />
              <TextLink text="Edit profile picture" onPress={choose} />
            </>
          ) : (
            <>
              <PrimaryButton text="Update profile picture" onPress={choose} />
              <TextLink text="Skip for now" onPress={goOn} />
            </>
          )}
          <PhotoSheet
            isOpen={isChoosing}
            onClosed={() => setIsChoosing(false)}
            title="Update Profile Picture"
            round
            onChosen={upload}
          />
        </>
      }
    />
  );
}
