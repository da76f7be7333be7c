import { StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { Avatar, type AvatarProps } from './Avatar';

/** Several people at once: each face lies a little over the one before. */
export function GroupAvatarsComponent({
  avatars,
  size = 48,
}: {
  avatars: readonly AvatarProps['user'][];
  size?: number;
}) {
  return (
    <View style={styles.row}>
      {avatars.map((user, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two people may have the same name
        <View key={place} style={[styles.edge, place > 0 && { marginLeft: -15 }]}>
          <Avatar user={user} size={size - 6} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  edge: { borderWidth: 3, borderRadius: 100, borderColor: colors.white, backgroundColor: colors.white },
});
