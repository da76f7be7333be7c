import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { accents, colors } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, View } from 'react-native';

interface Props {
  iconName: 'calendar' | 'message-circle' | 'home' | 'book-open' | 'user';
  focused: boolean;
  hasBadge: boolean;
}

export function BadgedTabIcon({ iconName, focused, hasBadge }: Props) {
  return (
    <View style={[styles.frame, focused && styles.focused]}>
      <Icon name={iconName} size={25} color={focused ? 'primaryIcon' : 'neutral50Icon'} />
      {hasBadge && <View style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: 42, height: 42, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  focused: { backgroundColor: colors.mainBlue05 },
  dot: {
    position: 'absolute',
    top: 2,
    right: 1,
    width: 13,
    height: 13,
    borderRadius: 7,
    borderWidth: 3,
    borderColor: colors.white,
    backgroundColor: accents.tabBadge,
  },
});
