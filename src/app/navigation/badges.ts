import type { Appointment } from 'ov-mobile-shared/src/api/records';
import type { RouteName } from '../../services/Screens';
import type { RootState } from '../../store/core/state';

type Slices = Pick<RootState, 'appointments' | 'connections' | 'educational' | 'profile'>;

const MINUTE = 60_000;

/** Whether something behind a tab waits for the member. */
const badges: Partial<Record<RouteName, (state: Slices) => boolean>> = {
  chatContactList: ({ connections }) =>
    connections.activeConnections.some(({ lastMessageUnread }) => lastMessageUnread),

  AppointmentsScreen: ({ appointments }) =>
    appointments.appointments.some(
      (appointment) =>
        appointment.status === 'NEEDS_ACTION' || (appointment.status === 'BOOKED' && isToday(appointment)),
    ),

  SectionListScreen({ educational, profile }) {
    const read = new Set(profile.markAsCompleted.map(({ slug }) => slug));
    return educational.assignedContent?.assignedContent.some(({ contentSlug }) => !read.has(contentSlug)) ?? false;
  },
};

/** Still to come today, or under way: a minute after its end it is over. */
function isToday({ startTime, endTime }: Appointment) {
  const isOver = Date.now() - Date.parse(endTime) >= MINUTE;
  return !isOver && new Date(startTime).toDateString() === new Date().toDateString();
}

export function hasBadge(routeName: RouteName, state: Slices): boolean {
  return badges[routeName]?.(state) ?? false;
}
