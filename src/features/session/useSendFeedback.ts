import { AppointmentService } from '../../services/AppointmentService';
import { ask } from '../../services/ask';
import type { Navigation } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectAppointments } from '../../store/appointments/connector';
import { leaveRating } from './leaveRating';
import type { FeedbackParams } from './review';

const useStore = connectAppointments(() => ({}));

/** Sends what the member thinks of a session; gives the back end's thanks, or nothing once the member was told why. */
export function useSendFeedback(feedback: FeedbackParams) {
  const { fetchAppointmentsSilently } = useStore();
  return async (onFailure?: () => void) => {
    const send = () =>
      AppointmentService.patchAppointment(feedback.appointment.appointmentId ?? '', {
        action: 'ADD_MEMBER_FEEDBACK',
        memberFeedbackDto: {
          privateFeedback: null,
          publicComment: feedback.publicFeedback || null,
          rating: feedback.ratingScore ?? null,
          sessionConnected: feedback.sessionConnected ?? false,
          sessionWorks: feedback.sessionWorks ?? false,
        },
      });
    const reply = await ask(send, onFailure);
    if (reply) fetchAppointmentsSilently();
    return reply;
  };
}

/** After the feedback comes the prize; a late one leads back to where it began. */
export const goOnAfterFeedback = (navigation: Navigation, { appointment, delayedFeedback }: FeedbackParams) =>
  leaveRating(
    navigation,
    delayedFeedback ? undefined : { name: Screens.SESSION_REWARD_SCREEN, params: { appointment } },
  );
