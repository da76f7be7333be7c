import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import type { InputHandle } from 'ov-mobile-shared/src/components/fields/Input';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Answers, isAnswered, isDrawn, questionOf } from '../questions';
import { useBegunAnswer } from '../useBegunAnswer';
import { AnswerField } from './AnswerField';
import { FullPage, type PanelProps } from './panel';
import { QuestionWords, Speaker } from './QuestionWords';
import { useFirstRead } from './useFirstRead';

/** Several questions on one page, answered in any order and sent together. */
export function FullPageQuestions({ message, onSend, minimizePopup }: PanelProps) {
  const { dctContentBlocks: blocks = [], dctId } = message;
  const questions = blocks.map(questionOf).filter(isDrawn);
  const [given, setGiven] = useBegunAnswer<Record<string, Answers>>(
    message,
    Object.fromEntries(blocks.map(({ cbId, answers }) => [cbId, answers])),
  );
  const fields = useRef<Record<string, InputHandle | null>>({});
  const titleRef = useFirstRead();

  const answersTo = (id: string) => given[id] ?? [];
  const typed = questions.filter(({ type }) => type === 'text-input').map(({ id }) => id);
  const nextField = (id: string) => {
    const next = typed[typed.indexOf(id) + 1];
    return next === undefined ? undefined : () => fields.current[next]?.focus();
  };
  const send = () =>
    onSend({ dctId, questions: blocks.map((block) => ({ ...block, answers: [...answersTo(block.cbId)] })) });

  return (
    <FullPage
      onBack={minimizePopup}
      footer={
        <PrimaryButton
          text="Continue"
          disabled={!questions.every((question) => isAnswered(question, answersTo(question.id)))}
          onPress={send}
        />
      }
      style={styles.page}
    >
      {questions.map((question, place) =>
        question.type === 'provider-message' ? (
          <View key={question.id} style={styles.statement}>
            <Speaker isTalking />
            <Text ref={place === 0 ? titleRef : undefined} tabIndex={-1} size="bodyTextM" color="mediumContrast" center>
              {question.text}
            </Text>
          </View>
        ) : (
          <View key={question.id} style={styles.question}>
            <QuestionWords
              question={question}
              center={question.type === 'rating-scale'}
              titleRef={place === 0 ? titleRef : undefined}
            />
            {question.type === 'rating-scale' && <Picture name="quibly" size={120} style={styles.mascot} />}
            <AnswerField
              question={question}
              answers={answersTo(question.id)}
              onAnswer={(answers) => setGiven((before = given) => ({ ...before, [question.id]: answers }))}
              inputRef={(input) => {
                fields.current[question.id] = input;
              }}
              onNext={nextField(question.id)}
            />
          </View>
        ),
      )}
    </FullPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: 48, paddingTop: 16 },
  statement: { alignItems: 'center', gap: 16 },
  question: { gap: 20 },
  mascot: { alignSelf: 'center' },
});
