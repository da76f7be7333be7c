import { useRef, useState } from 'react';
import { type ScrollViewProps, StyleSheet } from 'react-native';
import { accents } from '../../styles/colors';

/** What a footer wears while something lies below it, and what the scroll view above it has to tell for that. */
export function useFooterShadow() {
  const scrolled = useRef({ at: 0, room: 0, all: 0 });
  const [hasMore, setHasMore] = useState(false);
  const note = (news: Partial<typeof scrolled.current>) => {
    const { at, room, all } = Object.assign(scrolled.current, news);
    setHasMore(all - at - room > 24);
  };
  const scrolling = {
    scrollEventThrottle: 100,
    onScroll: ({ nativeEvent }) => note({ at: nativeEvent.contentOffset.y }),
    onLayout: ({ nativeEvent }) => note({ room: nativeEvent.layout.height }),
    onContentSizeChange: (_, all) => note({ all }),
  } satisfies ScrollViewProps;
  return { shadow: hasMore && styles.shadow, scrolling };
}

const styles = StyleSheet.create({
  shadow: { boxShadow: [{ offsetX: 0, offsetY: -8, blurRadius: 16, color: accents.footerShadow }] },
});
