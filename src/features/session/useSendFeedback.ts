import type { Appointment } from 'ov-mobile-shared/src/api/records';
import { useAppointmentChange } from '../../flows/appointments';
import { AppointmentService } from '../../services/AppointmentService';
import type { Failure } from '../../services/ask';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { leaveRating } from './leaveRating';
import type { FeedbackParams } from './review';

/** Sends what the member thinks of a session; gives the thanks, or nothing once the member was told why. */
export function useSendFeedback({ appointment, ratingScore, publicFeedback, ...answers }: FeedbackParams) {
  const change = useAppointmentChange();
  const { appointmentId = '' } = appointment;
  return async (onFailure?: (failure: Failure) => void): Promise<string | undefined> => {
    const send = () =>
      AppointmentService.patchAppointment(appointmentId, {
        action: 'ADD_MEMBER_FEEDBACK',
        memberFeedbackDto: {
          privateFeedback: null,
          publicComment: publicFeedback || null,
          rating: ratingScore ?? null,
          sessionConnected: answers.sessionConnected ?? false,
          sessionWorks: answers.sessionWorks ?? false,
        },
      });
    const isReached = ({ appointmentId: id, feedback }: Appointment) =>
      id === appointmentId &&
      feedback?.rating === ratingScore &&
      (feedback?.publicComment ?? '').trim() === (publicFeedback ?? '').trim();
    const done = await change(send, isReached, onFailure);
    return done && (('message' in done && done.message) || 'Thank you for your feedback.');
  };
}

/** After the feedback comes the prize; a late one leads back to where it began. */
export function goOnAfterFeedback(screen: ScreenProps<FeedbackParams>) {
  const { appointment, delayedFeedback } = screen.route.params;
  leaveRating(screen, delayedFeedback ? undefined : { name: Screens.SESSION_REWARD_SCREEN, params: { appointment } });
}
