import { Pair } from '../buttons/Pair';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Text } from '../text/Text';
import { BottomSheet } from './BottomSheet';

type QuestionSheetProps = {
  isOpen: boolean;
  question: string;
  /** Each closes the sheet: the first on the left, the other, which is the safer one, on the right. */
  answers: readonly [Answer, Answer];
  onClosed: () => void;
  /** Only an answer closes it, no tap beside it. */
  isFirm?: boolean;
};
type Answer = { text: string; isBad?: boolean; onPress?: () => void };

/** A question with two short answers. */
export function QuestionSheet({ isOpen, question, answers, onClosed, isFirm = false }: QuestionSheetProps) {
  const answer = ({ onPress }: Answer) => {
    if (!isOpen) return; // a second tap while it closes
    onClosed();
    onPress?.();
  };
  const [left, right] = answers;
  return (
    <BottomSheet isOpen={isOpen} onClosed={isFirm ? nothing : onClosed} label={question}>
      <Text role="heading" face="serifProBold" size="TextH4" center>
        {question}
      </Text>
      <Pair>
        <PrimaryButton
          look={left.isBad ? 'bad' : 'second'}
          text={left.text.toUpperCase()}
          onPress={() => answer(left)}
        />
        <PrimaryButton look="main" text={right.text.toUpperCase()} onPress={() => answer(right)} />
      </Pair>
    </BottomSheet>
  );
}

const nothing = () => {};
