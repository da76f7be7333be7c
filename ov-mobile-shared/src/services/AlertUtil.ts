import { AccessibilityInfo, Platform } from 'react-native';
import Toast from 'react-native-toast-message';

export type ToastType = 'success' | 'danger' | 'warning';
export type ToastPosition = 'top' | 'bottom';

const DURATION = 5000;

/** Short messages over the screen. A new one replaces the one that shows. */
export const AlertUtil = {
  showSuccessMessage(text: string, buttonText = 'Close', position: ToastPosition = 'top') {
    AlertUtil.showMessage(text, buttonText, position, 'success');
  },

  showErrorMessage(text: string | Error | undefined, callback?: () => void) {
    AlertUtil.showMessage(text, 'Close', 'top', 'danger');
    callback?.();
  },

  showMessage(text: string | Error | undefined, buttonText: string, position: ToastPosition, type: ToastType) {
    const words = text instanceof Error ? text.message : (text ?? '');
    const message = words.charAt(0).toUpperCase() + words.slice(1).toLowerCase();
    // Everywhere else the toast itself is read out when it appears.
    if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(message);
    Toast.show({
      type,
      position,
      visibilityTime: DURATION,
      text1: message,
      props: { buttonText },
    });
  },
};
