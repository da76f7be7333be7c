import { StyleSheet } from 'react-native';
import { colors } from '../../styles/colors';
import { Press } from '../press/Press';
import { Text } from '../text/Text';
import { type ActionRowProps, IconTile } from './IconTile';

/** An action as a card: what it does, and its icon at the right. */
export function TransactionSingleActionItem(props: ActionRowProps) {
  return (
    <Press onPress={props.onPress} style={styles.card}>
      <Text face="manropeBold" style={styles.title}>
        {props.title}
      </Text>
      <IconTile {...props} style={styles.tile} />
    </Press>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.mediumContrastBG,
    backgroundColor: colors.white,
  },
  title: { flexShrink: 1 },
  tile: { borderRadius: 8 },
});
