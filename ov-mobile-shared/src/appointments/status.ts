import type { AppointmentStatus } from '../api/records';

/** For a member, some are the same: who has checked in still has a booked appointment. */
const MEANINGS: { [Status in AppointmentStatus]?: AppointmentStatus } = {
  PENDING: 'NEEDS_ACTION',
  WAITLIST: 'PROPOSED',
  CONFIRMED: 'BOOKED',
  ARRIVED: 'BOOKED',
  CHECKED_IN: 'BOOKED',
  ENTERED_IN_ERROR: 'CANCELLED',
};

/** One of the six states that screens tell apart. All that comes from outside goes through this. */
export const shownStatus = (status: AppointmentStatus) => MEANINGS[status] ?? status;
