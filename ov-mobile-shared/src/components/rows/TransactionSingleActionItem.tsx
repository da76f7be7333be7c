import { StyleSheet } from 'react-native';
import { colors } from '../../styles/colors';
import { styles as common } from '../../styles/common';
import { Press } from '../press/Press';
import { Text } from '../text/Text';
import { type ActionRowProps, IconTile } from './IconTile';

/** An action as a card: what it does, and its icon at the right. */
export function TransactionSingleActionItem(props: ActionRowProps) {
  return (
    <Press onPress={props.onPress} isFinal={props.tone === 'bad'} style={styles.card}>
      <Text face="manropeBold" style={styles.title}>
        {props.title}
      </Text>
      <IconTile {...props} style={styles.tile} />
    </Press>
  );
}

const styles = StyleSheet.create({
  card: {
    ...common.card,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.mediumContrastBG,
  },
  title: { flexShrink: 1 },
  tile: { borderRadius: 8 },
});
