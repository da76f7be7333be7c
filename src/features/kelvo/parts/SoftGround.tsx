import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { sourceOf } from 'ov-mobile-shared/src/components/pictures/pictures';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How high the row with the back control is. */
const HEADER = 56;
const RATIO = 390 / 100;
/** Of the picture, what lies below its shapes. */
const BELOW = 0.06;

/** A soft colour behind the top of a page. It ends above the title, whatever the device has at its upper edge. */
export function SoftGround() {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const height = Math.max(width / RATIO, (top + HEADER) / (1 - BELOW));
  return (
    <View style={[styles.ground, { height: top + HEADER }]}>
      <PlatformImage
        source={sourceOf('rewardBgBlob')}
        style={{ position: 'absolute', right: 0, bottom: -BELOW * height, width: height * RATIO, height }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, width: '100%', overflow: 'hidden' },
});
