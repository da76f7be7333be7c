import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { Platform, StatusBar, type StyleProp, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { type Color, colorOf } from '../../styles/colors';
import { responsive } from '../../styles/responsive';
import { QuiblyLoader } from '../loading/QuiblyLoader';
import { AboveKeyboard, KeyboardGround, KeyboardScroll } from './keyboard';
import { PageHeader, type PageHeaderProps } from './PageHeader';

type PageProps = PageHeaderProps & {
  /** Takes the place of the row with the back control and the title. */
  header?: ReactNode;
  /** Stays at the bottom, and on the keyboard while that is open: the main button and what belongs to it. */
  footer?: ReactNode;
  /** Lays the mascot over the page: nothing on it can be used until the wait is over. */
  isLoading?: boolean;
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
  footer,
  isLoading = false,
  scroll = true,
  background = 'screenBG',
  backdrop,
  statusBar = 'dark',
  style,
  children,
  ...row
}: PageProps) {
  const [footerHeight, setFooterHeight] = useState(0);
  const ground = colorOf(background);
  return (
    <View style={[styles.page, { backgroundColor: ground }]}>
      <StatusBar barStyle={`${statusBar}-content`} />
      {backdrop}
      <Covered covered={isLoading}>
        <SafeAreaView edges={footer ? ['top', 'left', 'right'] : undefined} style={styles.page}>
          {header ?? <PageHeader {...row} />}
          {scroll ? (
            <KeyboardScroll
              footerHeight={footerHeight}
              keyboardShouldPersistTaps="handled"
              style={styles.scroll}
              contentContainerStyle={[styles.content, style]}
            >
              {children}
            </KeyboardScroll>
          ) : (
            <View style={[styles.page, style]}>{children}</View>
          )}
        </SafeAreaView>
        {footer && (
          <AboveKeyboard>
            <SafeAreaView
              edges={{ left: 'additive', right: 'additive', bottom: 'maximum' }}
              style={[styles.footer, !backdrop && { backgroundColor: ground }]}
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

/** Under a cover nothing can be reached: not by touch, not by a screen reader, not by the keyboard of a computer. */
function Covered({ covered, children }: { covered: boolean; children: ReactNode }) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (Platform.OS === 'web' && view.current) Object.assign(view.current, { inert: covered });
  }, [covered]);
  return (
    <View ref={view} aria-hidden={covered} style={styles.page}>
      {children}
    </View>
  );
}

const styles = responsive(
  {
    page: { flex: 1 },
    scroll: { flex: 1 },
    content: {
      flexGrow: 1,
      width: '100%',
      maxWidth: 560,
      alignSelf: 'center',
      paddingHorizontal: 24,
      paddingBottom: 24,
    },
    footer: {
      width: '100%',
      maxWidth: 560,
      alignSelf: 'center',
      paddingHorizontal: 24,
      paddingTop: 12,
      paddingBottom: 24,
    },
  },
  [375, { content: { paddingHorizontal: 16 }, footer: { paddingHorizontal: 16, paddingBottom: 16 } }],
);
