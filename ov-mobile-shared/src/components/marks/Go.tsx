import { StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { Icon } from '../icon/Icon';
import { says } from './says';

/** At the end of an entry that is to be opened; green once that is done. */
export function Go({ isDone = false }: { isDone?: boolean }) {
  return (
    <View
      {...(isDone && says)}
      role={isDone ? 'img' : undefined}
      aria-label={isDone ? 'Done' : undefined}
      style={[styles.disc, isDone && styles.done]}
    >
      <Icon name={isDone ? 'check' : 'arrow-right'} size={22} color={isDone ? 'successText' : 'primaryIcon'} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: colors.primaryColorBG,
  },
  done: { backgroundColor: colors.successBG },
});
