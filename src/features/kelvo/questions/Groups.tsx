import type { KelvoQuestion } from 'ov-mobile-shared/src/api/records';
import { Fold } from 'ov-mobile-shared/src/components/cards/Fold';
import { Choice } from 'ov-mobile-shared/src/components/choices/Choice';
import { PressChip } from 'ov-mobile-shared/src/components/marks/PressChip';
import type { Color } from 'ov-mobile-shared/src/styles/colors';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { answersTo } from '../engine/answers';
import { mediaPicture } from '../parts/pictures';
import { type Asking, isSeveral } from './asking';

/** Many options, in groups that open and close. The first one is open at first. */
export function Groups({ asking, question }: { asking: Asking; question: KelvoQuestion }) {
  const { displayType, valuesGroups = [] } = question.kelvoMetaData;
  const [open, setOpen] = useState<readonly number[]>([0]);
  const isOfChips = displayType === 'GROUPED_CHIPS';
  const several = isSeveral(question);
  const answers = answersTo(asking.run.answers, question);
  return (
    <View style={styles.groups}>
      {valuesGroups.map(({ name, icon, values }, place) => (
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
                isChosen: answers.includes(option.name),
                onPress: () => asking.onAnswer(question, option.name),
              };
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
