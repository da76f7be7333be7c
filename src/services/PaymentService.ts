/*
 * Turns payment, wallet, contribution, package and insurance operations into HTTP calls. Card
 * details take a path of their own: getStripeToken posts them straight to the card processor, and
 * what comes back is an id that can stand for the card in later calls. The other methods hand an
 * endpoint constant to `request` and differ in whether their arguments travel in the path, the
 * query or the body. No state is kept between calls, so a caller holds on to ids and page numbers
 * itself.
 */
import type { Body } from 'ov-mobile-shared/src/api/contract';
import { ApiEndpoints } from 'ov-mobile-shared/src/api/endpoints';
import type { Day, Id } from 'ov-mobile-shared/src/api/records';
import { environmentConfig } from 'ov-mobile-shared/src/constants/environment';
import { STRIPE_PUBLISHABLE_KEY } from './constants/services';
import { request } from './request';

/** What the member typed: "4242 4242 4242 4242", "07/28". */
export interface CardForm {
  /**
   * Kept as typed: getStripeToken strips the whitespace from the number and splits the expiry at
   * the slash, so a form need do neither.
   */
  values: { number: string; expiry: string; cvc: string; name: string };
}

/** What the card processor answers: a token that stands for the card, or what is wrong with it. */
export type CardProcessorToken = { id: Id; error?: undefined } | { error: { message: string } };

/**
 * In milliseconds, so half a minute; after that the abort signal makes the token request reject
 * instead of leaving it pending.
 */
const PATIENCE = 30_000;

/** Cards, wallet, contributions, packages and insurance. */
export const PaymentService = {
  /**
   * The card's number and code go to the card processor alone. `fetch` it is, as the bug reporter's network log takes
   * down what the REST client sends.
   */
  async getStripeToken({ values }: CardForm): Promise<CardProcessorToken> {
    // "07/28" gives month "07" and year "28". Without a slash the whole text lands in the month,
    // and the default keeps the year from going out as the word "undefined".
    const [month = '', year = ''] = values.expiry.split('/');
    // The bracketed names spell a nested `card` object in form encoding. The number loses its
    // spaces here: "4242 4242 4242 4242" is sent as "4242424242424242".
    const fields = {
      'card[number]': values.number.replace(/\s/g, ''),
      'card[exp_month]': month,
      'card[exp_year]': year,
      'card[cvc]': values.cvc,
      'card[name]': values.name,
    };
    // Names and values are both encoded, so `card[cvc]` becomes `card%5Bcvc%5D` and a name with
    // "&" or "=" in it cannot break the form apart.
    const answer = await fetch(`${environmentConfig.stripeUrl}/v1/tokens`, {
      method: 'POST',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/x-www-form-urlencoded',
        Authorization: `Bearer ${STRIPE_PUBLISHABLE_KEY}`,
      },
      body: Object.entries(fields)
        .map((field) => field.map(encodeURIComponent).join('='))
        .join('&'),
      signal: AbortSignal.timeout(PATIENCE),
    });
    // The HTTP status is not looked at, since `fetch` resolves for refusals too; callers tell the
    // outcomes apart by `error`. A lost connection, the timeout or a body that is not JSON rejects
    // instead, so callers have to handle both ways of failing.
    return answer.json();
  },

  // Sends the same two fields as payAppointmentWithCard, but to another endpoint; the types would
  // not catch a mix-up of the two.
  chargeForAppointment: (appointmentId: Id, cardTokenId: Id) =>
    request(ApiEndpoints.CHARGE_FOR_APPOINTMENT, { body: { appointmentId, cardTokenId } }),

  getCardsList: () => request(ApiEndpoints.GET_CARDS_LIST),

  addCard: (cardTokenId: Id) => request(ApiEndpoints.ADD_CARD, { body: { cardTokenId } }),

  deleteCard: (cardIdToDelete: Id) => request(ApiEndpoints.DELETE_CARD, { pathParams: { cardIdToDelete } }),

  /** With a saved card. */
  payAppointmentWithCard: (appointmentId: Id, cardTokenId: Id) =>
    request(ApiEndpoints.APPOINTMENT_CHARGES, { body: { appointmentId, cardTokenId } }),

  fetchWallet: () => request(ApiEndpoints.GET_WALLET),

  /** All of it, that of some categories, or that of some days. */
  getPaymentHistory(category: string | string[] | null, from: Day | '', to: Day | '', pageNumber: number) {
    // An array is joined with commas, so ['A', 'B'] becomes "A,B". Without the fallback, null
    // would turn into the text "null" and pass for a category.
    const categories = String(category ?? '');
    // A category wins over days: given both, `from` and `to` are dropped. Days are sent when there
    // is no category and at least one of them is set.
    return request(ApiEndpoints.GET_PAYMENT_HISTORY, {
      queryParams: categories || !(from || to) ? { category: categories, pageNumber } : { from, to, pageNumber },
    });
  },

  topupWallet: (body: Body<'TOPUP_WALLET'>) => request(ApiEndpoints.TOPUP_WALLET, { body }),

  payFromWallet: (appointmentId: Id) => request(ApiEndpoints.PAY_FROM_WALLET, { body: { appointmentId } }),

  deductGenericWalletPayment: (body: Body<'PAY_GENERIC_FROM_WALLET'>) =>
    request(ApiEndpoints.PAY_GENERIC_FROM_WALLET, { body }),

  deductGenericCardPayment: (body: Body<'PAY_GENERIC_VIA_CARD'>) =>
    request(ApiEndpoints.PAY_GENERIC_VIA_CARD, { body }),

  subscribeForApp: (body: Body<'APP_SUBSCRIPTION_PAYMENT'>) => request(ApiEndpoints.APP_SUBSCRIPTION_PAYMENT, { body }),

  getSubscriptionStatus: () => request(ApiEndpoints.APP_SUBSCRIPTION_STATUS),

  getSubscription: () => request(ApiEndpoints.GET_SUBSCRIPTION),

  /** Pauses the monthly contribution. */
  cancelSubscription: () => request(ApiEndpoints.CANCEL_SUBSCRIPTION),

  // Unlike the other appointment payments, this one names the appointment in the path and leaves
  // the body to the payment details.
  payForAppointmentByCard: (appointmentId: Id, body: Body<'PAY_FOR_APPOINTMENT_BY_CARD'>) =>
    request(ApiEndpoints.PAY_FOR_APPOINTMENT_BY_CARD, { pathParams: { appointmentId }, body }),

  /** The member declines to contribute. */
  updateSubscriptionStatus: () => request(ApiEndpoints.UPDATE_SUBSCRIPTION_STATUS),

  getInsuranceListV2: (stateName: string) => request(ApiEndpoints.GET_INSURANCE_LIST_V2, { pathParams: { stateName } }),

  createPatientInsuranceProfile: (insuranceId: Id, body?: Body<'CREATE_PATIENT_INSURANCE_PROFILE'>) =>
    request(ApiEndpoints.CREATE_PATIENT_INSURANCE_PROFILE, { pathParams: { insuranceId }, body }),

  getPatientInsuranceProfile: () => request(ApiEndpoints.GET_PATIENT_INSURANCE_PROFILE),

  getSubscriptionPackages: () => request(ApiEndpoints.GET_SUBSCRIPTION_PACKAGE),

  getPatientSubscriptionPackage: () => request(ApiEndpoints.GET_PATIENT_SUBSCRIPTION_PACKAGES),

  subscribePackage: (body: Body<'SUBSCRIBE_PACKAGE'>) => request(ApiEndpoints.SUBSCRIBE_PACKAGE, { body }),

  // The status is all that is sent; no package is named, so the caller cannot choose one here.
  updateSubscriptionPackage: (status: string) =>
    request(ApiEndpoints.UPDATE_PATIENT_SUBSCRIPTION_PACKAGE, { pathParams: { status } }),

  getSubscriptionsPackageHistory: (orderBy: string, pageNumber: number, pageSize: number) =>
    request(ApiEndpoints.GET_PATIENT_SUBSCRIPTIONS_PACKAGE_HISTORY, {
      queryParams: { orderBy, pageNumber, pageSize },
    }),

  createInsuranceProfileNode: (body: Body<'CREATE_INSURANCE_PROFILE_NODE'>) =>
    request(ApiEndpoints.CREATE_INSURANCE_PROFILE_NODE, { body }),

  updateInsuranceProfileNode: (id: Id, body: Body<'UPDATE_INSURANCE_PROFILE_NODE'>) =>
    request(ApiEndpoints.UPDATE_INSURANCE_PROFILE_NODE, { pathParams: { id }, body }),

  getInsuranceProfileNode: (id: Id) => request(ApiEndpoints.GET_INSURANCE_PROFILE_NODE, { pathParams: { id } }),
};
