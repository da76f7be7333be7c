import { StyleSheet, View } from 'react-native';
import { accents, colors } from '../../styles/colors';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type SingleCheckListItemProps = {
  itemTitle: string;
  itemSelected?: boolean;
  listPress?: () => void;
  /** One of several that exclude each other. */
  single?: boolean;
  listTestId?: string;
  checkTestId?: string;
};

/** A row with a box to tick; row and box are one control. */
export function SingleCheckListItem({
  itemTitle,
  itemSelected = false,
  listPress,
  single = false,
  listTestId,
  checkTestId,
}: SingleCheckListItemProps) {
  return (
    <Press
      role={single ? 'radio' : 'checkbox'}
      aria-checked={itemSelected}
      testId={listTestId}
      onPress={listPress}
      style={[styles.row, itemSelected && styles.selectedRow]}
    >
      <Text face="manropeMedium" color={itemSelected ? 'primaryText' : 'highContrast'} style={styles.title}>
        {itemTitle}
      </Text>
      <View testID={checkTestId} style={[styles.box, itemSelected && styles.selectedBox]}>
        {itemSelected && <Icon name="check" size={24} color="mainBlue" />}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 8,
    paddingHorizontal: 16,
    paddingVertical: 20,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: accents.controlEdge,
    backgroundColor: colors.white,
  },
  selectedRow: { borderColor: colors.mainBlue40, backgroundColor: colors.primaryColorBG },
  title: { flex: 1, paddingRight: 10 },
  box: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: accents.controlEdge,
  },
  selectedBox: { borderColor: colors.mainBlue, backgroundColor: colors.whiteColor },
});
