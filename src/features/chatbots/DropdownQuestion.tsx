import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { DropDownInputField } from 'ov-mobile-shared/src/components/fields/DropDownInputField';
import { unframed } from 'ov-mobile-shared/src/components/sheet/Overlay';
import { styles as common } from 'ov-mobile-shared/src/styles/common';
import { type ComponentRef, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, StyleSheet, View } from 'react-native';
import type { ChatbotMessageRecord } from '../../store/chat/types';
import { contentOf } from './questions';
import { useBegunAnswer } from './useBegunAnswer';

interface DropdownQuestionProps {
  message: ChatbotMessageRecord;
  onSend: (answer: string) => void;
}

/** Lists to choose from, one value of each. They stand among the messages. */
export function DropdownQuestion({ message, onSend }: DropdownQuestionProps) {
  const dropdowns = contentOf(message).content?.dropdowns ?? [];
  const [chosen, setChosen] = useBegunAnswer(
    message,
    dropdowns.map(() => ''),
  );
  // No panel opens for it that a screen reader would begin in.
  const question = typeof message.text === 'string' ? message.text : '';
  const box = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (Platform.OS === 'web') (box.current as unknown as HTMLElement).focus({ preventScroll: true });
    else AccessibilityInfo.announceForAccessibility(question);
  }, [question]);
  return (
    <View ref={box} role="group" aria-label={question} tabIndex={-1} style={[styles.box, unframed]}>
      {dropdowns.map(({ label, values: [none = label, ...values] }, place) => (
        <DropDownInputField
          key={label}
          type={none}
          placeholder={label}
          options={values}
          value={chosen[place]}
          onChange={(value) => setChosen(chosen.map((one, index) => (index === place ? value : one)))}
        />
      ))}
      <PrimaryButton
        testId="submit"
        text="Submit"
        inCard
        disabled={chosen.includes('')}
        onPress={() => onSend(chosen.join(', '))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...common.card,
    alignSelf: 'flex-end',
    width: '70%',
    maxWidth: 320,
    gap: 8,
    padding: 13,
    borderTopLeftRadius: 0,
  },
});
