import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type Answers, isAnswered, middleOf, questionIn } from '../questions';
import { useBegunAnswer } from '../useBegunAnswer';
import { AnswerField } from './AnswerField';
import { FullPage, type PanelProps } from './panel';
import { QuestionWords, Speaker } from './QuestionWords';
import { useFirstRead } from './useFirstRead';

/** One question that has the page for itself. */
export function SingleQuestion({ message, onSend, minimizePopup }: PanelProps) {
  const question = questionIn(message);
  const isTyped = question.type === 'text-input';
  const isRated = question.type === 'rating-scale';
  const [answers, setAnswers] = useBegunAnswer<Answers>(message, isRated ? [middleOf(question) ?? 0] : []);
  const titleRef = useFirstRead();
  const isShort = useWindowDimensions().height < 640;

  const canContinue = isAnswered(question, answers);
  const send = () => onSend(answers.join(', '));
  const field = (
    <AnswerField
      question={question}
      answers={answers}
      onAnswer={setAnswers}
      onNext={canContinue ? send : undefined}
      isAlone
    />
  );
  return (
    <FullPage
      onBack={minimizePopup}
      footer={
        // The button comes with the first choice.
        (isTyped || canContinue) && (
          <>
            {isTyped && field}
            <PrimaryButton text="Continue" disabled={!canContinue} onPress={send} />
          </>
        )
      }
      style={isTyped || isRated ? styles.middle : styles.top}
    >
      {isRated ? (
        <View style={styles.aboveScale}>
          <QuestionWords question={question} center size="TextH3" titleRef={titleRef} />
          <Picture name="quibly" size={isShort ? 72 : 134} />
        </View>
      ) : (
        <>
          <Speaker />
          <QuestionWords question={question} center={isTyped} titleRef={titleRef} />
        </>
      )}
      {!isTyped && <View style={[styles.field, isRated && styles.scale]}>{field}</View>}
    </FullPage>
  );
}

const styles = StyleSheet.create({
  top: { gap: 16 },
  middle: { alignItems: 'center', justifyContent: 'center', gap: 16 },
  field: { alignSelf: 'stretch' },
  aboveScale: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 24 },
  scale: { flexGrow: 1 },
});
