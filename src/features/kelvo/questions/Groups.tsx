/*
 * Draws options in foldable groups, as chips or as a list of choices. Which groups are open is
 * kept here, while the chosen options belong to the caller: a press only reports the option's
 * name, and the mark changes when a new list of chosen names comes back.
 */
import type { KelvoValuesGroup } from 'ov-mobile-shared/src/api/records';
import { Fold } from 'ov-mobile-shared/src/components/cards/Fold';
import { Choice } from 'ov-mobile-shared/src/components/choices/Choice';
import { PressChip } from 'ov-mobile-shared/src/components/marks/PressChip';
import type { Color } from 'ov-mobile-shared/src/styles/colors';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { mediaPicture } from '../parts/pictures';

/**
 * Options are told apart by name alone, so a name that stands in two groups is marked in both.
 */
type GroupsProps = {
  groups: KelvoValuesGroup[];
  /** The names of the options. */
  chosen: readonly unknown[];
  onPress: (name: string) => void;
  several: boolean;
  isOfChips?: boolean;
  isFirstOpen?: boolean;
};

/** Many options, in groups that open and close. */
export function Groups({ groups, chosen, onPress, several, isOfChips = false, isFirstOpen = true }: GroupsProps) {
  // Holds the positions of the open groups, and several can be open together. From [0], pressing
  // the third group gives [0, 2], and pressing the first one then leaves [2]. The flag for the
  // first group counts only at the first render.
  const [open, setOpen] = useState<readonly number[]>(isFirstOpen ? [0] : []);
  return (
    <View style={styles.groups}>
      {groups.map(({ name, icon, values }, place) => (
        <Fold
          key={name}
          title={name}
          picture={mediaPicture(icon)}
          isOpen={open.includes(place)}
          onPress={() => setOpen(open.includes(place) ? open.filter((one) => one !== place) : [...open, place])}
          padded={isOfChips}
        >
          <View role={several ? 'group' : 'radiogroup'} aria-label={name} style={isOfChips && styles.chips}>
            {values.map((option) => {
              const answer = {
                text: option.name,
                isChosen: chosen.includes(option.name),
                onPress: () => onPress(option.name),
              };
              // An empty colour code becomes undefined, so that the chip gets no colour rather
              // than an empty one.
              return isOfChips ? (
                <PressChip
                  key={option.name}
                  {...answer}
                  single={!several}
                  color={(option.colorCode || undefined) as Color | undefined}
                />
              ) : (
                <Choice key={option.name} {...answer} several={several} />
              );
            })}
          </View>
        </Fold>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  groups: { gap: 12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
