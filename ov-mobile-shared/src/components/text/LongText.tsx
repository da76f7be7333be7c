import { StyleSheet, type TextStyle, View } from 'react-native';
import { colors } from '../../styles/colors';
import { faces, sizes } from '../../styles/text';
import { withLinks } from './links';
import { Text } from './Text';

const MARKS = { '# ': 'title', '## ': 'heading', '### ': 'subheading', '- ': 'item', '> ': 'emphasis' } as const;
type Kind = (typeof MARKS)[keyof typeof MARKS] | 'paragraph';

type LongTextProps = {
  /** Paragraphs, with a blank line between them. What one is stands at its start: #, ##, ###, - or >. */
  text: string;
  look?: keyof typeof looks;
};

/** A long text to read, such as a policy. Web and email addresses in it are links. */
export function LongText({ text, look = 'policy' }: LongTextProps) {
  return text
    .trim()
    .split(/\n{2,}/)
    .map((part) => {
      const mark = (Object.keys(MARKS) as (keyof typeof MARKS)[]).find((start) => part.startsWith(start));
      const kind = mark ? MARKS[mark] : 'paragraph';
      return <Paragraph key={part} kind={kind} words={part.slice(mark?.length)} style={looks[look][kind]} />;
    });
}

function Paragraph({ kind, words, style }: { kind: Kind; words: string; style: TextStyle }) {
  const heading = /title|heading/.test(kind);
  const text = (
    <Text role={heading ? 'heading' : undefined} style={[style, kind === 'item' && styles.item]}>
      {withLinks(words)}
    </Text>
  );
  if (kind !== 'item') return text;
  return (
    <View style={styles.row}>
      <Text aria-hidden style={style}>
        –
      </Text>
      {text}
    </View>
  );
}

const read: TextStyle = { ...faces.manropeRegular, fontSize: 14, lineHeight: 20, color: colors.mediumContrast };
const terms = {
  title: { ...faces.serifProBold, ...sizes.TextH2, marginBottom: 24 },
  heading: { ...faces.manropeBold, fontSize: 18, lineHeight: 25, marginTop: 16, marginBottom: 4 },
  subheading: { ...faces.manropeBold, fontSize: 14, lineHeight: 20, marginTop: 4 },
  paragraph: { ...read, marginTop: 4, marginBottom: 8 },
  item: { ...read, ...faces.manropeLight, marginBottom: 8 },
  emphasis: { ...read, ...faces.manropeBold, marginBottom: 12 },
} satisfies Record<Kind, TextStyle>;

const consentHeading: TextStyle = { ...faces.serifProBold, ...sizes.TextH3, marginTop: 16, marginBottom: 24 };
const consentText: TextStyle = { ...sizes.bodyTextS, color: colors.mediumContrast, marginBottom: 16 };

const looks = {
  terms,
  policy: { ...terms, paragraph: { ...terms.paragraph, textAlign: 'justify' } },
  consent: {
    title: consentHeading,
    heading: consentHeading,
    subheading: consentHeading,
    paragraph: consentText,
    item: consentText,
    emphasis: { ...consentText, color: colors.highContrast, marginBottom: 24 },
  },
} satisfies Record<string, Record<Kind, TextStyle>>;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingLeft: 20 },
  item: { flex: 1 },
});
