import { StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { Text } from '../text/Text';

/** How many messages are new. */
export function Count({ unread }: { unread: number }) {
  if (unread <= 0) return null;
  return (
    <View role="img" aria-label={`${unread} unread`} style={styles.disc}>
      <Text aria-hidden face="manropeBold" size="small" color="white" maxFontSizeMultiplier={1.3}>
        {unread > 99 ? '99+' : unread}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    minWidth: 24,
    minHeight: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 7,
    borderRadius: 14,
    backgroundColor: colors.mainPink,
  },
});
