import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { FeedbackSummary, ProviderReview } from '../../api/records';
import { colors } from '../../styles/colors';
import { StarRow } from '../marks/StarRow';
import { ListPage } from '../page/ListPage';
import { Page } from '../page/Page';
import { Press } from '../press/Press';
import { Text } from '../text/Text';
import { ReviewCard, reviewCount } from './Review';

interface ReviewSeeAllProps {
  /** The first page is awaited. */
  isLoading: boolean;
  goBack: () => void;
  providerInfo?: { fullName?: string };
  feedbackSummary?: FeedbackSummary | null;
  reviewDetails: readonly ProviderReview[];
  hasMore: boolean;
  /** True while the next page is awaited. */
  isLoadingMore?: boolean;
  /** The last page asked for did not come, and waits for a tap. */
  hasFailed?: boolean;
  /** Asks for the next page. */
  getReviewDetails: (isNextPage: true) => void;
  refresh: () => void;
}

/** All reviews of a provider; the next page comes when the end is near. */
export function ReviewSeeAllComponent(props: ReviewSeeAllProps) {
  const { isLoading, goBack, providerInfo, feedbackSummary, reviewDetails, hasMore, refresh } = props;
  const { isLoadingMore = false, hasFailed = false, getReviewDetails } = props;
  if (isLoading) return <Page status="loading" onBack={goBack} />;
  const { totalReviews, combinedRating = 0 } = feedbackSummary ?? {};
  const next = isLoadingMore ? 'loading' : hasFailed ? 'failed' : 'there';
  const loadMore = () => getReviewDetails(true);
  const hasNone = reviewDetails.length === 0;
  const end = (
    <Press disabled={!hasMore || isLoadingMore} onPress={loadMore} style={styles.end}>
      <Text color="mediumContrast">{hasMore ? 'Load More' : 'No more reviews'}</Text>
      {isLoadingMore && <ActivityIndicator aria-label="Loading more" color={colors.mainBlue} />}
    </Press>
  );
  return (
    <ListPage
      onBack={goBack}
      title={`${providerInfo?.fullName ?? ''} Review${(totalReviews ?? 0) > 1 ? 's' : ''}`}
      rows={reviewDetails}
      keyExtractor={(_, place) => String(place)}
      renderItem={({ item }) => <ReviewCard review={item} />}
      intro={
        <View style={styles.summary}>
          <View style={styles.rating}>
            <StarRow value={combinedRating} size={25} />
            <Text face="manropeBold" size="TextH4">
              {combinedRating}
            </Text>
            <Text color="mediumContrast">{reviewCount(totalReviews ?? 'No')}</Text>
          </View>
          <Text color="mediumContrast" center>
            All reviews on this provider are captured after telehealth sessions with Orvanta users.
          </Text>
        </View>
      }
      skeleton={null}
      empty={end}
      end={end}
      status={hasFailed && hasNone ? 'failed' : undefined}
      onRefresh={refresh}
      nextPage={hasMore ? next : undefined}
      onNextPage={loadMore}
    />
  );
}

const styles = StyleSheet.create({
  summary: { alignItems: 'center', gap: 4, marginBottom: 20 },
  rating: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 12 },
  end: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44 },
});
