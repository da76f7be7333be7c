import type { KelvoQuestion } from 'ov-mobile-shared/src/api/records';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { CommonTextArea } from 'ov-mobile-shared/src/components/fields/CommonTextArea';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, View } from 'react-native';
import { answersTo, optionsOf } from '../engine/answers';
import { linkedOption } from '../engine/course';
import type { Asking } from './asking';

type TextAnswerProps = {
  asking: Asking;
  question: KelvoQuestion;
  /** Among the fields of a question, or the question's own. */
  place: number;
};

/** An answer in the member's own words. Where it belongs to something chosen before, that stands above it. */
export function TextAnswer({ asking, question, place }: TextAnswerProps) {
  const { course, run, onAnswer, onType } = asking;
  const linked = linkedOption(course, run, question, place);
  const isLinked = question.kelvoMetaData.renderType === 'INLINE' && !!linked?.name && !!linked.exampleText;
  const area = (
    <CommonTextArea
      multiline
      isLow={isLinked}
      label={isLinked ? linked.name : question.name}
      value={String(answersTo(run.answers, question)[0] ?? '')}
      placeHolderText={linked?.placeholder ?? optionsOf(question)[0]?.placeholder}
      onChangeText={(text) => onType(question, text)}
    />
  );
  if (!isLinked) return area;
  return (
    <Card>
      <View>
        <View style={styles.heading}>
          <Text role="heading" aria-level={2} face="manropeBold" size="entryTitle" style={styles.name}>
            {linked.name}
          </Text>
          {course.name === 'Values' && (
            <Press
              aria-label={`Use Example: ${linked.name}`}
              onPress={() => onAnswer(question, linked.exampleText)}
              style={styles.link}
            >
              <Text face="manropeBold" size="note" color="primaryText">
                Use Example
              </Text>
            </Press>
          )}
        </View>
        <Text size="note" color="mediumContrast">
          Ex. {linked.exampleText}
        </Text>
      </View>
      {area}
    </Card>
  );
}

const styles = StyleSheet.create({
  // Large text takes two lines.
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, marginTop: -10 },
  name: { flexGrow: 1, flexShrink: 1 },
  link: { minHeight: 44, justifyContent: 'center' },
});
