import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { accents } from '../../styles/colors';
import { ProgressBar } from '../marks/ProgressBar';
import { BANNER_HEIGHT, BannerShown } from '../network/banner';
import { column } from '../page/column';
import { PlatformImage } from '../pictures/PlatformImage';
import { type PictureSource, sourceOf } from '../pictures/pictures';
import { Text } from '../text/Text';
import { useLines } from '../text/useLines';

type ListBandProps = {
  picture: PictureSource;
  title?: string;
  text?: string;
  read: number;
  /** Missing while nobody knows. */
  total?: number;
  percent: number;
  /** Whether the page's header lies over it. */
  isUnderHeader: boolean;
};

const HEADER = 56;

/** The top of a list of articles: what they have in common, and how many are read. The first row reaches into it. */
export function ListBand({ picture, title, text, read, total, percent, isUnderHeader }: ListBandProps) {
  const { top } = useSafeAreaInsets();
  const banner = useContext(BannerShown) ? BANNER_HEIGHT : 0;
  const header = isUnderHeader ? top + banner + HEADER : 0;
  const lines = useLines();
  return (
    <View style={[styles.band, { paddingTop: header }]}>
      <View style={styles.frame}>
        <PlatformImage source={sourceOf(picture)} style={styles.picture} />
      </View>
      <View style={[styles.dusk, { height: header }]} />
      <View style={[styles.fade, { marginTop: Math.max(88, 132 - top) }]}>
        <View style={[column, styles.words]}>
          <Text role="heading" face="manropeBold" size="pageTitle" color="white" center>
            {title}
          </Text>
          {!!text && (
            <Text color="white" center numberOfLines={lines(4)}>
              {text}
            </Text>
          )}
          <View style={styles.bar}>
            <ProgressBar percent={percent} label="Completed" color="white" track="trackOnNight" height={10} />
          </View>
          <View style={styles.count}>
            <Text face="manropeBold" color="white">
              Completed
            </Text>
            {total !== undefined && <Text face="manropeBold" color="white">{`${read} of ${total} `}</Text>}
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { marginBottom: -32, overflow: 'hidden', backgroundColor: accents.libraryNight },
  frame: { position: 'absolute', top: 0, left: '-10%', width: '120%', alignItems: 'center' },
  picture: { width: '100%', maxWidth: 560, height: 228 },
  // The header's white controls show on light pictures too.
  dusk: {
    position: 'absolute',
    top: 0,
    width: '100%',
    backgroundImage: `linear-gradient(${accents.libraryNight}, ${accents.noNight})`,
  },
  // The picture stays clear above; the words stand on its night.
  fade: {
    paddingTop: 32,
    paddingBottom: 56,
    backgroundImage: `linear-gradient(${accents.noNight}, ${accents.libraryNight} 32px)`,
  },
  words: { gap: 4 },
  bar: { marginTop: 12 },
  count: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
});
