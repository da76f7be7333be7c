import { type ReactNode, useContext, useState } from 'react';
import { StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { type Color, colorOf } from '../../styles/colors';
import { QuiblyLoader } from '../loading/QuiblyLoader';
import { FailedState } from '../marks/FailedState';
import { BANNER_HEIGHT, BANNER_TOP, BannerShown } from '../network/banner';
import { Animation } from '../pictures/Animation';
import { Covered } from './Covered';
import { column } from './column';
import { AboveKeyboard, KeyboardGround, KeyboardScroll } from './keyboard';
import { hasHeaderRow, PageHeader, type PageHeaderProps } from './PageHeader';
import { Reveal } from './reveal';
import { useScrollAboveFooter } from './useScrollAboveFooter';

export type PageProps = PageHeaderProps & {
  /** Takes the place of the row with the back control and the title. */
  header?: ReactNode;
  /** Takes the header's place from the screen's upper edge on, and scrolls with the page: a `Band` or a `Cover`. */
  opening?: ReactNode;
  /** Stays at the bottom, and on the keyboard while that is open: the main button and what belongs to it. */
  footer?: ReactNode;
  footerStyle?: StyleProp<ViewStyle>;
  /** Lays the mascot over the page: nothing on it can be used until the wait is over. */
  isLoading?: boolean;
  /** Of what the page shows: `useScreenData` tells it. The content and the footer stand in their place again once it is there. */
  status?: 'loading' | 'failed';
  /** In place of the content while it loads, in grey. Without it the mascot waits. */
  skeleton?: ReactNode;
  /** Asks anew, after a failure. */
  onRetry?: () => void;
  /** Off where a list does the scrolling. */
  scroll?: boolean;
  background?: Color;
  /** Lies over the background, behind everything else. */
  backdrop?: ReactNode;
  /** The colour of the system's clock and signs above the page. */
  statusBar?: 'dark' | 'light';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The frame that every screen stands in. */
export function Page({
  header,
  opening,
  footer: ownFooter,
  footerStyle,
  isLoading = false,
  status,
  skeleton,
  onRetry,
  scroll = true,
  background = 'screenBG',
  backdrop,
  statusBar = 'dark',
  style,
  children: content,
  ...row
}: PageProps) {
  const footer = !status && ownFooter;
  const children = status ? <Instead status={status} skeleton={skeleton} onRetry={onRetry} /> : content;
  const [footerHeight, setFooterHeight] = useState(0);
  const ground = colorOf(background);
  const hasBanner = useContext(BannerShown);
  const bannerRoom = BANNER_HEIGHT + (header || hasHeaderRow(row) ? 0 : BANNER_TOP);
  const { scroll: scrollView, scrolling, shadow, reveal } = useScrollAboveFooter();
  const sides: Edge[] = ['left', 'right'];
  const edges = sides.concat(opening ? [] : 'top', footer ? [] : 'bottom');
  const inner = [column, styles.content, !opening && styles.belowHeader, style];
  return (
    <View style={[styles.page, { backgroundColor: ground }]}>
      <StatusBar barStyle={`${statusBar}-content`} />
      {backdrop}
      <Covered covered={isLoading}>
        <SafeAreaView edges={edges} style={styles.page}>
          {!opening && (header ?? <PageHeader {...row} />)}
          {hasBanner && !opening && <View style={{ height: bannerRoom }} />}
          {scroll ? (
            <KeyboardScroll
              footerHeight={footerHeight}
              keyboardShouldPersistTaps="handled"
              {...scrolling}
              ref={scrollView}
              style={styles.scroll}
              contentContainerStyle={opening ? styles.whole : inner}
            >
              <Reveal value={reveal}>
                {opening}
                {opening ? <View style={inner}>{children}</View> : children}
              </Reveal>
            </KeyboardScroll>
          ) : (
            <View style={[styles.page, style]}>
              {opening}
              {children}
            </View>
          )}
        </SafeAreaView>
        {footer && (
          <AboveKeyboard>
            <SafeAreaView
              edges={{ left: 'additive', right: 'additive', bottom: 'maximum' }}
              style={[column, styles.footer, !backdrop && { backgroundColor: ground }, shadow, footerStyle]}
              onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
            >
              {backdrop && <KeyboardGround color={ground} />}
              {footer}
            </SafeAreaView>
          </AboveKeyboard>
        )}
      </Covered>
      {isLoading && <QuiblyLoader />}
    </View>
  );
}

/** The header stays: whoever does not want to wait can leave. */
function Instead({ status, skeleton, onRetry }: Pick<PageProps, 'status' | 'skeleton' | 'onRetry'>) {
  if (status === 'failed') return <FailedState onRetry={onRetry} />;
  return (
    skeleton ?? (
      <View role="progressbar" aria-label="Loading" aria-live="polite" accessible style={styles.waiting}>
        <Animation name="quibly-loading" size={150} />
      </View>
    )
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  scroll: { flex: 1 },
  whole: { flexGrow: 1 },
  waiting: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  content: { flexGrow: 1, paddingBottom: 24 },
  belowHeader: { paddingTop: 8 },
  // As much below as on both sides.
  footer: { paddingTop: 12, paddingBottom: column.paddingHorizontal },
});
