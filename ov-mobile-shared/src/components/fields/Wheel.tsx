import { useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '../text/Text';
import { adjustable } from './adjustable';

type WheelProps = {
  /** What is chosen here, in words. */
  label: string;
  entries: readonly string[];
  value: string;
  onChange: (value: string) => void;
};

export const ROW = 44;

/** A short list that turns behind a window; what stands in the middle is chosen. */
export function Wheel({ label, entries, value, onChange }: WheelProps) {
  const list = useRef<ScrollViewInstance>(null);
  const inMiddle = useRef(0);
  const chosen = Math.max(0, entries.indexOf(value));
  const [start] = useState({ x: 0, y: chosen * ROW }); // one that changed would stop the turning wheel

  const choose = (place: number) => {
    const entry = entries[place];
    if (entry !== undefined && entry !== value) onChange(entry);
  };
  const turn = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    inMiddle.current = Math.round(nativeEvent.contentOffset.y / ROW);
    choose(inMiddle.current);
  };
  // Only after a choice that was not made by turning, and before the next turn is told of: else it would hold the wheel.
  useLayoutEffect(() => {
    if (inMiddle.current !== chosen) list.current?.scrollTo({ y: chosen * ROW, animated: false });
  }, [chosen]);

  return (
    // Android's scroll views take no actions of a screen reader, so the control is the view around it.
    <View {...adjustable({ label, text: value, min: 0, max: entries.length - 1, value: chosen, onChange: choose })}>
      <ScrollView
        ref={list}
        aria-hidden
        importantForAccessibility="no-hide-descendants" // what Android calls it on what scrolls
        tabIndex={-1}
        contentOffset={start}
        onScroll={turn}
        scrollEventThrottle={16}
        snapToInterval={ROW}
        decelerationRate="fast"
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        style={styles.window}
        contentContainerStyle={styles.entries}
      >
        {entries.map((entry, place) => (
          <View key={entry} style={styles.row}>
            <Text
              onPress={() => choose(place)}
              suppressHighlighting
              face={place === chosen ? 'manropeExtraBold' : 'manropeMedium'}
              size={place === chosen ? 'TextH3' : 'bodyTextM'}
              color={place === chosen ? 'primaryText' : 'lowContrast'}
              maxFontSizeMultiplier={1.2}
              center
              style={styles.entry}
            >
              {entry}
            </Text>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/** What `snapToInterval` is called in a browser. */
const snaps = { scrollSnapType: 'y mandatory' } as ViewStyle;
const snapsHere = { scrollSnapAlign: 'center' } as ViewStyle;

const styles = StyleSheet.create({
  window: { height: 5 * ROW, ...snaps },
  entries: { paddingVertical: 2 * ROW },
  row: { height: ROW, justifyContent: 'center', ...snapsHere },
  entry: { lineHeight: ROW },
});
