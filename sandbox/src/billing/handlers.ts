import { randomUUID } from 'node:crypto';
import { makeSubscriptionPackage } from 'ov-mobile-shared/src/api/examples/payments.ts';
import { findPerson } from 'ov-mobile-shared/src/api/examples/people.ts';
import { DAY } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { GenericPayment, Id, InsuranceProfileNodeRequest, SavedCard } from 'ov-mobile-shared/src/api/records.ts';
import { findBooking, pay } from '../appointments/course.ts';
import type { Booking } from '../appointments/records.ts';
import { serviceOfId } from '../appointments/services.ts';
import { dayThere } from '../core/calendar.ts';
import { type Handlers, pageOf } from '../core/handlers.ts';
import { check, checkSelf, refuse } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { memberOf } from '../members/state.ts';
import { amountOf, inCents } from './money.ts';
import { allPayers, payersIn } from './payers.ts';
import type { Account } from './records.ts';
import { addToWallet, chargeCard, type Entry, payFromWallet } from './wallet.ts';

const HISTORY_PAGE = 20;
const LARGEST_TOP_UP = 1000;
const subscriptionPackages = [makeSubscriptionPackage()];

const accountOf = (world: World, memberId: Id): Account => world.billing.accounts.of(memberId);

const withoutSecrets = ({ refusesCharges, ...card }: Account['cards'][number]): SavedCard => card;

const sessionEntry = ({ appointment }: Booking): Entry => ({
  paymentCategory: 'SESSION_PAYMENT',
  serviceName: appointment.serviceName,
  providerName: appointment.participantName,
  ...(appointment.participantImage && { profilePicture: appointment.participantImage }),
});

/** How a payment stands in the history: it follows from its kind and from what it refers to. */
function entryOf(world: World, memberId: Id, { paymentType, reference }: GenericPayment): Entry {
  const group = world.members.groups.get(reference);
  if (paymentType === 'APPOINTMENT_CHARGES') {
    const booking = world.appointments.bookings.find(
      (one) => one.memberId === memberId && one.appointment.appointmentId === reference,
    );
    if (booking) return sessionEntry(booking);
    const service = serviceOfId(reference) ?? refuse('We could not find what this payment is for.', 'NOT_FOUND');
    const provider = findPerson(reference.split('.')[1] ?? '');
    return {
      paymentCategory: 'SESSION_PAYMENT',
      serviceName: service.name,
      ...(provider && { providerName: provider.name }),
      ...(provider?.picture && { profilePicture: provider.picture }),
    };
  }
  if (paymentType === 'GROUP_DONATIONS' || (paymentType === 'DONATIONS' && group)) {
    const { name, profilePicture } = group ?? refuse('This group no longer exists.', 'NOT_FOUND');
    return { paymentCategory: 'GROUP_PAYMENT', groupName: name, ...(profilePicture && { profilePicture }) };
  }
  if (paymentType === 'DONATIONS' || paymentType === 'SESSION_POST_PAYMENT')
    return { paymentCategory: 'COMMUNITY_PAYMENT' };
  return refuse('This kind of payment is not known.');
}

/** An appointment that still has to be paid. */
function unpaid(world: World, memberId: Id, appointmentId: Id): Booking {
  const booking = findBooking(world, memberId, appointmentId);
  if (booking.appointment.prePayment) refuse('This appointment has been paid for already.');
  return booking;
}

function payByCard(world: World, memberId: Id, appointmentId: Id, card: Id, amount?: unknown): Id {
  const booking = unpaid(world, memberId, appointmentId);
  const amountPaid = amountOf(amount ?? booking.appointment.serviceCost);
  const chargeId = chargeCard(world, memberId, card, amountPaid, sessionEntry(booking));
  pay(world, booking, { paymentMethod: 'Stripe', amountPaid, chargeId });
  return chargeId;
}

/** Saves the card behind a token, which is used up by it. */
function saveCard(world: World, memberId: Id, token: Id): Account['cards'][number] {
  const card = world.billing.cardTokens.get(token) ?? refuse('This card could not be added. Please enter it again.');
  world.billing.cardTokens.delete(token);
  const saved = { cardId: `card_${randomUUID()}`, ...card };
  accountOf(world, memberId).cards.push(saved);
  return saved;
}

/** The route has two names: one sends the id of a saved card, the other a fresh card token. */
const appointmentCharges: Handlers['APPOINTMENT_CHARGES'] = ({ world, memberId, body }) => {
  check(body, { appointmentId: '', cardTokenId: '' });
  const { appointmentId, cardTokenId } = body;
  const card = world.billing.cardTokens.has(cardTokenId) ? saveCard(world, memberId, cardTokenId).cardId : cardTokenId;
  payByCard(world, memberId, appointmentId, card);
  return { message: 'Payment successful' };
};

function saveInsurance(world: World, memberId: Id, record: InsuranceProfileNodeRequest): void {
  checkSelf(record.userAccountId, memberId);
  check(record, { patientInsuranceData: { primaryInsured: true, fullName: '', dob: '', memberId: '', gender: '' } });
  const account = accountOf(world, memberId);
  const currentInsurance = record.currentInsurance ?? account.insurance?.currentInsurance;
  account.insurance = { ...record, ...(currentInsurance && { currentInsurance }) };
}

export const billingHandlers = {
  GET_CARDS_LIST: ({ world, memberId }) => accountOf(world, memberId).cards.map(withoutSecrets),
  ADD_CARD: ({ world, memberId, body }) => withoutSecrets(saveCard(world, memberId, body.cardTokenId)),
  DELETE_CARD: ({ world, memberId, params }) => {
    const { cards } = accountOf(world, memberId);
    const index = cards.findIndex(({ cardId }) => cardId === params.cardIdToDelete);
    if (index < 0) refuse('We could not find this card.', 'NOT_FOUND');
    cards.splice(index, 1);
    return {};
  },

  GET_WALLET: ({ world, memberId }) => {
    const { balance, history } = accountOf(world, memberId);
    return { balance, transactionHistory: history };
  },
  TOPUP_WALLET: ({ world, memberId, body }) => {
    const topupAmount = amountOf(body.amount, LARGEST_TOP_UP);
    const previousBalance = accountOf(world, memberId).balance;
    chargeCard(world, memberId, body.paymentToken, topupAmount, { paymentCategory: 'WALLET_TOP_UP' });
    addToWallet(world, memberId, topupAmount);
    return { topupAmount, previousBalance, currentBalance: accountOf(world, memberId).balance };
  },
  GET_PAYMENT_HISTORY: ({ world, memberId, query }) => {
    const categories = query.category?.split(',').filter(Boolean) ?? [];
    const { timeZone } = memberOf(world, memberId);
    const day = (text: string | undefined, otherwise: number) => (text ? Date.parse(text) / DAY : otherwise);
    const [first, last] = [day(query.from, Number.NEGATIVE_INFINITY), day(query.to, Number.POSITIVE_INFINITY)];
    const found = accountOf(world, memberId).history.filter(({ paymentCategory, paidAt }) => {
      const paidOn = dayThere(Date.parse(paidAt), timeZone);
      return (categories.length === 0 || categories.includes(paymentCategory)) && paidOn >= first && paidOn <= last;
    });
    if (found.length === 0) refuse('There are no payments yet.', 'NOT_FOUND');
    return {
      paymentHistory: pageOf(found, query.pageNumber, String(HISTORY_PAGE)),
      currentPage: Number(query.pageNumber) || 0,
      totalPages: Math.ceil(found.length / HISTORY_PAGE),
    };
  },

  PAY_GENERIC_FROM_WALLET: ({ world, memberId, body }) => {
    const amountPaid = amountOf(body.amount);
    payFromWallet(world, memberId, amountPaid, entryOf(world, memberId, body));
    const booking = world.appointments.bookings.find(
      (one) => one.memberId === memberId && one.appointment.appointmentId === body.reference,
    );
    if (booking && body.paymentType === 'APPOINTMENT_CHARGES')
      pay(world, booking, { paymentMethod: 'Wallet', amountPaid });
    return {};
  },
  PAY_GENERIC_VIA_CARD: ({ world, memberId, body }) => ({
    chargeId: chargeCard(world, memberId, body.paymentToken, amountOf(body.amount), entryOf(world, memberId, body)),
  }),
  PAY_FOR_APPOINTMENT_BY_CARD: ({ world, memberId, params, body }) => ({
    chargeId: payByCard(world, memberId, params.appointmentId, body.paymentToken ?? '', body.amount),
  }),
  APPOINTMENT_CHARGES: appointmentCharges,
  CHARGE_FOR_APPOINTMENT: appointmentCharges,
  PAY_FROM_WALLET: ({ world, memberId, body }) => {
    const booking = unpaid(world, memberId, body.appointmentId);
    const amountPaid = booking.appointment.serviceCost;
    payFromWallet(world, memberId, amountPaid, sessionEntry(booking));
    pay(world, booking, { paymentMethod: 'Wallet', amountPaid });
    return { message: 'Payment successful' };
  },

  GET_SUBSCRIPTION: ({ world, memberId }) => accountOf(world, memberId).contribution,
  APP_SUBSCRIPTION_STATUS: ({ world, memberId }) => {
    const { contribution, contributionDeclined } = accountOf(world, memberId);
    return {
      subscriptionRequired: !contribution.subscriptionAmount && !contributionDeclined,
      subscriptionCancelled: contribution.cancelled,
    };
  },
  APP_SUBSCRIPTION_PAYMENT: ({ world, memberId, body }) => {
    const amount = amountOf(body.amount);
    chargeCard(world, memberId, body.paymentToken, amount, { paymentCategory: 'APP_SUBSCRIPTION' });
    const { contribution } = accountOf(world, memberId);
    const totalContributed = inCents(contribution.totalContributed + amount);
    Object.assign(contribution, { subscriptionAmount: amount, cancelled: false, totalContributed });
    return {};
  },
  CANCEL_SUBSCRIPTION: ({ world, memberId }) => {
    const { contribution } = accountOf(world, memberId);
    if (!contribution.subscriptionAmount) refuse('There is no contribution to pause.');
    contribution.cancelled = true;
    return {};
  },
  UPDATE_SUBSCRIPTION_STATUS: ({ world, memberId }) => {
    accountOf(world, memberId).contributionDeclined = true;
    return {};
  },

  GET_SUBSCRIPTION_PACKAGE: () => ({ recurringSubscriptionPackage: subscriptionPackages }),
  GET_PATIENT_SUBSCRIPTION_PACKAGES: ({ world, memberId }) =>
    accountOf(world, memberId).recurringSubscription ?? { status: 'INACTIVE' },
  SUBSCRIBE_PACKAGE: ({ world, memberId, body }) => {
    const account = accountOf(world, memberId);
    if (account.recurringSubscription?.status === 'ACTIVE') refuse('You are subscribed already.');
    const { subscriptionPackageId = subscriptionPackages[0]?.id } = body;
    const chosen = subscriptionPackages.find(({ id }) => id === subscriptionPackageId);
    const amount = chosen?.amount ?? refuse('This package is no longer offered.');
    chargeCard(world, memberId, body.paymentToken, amount, { paymentCategory: 'APP_SUBSCRIPTION' });
    account.recurringSubscription = { status: 'ACTIVE' };
    return {};
  },
  UPDATE_PATIENT_SUBSCRIPTION_PACKAGE: ({ world, memberId, params }) => {
    const known = (['ACTIVE', 'INACTIVE', 'PAUSED', 'CANCELLED'] as const).find((one) => one === params.status);
    accountOf(world, memberId).recurringSubscription = { status: known ?? refuse('This status is not known.') };
    return {};
  },

  GET_PATIENT_INSURANCE_PROFILE: ({ world, memberId }) => {
    const { recurringSubscription, insurance } = accountOf(world, memberId);
    const active = allPayers.some((payer) => payer._id === insurance?.currentInsurance && payer.active);
    const insuranceProfile = insurance && {
      id: `insurance-${memberId}`,
      active,
      supported: active,
      patientInsuranceData: { memberId: insurance.patientInsuranceData.memberId },
    };
    return { recurringSubscription, insuranceProfile };
  },
  GET_INSURANCE_LIST_V2: ({ params }) => ({
    data: payersIn(params.stateName) ?? refuse('We do not work with insurers there yet.'),
  }),
  CREATE_INSURANCE_PROFILE_NODE: ({ world, memberId, body }) => {
    if (!allPayers.some(({ _id }) => _id === body.currentInsurance)) refuse('Please choose your insurance.');
    saveInsurance(world, memberId, body);
    return {};
  },
  UPDATE_INSURANCE_PROFILE_NODE: ({ world, memberId, params, body }) => {
    checkSelf(params.id, memberId);
    saveInsurance(world, memberId, body);
    return {};
  },
  GET_INSURANCE_PROFILE_NODE: ({ world, memberId }) =>
    accountOf(world, memberId).insurance ?? refuse('There is no insurance yet.', 'NOT_FOUND'),
} satisfies Partial<Handlers>;
