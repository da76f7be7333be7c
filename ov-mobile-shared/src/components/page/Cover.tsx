import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../../styles/colors';
import { IconButton } from '../buttons/IconButton';
import { PlatformImage } from '../pictures/PlatformImage';
import { type PictureSource, sourceOf } from '../pictures/pictures';

type CoverProps = {
  picture: PictureSource;
  height?: number;
  onBack?: () => void;
  /** `IconButton`s with `onPicture`. */
  right?: ReactNode;
};

/** The `opening` of a page about one thing: its picture across the top, with white buttons on it. */
export function Cover({ picture, height = 320, onBack, right }: CoverProps) {
  const { top } = useSafeAreaInsets();
  // On a short screen the words below it are still in view.
  const room = useWindowDimensions().height * 0.4;
  return (
    <View style={[styles.cover, { height: Math.min(height, room) }]}>
      <PlatformImage source={sourceOf(picture)} style={styles.picture} />
      <View style={[styles.row, { paddingTop: top + 6 }]}>
        {onBack ? <IconButton onPicture name="chevron-left" label="Back" onPress={onBack} /> : <View />}
        <View style={styles.right}>{right}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { marginBottom: 16, backgroundColor: colors.highContrastBG },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
  right: { flexDirection: 'row', gap: 8 },
});
