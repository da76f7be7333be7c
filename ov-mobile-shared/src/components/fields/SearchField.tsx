import { StyleSheet, View } from 'react-native';
import { accents, colors } from '../../styles/colors';
import { mediaTexts } from '../../styles/text';
import { Icon } from '../icon/Icon';
import { ClearButton, styles as field, useFocus } from './field';
import { Input } from './Input';

type SearchFieldProps = {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  autoFocus?: boolean;
  /** Leaves the magnifier's place free. */
  noIcon?: boolean;
  testId?: string;
};

/** Narrows down what stands below it. */
export function SearchField({ noIcon, placeholder = 'Search', testId, ...input }: SearchFieldProps) {
  const { hasFocus, reports } = useFocus();
  return (
    <View style={[styles.pill, hasFocus && field.focused]}>
      <View style={styles.icon}>{!noIcon && <Icon name="search" size={20} color="primaryIcon" />}</View>
      <Input
        {...input}
        testID={testId}
        aria-label={placeholder}
        placeholder={placeholder}
        autoCorrect={false}
        returnKeyType="search"
        {...reports}
        style={styles.input}
      />
      {!!input.value && <ClearButton onPress={() => input.onChangeText('')} />}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: '100%',
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 24,
    borderColor: accents.controlEdge,
    backgroundColor: colors.white,
  },
  icon: { width: 48, paddingLeft: 16 },
  input: {
    ...mediaTexts.manropeRegular,
    ...mediaTexts.inputText,
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    padding: 0,
    color: colors.highContrast,
  },
});
