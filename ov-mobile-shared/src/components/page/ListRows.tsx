import { type ReactNode, useEffect } from 'react';
import { ActivityIndicator, FlatList, type FlatListProps, Platform, StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { IconButton } from '../buttons/IconButton';
import { FailedState } from '../marks/FailedState';
import { Press } from '../press/Press';
import { viewChanged } from '../press/secondHalf';
import { Text } from '../text/Text';
import { column } from './column';
import { KeptPlace } from './KeptPlace';
import { type NextPage, useNextPage } from './useNextPage';

export type ListRowsProps<Row> = Required<Pick<FlatListProps<Row>, 'renderItem' | 'keyExtractor'>> & {
  rows: readonly Row[];
  /** Something that stays stands above the rows, with a distance of its own. */
  isBelow?: boolean;
  /** Rows are parts of cards, and bring their own distances. */
  joined?: boolean;
  /** So many screens of rows are drawn at once; fewer for a list that comes whole, however long it is. */
  windowSize?: number;
  /** Scrolls away with the rows: a greeting, a summary. */
  intro?: ReactNode;
  /** Of the list as a whole. Rows that are there stay, whatever it is. */
  status?: 'loading' | 'failed';
  /** What is to come, in grey. */
  skeleton: ReactNode;
  /** In place of the rows when there are none. */
  empty: ReactNode;
  /** Asks anew: after a pull, and after "Retry". */
  onRefresh: () => void;
  isRefreshing?: boolean;
  /** After the last row, in place of what says how the next page stands. */
  end?: ReactNode;
  /** Without one, the rows are all there are. */
  nextPage?: NextPage;
  onNextPage?: () => void;
};

/** Cards should be `memo`: many more are mounted than are in sight. */
export function ListRows<Row>({
  rows,
  isBelow = false,
  renderItem,
  keyExtractor,
  joined = false,
  windowSize,
  intro,
  status,
  skeleton,
  empty,
  onRefresh,
  isRefreshing = false,
  end,
  nextPage,
  onNextPage,
}: ListRowsProps<Row>) {
  const seeRows = useNextPage(rows.length, status ? undefined : nextPage, onNextPage);
  const hasRows = rows.length > 0;
  // Where one has gone, the next one lies under the finger.
  useEffect(() => {
    if (rows.length) viewChanged();
  }, [rows.length]);
  const hasFailed = (status ?? nextPage) === 'failed';
  // A search may find nothing on the pages that are here, and something on the next.
  const isWaiting = !hasFailed && !!(status ?? nextPage);
  const instead = hasFailed ? <FailedState onRetry={status ? onRefresh : onNextPage} /> : empty;
  return (
    <KeptPlace rows={rows}>
      <FlatList
        data={rows}
        windowSize={windowSize}
        keyExtractor={keyExtractor}
        renderItem={(row) => (
          <View role="listitem" style={!joined && styles.row}>
            {renderItem(row)}
          </View>
        )}
        role={hasRows ? 'list' : undefined}
        ListHeaderComponent={intro ? <View role={hasRows ? 'listitem' : undefined}>{intro}</View> : undefined}
        ListEmptyComponent={<View style={styles.instead}>{isWaiting ? skeleton : instead}</View>}
        ListFooterComponent={
          <>
            {hasRows && end && <View role="listitem">{end}</View>}
            {hasRows && !end && nextPage && <End nextPage={nextPage} onRetry={onNextPage} />}
            {(hasRows || !status) && (
              <View role={hasRows ? 'listitem' : undefined}>
                <RefreshButton isRefreshing={isRefreshing} onPress={onRefresh} />
              </View>
            )}
          </>
        }
        onViewableItemsChanged={seeRows}
        onRefresh={onRefresh}
        refreshing={isRefreshing}
        maintainVisibleContentPosition={keepPlace}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        contentContainerStyle={[column, styles.content, isBelow && styles.below, !hasRows && !isWaiting && styles.bare]}
      />
    </KeptPlace>
  );
}

/** Whoever reads the first rows gets to see new ones above them. Further down, everything stays where it is. */
const keepPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 16 };

function End({ nextPage, onRetry }: { nextPage: NextPage; onRetry?: () => void }) {
  return (
    <View role="listitem" style={styles.end}>
      {nextPage === 'failed' ? (
        <>
          <Text size="bodyTextS" color="mediumContrast">
            The rest didn’t load.
          </Text>
          <Press onPress={onRetry} style={styles.retry}>
            <Text face="manropeBold" size="bodyTextS" color="primaryText">
              Retry
            </Text>
          </Press>
        </>
      ) : (
        <ActivityIndicator aria-label="Loading more" color={colors.mainBlue} />
      )}
    </View>
  );
}

/** Below the last row: lists can't be pulled in a browser. */
function RefreshButton({ isRefreshing, onPress }: { isRefreshing: boolean; onPress: () => void }) {
  if (Platform.OS !== 'web') return null;
  return (
    <View style={styles.end}>
      <IconButton name="refresh-cw" size={18} label="Refresh" disabled={isRefreshing} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  // The last row can be scrolled out from under what floats.
  content: { paddingTop: 8, paddingBottom: 96 },
  below: { paddingTop: 4 },
  bare: { flexGrow: 1 },
  instead: { flexGrow: 1 },
  row: { paddingBottom: 12 },
  end: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  retry: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
