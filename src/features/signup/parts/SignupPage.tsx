import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useTextScale } from 'ov-mobile-shared/src/components/text/useLines';
import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

type PictureProps = ComponentProps<typeof Picture>;

/** The share of the screen's height that a picture may take: short phones need the room for the words. */
const LARGEST_PICTURE = 0.32;
/** Where more than a question has to be read, a screen needs this height for a picture too, with texts of usual size. */
const ROOM_FOR_ALL = 620;
/** The lines that titles are written in need this width. */
const ROOM_FOR_LINES = 360;

interface SignupPageProps {
  onBack?: () => void;
  /** One of the app's own by its name, or whatever else is drawn in its place. */
  picture?: PictureProps['name'] | ReactElement;
  /** A number for a square, or its width and height. */
  pictureSize?: PictureProps['size'];
  title?: string;
  /** Smaller texts. */
  compact?: boolean;
  text?: ReactNode;
  /** What else scrolls, below the text. */
  children?: ReactNode;
  /** Stays at the bottom: the field, the main button, a link. */
  footer?: ReactNode;
  isLoading?: boolean;
  /** Behind everything. */
  backdrop?: ReactNode;
}

/** The layout of all sign-up screens: a picture, a question, and the way on at the bottom. */
export function SignupPage({
  onBack,
  picture,
  pictureSize = 120,
  title,
  compact = false,
  text,
  children,
  footer,
  isLoading,
  backdrop,
}: SignupPageProps) {
  const { width, height } = useWindowDimensions();
  const scale = useTextScale();
  const isDecoration = typeof picture === 'string';
  const hasRoom = !isDecoration || !children || height / scale >= ROOM_FOR_ALL;
  return (
    <Page
      onBack={onBack}
      isLoading={isLoading}
      backdrop={backdrop}
      footer={footer && <View style={styles.footer}>{footer}</View>}
    >
      {!children && <View style={styles.above} />}
      <View style={[styles.opening, !children && styles.alone, !onBack && styles.first]}>
        {picture && hasRoom && (
          <View style={styles.picture}>
            {isDecoration ? (
              <Picture
                name={picture}
                size={pictureSize}
                style={{ maxWidth: '100%', maxHeight: height * LARGEST_PICTURE }}
              />
            ) : (
              picture
            )}
          </View>
        )}
        {title && (
          <Text role="heading" face="serifProBold" size={compact ? 'TextH5' : 'TextH3'} center>
            {width / scale < ROOM_FOR_LINES ? title.replace(/\s*\n\s*/g, ' ') : title}
          </Text>
        )}
        {text && (
          <Text size={compact ? 'bodyTextS' : 'subTextL'} color="mediumContrast" center>
            {text}
          </Text>
        )}
      </View>
      {children ?? <View style={styles.below} />}
    </Page>
  );
}

// What is free is shared so that picture and question stand a little above the middle.
const styles = StyleSheet.create({
  above: { flexGrow: 1 },
  below: { flexGrow: 2 },
  opening: { gap: 16, paddingBottom: 16 },
  alone: { paddingTop: 8 },
  first: { paddingTop: 16 },
  picture: { width: '100%', alignItems: 'center', marginBottom: 8 },
  footer: { gap: 12 },
});
