import { StyleSheet, type TextStyle, View } from 'react-native';
import type { RichText } from '../../api/records';
import { openLink } from '../../services/openLink';
import { colors } from '../../styles/colors';
import { legacyFaces } from '../../styles/text';
import { column } from '../page/column';
import { PlatformImage } from '../pictures/PlatformImage';
import { FilmPlayer } from '../player/FilmPlayer';
import { LinkText } from '../text/LinkText';
import { Text } from '../text/Text';
import { type Block, sectionsOf, textOf } from './richText';

export function ArticleBody({ body }: { body: RichText | null | undefined }) {
  return sectionsOf(body).map((blocks, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a text never changes while it shows
    <View key={place} style={styles.section}>
      {blocks.map((block, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same
        <BlockView key={index} block={block} />
      ))}
    </View>
  ));
}

function BlockView({ block }: { block: Block }) {
  switch (block.kind) {
    case 'heading':
      return (
        <Text role="heading" aria-level={2} style={[styles.heading, headings[block.level - 1]]}>
          {block.text}
        </Text>
      );
    case 'paragraph':
      return (
        <Text style={[styles.paragraph, block.marker && styles.item, { marginLeft: 12 * block.depth }]}>
          {block.marker && `${block.marker} `}
          {block.runs.map((run, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same
            <Run key={index} run={run} />
          ))}
        </Text>
      );
    case 'image':
      return (
        <View style={styles.image}>
          <PlatformImage source={{ uri: block.uri }} fit="contain" label={block.title} style={styles.whole} />
        </View>
      );
    case 'video':
      return (
        <View style={styles.film}>
          {block.title && (
            <Text role="heading" aria-level={2} style={styles.filmTitle}>
              {block.title}
            </Text>
          )}
          <FilmPlayer uri={block.uri} label={block.title || 'Film'} poster="play" isInText style={styles.player} />
        </View>
      );
  }
}

function Run({ run }: { run: RichText }) {
  const { uri } = run.data ?? {};
  if (run.nodeType === 'hyperlink' && uri)
    return (
      <LinkText onPress={() => openLink(uri)} style={styles.link}>
        {textOf(run)}
      </LinkText>
    );
  const marks = new Set(run.marks?.map(({ type }) => type));
  const face = `roboto${marks.has('bold') ? 'Bold' : ''}${marks.has('italic') ? 'Italic' : ''}` as const;
  return (
    <Text face={face} style={marks.has('underline') && styles.underlined}>
      {textOf(run)}
    </Text>
  );
}

const sized = (fontSize: number): TextStyle => ({ fontSize, lineHeight: Math.round(fontSize * 1.25) });
const headings = [32, 24, 18, 16, 14, 11].map(sized);

const styles = StyleSheet.create({
  section: { paddingTop: 10, paddingHorizontal: column.paddingHorizontal, paddingBottom: 20 },
  heading: { ...legacyFaces.robotoBold, letterSpacing: 0, marginTop: 14, marginBottom: 15 },
  paragraph: { ...legacyFaces.roboto, fontSize: 20, lineHeight: 30, letterSpacing: 0, marginVertical: 10 },
  item: { marginVertical: 5 },
  underlined: { textDecorationLine: 'underline' },
  link: { ...legacyFaces.robotoItalic, textDecorationLine: 'underline' },
  image: {
    height: 300,
    marginTop: 40,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.mediumContrastBG,
  },
  whole: { width: '100%', height: '100%' },
  film: { paddingTop: 10, marginBottom: 30 },
  filmTitle: { ...legacyFaces.robotoBold, ...sized(24), letterSpacing: 0, marginBottom: 12 },
  player: { height: 340, aspectRatio: undefined },
});
