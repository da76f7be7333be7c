import type { FeedbackSummary, Id } from 'ov-mobile-shared/src/api/records';
import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { ReviewSeeAllComponent } from 'ov-mobile-shared/src/components/people/ReviewSeeAllComponent';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { failureOf } from '../../../services/ask';
import { ERROR_NOT_FOUND } from '../../../services/constants/session';
import type { ScreenProps } from '../../../services/routing';
import { SchedulingService } from '../../../services/SchedulingService';
import { usePages } from '../../../services/usePages';

const PAGE_SIZE = 10;

export interface ReviewDetailParams {
  providerInfo: { userId: Id; name?: string };
  feedbackSummary?: FeedbackSummary;
}

/** All that members have written about a provider. */
export function ReviewDetailScreen({ route, navigation }: ScreenProps<ReviewDetailParams>) {
  const { providerInfo, feedbackSummary } = route.params;
  const { userId, name } = providerInfo;
  const { rows, status, nextPage, onNextPage, onRefresh } = usePages((page) => loadReviews(userId, page), userId);
  return (
    <ReviewSeeAllComponent
      isLoading={status === 'loading' && rows.length === 0}
      goBack={navigation.goBack}
      providerInfo={{ fullName: name }}
      feedbackSummary={feedbackSummary}
      reviewDetails={rows}
      hasMore={!!nextPage}
      isLoadingMore={nextPage === 'loading'}
      hasFailed={nextPage === 'failed' || status === 'failed'}
      getReviewDetails={onNextPage}
      refresh={onRefresh}
    />
  );
}

async function loadReviews(actor: Id, pageNumber: number) {
  const query = { actor, pageNumber, pageSize: PAGE_SIZE };
  const reply = await SchedulingService.getProviderFeedback(query).catch(() => undefined);
  if (reply && !isErrorReply(reply))
    return { rows: reply.feedbackList, hasMore: reply.currentPage < reply.totalPages - 1 };
  const failure = failureOf(reply);
  if (failure.kind === 'refused' && failure.errorCode === ERROR_NOT_FOUND) return { rows: [], hasMore: false };
  AlertUtil.showErrorMessage(failure.message);
}
