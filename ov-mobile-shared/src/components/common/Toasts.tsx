import Feather from '@expo/vector-icons/Feather';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import Toast, { type ToastConfigParams } from 'react-native-toast-message';
import type { ToastType } from '../../services/AlertUtil';

const LOOKS = {
  success: { icon: 'check-circle', tint: '#2DA834', text: '#16782E', background: '#EBFCE4' },
  danger: { icon: 'alert-circle', tint: '#F53B2E', text: '#AE1824', background: '#FFF5F0' },
  warning: { icon: 'alert-triangle', tint: '#FE9900', text: '#AD5400', background: '#FFF8E5' },
} as const satisfies Record<ToastType, object>;

/**
 * Where the toasts appear: once at the root of the app, over all else. A native modal lies above that: one that shows
 * toasts needs a `Toasts` of its own.
 */
export function Toasts() {
  const insets = initialWindowMetrics?.insets;
  return <Toast config={config} topOffset={(insets?.top ?? 0) + GAP} bottomOffset={(insets?.bottom ?? 0) + GAP} />;
}

const config = { success: ToastCard, danger: ToastCard, warning: ToastCard };

function ToastCard({ type, text1, isVisible, hide, props }: ToastConfigParams<{ buttonText?: string }>) {
  if (text1 === undefined) return null; // none was shown yet
  const look = LOOKS[type as ToastType];
  return (
    <View
      role="alert"
      aria-live="assertive"
      aria-hidden={!isVisible}
      style={[styles.card, { backgroundColor: look.background, borderColor: `${look.tint}40` }]}
    >
      <Feather name={look.icon} size={20} color={look.tint} />
      <Text style={styles.text}>{text1}</Text>
      <Pressable role="button" onPress={() => hide()} hitSlop={8} style={styles.button}>
        <Text style={[styles.buttonText, { color: look.text }]}>{props.buttonText}</Text>
      </Pressable>
    </View>
  );
}

const GAP = 12;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '92%',
    maxWidth: 480,
    minHeight: 56,
    paddingLeft: 16,
    borderWidth: 1,
    borderRadius: 12,
    boxShadow: '0 8px 24px rgba(17, 28, 36, 0.12)',
  },
  text: {
    flex: 1,
    paddingVertical: 14,
    color: '#111C24',
    fontFamily: 'Manrope-Medium',
    fontSize: 15,
    lineHeight: 21,
  },
  button: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 16 },
  buttonText: { fontFamily: 'Manrope-Bold', fontSize: 15, lineHeight: 21 },
});
