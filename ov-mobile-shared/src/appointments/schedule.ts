import type { Appointment, Iso, ServiceOffering } from '../api/records';
import { formatTime } from '../services/times';

export interface ClockTime {
  /** "09:30". */
  time?: string;
  amPm: string;
  hour: string | number;
  min: string | number;
}

export interface Slot {
  start: Iso;
  end: Iso;
}

/** A slot that the member has picked, as the booking screens hand it on. */
export interface SelectedSchedule {
  slot?: Slot;
  day?: string;
  month?: string;
  year?: number;
  /** The picked date in words. */
  dateDesc?: string;
  dayDateText?: string;
  slotStartTime?: ClockTime;
  slotEndTime?: Partial<ClockTime>;
}

/** A picked slot with its day and its times as they are on this device. */
export function scheduleOf(slot: Slot): SelectedSchedule & { slot: Slot } {
  const { start, end } = slot;
  const clock = (time: Iso) => ({
    time: formatTime(time, 'hh:mm'),
    amPm: formatTime(time, 'A'),
    hour: formatTime(time, 'hh'),
    min: formatTime(time, 'mm'),
  });
  return {
    slot,
    day: formatTime(start, 'DD'),
    month: formatTime(start, 'MM'),
    year: Number(formatTime(start, 'YYYY')),
    dateDesc: formatTime(start, 'dddd, DD MMMM YYYY'),
    dayDateText: formatTime(start, 'MMMM DD'),
    slotStartTime: clock(start),
    slotEndTime: clock(end),
  };
}

/** An appointment with another service or another time, not yet asked for. */
export function changed<Shown extends Partial<Appointment>>(
  appointment: Shown,
  service: Partial<ServiceOffering>,
  selectedSchedule?: SelectedSchedule,
) {
  return {
    ...appointment,
    serviceId: service.id ?? appointment.serviceId,
    serviceName: service.name ?? appointment.serviceName,
    serviceDuration: service.duration ?? appointment.serviceDuration,
    serviceCost: service.cost ?? appointment.serviceCost,
    recommendedCost: service.recommendedCost,
    marketCost: service.marketCost,
    isChanged: true,
    selectedSchedule,
  };
}
