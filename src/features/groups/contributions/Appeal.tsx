import { Picture, type PictureSize } from 'ov-mobile-shared/src/components/pictures/Picture';
import type { PictureName } from 'ov-mobile-shared/src/components/pictures/pictures';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, View } from 'react-native';

interface AppealProps {
  picture: PictureName;
  size?: PictureSize;
  title: string;
  text: string;
}

/** What somebody may give for, above the amounts. */
export const Appeal = ({ picture, size = [200, 160], title, text }: AppealProps) => (
  <View style={styles.appeal}>
    <Picture name={picture} size={size} style={styles.picture} />
    <Text role="heading" face="serifProBold" size="TextH3" center>
      {title}
    </Text>
    <Text color="mediumContrast" center>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  appeal: { alignItems: 'center', gap: 8, marginBottom: 20 },
  picture: { marginBottom: 12 },
});
