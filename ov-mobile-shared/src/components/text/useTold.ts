import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** What has changed by itself, for VoiceOver: iOS has nothing like `aria-live`. */
export function useTold(text: string | undefined) {
  useEffect(() => {
    if (text && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
