import { createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { accents, colors } from '../../styles/colors';
import { styles as common } from '../../styles/common';
import { Icon } from '../icon/Icon';
import { Count } from '../marks/Count';
import { Press } from '../press/Press';
import { Text } from '../text/Text';
import { useLines, useTextScale } from '../text/useLines';
import { Lines } from './Lines';

export type EntryProps = {
  /** Who or what it is: an `Avatar` or a `Bubble`, 48 wide. */
  start?: ReactNode;
  title: string;
  /** The title tells something in a sentence: it is no name. */
  isSentence?: boolean;
  text?: string | null;
  /** A second line, or the only one: what somebody is, how long something takes. */
  small?: string;
  /** Cuts each text after so many lines; the title, where two are given, after the first. */
  lines?: number | readonly [title: number, others: number];
  time?: string;
  /** How many messages are unread; 0 shows nothing. */
  unread?: number;
  /** A chip or a sign. */
  end?: ReactNode;
  /** It leads to a page of its own. */
  chevron?: boolean;
  /** At the very end, for what can be pressed by itself: nobody finds a button inside another one. */
  button?: ReactNode;
  onPress?: () => void;
  testId?: string;
};

/** As wide as "Matchmaker": where the time or a button leaves less room beside it, that goes below. */
const LONG_WORD = 77;
/** What stands beside the words in a list. */
const BESIDE_WORDS = 92;

const Listed = createContext(false);

/** Whatever stands in a list: alone in a `Card`, which then takes the press, or among others in `Entries`. */
export function Entry(props: EntryProps) {
  const { start, title, isSentence, text, small, lines, time, unread = 0, end, chevron, button } = props;
  const { onPress, testId } = props;
  const [ofTitle, ofOthers] = typeof lines === 'object' ? lines : [lines, lines];
  const cut = useLines();
  const scale = useTextScale();
  const style = [
    styles.entry,
    useContext(Listed) && styles.listed,
    !!button && { flexBasis: BESIDE_WORDS + LONG_WORD * scale },
  ];
  const hasNews = !!time || unread > 0;
  const words = (
    <View style={[styles.words, hasNews && { flexBasis: LONG_WORD * scale }]}>
      <Text
        face={isSentence ? undefined : 'manropeBold'}
        size={isSentence ? 'note' : 'entryTitle'}
        numberOfLines={cut(ofTitle)}
      >
        {title}
      </Text>
      {text && (
        <Text size="note" color="mediumContrast" numberOfLines={cut(ofOthers)}>
          {text}
        </Text>
      )}
      {small && (
        <Text size="small" color="lowContrast" numberOfLines={cut(ofOthers)}>
          {small}
        </Text>
      )}
    </View>
  );
  const content = (
    <>
      {start}
      {hasNews ? (
        <View style={styles.withNews}>
          {words}
          <View style={styles.news}>
            {time && (
              <Text size="small" color="lowContrast">
                {time}
              </Text>
            )}
            <Count unread={unread} />
          </View>
        </View>
      ) : (
        words
      )}
      {end}
      {chevron && <Icon name="chevron-right" size={20} color="neutral100Icon" />}
    </>
  );
  return (
    <View style={styles.row}>
      {onPress ? (
        <Press testId={testId} onPress={onPress} style={style}>
          {content}
        </Press>
      ) : (
        <View testID={testId} style={style}>
          {content}
        </View>
      )}
      {button}
    </View>
  );
}

/** Several entries in one card, with lines between them. */
export function Entries({ children }: { children: ReactNode }) {
  return (
    <Listed value={true}>
      <Lines indent={76}>{children}</Lines>
    </Listed>
  );
}

type EntryOfMany = EntryProps & { isFirst: boolean; isLast: boolean };

/** An entry of a card that is too long to be drawn whole: its neighbours in the list belong to the same card. */
export function EntryOfMany({ isFirst, isLast, ...entry }: EntryOfMany) {
  return (
    <Listed value={true}>
      <View style={[styles.piece, isFirst && styles.first, isLast && styles.last]}>
        {!isFirst && <View style={styles.line} />}
        <Entry {...entry} />
      </View>
    </Listed>
  );
}

const styles = StyleSheet.create({
  piece: {
    ...common.card,
    borderRadius: 0,
    // It must not fall on the piece above.
    boxShadow: [
      { offsetX: 0, offsetY: 2, blurRadius: 2, color: accents.cardEdgeShadow },
      { offsetX: 0, offsetY: 12, blurRadius: 12, color: accents.cardShadow },
    ],
  },
  first: { borderTopLeftRadius: 12, borderTopRightRadius: 12, boxShadow: common.card.boxShadow },
  last: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  line: { height: 1, marginLeft: 76, marginRight: 16, backgroundColor: colors.borderColor },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end' },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  listed: { minHeight: 72, paddingHorizontal: 16, paddingVertical: 12 },
  words: { flex: 1 },
  withNews: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  news: { alignSelf: 'flex-start', alignItems: 'flex-end', gap: 4, paddingTop: 3 },
});
