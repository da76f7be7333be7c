/*
 * Lays out the report of one questionnaire from its props alone and keeps no state. The title goes
 * into the band at the top, the two scores appear only when `scorable` is set, and the completions
 * follow as cards. Presses leave through the callbacks: back, one completion, or the list in full.
 */
import { StyleSheet, View } from 'react-native';
import type { DctCompletion, DctDetails, Id } from '../../api/records';
import { formatTime } from '../../services/times';
import { TextLink } from '../buttons/TextLink';
import { Card } from '../cards/Card';
import { GroupTitle } from '../headers/GroupTitle';
import { Band } from '../page/Band';
import { Page } from '../page/Page';
import { Text } from '../text/Text';
import { DAY } from './reportTexts';
import { ScoreCard } from './ScoreCard';

/**
 * The details lie flat beside the ids and callbacks, so a caller can spread a `DctDetails` record
 * into the props.
 */
interface DCTReportViewComponentProps extends DctDetails {
  dctId: Id;
  userId: Id;
  backClicked: () => void;
  dctClicked: (attempt: DctCompletion) => void;
  /**
   * The ids travel in `data`, as the full list has to know whose completions of which
   * questionnaire it shows.
   */
  dctSeeAll: (params: { section: 'DCT_ATTEMPTS'; title: string; data: { userId: Id; dctId: Id } }) => void;
}

/** How the page shows some of the completions: the others are a press away. */
const SHOWN = 3;

/** A scored questionnaire: where the member began, where they are, and the latest answers. */
export function DCTReportViewComponent({
  dctId,
  userId,
  backClicked,
  dctClicked,
  dctSeeAll,
  ...details
}: DCTReportViewComponentProps) {
  // The link goes by `totalAttempt`, while the cards come from the list as it was passed, uncut: a
  // total of 3 gives no link, a total of 4 gives "See All (4)". A list that is null or undefined
  // draws no cards.
  const { dctTitle, scorable, initialScore, currentScore, totalAttempt, DCTCompletionsList } = details;
  const seeAll = () => dctSeeAll({ section: 'DCT_ATTEMPTS', title: 'Completions', data: { userId, dctId } });
  return (
    <Page
      opening={
        <Band down centred colors={['darkerBlue', 'mainBlue', 'mediumBlue']} onBack={backClicked} heading={dctTitle} />
      }
    >
      {scorable && (
        <View style={styles.scores}>
          <Score score={initialScore} caption="Initial Score" color="scoreBefore" />
          <Score score={currentScore} caption="Current Score" color="scoreNow" />
        </View>
      )}
      <View style={styles.heading}>
        <GroupTitle text="Completions" />
        {totalAttempt > SHOWN && <TextLink text={`See All (${totalAttempt})`} onPress={seeAll} />}
      </View>
      <View style={styles.cards}>
        {DCTCompletionsList?.map((attempt) => (
          <ScoreCard
            key={attempt.refId}
            color={attempt.colorCode}
            score={attempt.score}
            title={formatTime(attempt.dctCompletionDate, DAY)}
            onPress={() => dctClicked(attempt)}
          />
        ))}
      </View>
    </Page>
  );
}

/**
 * `accessible` makes one element of the number and its caption, so a screen reader tells them
 * together.
 */
function Score({ score, caption, color }: { score: number; caption: string; color: 'scoreBefore' | 'scoreNow' }) {
  return (
    <Card style={styles.score}>
      <View accessible>
        <Text face="manropeExtraBold" size="TextH1" color={color} center>
          {score}
        </Text>
        <Text face="manropeBold" size="overlineTextS" color="mediumContrast" center style={styles.caption}>
          {caption}
        </Text>
      </View>
    </Card>
  );
}

/**
 * `flex: 1` on `score` gives the two score cards equal shares of their row.
 */
const styles = StyleSheet.create({
  scores: { flexDirection: 'row', gap: 12 },
  score: { flex: 1 },
  caption: { textTransform: 'uppercase' },
  heading: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  cards: { gap: 12 },
});
