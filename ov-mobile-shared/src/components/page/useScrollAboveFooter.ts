import { type ComponentRef, useRef, useState } from 'react';
import { type ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { accents } from '../../styles/colors';
import type { Part } from './reveal';

/** A little more than the part itself, so that nobody takes it for the last one. */
const ROOM = 16;

/**
 * What a scroll view above a footer has to tell, what the footer wears while something lies below it, and the scroll
 * view's `Reveal`.
 */
export function useScrollAboveFooter() {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const scrolled = useRef({ at: 0, room: 0, all: 0 });
  const [hasMore, setHasMore] = useState(false);
  const note = (news: Partial<typeof scrolled.current>) => {
    const { at, room, all } = Object.assign(scrolled.current, news);
    setHasMore(all - at - room > 24);
  };
  const [reveal] = useState(
    () => (part: Part) =>
      scroll.current?.measureInWindow((_x, top, _width, height) =>
        part.measureInWindow((_partX, partTop, _partWidth, partHeight) => {
          const hidden = partTop + partHeight + ROOM - top - height;
          // One that is higher than the room shows from its beginning.
          if (hidden > 0) scroll.current?.scrollTo({ y: scrolled.current.at + Math.min(hidden, partTop - top) });
        }),
      ),
  );
  const scrolling = {
    scrollEventThrottle: 100,
    onScroll: ({ nativeEvent }) => note({ at: nativeEvent.contentOffset.y }),
    onLayout: ({ nativeEvent }) => note({ room: nativeEvent.layout.height }),
    onContentSizeChange: (_, all) => note({ all }),
  } satisfies ScrollViewProps;
  return { scroll, scrolling, shadow: hasMore && styles.shadow, reveal };
}

const styles = StyleSheet.create({
  shadow: { boxShadow: [{ offsetX: 0, offsetY: -8, blurRadius: 16, color: accents.footerShadow }] },
});
