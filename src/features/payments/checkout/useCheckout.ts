import type { GenericPayment, Id, Money, PaymentDetails } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { WALLET, type WayToPay } from '../../../components/payment/WaysToPay';
import type { usePayment } from '../../../flows/payment';
import { openAboveTabs } from '../../../flows/places';
import { AppointmentService } from '../../../services/AppointmentService';
import { ask, type Failure } from '../../../services/ask';
import { PaymentService } from '../../../services/PaymentService';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { connectAppointments } from '../../../store/appointments/connector';
import { useMember } from '../../../store/auth/connector';
import { connectPayment } from '../../../store/payment/connector';
import { recordOf } from '../../appointments/bookingSteps';
import { type Booking, findArrived, patchOf, requestOf } from './bookings';
import type { CheckoutParams } from './params';

interface Progress {
  /** What is booked, or being booked: a second press waits for the first one. */
  booked?: Promise<Id | undefined>;
  /** There was no answer: it may have been booked all the same. */
  isUnsure?: boolean;
}

/** By the appointment or the picked time: another screen of the same checkout goes on where the last one stopped. */
const progressOf = new WeakMap<object, Progress>();

const usePayments = connectPayment(({ payment }) => ({ kept: payment.kept }));
const useAppointments = connectAppointments(() => ({}));

/** Books, confirms or changes an appointment, and ends the checkout. What has succeeded is not done again. */
export function useCheckout(params: CheckoutParams, navigation: Navigation) {
  const { appointment, selectedSchedule } = params;
  const { userId } = useMember();
  const { fetchAppointmentsSilently } = useAppointments();
  const provider = recordOf(params.selectedProvider);
  const service = recordOf(params.selectedService);
  const { kept, paymentKept, paymentUsed } = usePayments();
  const serviceId = service?.id ?? '';
  const paid = kept[serviceId];
  const [own] = useState<Progress>({});
  const key = appointment ?? selectedSchedule;
  const progress = (key && progressOf.get(key)) ?? own;
  if (key && !progressOf.has(key)) progressOf.set(key, progress);

  const send = async (
    booking: Booking,
    known: CheckoutParams['appointment'],
    onFailure: (failure: Failure) => void,
  ) => {
    if (known) {
      const { appointmentId } = known;
      const patch = patchOf(known, booking);
      return (await ask(() => AppointmentService.patchAppointment(appointmentId, patch), onFailure)) && appointmentId;
    }
    const body = requestOf(params, { paid, ...booking });
    const booked = await ask(() => AppointmentService.requestAppointment(body), onFailure);
    return booking.older ? booked?.id : booked?.appointment._id;
  };

  const book = async (booking: Booking) => {
    const known = booking.isNew ? undefined : appointment;
    const look = () => findArrived(userId, params, known);
    if (progress.isUnsure) {
      const found = await look();
      if (!found) return undefined;
      progress.isUnsure = false;
      if (found.arrived) return found.arrived.appointmentId;
    }
    let message = '';
    const appointmentId = await send(booking, known, (failure) => {
      progress.isUnsure = failure.kind === 'noAnswer' || !failure.errorCode;
      message = failure.message;
    });
    if (appointmentId) return appointmentId;
    const found = progress.isUnsure ? await look() : undefined;
    if (!found?.arrived) AlertUtil.showErrorMessage(message);
    return found?.arrived?.appointmentId;
  };

  return {
    provider,
    service,
    /** What was paid before, and pays for this one. */
    paid,
    /** There is nothing more to pay: it was paid for before it was booked, or when it was booked first. */
    isPaid: !!paid || (!!appointment?.prePayment && !appointment.prePayment.amountRefunded),

    /** Before anything is booked. */
    notePayment: (paid: PaymentDetails) => paymentKept({ serviceId, paid }),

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
      paymentUsed({ serviceId });
      fetchAppointmentsSilently();
      const { selectedProvider, selectedService } = params;
      const isRequest = appointment ? !!appointment.isChanged : true;
      const submitted = {
        selectedProvider,
        selectedService,
        selectedSchedule,
        appointment: appointment ?? undefined,
        isRequest,
      };
      const target = { name: Screens.APPOINTMENT_SUBMITTED, params: submitted };
      openAboveTabs(navigation, target, Screens.APPOINTMENTS_SCREEN);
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
  { charge, fetchWalletSilently }: ReturnType<typeof usePayment>,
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
  if (way === WALLET) fetchWalletSilently({ isQuiet: true });
  return true;
}
