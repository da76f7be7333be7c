import { type ReactNode, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shownToast } from '../../services/AlertUtil';
import { ScreenShown } from '../sheet/Overlay';
import { Covered } from './Covered';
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
    /** That lies over the rows, and nobody is to get lost under it. */
    isCovered?: boolean;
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
  isCovered = false,
  ...rows
}: ListPageProps<Row>) {
  const [topHeight, setTopHeight] = useState(0);
  const isToShow = useContext(ScreenShown) && !!top;
  // What has just been told is often a reason to turn to another list.
  useEffect(() => (isToShow ? shownToast.keepFree(topHeight) : undefined), [isToShow, topHeight]);
  return (
    <Page {...{ onBack, left, title, right, header, footer, isLoading, backdrop }} scroll={false}>
      {top && (
        <View style={[column, styles.top]} onLayout={({ nativeEvent }) => setTopHeight(nativeEvent.layout.height)}>
          {top}
        </View>
      )}
      <Covered covered={isCovered}>
        <ListRows key={list} isBelow={!!top} {...rows} />
      </Covered>
      {floating}
    </Page>
  );
}

const styles = StyleSheet.create({ top: { paddingTop: 8 } });
