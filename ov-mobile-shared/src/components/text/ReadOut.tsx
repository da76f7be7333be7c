import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform, StyleSheet } from 'react-native';
import { Text } from './Text';

/** Lets screen readers say what is new since this stands: the `id` tells it from news of the same words. Nobody sees it. */
export function ReadOut({ id, text }: { id: string | number | undefined; text: string }) {
  const [first] = useState(id);
  const news = id === first ? '' : text;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same words may come again
  useEffect(() => {
    if (news && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(news);
  }, [id, news]);
  return (
    <Text aria-live="polite" style={styles.unseen}>
      <Text key={id}>{news}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0.01 },
});
