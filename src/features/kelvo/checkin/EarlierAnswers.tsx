import type { Answered } from 'ov-mobile-shared/src/api/records';
import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SCHEDULE_ACTIVITY_QUESTIONS as asked } from '../../../services/constants/kelvo';
import type { Activity } from '../parts/ActivityTile';
import { AnswerSign } from '../parts/AnswerSign';
import { mediaPicture } from '../parts/pictures';

type EarlierAnswersProps = { activity: Activity; answers: readonly Answered[] };

/** What the member thought of the activity when it got its time before. */
export function EarlierAnswers({ activity: { activity, checkIns }, answers }: EarlierAnswersProps) {
  const count = checkIns?.length ?? 0;
  const picture = mediaPicture(activity.icon);
  const answerTo = ({ key }: { key: string }) => answers.find(({ question }) => question === key)?.answers[0]?.name;
  const signOf = (question: { key: string }, yes: string, no: string, unsure: string) => {
    const answer = answerTo(question);
    return <AnswerSign answer={answer === yes ? true : answer === no ? false : undefined} label={answer ?? unsure} />;
  };
  const pleasure = answerTo(asked.PLEASURE_FROM_THIS_ACTIVITY);
  const blockers = answerTo(asked.BLOCKERS);
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.words}>
          <Text role="heading" face="manropeBold" size="TextH4">
            {activity.name}
          </Text>
          <Text size="note" color="mediumContrast">
            {count ? `${count} check-in${count > 1 ? 's' : ''}` : 'No check-ins yet'}
          </Text>
        </View>
        {picture && <PlatformImage source={picture} fit="contain" style={styles.picture} />}
      </View>
      <Row name={asked.ALIGNED_WITH_VALUES.value}>
        {signOf(asked.ALIGNED_WITH_VALUES, 'Aligned', 'Not Aligned', "I'm not sure")}
      </Row>
      <Row name={asked.GETTING_CLOSER_TO_REWARD.value}>
        {signOf(asked.GETTING_CLOSER_TO_REWARD, 'Yes', 'No', "I don't know")}
      </Row>
      {pleasure !== undefined && (
        <Row name={asked.PLEASURE_FROM_THIS_ACTIVITY.value}>
          <View style={styles.number}>
            <Text face="manropeBold" size="note" color="white" maxFontSizeMultiplier={1.3}>
              {pleasure}
            </Text>
          </View>
        </Row>
      )}
      {blockers && (
        <Row name={asked.BLOCKERS.value}>
          <Text size="note" color="mediumContrast">
            {blockers}
          </Text>
        </Row>
      )}
    </View>
  );
}

const Row = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={[styles.row, styles.line]}>
    <Text size="note" style={styles.words}>
      {name}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  line: { borderTopWidth: 1, borderColor: colors.borderColor },
  words: { flex: 1 },
  picture: { width: 72, height: 72 },
  number: {
    minWidth: 32,
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors.mainBlue,
  },
});
