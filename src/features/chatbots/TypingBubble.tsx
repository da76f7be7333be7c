import { Avatar, type AvatarProps } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, View } from 'react-native';

/** The chatbot is about to say something. */
export const TypingBubble = ({ avatar }: { avatar: AvatarProps['user'] }) => (
  <View role="status" aria-label="Typing" accessible style={styles.line}>
    <Avatar user={avatar} size={32} />
    <View style={styles.bubble}>
      {[0.4, 0.6, 0.8].map((opacity) => (
        <View key={opacity} style={[styles.dot, { opacity }]} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8, marginBottom: 12 },
  bubble: {
    width: 70,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 18,
    backgroundColor: colors.highContrastBG,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.neutral100Icon },
});
