import { useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { KeyboardChatScrollView, type KeyboardChatScrollViewRef } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type ChatScrollProps, NEAR_START, styles } from './chatScrolling';

/** Nearer than this to the end, the reader is at the end. */
const NEAR_END = 40;

/** Opens at its end and stays there as it grows. Whoever has scrolled up keeps the place, whatever comes above or below. */
export function ChatScroll({ onNearStart, head, written, children }: ChatScrollProps) {
  const view = useRef<KeyboardChatScrollViewRef>(null);
  const isAtEnd = useRef(true);
  useLayoutEffect(() => {
    if (written) isAtEnd.current = true;
  }, [written]);
  /** What the keyboard covers: scroll events leave it out. */
  const covered = useRef(0);
  const [isPlaced, setPlaced] = useState(false);
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardChatScrollView
      ref={view}
      // What stands below the list moves by the same height, see `AboveKeyboard`.
      offset={bottom}
      keyboardShouldPersistTaps="handled"
      // By the messages, not by the head: earlier ones come between.
      maintainVisibleContentPosition={{ minIndexForVisible: 1 }}
      onContentInsetChange={(insets) => {
        covered.current = insets.bottom;
      }}
      scrollEventThrottle={16} // a longer pause can swallow the last event, which tells where the list came to rest
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        const below = contentSize.height + covered.current - layoutMeasurement.height - contentOffset.y;
        isAtEnd.current = below < NEAR_END;
        if (contentOffset.y < NEAR_START) onNearStart();
      }}
      onContentSizeChange={() => {
        // Not animated: on the way there the reader would count as gone from the end.
        if (isAtEnd.current) view.current?.scrollToEnd({ animated: false });
        setPlaced(true);
      }}
      style={[styles.list, !isPlaced && { opacity: 0 }]}
      contentContainerStyle={styles.content}
    >
      <View collapsable={false}>{head}</View>
      {children}
    </KeyboardChatScrollView>
  );
}
