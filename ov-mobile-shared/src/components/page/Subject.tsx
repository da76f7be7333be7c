import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlatformImage } from '../pictures/PlatformImage';
import { type PictureSource, sourceOf } from '../pictures/pictures';
import { Text } from '../text/Text';

type SubjectProps = {
  title: string;
  text?: string | null;
  /** Of a thing. */
  picture?: PictureSource;
  /** Of a person: an `Avatar`, 120 wide. */
  face?: ReactNode;
  /** Below the words: a rating, chips. */
  children?: ReactNode;
};

/** Whoever or whatever a page is about, at its top. */
export function Subject({ face, picture, title, text, children }: SubjectProps) {
  const [titleSize, textSize] = face ? (['TextH4', 'note'] as const) : (['pageTitle', 'lead'] as const);
  return (
    <View style={styles.subject}>
      <View style={styles.picture}>
        {picture ? <PlatformImage source={sourceOf(picture)} fit="contain" style={styles.thing} /> : face}
      </View>
      <Text role="heading" face="manropeBold" size={titleSize} center style={styles.title}>
        {title}
      </Text>
      {text && (
        <Text size={textSize} color="mediumContrast" center>
          {text}
        </Text>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  subject: { alignItems: 'center', paddingBottom: 8 },
  picture: { marginBottom: 12 },
  title: { maxWidth: '100%' },
  thing: { width: 160, height: 160 },
});
