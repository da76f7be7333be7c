import { useLayoutEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, View, type ViewStyle } from 'react-native';
import { type ChatScrollProps, NEAR_START, styles } from './chatScrolling';

/** Otherwise a browser keeps what was just pressed in its place, and the messages move. */
const noAnchor = { overflowAnchor: 'none' } as ViewStyle;

/** A browser counts from the end of what is laid out in reverse: it opens there and keeps the place by itself. */
export function ChatScroll({ onNearStart, head, written, children }: ChatScrollProps) {
  const view = useRef<ScrollViewInstance>(null);
  useLayoutEffect(() => {
    if (written) view.current?.scrollTo({ y: 0, animated: false });
  }, [written]);
  return (
    <ScrollView
      ref={view}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        if (contentSize.height - layoutMeasurement.height + contentOffset.y < NEAR_START) onNearStart();
      }}
      style={[styles.list, { flexDirection: 'column-reverse' }]}
      contentContainerStyle={styles.content}
    >
      <View style={noAnchor}>{head}</View>
      {children}
    </ScrollView>
  );
}
