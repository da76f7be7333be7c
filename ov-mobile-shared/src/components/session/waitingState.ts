import type { Appointment } from '../../api/records';

/** Of an appointment, as far as the waiting room wants to know. */
export type AwaitedAppointment = Partial<
  Pick<
    Appointment,
    'startTime' | 'instantAppointment' | 'practitionerName' | 'status' | 'statusChangingAuthority' | 'prePayment'
  >
>;

export type WaitingRoomState = 'waiting' | 'countdown' | 'grace' | 'refundProcessed' | 'noShowOffer' | 'connectionLost';

interface Waiting {
  appointment: AwaitedAppointment;
  /** Whole seconds that are left; below 0 it is past. */
  toStart: number;
  ofGrace: number;
  isConnected: boolean;
  /** The session broke off, or the provider was there and is gone. */
  isLost: boolean;
}

/** What somebody learns who waits for a provider. Nobody is a no-show while the member is not connected. */
export function waitingStateOf({ appointment, toStart, ofGrace, isConnected, isLost }: Waiting): WaitingRoomState {
  if (isLost) return 'connectionLost';
  const { instantAppointment, startTime, status, statusChangingAuthority } = appointment;
  if (instantAppointment || Number.isNaN(Date.parse(startTime ?? ''))) return 'waiting';
  if (toStart >= 0) return 'countdown';
  if (ofGrace >= 0) return 'grace';
  if (status === 'NO_SHOW' && statusChangingAuthority === 'PATIENT') return 'refundProcessed';
  return isConnected ? 'noShowOffer' : 'waiting';
}

const UNITS = [
  ['day', 86_400, Number.POSITIVE_INFINITY],
  ['hour', 3600, 24],
  ['minute', 60, 60],
  ['second', 1, 60],
] as const;

/** "1 hour 2 minutes 5 seconds". */
export function convertSecondsToTimeValue(seconds: number): string {
  const parts = UNITS.map(([unit, size, most]) => [Math.floor(seconds / size) % most || 0, unit] as const)
    .filter(([count]) => count > 0)
    .map(([count, unit]) => `${count} ${unit}${count === 1 ? '' : 's'}`);
  return parts.join(' ') || '0 seconds';
}
