/*
 * Shows one completed questionnaire, with the attempt itself in the band at the top and its
 * questions and answers in a card below. The two come from different props: without `outcomeData`
 * the band stays and a card with a retry button takes the place of the answers. When the data is
 * there but its list is empty, neither card is drawn. Loading again is left to the caller through
 * `retry`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Payload } from '../../api/contract';
import { formatTime } from '../../services/times';
import { colors } from '../../styles/colors';
import { paletteOf } from '../../styles/scorePalettes';
import { Card } from '../cards/Card';
import { EmptyState } from '../marks/EmptyState';
import { ProgressRing } from '../marks/ProgressRing';
import { Band } from '../page/Band';
import { Page } from '../page/Page';
import { Text } from '../text/Text';
import { DAY } from './reportTexts';

interface OutcomeDetailComponentProps {
  /** Missing when it could not be loaded. */
  outcomeData?: Payload<'OUTCOME_DETAIL'>;
  /**
   * This and the next four describe the attempt and arrive apart from `outcomeData`, so the band
   * can show them even when the answers could not be loaded.
   */
  dctTitle?: string | null;
  /**
   * Without a date, the white label under the score is left out altogether.
   */
  completionDate?: string | null;
  score?: number | null;
  /**
   * Decides both the ring with the score and the colours of the band: three from the palette when
   * set, `bottom` alone otherwise.
   */
  scorable?: boolean | null;
  colorCode?: string | null;
  backClicked: () => void;
  retry: () => void;
}

/** One time that a questionnaire was answered: its score, and each answer. */
export function OutcomeDetailComponent({ outcomeData, backClicked, retry, ...attempt }: OutcomeDetailComponentProps) {
  const { dctTitle, completionDate, score, scorable, colorCode } = attempt;
  // The initialiser runs on the first render only, so the palette stays the same for as long as
  // the component is mounted, even if `colorCode` changes.
  const [palette] = useState(() => paletteOf(colorCode));
  const { top, middle, bottom } = palette;
  return (
    <Page
      opening={
        <Band
          down
          centred
          colors={scorable ? [top, middle, bottom] : [bottom]}
          onBack={backClicked}
          heading={dctTitle ?? ''}
        >
          {scorable && (
            <View accessible style={styles.score}>
              <ProgressRing percent={100} size={240} width={10} color={palette.ring} trackColor={palette.track}>
                <View style={[styles.disc, { backgroundColor: palette.disc, borderColor: palette.edge }]}>
                  <Text face="manropeBold" size="TextH1" color="white">
                    {score}
                  </Text>
                </View>
              </ProgressRing>
            </View>
          )}
          {completionDate && (
            <View style={styles.date}>
              <Text face="manropeBold" size="overlineTextS" color={top} center style={styles.capitals}>
                Completed on {formatTime(completionDate, DAY)}
              </Text>
            </View>
          )}
        </Band>
      }
    >
      {!outcomeData && (
        <Card>
          <EmptyState
            picture="something-wrong"
            title="Failed to load outcome detail."
            buttonText="Retry"
            onPress={retry}
          />
        </Card>
      )}
      {!!outcomeData?.outcomeDetailsList?.length && (
        <Card style={styles.answers}>
          {outcomeData.outcomeDetailsList.map(({ question, answer }, place) => (
            <View key={question} style={[styles.pair, place > 0 && styles.line]}>
              <Line letter="Q" text={question} />
              <Line letter="A" text={answer} />
            </View>
          ))}
        </Card>
      )}
    </Page>
  );
}

/**
 * Draws one half of a pair. The tile with the letter is hidden from screen readers, and a question
 * differs from an answer by its bold text and the colour of its tile.
 */
function Line({ letter, text }: { letter: 'Q' | 'A'; text: string }) {
  return (
    <View style={styles.row}>
      <View aria-hidden style={[styles.tile, letter === 'A' && styles.answer]}>
        <Text face="manropeBold" size="note" color="primaryText">
          {letter}
        </Text>
      </View>
      <Text face={letter === 'Q' ? 'manropeBold' : undefined} size="entryTitle" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

/**
 * The sizes of the score hang together: a ring of 240 that is 10 wide leaves 220 inside, which is
 * the size of the disc. A radius of 110, half of that, makes it a circle, and its border of 30
 * leaves 160 across for the number.
 */
const styles = StyleSheet.create({
  score: { marginTop: 16, marginBottom: 20 },
  disc: {
    width: 220,
    height: 220,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 30,
    borderRadius: 110,
  },
  date: { paddingHorizontal: 16, paddingVertical: 6, borderRadius: 20, backgroundColor: colors.white },
  capitals: { textTransform: 'uppercase' },
  answers: { paddingVertical: 0 },
  pair: { gap: 10, paddingVertical: 12 },
  line: { borderTopWidth: 1, borderColor: colors.borderColor },
  row: { flexDirection: 'row', gap: 12 },
  tile: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.primaryColorBG,
  },
  answer: { backgroundColor: colors.highContrastBG },
  text: { flex: 1, paddingTop: 4 },
});
