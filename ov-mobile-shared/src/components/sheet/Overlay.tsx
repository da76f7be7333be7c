import { createContext, type ReactNode, type RefObject, useContext, useEffect, useRef, useState } from 'react';
import {
  AccessibilityInfo,
  Animated,
  Easing,
  Modal,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { colors } from '../../styles/colors';
import { Toasts } from '../common/Toasts';
import { useNativeDriver } from '../motion/useFollow';
import { useReducedMotion } from '../motion/useReducedMotion';
import { KeyboardRoom } from '../page/keyboard';
import { viewChanged } from '../press/secondHalf';
import type { TextHandle } from '../text/Text';
import { OwnGround, useTurn } from './oneModalAtATime';

type OverlayProps = {
  /** What it is called, for those who can't see it. */
  label?: string;
  isOpen: boolean;
  /** The member wants to leave: a tap beside the content, or the system's way back. The owner then closes it. */
  onClosed?: () => void;
  /** A tap beside the content changes nothing. */
  isFirm?: boolean;
  /** It is closed and has left the screen. */
  onGone?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Draws the content; `open` runs from 0, away, to 1. A screen reader begins with `title`. */
  children: (open: Animated.Value, title: RefObject<TextHandle | null>) => ReactNode;
};

/** Whether the screen around it is the one that shows: what lies over a screen must not lie over the next one. */
export const ScreenShown = createContext(true);

/** So long iOS takes to put it away: what the system itself shows before that goes with it, and leaves the app covered. */
const PUTTING_AWAY = 50;

/** What begins with the focus needs no frame for it. */
export const unframed = { outlineStyle: 'solid', outlineWidth: 0 } as const;

/** Lies over the whole screen, dims it and keeps everything else out of reach. */
export function Overlay({ label, isOpen, onClosed, isFirm = false, onGone, style, children }: OverlayProps) {
  const [open] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState(isOpen);
  const reduced = useReducedMotion();
  const title = useRef<TextHandle>(null);
  if (isOpen && !shown) setShown(true);
  const isVisible = useTurn(useContext(ScreenShown) && shown);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it opens, and it closes
  useEffect(() => {
    if (shown) viewChanged();
  }, [isOpen, shown]);
  useEffect(() => {
    if (!shown) return;
    const leave = () => {
      open.setValue(0);
      setShown(false);
    };
    // Nothing moves on a screen that is covered, so nothing would ever end there.
    if (!isVisible) {
      if (isOpen) return;
      leave();
      onGone?.();
      return;
    }
    const motion = Animated.timing(open, {
      toValue: isOpen ? 1 : 0,
      duration: reduced ? 0 : isOpen ? 280 : 200,
      easing: isOpen ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic),
      useNativeDriver,
    });
    motion.start(({ finished }) => {
      if (!finished || isOpen) return;
      leave();
      if (Platform.OS === 'ios') setTimeout(() => onGone?.(), PUTTING_AWAY);
      else onGone?.();
    });
    return () => motion.stop();
  }, [isOpen, shown, isVisible, open, reduced, onGone]);

  if (!shown) return null;
  return (
    <Modal
      aria-label={label}
      visible={isVisible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClosed}
      onShow={() => {
        if (Platform.OS !== 'web' && title.current) AccessibilityInfo.sendAccessibilityEvent(title.current, 'focus');
      }}
    >
      <OwnGround>
        <KeyboardRoom style={[styles.fill, style]} pointerEvents="box-none">
          {children(open, title)}
        </KeyboardRoom>
        {/* Comes last, though it lies below: a browser gives the focus to the first element that takes it. */}
        <Animated.View style={[styles.backdrop, { opacity: open }]}>
          {!isFirm && <Pressable aria-label="Close" role="button" onPress={onClosed} style={styles.fill} />}
        </Animated.View>
        {isOpen && <Toasts />}
      </OwnGround>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, zIndex: -1, backgroundColor: colors.overlayBg },
});
