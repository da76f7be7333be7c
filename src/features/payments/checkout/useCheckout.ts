import type { AppointmentRequest } from 'ov-mobile-shared/src/api/contract';
import type { Appointment, GenericPayment, Id, Money, PaymentDetails } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { timeZoneName } from 'ov-mobile-shared/src/services/times';
import { useState } from 'react';
import { WALLET, type WayToPay } from '../../../components/payment/WaysToPay';
import type { usePayment } from '../../../flows/payment';
import { AppointmentService } from '../../../services/AppointmentService';
import { ask, type Failure } from '../../../services/ask';
import { PaymentService } from '../../../services/PaymentService';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { connectAppointments } from '../../../store/appointments/connector';
import { recordOf } from '../../appointments/flow';
import { openAboveTabs } from '../../appointments/leave';
import type { CheckoutParams } from './params';

interface Progress {
  /** What is booked, or being booked: a second press waits for the first one. */
  booked?: Promise<Id | undefined>;
  /** There was no answer: it may have been booked all the same. */
  isUnsure?: boolean;
  paid?: PaymentDetails;
}

/** By the appointment or the picked time: another screen of the same checkout goes on where the last one stopped. */
const progressOf = new WeakMap<object, Progress>();
/** By the service: what is paid for and not booked yet also pays for another time. */
const paidFor = new WeakMap<object, PaymentDetails>();

interface Booking {
  /** The insurer pays. A confirmation has its own name for that. */
  payer?: { change: 'PAYER'; confirmation: 'PAYER' | 'INSURANCE' };
  /** Books anew, whatever appointment there is. */
  isNew?: boolean;
  /** Asks in the older form, with this for a missing payee. */
  older?: { payee: string | null };
}

const useMember = connectAppointments(({ auth }) => ({ userId: auth.meta?.userId ?? '' }));

/** Books, confirms or changes an appointment, and ends the checkout. What has succeeded is not done again. */
export function useCheckout(params: CheckoutParams, navigation: Navigation) {
  const { appointment, selectedSchedule, selectedInsurance, payee, primaryConcern } = params;
  const { userId, fetchAppointmentsSilently } = useMember();
  const provider = recordOf(params.selectedProvider);
  const service = recordOf(params.selectedService);
  const [own] = useState<Progress>({ paid: service && paidFor.get(service) });
  const key = appointment ?? selectedSchedule;
  const progress = (key && progressOf.get(key)) ?? own;
  if (key && !progressOf.has(key)) progressOf.set(key, progress);

  const tell = (failure: Failure) => {
    progress.isUnsure = failure.kind === 'noAnswer' || !failure.errorCode;
    AlertUtil.showErrorMessage(failure.message);
  };

  const request = async (older: Booking['older']) => {
    const common = { serviceId: service?.id ?? '', primaryConcern: primaryConcern ?? '' };
    const { slot = { start: '', end: '' }, day = '', month = '', year = '' } = selectedSchedule ?? {};
    const providerId = provider?.userId ?? '';
    const body: AppointmentRequest = older
      ? {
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
        }
      : { ...common, providerId, startTime: slot.start, ...(progress.paid && { paymentDetails: progress.paid }) };
    const booked = await ask(() => AppointmentService.requestAppointment(body), tell);
    return older ? booked?.id : booked?.appointment._id;
  };

  const patch = async ({ appointmentId, ...known }: NonNullable<typeof appointment>, payer: Booking['payer']) => {
    const body: Parameters<typeof AppointmentService.patchAppointment>[1] = known.isChanged
      ? {
          action: 'REQUEST_CHANGES',
          appointmentRequestDto: {
            serviceId: known.serviceId ?? '',
            startTime: known.selectedSchedule?.slot?.start ?? '',
            ...(payer && { paymentDetails: { paymentMethod: payer.change } }),
          },
        }
      : {
          action: 'ACCEPT',
          confirmAppointmentData: { paymentDetails: payer ? { paymentMethod: payer.confirmation } : null },
        };
    return (await ask(() => AppointmentService.patchAppointment(appointmentId, body), tell)) && appointmentId;
  };

  const book = async ({ payer, isNew, older }: Booking) => {
    const known = isNew ? undefined : appointment;
    if (progress.isUnsure) {
      const query = { userId, timezone: timeZoneName(), type: 'CURRENT', page: 0, size: 100 } as const;
      const current = await ask(() => AppointmentService.getAppointmentsV2(query));
      if (!current) return undefined;
      progress.isUnsure = false;
      const schedule = known ? known.isChanged && known.selectedSchedule : selectedSchedule;
      const start = schedule ? schedule.slot?.start : known?.startTime;
      const isIt = ({ appointmentId, participantId, startTime }: Appointment) =>
        (known ? appointmentId === known.appointmentId : participantId === provider?.userId) &&
        Date.parse(startTime) === Date.parse(start ?? '');
      const arrived = current.results.find(isIt);
      if (arrived) return arrived.appointmentId;
    }
    return known ? patch(known, payer) : request(older);
  };

  return {
    provider,
    service,
    progress,

    /** Before anything is booked. */
    notePayment(paid: PaymentDetails) {
      progress.paid = paid;
      if (service) paidFor.set(service, paid);
    },

    /** Gives the appointment's id, or nothing once the member was told why. */
    async arrange(booking: Booking = {}): Promise<Id | undefined> {
      progress.booked ??= book(booking);
      const appointmentId = await progress.booked;
      if (!appointmentId) progress.booked = undefined;
      return appointmentId;
    },

    /** The tabs, and above them the page that says what comes next. */
    performDangerousNavigation() {
      if (key) progressOf.delete(key);
      if (service) paidFor.delete(service);
      fetchAppointmentsSilently();
      const { selectedProvider, selectedService } = params;
      const isRequest = appointment ? !!appointment.isChanged : true;
      const submitted = { selectedProvider, selectedService, selectedSchedule, appointment, isRequest };
      openAboveTabs(
        navigation,
        { name: Screens.APPOINTMENT_SUBMITTED, params: submitted },
        Screens.APPOINTMENTS_SCREEN,
      );
    },
  };
}

interface AppointmentPayment {
  appointmentId: Id;
  amount: Money | string;
  way: WayToPay;
  more?: Pick<GenericPayment, 'insuranceType' | 'paymentCategory'>;
  /** Once it is paid. */
  text?: string;
}

/** Pays for an appointment that is booked. */
export async function payForAppointment(
  { charge, refreshWallet }: ReturnType<typeof usePayment>,
  { appointmentId, amount, way, more, text = 'Payment successful' }: AppointmentPayment,
): Promise<boolean> {
  const type = 'APPOINTMENT_CHARGES';
  const body: GenericPayment = { amount, paymentType: type, reference: appointmentId, ...more };
  const paid = await charge<object>(`${type} ${appointmentId}`, () =>
    way === WALLET
      ? PaymentService.deductGenericWalletPayment({ ...body, metaData: { type, amount, appointmentId } })
      : PaymentService.payForAppointmentByCard(appointmentId, { ...body, paymentToken: way }),
  );
  if (!paid) return false;
  AlertUtil.showSuccessMessage(text);
  if (way === WALLET) refreshWallet();
  return true;
}
