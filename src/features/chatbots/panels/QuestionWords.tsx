import { Animation } from 'ov-mobile-shared/src/components/pictures/Animation';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { unframed } from 'ov-mobile-shared/src/components/sheet/Overlay';
import { Text, type TextHandle } from 'ov-mobile-shared/src/components/text/Text';
import { TextWithLinks } from 'ov-mobile-shared/src/components/text/TextWithLinks';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Question } from '../questions';

const HINTS: Partial<Record<string, string>> = {
  'single-select': 'Select the best option',
  'multi-select': 'Select all that apply',
  'text-input': 'Type your answer below',
};

interface QuestionWordsProps {
  question: Question;
  center?: boolean;
  size?: 'TextH3' | 'TextH4';
  titleRef?: Ref<TextHandle>;
}

/** A question, and how it is answered. */
export function QuestionWords({
  question: { type, text, choices },
  center,
  size = 'TextH4',
  titleRef,
}: QuestionWordsProps) {
  const hint = type === 'single-select' && choices.length === 1 ? undefined : HINTS[type];
  return (
    <View style={styles.words}>
      <TextWithLinks
        ref={titleRef}
        tabIndex={titleRef ? -1 : undefined}
        role="heading"
        face="serifProBold"
        size={size}
        center={center}
        style={titleRef ? unframed : undefined}
      >
        {text}
      </TextWithLinks>
      {hint && (
        <Text size="note" color="mediumContrast" center={center}>
          {hint}
        </Text>
      )}
    </View>
  );
}

/** Quibly's head beside what he says or asks. */
export const Speaker = ({ isTalking = false }: { isTalking?: boolean }) => (
  <View style={styles.speaker}>
    {isTalking ? <Animation name="quibly-talking" size={48} /> : <Picture name="quibly-head" size={48} />}
  </View>
);

const styles = StyleSheet.create({
  words: { gap: 4 },
  speaker: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 28,
    backgroundColor: colors.primaryColorBG,
  },
});
