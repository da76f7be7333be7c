import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { DropDownInputField } from 'ov-mobile-shared/src/components/fields/DropDownInputField';
import { styles as common } from 'ov-mobile-shared/src/styles/common';
import { StyleSheet, View } from 'react-native';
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
  return (
    <View style={styles.box}>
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
