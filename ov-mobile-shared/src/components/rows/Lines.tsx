import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { Card } from '../cards/Card';

type LinesProps = {
  /** Where the lines between begin: below the words of entries, not below their faces. */
  indent?: number;
  children: ReactNode;
};

/** Several rows in one card, with lines between them. */
export function Lines({ indent = 16, children }: LinesProps) {
  return (
    <Card flush>
      {Children.toArray(children).map((row, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the row inside has a key of its own
        <Fragment key={place}>
          {place > 0 && <View style={[styles.line, { marginLeft: indent }]} />}
          {row}
        </Fragment>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, marginRight: 16, backgroundColor: colors.borderColor },
});
