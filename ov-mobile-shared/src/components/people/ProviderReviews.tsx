import type { FeedbackSummary } from '../../api/records';
import { SectionHeading } from '../headers/SectionHeading';
import { RatingComponent } from '../marks/RatingComponent';
import { Text } from '../text/Text';
import { ReviewCard, reviewCount } from './Review';

type ProviderReviewsProps = Partial<FeedbackSummary> & { onSeeAll?: () => void };

/** How a provider is rated, and what was written last. */
export function ProviderReviews({ totalReviews, combinedRating, recentReviews = [], onSeeAll }: ProviderReviewsProps) {
  return (
    <>
      <RatingComponent startingValue={combinedRating} defaultRating={combinedRating ?? 0} />
      <Text color="mediumContrast">{reviewCount(totalReviews ?? 'No')}</Text>
      {recentReviews.length > 0 && (
        <SectionHeading title="RECENT REVIEWS" seeAllText={`See All (${totalReviews ?? 0})`} onSeeAll={onSeeAll} />
      )}
      {recentReviews.map((review) => (
        <ReviewCard key={review.createdAt} review={review} />
      ))}
    </>
  );
}
