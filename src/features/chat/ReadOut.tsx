/*
 * Keeps an almost invisible text on the page whose changes are spoken.
 */
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform, StyleSheet } from 'react-native';

/** Lets screen readers say a text whenever it changes. Nobody sees it. */
export function ReadOut({ text }: { text: string }) {
  // The text of the first render is kept for comparison and stays unsaid.
  const [first] = useState(text);
  const news = text === first ? '' : text;
  useEffect(() => {
    // React Native's live regions work on Android, so iOS is told outright.
    if (news && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(news);
  }, [news]);
  return (
    <Text aria-live="polite" style={styles.unseen}>
      {news}
    </Text>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0.01 },
});
