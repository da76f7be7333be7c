import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, View } from 'react-native';

/** Yes, no, or not sure. It says so where no words stand beside it. */
export function AnswerSign({ answer, label }: { answer: boolean | undefined; label?: string }) {
  const says = label ? ({ accessible: true, role: 'img', 'aria-label': label } as const) : { 'aria-hidden': true };
  return (
    <View {...says} style={[styles.sign, answer && styles.yes]}>
      {answer ? (
        <Icon name="check" size={16} color="white" />
      ) : (
        <Icon name={answer === false ? 'x-circle' : 'help-circle'} size={24} color="lowContrast" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sign: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  yes: { backgroundColor: colors.successText },
});
