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
import { recordOf } from '../../appointments/bookingSteps';
import { type Booking, findArrived, patchOf, requestOf } from './bookings';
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

const useMember = connectAppointments(({ auth }) => ({ userId: auth.meta?.userId ?? '' }));

/** Books, confirms or changes an appointment, and ends the checkout. What has succeeded is not done again. */
export function useCheckout(params: CheckoutParams, navigation: Navigation) {
  const { appointment, selectedSchedule } = params;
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

  const book = async (booking: Booking) => {
    const known = booking.isNew ? undefined : appointment;
    if (progress.isUnsure) {
      const found = await findArrived(userId, params, known);
      if (!found) return undefined;
      progress.isUnsure = false;
      if (found.arrived) return found.arrived.appointmentId;
    }
    if (known) {
      const { appointmentId } = known;
      const answer = await ask(() => AppointmentService.patchAppointment(appointmentId, patchOf(known, booking)), tell);
      return answer && appointmentId;
    }
    const body = requestOf(params, booking, progress.paid);
    const booked = await ask(() => AppointmentService.requestAppointment(body), tell);
    return booking.older ? booked?.id : booked?.appointment._id;
  };

  return {
    provider,
    service,
    progress,
    /** There is nothing more to pay: it was paid for before it was booked, or when it was booked first. */
    isPaid: !!progress.paid || (!!appointment?.prePayment && !appointment.prePayment.amountRefunded),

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
      const submitted = {
        selectedProvider,
        selectedService,
        selectedSchedule,
        appointment: appointment ?? undefined,
        isRequest,
      };
      const target = { name: Screens.APPOINTMENT_SUBMITTED, params: submitted };
      // Whoever has gone elsewhere meanwhile, into a session perhaps, stays there.
      if (navigation.isFocused()) openAboveTabs(navigation, target, Screens.APPOINTMENTS_SCREEN);
      else navigation.replace(target.name, submitted);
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
  { charge, reloadWallet }: ReturnType<typeof usePayment>,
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
  if (way === WALLET) reloadWallet();
  return true;
}
