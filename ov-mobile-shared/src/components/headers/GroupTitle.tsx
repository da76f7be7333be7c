import { StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { Text } from '../text/Text';

type GroupTitleProps = {
  text: string;
  /** A letter of the alphabet: what stands below begins with it. */
  isLetter?: boolean;
};

/** Over one of several groups in a list. */
export function GroupTitle({ text, isLetter = false }: GroupTitleProps) {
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
    </View>
  );
}

const styles = StyleSheet.create({
  group: { marginTop: 24, marginBottom: 10 },
  capitals: { textTransform: 'uppercase' },
  letter: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 20, marginBottom: 8 },
  line: { flex: 1, height: 1, backgroundColor: colors.borderColor },
});
