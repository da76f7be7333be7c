/*
 * Draws a centred picture, heading and text, and fits them to the window: below a height of 640
 * the picture is halved and the text gives up its lead size.
 */
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import type { PictureName } from 'ov-mobile-shared/src/components/pictures/pictures';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

interface AppealProps {
  picture: PictureName;
  /** Its width and height. */
  size?: readonly [width: number, height: number];
  title: string;
  /**
   * Above 150 characters it is set without the lead size in a tall window too; exactly 150 still
   * gets it there.
   */
  text: string;
}

/** What somebody may give for, above the amounts. */
export function Appeal({ picture, size: [width, height] = [200, 160], title, text }: AppealProps) {
  // On a short screen the amounts come into sight.
  const isShort = useWindowDimensions().height < 640;
  // One factor for both sides keeps the proportions: the default 200 by 160 becomes 100 by 80.
  const scale = isShort ? 0.5 : 1;
  return (
    <View style={styles.appeal}>
      <Picture name={picture} size={[width * scale, height * scale]} style={styles.picture} />
      <Text role="heading" face="serifProBold" size="TextH3" center>
        {title}
      </Text>
      <Text size={isShort || text.length > 150 ? undefined : 'lead'} color="mediumContrast" center>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  appeal: { alignItems: 'center', gap: 8, marginBottom: 20 },
  picture: { marginBottom: 12 },
});
