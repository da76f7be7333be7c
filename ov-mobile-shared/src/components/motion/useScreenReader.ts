import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Whether a screen reader speaks. Browsers don't tell. */
export function useScreenReader(): boolean {
  const [speaks, setSpeaks] = useState(false);
  useEffect(() => {
    if (Platform.OS === 'web') return;
    AccessibilityInfo.isScreenReaderEnabled().then(setSpeaks, () => {});
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setSpeaks);
    return () => subscription.remove();
  }, []);
  return speaks;
}
