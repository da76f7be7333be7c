import { useState } from 'react';
import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { accents, colors } from '../../styles/colors';
import { mediaTexts } from '../../styles/text';
import { Input } from '../fields/Input';

type ChatComposerProps = {
  text: string;
  onTextChanged: (text: string) => void;
  /** Whom the message goes to. */
  name: string;
  editable?: boolean;
  textInputAutoFocus?: boolean;
};

const LINE = 20;
const PADDING = 12;

/** The field in which a message is written. It grows with the text, and the higher it is, the less round. */
export function ChatComposer({ text, onTextChanged, name, editable = true, textInputAutoFocus }: ChatComposerProps) {
  const [lines, setLines] = useState(1);
  return (
    <Input
      value={text}
      onChangeText={onTextChanged}
      placeholder={`Message ${name}`}
      aria-label={`Message ${name}`}
      editable={editable}
      autoFocus={textInputAutoFocus}
      multiline
      numberOfLines={1}
      spellCheck
      underlineColorAndroid="transparent"
      onLayout={({ nativeEvent }) => setLines(Math.round((nativeEvent.layout.height - 2 * PADDING) / LINE))}
      style={[styles.field, !text && oneLine, { borderRadius: Math.max(10, 55 - (lines - 1) * 17) }]}
    />
  );
}

/** A browser would make room for all of a long name. */
const oneLine = Platform.OS === 'web' && ({ whiteSpace: 'nowrap', textOverflow: 'ellipsis' } as TextStyle);

const styles = StyleSheet.create({
  field: {
    ...mediaTexts.manropeRegular,
    flex: 1,
    minHeight: 46,
    maxHeight: 160,
    paddingHorizontal: 16,
    paddingTop: PADDING,
    paddingBottom: PADDING,
    borderWidth: 1,
    borderColor: accents.controlEdge,
    fontSize: 15,
    lineHeight: LINE,
    color: colors.highContrast,
    backgroundColor: colors.white,
  },
});
