import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { pictures } from 'ov-mobile-shared/src/components/pictures/pictures';
import { StyleSheet } from 'react-native';

/** The light shapes behind some of the screens. */
export const Backdrop = () => <PlatformImage source={pictures['signin-bg']} style={styles.whole} />;

const styles = StyleSheet.create({
  // Without a size, browsers give the picture its own.
  whole: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
