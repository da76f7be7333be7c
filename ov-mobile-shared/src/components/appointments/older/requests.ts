import type { Id } from '../../../api/records';
import type { SelectedSchedule } from '../../../appointments/schedule';
import { formatTime, getTimeFromMilitaryStamp } from '../../../services/times';

/** Clock times as numbers: 930 is half past nine. */
export interface ScheduleSlot {
  start: number;
  end: number;
}

/** A picked slot, the older way. */
export interface OlderSchedule {
  slot: ScheduleSlot;
  day: string;
  month: string;
  year: number;
  dateDesc: string;
  dayDateText: string;
  slotStartTime: { time: string; amPm: string };
  slotEndTime: { time: string; amPm: string };
}

/** Another time or service for an appointment. */
export interface AppointmentChangeRequest extends Pick<SelectedSchedule, 'slot' | 'year'> {
  appointmentId: Id;
  participantId: Id;
  serviceId: Id;
  day: number;
  month: number;
  comment: string | null;
}

/** A new appointment. */
export interface AppointmentSlotRequest extends Pick<OlderSchedule, 'slot' | 'day' | 'year'> {
  participantId?: Id;
  serviceId?: Id;
  month: number;
  comment?: string;
  timeZone: string;
}

export const clockOf = (stamp: number) => {
  const { time, amPm } = getTimeFromMilitaryStamp(stamp);
  return { time, amPm };
};

/** Of a slot on that day, "YYYY-MM-DD". */
export const olderScheduleOf = (date: string, slot: ScheduleSlot): OlderSchedule => ({
  slot,
  day: formatTime(date, 'DD'),
  month: formatTime(date, 'MM'),
  year: Number(formatTime(date, 'YYYY')),
  dateDesc: formatTime(date, 'dddd, DD MMMM YYYY'),
  dayDateText: formatTime(date, 'MMMM DD'),
  slotStartTime: clockOf(slot.start),
  slotEndTime: clockOf(slot.end),
});
