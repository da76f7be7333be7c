/*
 * Lays out the aboutQuibly texts from greeting to rest, the questions set off as large bold lines;
 * texts within a list must differ, being their own keys.
 */
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { aboutQuibly } from './quiblyText';

export function AboutQuibly() {
  const { greeting, beginning, questions, rest } = aboutQuibly;
  return (
    <>
      <Text size="note">{greeting}</Text>
      <Text size="note">{beginning}</Text>
      {questions.map((question) => (
        <Text key={question} face="serifProBold" size="TextH4">
          {question}
        </Text>
      ))}
      {rest.map((text) => (
        <Text key={text} size="note">
          {text}
        </Text>
      ))}
    </>
  );
}
