/*
 * Shows the member's picture above the full name, and makes the picture a button with a pencil on
 * it when `onEdit` is given. It holds no state: the parent decides whether the picture can be
 * changed and passes in the photo chosen.
 */
import { StyleSheet, View } from 'react-native';
import type { FileRef } from '../../api/records';
import { colors } from '../../styles/colors';
import { Avatar } from '../avatar/Avatar';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text } from '../text/Text';
import type { ProfileOfMember } from './profileForm';

interface OwnPictureProps {
  profile: ProfileOfMember;
  /** Chosen a moment ago, and not yet saved. */
  photo?: FileRef;
  /** While the picture can be changed. */
  onEdit?: () => void;
}

export function OwnPicture({ profile, photo, onEdit }: OwnPictureProps) {
  const { fullName, profileImage, colorCode } = profile;
  // A photo just chosen wins over the stored picture, so the member sees it before it is saved;
  // without one `profileImage` is used. The same element serves both cases below, with and without
  // the button.
  const picture = (
    <Avatar user={{ name: fullName, profilePicture: photo?.uri ?? profileImage, colorCode }} size={120} />
  );
  return (
    <View style={styles.person}>
      {onEdit ? (
        <Press onPress={onEdit} aria-label="Update Profile Picture">
          {picture}
          <View style={styles.pencil}>
            <Icon name="edit-2" size={18} color="white" />
          </View>
        </Press>
      ) : (
        picture
      )}
      <Text role="heading" face="manropeBold" size="TextH4" center>
        {fullName}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  person: { alignItems: 'center', gap: 12 },
  pencil: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 18,
    borderColor: colors.white,
    backgroundColor: colors.mainBlue,
  },
});
