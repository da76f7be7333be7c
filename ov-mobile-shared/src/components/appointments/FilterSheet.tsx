/*
 * Provides the parts of a list filter: a sheet of options, the button that opens it, and a row of
 * chips for the values that hold. None of them keeps state or filters anything. The parent passes
 * options and chosen values, hears of each press, and passes the updated values and count back
 * down.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '../buttons/IconButton';
import { PressChip } from '../marks/PressChip';
import { ControlRow } from '../rows/ControlRow';
import { BottomSheet } from '../sheet/BottomSheet';
import { Text } from '../text/Text';

export type FilterSection = {
  /** Not needed where there is one section. */
  title?: string;
  /**
   * Each option is its own React key and its own label, so the strings must be distinct within a
   * section. A section without options is skipped together with its title.
   */
  options: readonly string[];
  /**
   * Compared with `options` by exact string, so both lists must use the same spelling.
   */
  chosen: readonly string[];
  /**
   * Gets the pressed option whether or not it was chosen before; the caller does the toggling.
   */
  onPress: (option: string) => void;
  /** Side by side, for short words. */
  chips?: boolean;
};

type FilterSheetProps = {
  isOpen: boolean;
  onClosed: () => void;
  /** How many entries the filter leaves. */
  count: number;
  /**
   * The title serves as the key, with an empty string where there is none, so titles must differ
   * and at most one section may go without.
   */
  sections: readonly FilterSection[];
};

/** Narrows a list; each press counts at once. */
export function FilterSheet({ isOpen, onClosed, count, sections }: FilterSheetProps) {
  return (
    <BottomSheet isOpen={isOpen} onClosed={onClosed} title="Filter Results" found={`${count} total`} maxShare={0.8}>
      {sections.map(
        ({ title, options, chosen, onPress, chips = false }) =>
          options.length > 0 && (
            <View key={title ?? ''}>
              {title && (
                <Text role="heading" face="manropeBold" size="entryTitle" style={styles.title}>
                  {title}
                </Text>
              )}
              <View style={chips && styles.chips}>
                {options.map((option) => {
                  const isChosen = chosen.includes(option);
                  const press = () => onPress(option);
                  return chips ? (
                    <PressChip key={option} text={option} isChosen={isChosen} onPress={press} />
                  ) : (
                    <ControlRow key={option} flat kind="checkbox" title={option} isOn={isChosen} onPress={press} />
                  );
                })}
              </View>
            </View>
          ),
      )}
    </BottomSheet>
  );
}

/** Opens it; the ground says that the filter holds. */
export const FilterButton = ({ isActive, onPress }: { isActive: boolean; onPress: () => void }) => (
  <IconButton name="sliders" label={isActive ? 'Filter, active' : 'Filter'} isActive={isActive} onPress={onPress} />
);

/** What holds of a filter, each with a press to take it away. */
export function FilterChips({ texts, onRemove }: { texts: readonly string[]; onRemove: (text: string) => void }) {
  // Returning early keeps an empty row, with its bottom margin of 16, from leaving a gap above the
  // list.
  if (texts.length === 0) return null;
  return (
    <View style={[styles.chips, styles.holding]}>
      {texts.map((text) => (
        <PressChip key={text} text={text} removes onPress={() => onRemove(text)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 8, marginBottom: 8 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  holding: { marginBottom: 16 },
});
