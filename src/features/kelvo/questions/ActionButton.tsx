/*
 * Draws one button of a question, with its label and its disabled state worked out from the
 * answers so far, and hands a press back together with the question.
 */
import type { KelvoActionButton, KelvoQuestion } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { isDisabled, labelOf } from '../engine/course';
import type { Asking } from './asking';

type ActionButtonProps = { asking: Asking; question: KelvoQuestion; button: KelvoActionButton };

/** The main button waits for an answer; the other one can be pressed at any time. */
export function ActionButton({ asking, question, button }: ActionButtonProps) {
  const { answers } = asking.run;
  // While an answer is being sent, only a primary button shows it.
  return (
    <PrimaryButton
      text={labelOf(button, question, answers)}
      look={button.primary ? undefined : 'second'}
      disabled={button.primary && isDisabled(button, question, answers)}
      isLoading={button.primary && asking.isSending}
      onPress={() => asking.onPress(question, button)}
    />
  );
}
