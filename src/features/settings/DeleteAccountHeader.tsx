import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import type { PictureName } from 'ov-mobile-shared/src/components/pictures/pictures';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, View } from 'react-native';

interface DeleteAccountHeaderProps {
  heading?: string;
  description?: string;
  icon?: PictureName;
}

export function DeleteAccountHeader({
  heading = 'Delete account',
  description = 'Please enter your registered email address to initiate account deletion.',
  icon = 'new-Link-Sent-icon2',
}: DeleteAccountHeaderProps) {
  return (
    <View style={styles.header}>
      <Picture name={icon} size={120} />
      <Text role="heading" face="serifProBold" size="TextH3" center style={styles.heading}>
        {heading}
      </Text>
      <Text size="bodyTextM" color="mediumContrast" center>
        {description}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 8, paddingTop: 24, paddingBottom: 28 },
  heading: { marginTop: 12 },
});
