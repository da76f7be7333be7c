import { StyleSheet, View } from 'react-native';
import { accents } from '../../styles/colors';
import { Animation } from '../pictures/Animation';

/** Covers the box it is drawn in, and takes the touches meant for what lies beneath. */
export function QuiblyLoader() {
  return (
    <View role="progressbar" aria-label="Loading" aria-live="polite" accessible style={styles.veil}>
      <Animation name="quibly-loading" size={150} />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: accents.loaderVeil,
  },
});
