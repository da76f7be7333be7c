import { type ReactNode, useContext } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { accents, type Color, colorOf } from '../../styles/colors';
import { BANNER_HEIGHT, BannerShown } from '../network/banner';
import { Text } from '../text/Text';
import { column } from './column';
import { PageHeader, type PageHeaderProps } from './PageHeader';

type BandProps = PageHeaderProps & {
  /** From the left to the right end, or from the top `down`. */
  colors: readonly [from: Color, ...on: Color[]];
  down?: boolean;
  /** A small line in capitals over the heading. */
  above?: string;
  heading?: string;
  text?: string;
  /** Around a number or a picture; the heading then speaks to the member. */
  centred?: boolean;
  /** Below the words. */
  children?: ReactNode;
};

/** The `opening` of a place with a look of its own: a coloured top that the first card reaches into. */
export function Band({ colors, down = false, above, heading, text, centred = false, children, ...header }: BandProps) {
  const { top } = useSafeAreaInsets();
  const shades = colors.map(colorOf);
  return (
    <View style={styles.band}>
      <StatusBar barStyle="light-content" />
      <View
        style={[
          styles.ground,
          {
            backgroundColor: shades[0],
            backgroundImage: `linear-gradient(${down ? 180 : 72}deg, ${[...shades, shades.at(-1)].slice(0, Math.max(2, shades.length)).join(', ')})`,
          },
        ]}
      >
        <View style={[styles.disc, styles.left]} />
        <View style={[styles.disc, styles.right]} />
      </View>
      <View style={{ paddingTop: top }}>
        <PageHeader {...header} color="white" />
        {useContext(BannerShown) && <View style={{ height: BANNER_HEIGHT }} />}
      </View>
      <View style={[column, styles.words, centred && styles.centred]}>
        {above && (
          <Text face="manropeBold" size="overlineTextS" color="white" center={centred} style={styles.above}>
            {above}
          </Text>
        )}
        {heading && (
          <Text
            role="heading"
            face={centred ? 'serifProBold' : 'manropeBold'}
            size={centred ? 'TextH3' : 'pageTitle'}
            color="white"
            center={centred}
          >
            {heading}
          </Text>
        )}
        {text && (
          <Text color="white" center={centred}>
            {text}
          </Text>
        )}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // What follows begins 32 higher, over the colour.
  band: { paddingBottom: 56, marginBottom: -32 },
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  disc: { position: 'absolute', backgroundColor: accents.bandShade },
  left: { width: 640, height: 640, left: -440, bottom: -520, borderRadius: 320 },
  right: { width: 520, height: 520, right: -220, bottom: -450, borderRadius: 260 },
  words: { gap: 4, paddingTop: 4 },
  centred: { alignItems: 'center' },
  above: { textTransform: 'uppercase' },
});
