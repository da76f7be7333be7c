import { Choice } from 'ov-mobile-shared/src/components/choices/Choice';
import { styles as field, useFocus } from 'ov-mobile-shared/src/components/fields/field';
import { Input, type InputHandle } from 'ov-mobile-shared/src/components/fields/Input';
import { RatingScale } from 'ov-mobile-shared/src/components/fields/RatingScale';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Answers, endsOf, type Question } from '../questions';

interface AnswerFieldProps {
  question: Question;
  answers: Answers;
  onAnswer: (answers: Answers) => void;
  /** Of a typed answer. */
  inputRef?: Ref<InputHandle>;
  /** The keyboard's key that leads to the next field. */
  onNext?: () => void;
  /** It has the page for itself. */
  isAlone?: boolean;
}

/** What a question is answered with. */
export function AnswerField(props: AnswerFieldProps) {
  const { question, answers, onAnswer, isAlone } = props;
  const { type, text, choices, scale } = question;
  if (type === 'text-input') return <TypedAnswer {...props} />;
  if (type === 'rating-scale')
    return (
      <RatingScale
        label={text}
        {...endsOf(question)}
        value={answers[0] === undefined ? undefined : Number(answers[0])}
        lowLabel={scale?.lowLabel}
        highLabel={scale?.highLabel}
        onChange={(value) => onAnswer([value])}
        isAlone={isAlone}
      />
    );
  const isSingle = type === 'single-select';
  const choose = (choice: string) => {
    if (isSingle) onAnswer([choice]);
    else onAnswer(answers.includes(choice) ? answers.filter((one) => one !== choice) : [...answers, choice]);
  };
  return (
    <View role={isSingle ? 'radiogroup' : 'group'} aria-label={text} style={styles.choices}>
      {choices.map((choice) => (
        <Choice
          key={choice}
          testId="List-Item"
          text={choice}
          isChosen={answers.includes(choice)}
          several={!isSingle}
          onPress={() => choose(choice)}
        />
      ))}
    </View>
  );
}

function TypedAnswer({ question: { text, isNumber }, answers, onAnswer, inputRef, onNext }: AnswerFieldProps) {
  const { hasFocus, reports } = useFocus();
  return (
    <View style={[field.card, hasFocus && field.focused]}>
      <Input
        ref={inputRef}
        aria-label={text}
        value={String(answers[0] ?? '')}
        onChangeText={(typed) => onAnswer([typed])}
        {...reports}
        keyboardType={isNumber ? 'number-pad' : 'default'}
        returnKeyType={onNext && 'next'}
        submitBehavior={onNext && 'submit'}
        onSubmitEditing={onNext}
        style={[field.input, styles.input]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  choices: { gap: 8 },
  input: { flex: 1, minHeight: 62, paddingHorizontal: 16 },
});
