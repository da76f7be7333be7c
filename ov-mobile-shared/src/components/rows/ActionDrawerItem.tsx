/*
 * Draws one pressable row of a drawer, the same props feeding the row, its title and its icon
 * tile.
 */
import { StyleSheet } from 'react-native';
import { accents } from '../../styles/colors';
import { Press } from '../press/Press';
import { Text } from '../text/Text';
import { type ActionRowProps, IconTile } from './IconTile';

/** An action in a drawer: its icon first, then what it does, over a thin rule. */
export function ActionDrawerItem(props: ActionRowProps) {
  // The tile's style comes after the spread, so the drawer's corners win over a style among the
  // props.
  return (
    <Press onPress={props.onPress} style={styles.row}>
      <IconTile {...props} style={styles.tile} />
      <Text face="roboto" color="drawerTitle" style={styles.title}>
        {props.title}
      </Text>
    </Press>
  );
}

/**
 * The title takes the width that the tile leaves, so a long one wraps within the row. Capitalizing
 * changes only the look: "archive chat" shows as "Archive Chat".
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 16,
    paddingLeft: 16,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: accents.drawerRule,
  },
  tile: { borderRadius: 4 },
  title: {
    flex: 1,
    paddingLeft: 24,
    fontSize: 15,
    lineHeight: 27,
    letterSpacing: 0.7,
    textAlign: 'left',
    textTransform: 'capitalize',
  },
});
