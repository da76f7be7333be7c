import { Telling } from 'ov-mobile-shared/src/components/page/Telling';
import type { PictureName } from 'ov-mobile-shared/src/components/pictures/pictures';

interface DeleteAccountHeaderProps {
  heading?: string;
  description?: string;
  icon?: PictureName;
}

export const DeleteAccountHeader = ({
  heading = 'Delete account',
  description = 'Please enter your registered email address to initiate account deletion.',
  icon = 'new-Link-Sent-icon2',
}: DeleteAccountHeaderProps) => <Telling picture={icon} title={heading} text={description} />;
