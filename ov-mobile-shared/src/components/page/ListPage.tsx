import type { ReactNode } from 'react';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { styles as common } from '../../styles/common';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { column } from './column';
import { ListRows, type ListRowsProps } from './ListRows';
import { Page, type PageProps } from './Page';

export type ListPageProps<Row> = Pick<
  PageProps,
  'onBack' | 'left' | 'title' | 'right' | 'header' | 'footer' | 'isLoading' | 'backdrop'
> &
  ListRowsProps<Row> & {
    /** Stays above the rows: segments, a filter. */
    top?: ReactNode;
    /** Which of several lists is shown: another one begins at its top. */
    list?: string;
    /** Over the lower corner: the button that begins something new. */
    floating?: ReactNode;
  };

/** The frame of every screen that is a list. */
export function ListPage<Row>({
  onBack,
  left,
  title,
  right,
  header,
  footer,
  isLoading,
  backdrop,
  top,
  list,
  floating,
  ...rows
}: ListPageProps<Row>) {
  const { isRefreshing = false, onRefresh } = rows;
  return (
    <Page {...{ onBack, left, title, right, header, footer, isLoading, backdrop }} scroll={false}>
      {top && <View style={column}>{top}</View>}
      <ListRows key={list} {...rows} />
      {Platform.OS === 'web' && <RefreshButton isRefreshing={isRefreshing} onPress={onRefresh} />}
      {floating}
    </Page>
  );
}

/** Lists can't be pulled in a browser. */
function RefreshButton({ isRefreshing, onPress }: { isRefreshing: boolean; onPress: () => void }) {
  return (
    <Press
      aria-label="Refresh"
      aria-busy={isRefreshing}
      disabled={isRefreshing}
      onPress={onPress}
      style={styles.refresh}
    >
      {isRefreshing ? (
        <ActivityIndicator aria-hidden color={colors.mainBlue} />
      ) : (
        <Icon name="refresh-cw" size={18} color="primaryIcon" />
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  refresh: {
    ...common.shadowBox,
    position: 'absolute',
    alignSelf: 'center',
    bottom: 16,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.highContrastBG,
  },
});
