import { StyleSheet, View } from 'react-native';
import type { ProviderReview } from '../../api/records';
import { formatTime } from '../../services/times';
import { Card } from '../cards/Card';
import { RatingComponent } from '../marks/RatingComponent';
import { StarRow } from '../marks/StarRow';
import { Text } from '../text/Text';

const DATE = 'MMMM D, YYYY';

/** One of many reviews. */
export function ReviewCard({ review }: { review: Partial<ProviderReview> }) {
  return (
    <Card>
      <View style={styles.head}>
        <StarRow value={review.rating ?? 0} size={15} />
        <Text size="small" color="lowContrast">
          {review.createdAt && formatTime(review.createdAt, DATE)}
        </Text>
      </View>
      {!!review.publicComment && <Text size="note">{review.publicComment}</Text>}
    </Card>
  );
}

/** A review on a page about its provider: what the member wrote stands out. */
export function ReviewQuote({ review }: { review: Partial<ProviderReview> }) {
  return (
    <View style={styles.quote}>
      <RatingComponent startingValue={review.rating} defaultRating={review.rating ?? 0} />
      <Text face="serifProBold" size="TextH4">
        {review.publicComment || 'No feedback'}
      </Text>
      <Text size="small" color="lowContrast">
        {review.createdAt && formatTime(review.createdAt.slice(0, 10), DATE)}
      </Text>
    </View>
  );
}

/** "0 review", "1 review", "2 reviews". */
export const reviewCount = (count: number | string) => `${count} review${Number(count) > 1 ? 's' : ''}`;

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  quote: { gap: 8, paddingVertical: 8 },
});
