/*
 * Draws the current toast as a card at the top or the bottom of the place where it is mounted. The
 * state lives in `shownToast`, outside React: a mounted `Toasts` joins it under a symbol of its
 * own, subscribes, and draws a card only if the store has a toast for that symbol. The card slides
 * into place, and its button hides it through the same store.
 */
import { useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { Animated, type FocusEvent, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shownToast, type Toast, type ToastType } from '../../services/AlertUtil';
import { accents, colors } from '../../styles/colors';
import { Icon } from '../icon/Icon';
import { useFollow } from '../motion/useFollow';
import { beginIn } from '../page/beginIn';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

/**
 * A `ToastType` without an entry here fails to compile, and `as const` keeps the names literal, so
 * that they fit as icon names and colour keys.
 */
const LOOKS = {
  success: { icon: 'check-circle', tint: 'successIcon', text: 'successText', ground: 'successBG' },
  danger: { icon: 'alert-circle', tint: 'errorIcon', text: 'errorText', ground: 'errorBG' },
  warning: { icon: 'alert-triangle', tint: 'warningIcon', text: 'warningText', ground: 'warningBG' },
} as const satisfies Record<ToastType, object>;

/** The back control stays free. */
const BELOW_HEADER = 56;

/** Where toasts appear: at the root of the app, over all else, and in everything that lies above that. */
export function Toasts() {
  // Made once per mount: the symbol stays the same over renders and differs from that of another
  // `Toasts`.
  const [place] = useState(() => Symbol());
  const toast = useSyncExternalStore(shownToast.watch, () => shownToast.at(place));
  // Joins before the browser or phone paints. What `join` returns is the cleanup, which runs on
  // unmount.
  useLayoutEffect(() => shownToast.join(place), [place]);
  return toast && <ToastCard {...toast} />;
}

function ToastCard({ type, position, message, buttonText }: Toast) {
  const insets = useSafeAreaInsets();
  const free = useSyncExternalStore(shownToast.watch, shownToast.freeHeight);
  const { icon, tint, text, ground } = LOOKS[type];
  const arrived = useFollow(1, 200, 0);
  // In a browser, whoever is at its button when it goes is back where they came from.
  const left = useRef<Element>(null);
  // Focus on the body means it was lost with the card; focus that has moved elsewhere is left
  // alone. While `left` is null the check stops before `document`, which native platforms lack.
  useEffect(() => {
    return () => {
      if (left.current && document.activeElement === document.body) beginIn(document, left.current);
    };
  }, []);
  // The card starts 80 outside its final place and ends at a shift of 0. With a top inset of 44
  // and 68 kept free, that place is 44 + 56 + 68 = 168.
  const distance = position === 'top' ? -80 : 80;
  return (
    <Animated.View
      role="alert"
      aria-live="assertive"
      onFocus={(event: FocusEvent & { relatedTarget?: Element }) => {
        left.current = event.relatedTarget ?? null;
      }}
      style={[
        styles.card,
        {
          [position]: insets[position] + (position === 'top' ? BELOW_HEADER + free : 12),
          backgroundColor: colors[ground],
          borderColor: colors[tint],
        },
        { transform: [{ translateY: arrived.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] }) }] },
      ]}
    >
      <Icon name={icon} size={20} color={tint} />
      <Text face="manropeMedium" size="inputText" style={styles.text}>
        {message}
      </Text>
      <Press onPress={shownToast.hide} style={styles.button}>
        <Text face="manropeBold" size="buttonTextM" color={text}>
          {buttonText}
        </Text>
      </Press>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    width: '92%',
    maxWidth: 480,
    minHeight: 56,
    paddingLeft: 16,
    borderWidth: 1,
    borderRadius: 12,
    boxShadow: [{ offsetX: 0, offsetY: 8, blurRadius: 24, color: accents.toastShadow }],
  },
  text: { flex: 1, minWidth: 0, paddingLeft: 12, paddingVertical: 14 },
  button: { alignSelf: 'stretch', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
