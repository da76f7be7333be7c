import type { ReactNode, Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Animation, moves } from '../pictures/Animation';
import { Picture, type PictureSize } from '../pictures/Picture';
import type { PictureName } from '../pictures/pictures';
import { unframed } from '../sheet/Overlay';
import type { TextHandle } from '../text/Text';
import { TextWithLinks } from '../text/TextWithLinks';

type TellingProps = {
  picture?: PictureName;
  pictureSize?: PictureSize;
  title: string;
  /** For the title to take the focus. */
  titleRef?: Ref<TextHandle>;
  text?: string;
  /** Below the words. */
  children?: ReactNode;
};

/** The content of a page that says one thing. */
export function Telling({ picture, pictureSize, title, titleRef, text, children }: TellingProps) {
  // On a short screen the words come first.
  const size = useWindowDimensions().height < 640 ? 120 : 176;
  return (
    <View style={styles.page}>
      {picture && (
        <View style={styles.picture}>
          {moves(picture) ? (
            <Animation name={picture} size={size} />
          ) : (
            <Picture name={picture} size={pictureSize ?? size} />
          )}
        </View>
      )}
      <TextWithLinks
        ref={titleRef}
        tabIndex={titleRef ? -1 : undefined}
        role="heading"
        face="serifProBold"
        size="TextH3"
        center
        style={titleRef ? unframed : undefined}
      >
        {title}
      </TextWithLinks>
      {text && (
        <TextWithLinks size="lead" color="mediumContrast" center style={styles.text}>
          {text}
        </TextWithLinks>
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
