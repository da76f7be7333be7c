import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { Icon } from '../icon/Icon';
import { ProgressBar } from '../marks/ProgressBar';
import { PlatformImage } from '../pictures/PlatformImage';
import { type PictureSource, sourceOf } from '../pictures/pictures';
import { Text, type TextProps } from '../text/Text';
import { useLines } from '../text/useLines';
import { Card } from './Card';

type PictureCardProps = {
  /** `top` to browse in a row, `beside` for ways and topics in a column, `hero` for the one thing on top. */
  layout?: keyof typeof looks;
  picture: PictureSource;
  title: string;
  text?: string | null;
  /** A small line over the title: how long it takes, what kind it is. */
  above?: string | null;
  /** A number that makes curious, below the words. */
  count?: string;
  /** How much of it is done, from 0 to 100. */
  percent?: number;
  /** At the end of the words: a sign. */
  end?: ReactNode;
  /** Says, with a check on the picture, that something has been done: "Joined". */
  checked?: string;
  onPress?: () => void;
  testId?: string;
};

const small = { size: 'small', color: 'lowContrast' } as const;
const note = { size: 'note', color: 'mediumContrast' } as const;

/** The row of cards keeps one height, so its texts are cut. */
const looks = {
  top: { title: { face: 'manropeBold', size: 'cardName' }, text: small, lines: 1 },
  beside: { title: { face: 'manropeBold', size: 'entryTitle' }, text: note, lines: undefined },
  hero: { title: { face: 'serifProBold', size: 'TextH4' }, text: note, lines: undefined },
} satisfies Record<string, { title: TextProps; text: TextProps; lines?: number }>;

export function PictureCard(props: PictureCardProps) {
  const { layout = 'top', picture, title, text, above, count, percent, end, checked, onPress, testId } = props;
  const look = looks[layout];
  const lines = useLines()(look.lines);
  return (
    <Card flush onPress={onPress} testId={testId}>
      <View style={layout === 'beside' && styles.row}>
        <View style={[styles.frame, frames[layout]]}>
          <PlatformImage source={sourceOf(picture)} style={styles.picture} />
          {checked && (
            <View role="img" aria-label={checked} style={styles.check}>
              <Icon name="check" size={14} color="primaryIcon" />
            </View>
          )}
        </View>
        {percent !== undefined && (
          <ProgressBar percent={percent} color={percent < 100 ? 'mainPink' : 'successIcon'} height={10} square />
        )}
        <View style={textStyles[layout]}>
          {above && <Text {...small}>{above}</Text>}
          <Text {...look.title} numberOfLines={lines}>
            {title}
          </Text>
          {text && (
            <Text {...look.text} numberOfLines={lines}>
              {text}
            </Text>
          )}
          {count && (
            <Text face="manropeBold" size="small" color="primaryText">
              {count}
            </Text>
          )}
          {end && <View style={styles.end}>{end}</View>}
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', minHeight: 120 },
  frame: { backgroundColor: colors.highContrastBG },
  // It never decides on the height of the card.
  picture: { position: 'absolute', width: '100%', height: '100%' },
  end: { position: 'absolute', right: 16, top: 0, bottom: 0, justifyContent: 'center' },
  check: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.white,
  },
});

const frames = StyleSheet.create({
  top: { height: 120 },
  beside: { width: 108 },
  hero: { aspectRatio: 9 / 5 },
});

const textStyles = StyleSheet.create({
  top: { paddingTop: 12, paddingHorizontal: 16, paddingBottom: 16 },
  beside: { flex: 1, justifyContent: 'center', gap: 2, paddingVertical: 14, paddingHorizontal: 16 },
  hero: { gap: 4, paddingTop: 20, paddingHorizontal: 24, paddingBottom: 24 },
});
