import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  AccessibilityInfo,
  Animated,
  PanResponder,
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type Color, colorOf } from '../../styles/colors';
import { styles as common } from '../../styles/common';
import { useNativeDriver } from '../motion/useFollow';
import { Reveal } from '../page/reveal';
import { useScrollAboveFooter } from '../page/useScrollAboveFooter';
import { Text } from '../text/Text';
import { Overlay, unframed } from './Overlay';

/**
 * A sheet without a title has a label, for those who can't see it. One whose label changes shows something else: it begins
 * anew, at the top.
 */
type BottomSheetProps = {
  isOpen: boolean;
  onClosed: () => void;
  /** A tap beside it changes nothing. */
  isFirm?: boolean;
  onGone?: () => void;
  /** Of a filter, beside its title: how much it leaves. */
  found?: string;
  /** Stays while the rest scrolls: the main button. */
  footer?: ReactNode;
  /** The content scrolls by itself, and takes the sheet from edge to edge. */
  fills?: boolean;
  /** The most it takes of the screen's height. */
  maxShare?: number;
  /** Takes all of that, however little there is in it. */
  isTall?: boolean;
  background?: Color;
  children?: ReactNode;
} & ({ title: string; label?: string } | { title?: string; label: string });

/** A swipe down closes the sheet when it starts this near to the sheet's upper edge. */
const SWIPE_AREA = 100;

export function BottomSheet({
  isOpen,
  onClosed,
  isFirm,
  onGone,
  title,
  label,
  found,
  footer,
  fills = false,
  maxShare = 0.9,
  isTall = false,
  background = 'white',
  children,
}: BottomSheetProps) {
  const { height: screen } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const below = Math.max(24, bottom);
  const [height, setHeight] = useState(screen);
  const [dragged] = useState(() => new Animated.Value(0));
  const sheet = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (isOpen) dragged.setValue(0);
  }, [isOpen, dragged]);

  const settle = () => Animated.spring(dragged, { toValue: 0, bounciness: 0, useNativeDriver }).start();
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, { moveY, dy, dx }) =>
      dy > 8 && dy > Math.abs(dx) && moveY - dy < screen - height + SWIPE_AREA,
    onPanResponderTerminationRequest: () => false, // a browser would rather select the title's text
    onPanResponderMove: (_, { dy }) => dragged.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_, { dy, vy }) => (dy > height / 3 || vy > 0.8 ? onClosed() : settle()),
    onPanResponderTerminate: settle,
  });

  return (
    <Overlay
      label={title ?? label}
      isOpen={isOpen}
      onClosed={onClosed}
      isFirm={isFirm}
      onGone={onGone}
      style={styles.bottom}
    >
      {(open, first) => (
        <Animated.View
          {...panHandlers}
          ref={sheet}
          tabIndex={title ? undefined : -1}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={[
            common.commonModalWrapper,
            styles.sheet,
            (fills || isTall) && { height: screen * maxShare },
            fills && styles.filled,
            {
              maxHeight: screen * maxShare,
              paddingBottom: footer || fills ? below : 0,
              backgroundColor: colorOf(background),
            },
            {
              transform: [
                { translateY: open.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) },
                { translateY: dragged },
              ],
            },
          ]}
        >
          <View style={[common.commonSwipeBar, fills && { zIndex: 1 }]} />
          {title && (
            <View style={[styles.heading, found !== undefined && styles.filter]}>
              <Text
                ref={first}
                tabIndex={-1}
                role="heading"
                face="manropeBold"
                size={found === undefined ? 'TextH5' : 'TextH4'}
                center={found === undefined}
                style={styles.title}
              >
                {title}
              </Text>
              {found !== undefined && (
                <Text aria-live="polite" size="small" color="lowContrast">
                  {found}
                </Text>
              )}
            </View>
          )}
          <Content
            footer={footer}
            fills={fills}
            isTall={isTall}
            below={below}
            label={title ? undefined : label}
            onAnew={(news) => {
              if (Platform.OS === 'web') (sheet.current as unknown as HTMLElement | null)?.focus();
              else AccessibilityInfo.announceForAccessibility(news);
            }}
          >
            {children}
          </Content>
        </Animated.View>
      )}
    </Overlay>
  );
}

/** Begins anew, at the top, whenever the sheet opens. */
function Content({
  footer,
  fills,
  isTall,
  below,
  label,
  onAnew,
  children,
}: Pick<BottomSheetProps, 'footer' | 'fills' | 'isTall' | 'label' | 'children'> & {
  /** Room below the last line, where no footer stands there. */
  below: number;
  onAnew: (label: string) => void;
}) {
  const { scroll, scrolling, shadow, reveal } = useScrollAboveFooter();
  const shown = useRef(label);
  const begin = useEffectEvent(onAnew);
  useEffect(() => {
    if (!label || shown.current === label) return;
    shown.current = label;
    scroll.current?.scrollTo({ y: 0, animated: false });
    begin(label);
  }, [label, scroll]);
  return (
    <>
      {fills ? (
        <View style={styles.whole}>{children}</View>
      ) : (
        <ScrollView
          {...scrolling}
          ref={scroll}
          keyboardShouldPersistTaps="handled"
          style={[styles.scroll, isTall && styles.grown]}
          contentContainerStyle={[styles.content, isTall && styles.grown, !footer && { paddingBottom: below }]}
        >
          <Reveal value={reveal}>{children}</Reveal>
        </ScrollView>
      )}
      {footer && <View style={[styles.footer, shadow]}>{footer}</View>}
    </>
  );
}

const styles = StyleSheet.create({
  bottom: { justifyContent: 'flex-end' },
  sheet: { ...unframed, width: '100%', maxWidth: 560, flexShrink: 1, alignSelf: 'center', paddingTop: 36 },
  filled: { paddingTop: 0, overflow: 'hidden' },
  heading: { marginBottom: 16 },
  filter: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1, ...unframed },
  // As wide as the sheet: the shadows of cards are not cut off.
  whole: { flex: 1, marginHorizontal: -24 },
  scroll: { flexGrow: 0, flexShrink: 1, marginHorizontal: -24, marginTop: -2 },
  // Nor is the frame of a field that has the focus.
  content: { gap: 12, paddingHorizontal: 24, paddingVertical: 2 },
  grown: { flexGrow: 1 },
  footer: { gap: 12, marginHorizontal: -24, paddingTop: 10, paddingHorizontal: 24 },
});
