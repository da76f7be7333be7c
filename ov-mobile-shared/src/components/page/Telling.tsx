import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Animation, moves } from '../pictures/Animation';
import { Picture } from '../pictures/Picture';
import type { PictureName } from '../pictures/pictures';
import { Text } from '../text/Text';

type TellingProps = {
  picture?: PictureName;
  title: string;
  text?: string;
  /** Below the words. */
  children?: ReactNode;
};

/** The content of a page that says one thing. */
export function Telling({ picture, title, text, children }: TellingProps) {
  return (
    <View style={styles.page}>
      {picture && (
        <View style={styles.picture}>
          {moves(picture) ? <Animation name={picture} size={176} /> : <Picture name={picture} size={176} />}
        </View>
      )}
      <Text role="heading" face="serifProBold" size="TextH3" center>
        {title}
      </Text>
      {text && (
        <Text size="lead" color="mediumContrast" center style={styles.text}>
          {text}
        </Text>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 16 },
  picture: { marginBottom: 24 },
  text: { maxWidth: 330 },
});
