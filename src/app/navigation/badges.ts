import { isStillToday } from 'ov-mobile-shared/src/services/times';
import type { RouteName } from '../../services/Screens';
import type { RootState } from '../../store/core/state';

type Slices = Pick<RootState, 'appointments' | 'connections' | 'educational' | 'profile'>;

/** Whether something behind a tab waits for the member. */
const badges: Partial<Record<RouteName, (state: Slices) => boolean>> = {
  chatContactList: ({ connections }) =>
    connections.activeConnections.some(({ lastMessageUnread }) => lastMessageUnread),

  AppointmentsScreen: ({ appointments }) =>
    appointments.appointments.some(
      (appointment) =>
        appointment.status === 'NEEDS_ACTION' || (appointment.status === 'BOOKED' && isStillToday(appointment)),
    ),

  SectionListScreen({ educational, profile }) {
    const read = new Set(profile.markAsCompleted.map(({ slug }) => slug));
    return educational.assignedContent?.assignedContent.some(({ contentSlug }) => !read.has(contentSlug)) ?? false;
  },
};

export function hasBadge(routeName: RouteName, state: Slices): boolean {
  return badges[routeName]?.(state) ?? false;
}
