import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pair } from '../buttons/Pair';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Card } from '../cards/Card';
import { Choice } from '../choices/Choice';
import { StarRow } from '../marks/StarRow';
import { Page } from '../page/Page';
import { Text } from '../text/Text';

export interface SessionReview {
  reviewText: string;
  /** Stars, 1 to 5. */
  ratingScore: number;
  sessionConnected: boolean;
  sessionWorks: boolean;
  /** The member has answered something. */
  isAnswered: boolean;
}

interface TelehealthCompletedComponentProps {
  /** The provider's. */
  name?: string;
  shouldShowRating?: boolean;
  navigateToReview: (review: SessionReview) => void;
}

const WORDS = ['Terrible', 'Bad', 'Okay', 'Good', 'Great'];

/** How a session was: two questions, and stars. */
export function TelehealthCompletedComponent(props: TelehealthCompletedComponentProps) {
  const { name = '', shouldShowRating = true, navigateToReview } = props;
  const [review, setReview] = useState<SessionReview>({
    reviewText: 'Great',
    ratingScore: 5,
    sessionConnected: true,
    sessionWorks: true,
    isAnswered: false,
  });
  const answer = (part: Partial<SessionReview>) => setReview({ ...review, ...part, isAnswered: true });
  return (
    <Page
      steps={[0, 4]}
      footer={
        shouldShowRating && (
          <PrimaryButton text="Continue" arrowIcon testId="continue" onPress={() => navigateToReview(review)} />
        )
      }
    >
      <View style={styles.head}>
        <Text role="heading" face="serifProBold" size="TextH3" center>
          Rate your session
        </Text>
        <Text size="lead" color="mediumContrast" center>
          Your session has been completed. Please rate your session with {name}
        </Text>
      </View>
      <View style={styles.cards}>
        <YesOrNo
          question={`Did you connect with ${name}?`}
          value={review.sessionConnected}
          onChange={(sessionConnected) => answer({ sessionConnected })}
        />
        <YesOrNo
          question="Do you think this will work for you?"
          value={review.sessionWorks}
          onChange={(sessionWorks) => answer({ sessionWorks })}
        />
        {shouldShowRating && (
          <Card>
            <Text face="manropeBold" size="entryTitle" center>
              Please rate your Session with {name}
            </Text>
            <View style={styles.stars}>
              <StarRow
                value={review.ratingScore}
                size={44}
                onChange={(score) => answer({ ratingScore: score, reviewText: WORDS[score - 1] ?? '' })}
              />
              <Text aria-live="polite" face="manropeBold" size="entryTitle">
                {review.reviewText}
              </Text>
            </View>
          </Card>
        )}
      </View>
    </Page>
  );
}

interface YesOrNoProps {
  question: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

function YesOrNo({ question, value, onChange }: YesOrNoProps) {
  return (
    <Card>
      <Text face="manropeBold" size="entryTitle" center>
        {question}
      </Text>
      <View role="radiogroup" aria-label={question}>
        <Pair>
          <Choice text="Yes" center isChosen={value} onPress={() => onChange(true)} />
          <Choice text="No" center isChosen={!value} onPress={() => onChange(false)} />
        </Pair>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { gap: 8, paddingBottom: 24 },
  cards: { gap: 12 },
  stars: { alignItems: 'center', gap: 8 },
});
