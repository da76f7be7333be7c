import { StyleSheet, View } from 'react-native';
import { accents, colors } from '../../styles/colors';

/** The `backdrop` of thanks and promises. */
export const Sky = () => <View style={styles.sky} />;

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, backgroundImage: `linear-gradient(${accents.sky}, ${colors.screenBG} 60%)` },
});
