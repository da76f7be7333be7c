import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { styles as common } from '../../styles/common';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type CommonSegmentHeaderProps<Id extends string | number> = {
  segments: readonly { title: string; segmentId: Id }[];
  /** Told of every selection, the first segment's included. */
  segmentChanged: (segmentId: Id) => void;
  /** Receives, once, the function that selects a segment from outside. */
  setTabControl?: (setActiveTab: (segmentId: Id) => void) => void;
  sections?: readonly { title: string; count: number }[];
  /** White, where it reaches into a coloured top. */
  onBand?: boolean;
};

/** Switches a screen between two or three lists. */
export function CommonSegmentHeader<Id extends string | number>({
  segments,
  segmentChanged,
  setTabControl,
  sections,
  onBand,
}: CommonSegmentHeaderProps<Id>) {
  const [active, setActive] = useState(segments[0]?.segmentId);
  // The owner keeps `setActiveTab` for as long as this stands, and it always reports to the latest `segmentChanged`.
  const report = useRef(segmentChanged);
  const setActiveTab = (segmentId: Id) => {
    setActive(segmentId);
    report.current(segmentId);
  };

  const length = useRef(0);
  const adapt = useEffectEvent(() => {
    const isNew = length.current === 0 || segments.length < length.current;
    length.current = segments.length;
    if (isNew && segments[0]) setActiveTab(segments[0].segmentId);
  });
  const handOut = useEffectEvent(() => setTabControl?.(setActiveTab));
  useLayoutEffect(() => {
    report.current = segmentChanged;
  }, [segmentChanged]);
  useLayoutEffect(() => adapt());
  useLayoutEffect(() => handOut(), []);

  const hasUnread = sections?.some(({ title, count }) => title === 'unReadConnections' && count > 0);
  return (
    <View role="tablist" style={styles.row}>
      <View style={[styles.bar, onBand && common.card]} />
      {segments.map(({ title, segmentId }, place) => {
        const isActive = segmentId === active;
        const isMarked = isActive && segmentId === 'members' && hasUnread;
        return (
          <Press
            key={segmentId}
            role="tab"
            aria-selected={isActive}
            // VoiceOver knows no tabs but those of the system.
            aria-valuetext={Platform.OS === 'ios' ? `tab, ${place + 1} of ${segments.length}` : undefined}
            aria-label={isMarked ? `${title}, unread messages` : title}
            onPress={() => {
              if (!isActive) setActiveTab(segmentId);
            }}
            style={styles.touch}
          >
            <View style={[styles.segment, isActive && (onBand ? styles.chosen : styles.active)]}>
              <Text face="manropeBold" size="subTextS" color={onBand && isActive ? 'primaryText' : undefined} center>
                {title}
              </Text>
              {isMarked && <View style={styles.dot} />}
            </View>
          </Press>
        );
      })}
    </View>
  );
}

// The bar is 40 high; what the finger can hit reaches 4 beyond it on both sides.
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: -4, marginBottom: 12, paddingHorizontal: 4 },
  bar: { ...StyleSheet.absoluteFill, top: 4, bottom: 4, borderRadius: 10, backgroundColor: colors.highContrastBG },
  touch: { flex: 1, minHeight: 48, paddingVertical: 8 },
  segment: { flexGrow: 1, justifyContent: 'center', borderRadius: 8 },
  active: { ...common.card, borderRadius: 8 },
  chosen: { backgroundColor: colors.primaryColorBG },
  dot: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 12,
    height: 12,
    borderWidth: 2,
    borderRadius: 6,
    borderColor: colors.whiteColor,
    backgroundColor: colors.errorIcon,
  },
});
