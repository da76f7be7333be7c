import type { Id } from 'ov-mobile-shared/src/api/records';
import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { failureOf } from '../../../services/ask';
import { ERROR_NOT_FOUND } from '../../../services/constants/session';
import { SchedulingService } from '../../../services/SchedulingService';

/** How members rate a provider. That nobody has yet is no failure: it gives null. */
export async function loadFeedbackSummary(providerId: Id) {
  const reply = await SchedulingService.getProviderFeedbackSummary(providerId).catch(() => undefined);
  if (reply && !isErrorReply(reply)) return reply.feedbackSummary;
  const failure = failureOf(reply, 'Unable to retrieve feedback summary');
  if (failure.kind === 'refused' && failure.errorCode === ERROR_NOT_FOUND) return null;
  AlertUtil.showErrorMessage(failure.message);
}
