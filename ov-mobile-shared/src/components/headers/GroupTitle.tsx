import { StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { Text } from '../text/Text';

type GroupTitleProps = {
  text: string;
  /** A letter of the alphabet: what stands below begins with it. */
  isLetter?: boolean;
  /** How many there are. */
  count?: number;
};

/** Over one of several groups in a list. */
export function GroupTitle({ text, isLetter = false, count }: GroupTitleProps) {
  return (
    <View style={isLetter ? styles.letter : styles.group}>
      <Text
        role="heading"
        aria-level={2}
        face="manropeBold"
        size={isLetter ? 'small' : 'overlineTextS'}
        color="mediumContrast"
        style={!isLetter && styles.capitals}
      >
        {text}
      </Text>
      {isLetter && <View style={styles.line} />}
      {count !== undefined && (
        <View style={styles.count}>
          <Text face="manropeBold" size="small" color="mediumContrast" maxFontSizeMultiplier={1.3}>
            {count}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 24, marginBottom: 10 },
  capitals: { flexShrink: 1, textTransform: 'uppercase' },
  letter: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 20, marginBottom: 8 },
  count: {
    minWidth: 24,
    minHeight: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 14,
    backgroundColor: colors.highContrastBG,
  },
  line: { flex: 1, height: 1, backgroundColor: colors.borderColor },
});
