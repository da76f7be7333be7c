import type { KelvoQuestion } from 'ov-mobile-shared/src/api/records';
import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, View } from 'react-native';
import { answersTo } from '../engine/answers';
import { offered } from '../engine/course';
import { checkInsText, findActivity } from '../parts/ActivityTile';
import { mediaPicture } from '../parts/pictures';
import { useKept } from '../parts/useKept';
import { ActionButton } from './ActionButton';
import type { Asking } from './asking';
import { ButtonsBelow, Question } from './Question';

type SheetProps = { asking: Asking; onClosed: () => void };

/** The follow-up question that an answer has opened. */
export const FollowUpSheet = ({ asking, onClosed }: SheetProps) => (
  <QuestionSheet isOpen={!!asking.run.followUp} onClosed={onClosed} asking={asking} question={asking.run.followUp} />
);

type QuestionSheetProps = SheetProps & {
  isOpen: boolean;
  onGone?: () => void;
  question: KelvoQuestion | undefined;
  reward?: string;
};

/** A question over the page. */
export function QuestionSheet({ asking, question: asked, reward, ...place }: QuestionSheetProps) {
  const question = useKept(asked);
  return (
    <BottomSheet
      {...place}
      label={question?.name ?? ''}
      footer={question && <ButtonsBelow asking={asking} question={question} />}
    >
      {question && <Question key={question.id} asking={asking} question={question} reward={reward} place={0} isBare />}
    </BottomSheet>
  );
}

/** What the app says to an answer, or to a missing one. Its buttons belong to the question that shows. */
export function PopupSheet({ asking, onClosed }: SheetProps) {
  const { course, run, activities } = asking;
  const popup = useKept(run.popup);
  const question = course.questions[run.index];
  if (!popup || !question) return null;
  const selected =
    popup.behaviour === 'SHOW_SELECTION'
      ? offered(course, run, question).find(({ name }) => name === answersTo(run.answers, question)[0])
      : undefined;
  const picture = mediaPicture(selected?.icon);
  const text = selected
    ? picture
      ? checkInsText(findActivity(activities, selected.name))
      : selected.subText
    : popup.description;
  return (
    <BottomSheet
      isOpen={!!run.popup}
      onClosed={onClosed}
      label={selected?.name ?? popup.name}
      footer={popup.promptOptions.map((button) => (
        <ActionButton key={button.name} asking={asking} question={question} button={button} />
      ))}
    >
      <View style={styles.content}>
        {picture && <PlatformImage source={picture} fit="contain" style={styles.picture} />}
        <Text
          role="heading"
          face={selected ? 'manropeBold' : 'serifProBold'}
          size={selected ? 'entryTitle' : 'TextH4'}
          center
        >
          {selected?.name ?? popup.name}
        </Text>
        {!!text && (
          <Text size="note" color="mediumContrast" center>
            {text}
          </Text>
        )}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8, paddingBottom: 12 },
  picture: { width: 96, height: 96, marginBottom: 4 },
});
