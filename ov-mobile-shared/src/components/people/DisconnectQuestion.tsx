import { QuestionSheet } from '../sheet/QuestionSheet';

type DisconnectQuestionProps = {
  isOpen: boolean;
  onClosed: () => void;
  disconnect: () => void;
  /** Of somebody whom there are appointments with: these end too. */
  name?: string;
};

/** Asks before a connection ends. */
export function DisconnectQuestion({ isOpen, onClosed, disconnect, name }: DisconnectQuestionProps) {
  const consequence = name === undefined ? '' : ` This will also cancel all your appointments with ${name}.`;
  return (
    <QuestionSheet
      isFirm
      isOpen={isOpen}
      onClosed={onClosed}
      question={`Are you sure you want to disconnect?${consequence}`}
      answers={[{ text: 'Yes, Disconnect', isBad: true, onPress: disconnect }, { text: 'No' }]}
    />
  );
}
