/*
 * Turns the checkout's params into the bodies for requesting, changing or confirming an
 * appointment, and checks afterwards whether a request that got no answer went through. The first
 * two functions just build objects; `findArrived` asks the server for the member's current
 * appointments and compares them with what was wanted.
 */
import type { AppointmentRequest, Body } from 'ov-mobile-shared/src/api/contract';
import type { Appointment, Id, PaymentDetails } from 'ov-mobile-shared/src/api/records';
import type { KnownAppointment } from 'ov-mobile-shared/src/appointments/appointments';
import { timeZoneName } from 'ov-mobile-shared/src/services/times';
import { AppointmentService } from '../../../services/AppointmentService';
import { ask } from '../../../services/ask';
import { recordOf } from '../../appointments/bookingSteps';
import type { CheckoutParams } from './params';

export interface Booking {
  /** The insurer pays. A confirmation has its own name for that. */
  payer?: { change: 'PAYER'; confirmation: 'PAYER' | 'INSURANCE' };
  /** Books anew, whatever appointment there is. */
  isNew?: boolean;
  /** What was paid before. */
  paid?: PaymentDetails;
  /** Asks in the older form, with this for a missing payee. */
  older?: { payee: string | null };
}

/** Asks for a new appointment. */
export function requestOf(params: CheckoutParams, { older, paid: paymentDetails }: Booking): AppointmentRequest {
  const { selectedSchedule, selectedInsurance, payee, primaryConcern } = params;
  const provider = recordOf(params.selectedProvider);
  const service = recordOf(params.selectedService);
  // An empty concern is sent as null.
  const common = { serviceId: service?.id ?? '', primaryConcern: primaryConcern || null };
  const { slot = { start: '', end: '' }, day = '', month = '', year = '' } = selectedSchedule ?? {};
  const providerId = provider?.userId ?? '';
  // The newer form needs just the start of the slot; `paymentDetails` is left out altogether when
  // nothing was paid before.
  if (!older) return { ...common, providerId, startTime: slot.start, ...(paymentDetails && { paymentDetails }) };
  return {
    ...common,
    participantId: providerId,
    providerName: provider?.name ?? '',
    slot,
    day,
    month: Number.parseInt(month, 10),
    year,
    timeZone: timeZoneName(),
    insuranceType: selectedInsurance?.name ?? '',
    payee: payee ?? older.payee,
  };
}

/** Changes or confirms an appointment. */
export function patchOf(appointment: KnownAppointment, { payer }: Booking): Body<'PATCH_APPOINTMENT'> {
  // `isChanged` decides the action. Unchanged means accepting, where a missing payer is sent as
  // null; changed means asking for the newly selected start, where a missing payer leaves
  // `paymentDetails` out.
  const { isChanged, serviceId = '', selectedSchedule } = appointment;
  if (!isChanged)
    return {
      action: 'ACCEPT',
      confirmAppointmentData: { paymentDetails: payer ? { paymentMethod: payer.confirmation } : null },
    };
  return {
    action: 'REQUEST_CHANGES',
    appointmentRequestDto: {
      serviceId,
      startTime: selectedSchedule?.slot?.start ?? '',
      ...(payer && { paymentDetails: { paymentMethod: payer.change } }),
    },
  };
}

/** Looks for what was asked for without an answer. Nothing comes back when that can't be told. */
export async function findArrived(userId: Id, params: CheckoutParams, known: KnownAppointment | null | undefined) {
  const query = { userId, timezone: timeZoneName(), type: 'CURRENT', page: 0, size: 100 } as const;
  const current = await ask(() => AppointmentService.getAppointmentsV2(query));
  if (!current) return undefined;
  // A changed appointment is looked for at its new slot, an unchanged one at its own `startTime`,
  // and a new request at the slot in the params. Without a usable time `start` is NaN, which
  // equals nothing, so no appointment matches.
  const schedule = known ? known.isChanged && known.selectedSchedule : params.selectedSchedule;
  const start = Date.parse((schedule ? schedule.slot?.start : known?.startTime) ?? '');
  const providerId = recordOf(params.selectedProvider)?.userId;
  // Times are compared as instants, so two spellings of the same moment match. A known appointment
  // must also have the same id; a new one has none yet and goes by its provider.
  const isIt = ({ appointmentId, participantId, startTime }: Appointment) =>
    (known ? appointmentId === known.appointmentId : participantId === providerId) && Date.parse(startTime) === start;
  // The wrapper keeps two outcomes apart: `{ arrived: undefined }` means the list came and held no
  // match, while plain undefined means the list itself didn't come.
  return { arrived: current.results.find(isIt) };
}
