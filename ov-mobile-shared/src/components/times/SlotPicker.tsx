import { useContext } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { formatTime } from '../../services/times';
import { pick } from '../choices/pick';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text, TextScale } from '../text/Text';

/** ISO texts. */
type Slot = { start: string; end: string };

type SlotPickerProps = {
  slots: readonly Slot[];
  /** The start of the chosen one. */
  value?: string;
  onChange: (slot: Slot) => void;
};

/** Picks one of the free times of a day. Up to three take a line each. */
export function SlotPicker({ slots, value, onChange }: SlotPickerProps) {
  const scale = useContext(TextScale) * useWindowDimensions().fontScale;
  const isFew = slots.length < 4;
  const size = isFew ? styles.line : { flexGrow: 1, flexBasis: 100 * scale };
  return (
    <View role="radiogroup" aria-label="Time" style={[styles.slots, isFew && styles.few]}>
      {slots.map((slot) => {
        const isChosen = slot.start === value;
        const [start, end] = [formatTime(slot.start, 'hh:mm A'), formatTime(slot.end, 'hh:mm A')];
        return (
          <Press
            key={slot.start}
            role="radio"
            aria-checked={isChosen}
            aria-label={`${start} to ${end}`}
            onPress={() => onChange(slot)}
            style={[pick.tile, size, isChosen && pick.blue]}
          >
            <Text face="manropeBold" size={isFew ? 'TextH5' : 'bodyTextS'} color={isChosen ? 'primaryText' : undefined}>
              {start}
            </Text>
            <View style={[styles.end, isFew && styles.few]}>
              <Icon name="arrow-right" size={isFew ? 18 : 14} color={isChosen ? 'primaryText' : 'mediumContrast'} />
              <Text size={isFew ? 'TextH5' : 'captionText'} color={isChosen ? 'primaryText' : 'mediumContrast'}>
                {end}
              </Text>
            </View>
          </Press>
        );
      })}
      {/* They fill up the last row, so that its tiles are as wide as the others. */}
      {!isFew && ['a', 'b', 'c', 'd'].map((key) => <View key={key} style={size} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  few: { gap: 12 },
  line: { width: '100%', minHeight: 80, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'center', columnGap: 12 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
