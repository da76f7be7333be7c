import { isErrorReply, type Reply } from 'ov-mobile-shared/src/api/reply';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { isNetworkFailure } from 'ov-mobile-shared/src/services/HttpClient';

export const SOMETHING_WENT_WRONG = 'Something went wrong, please try later';
export const WHOOPS = 'Whoops ! something went wrong ! ';

/** How a request ended. After `noAnswer` the back end may have done what it was asked for all the same. */
export type Outcome =
  { kind: 'done' } | { kind: 'refused'; message: string; errorCode?: string } | { kind: 'noAnswer'; message: string };
export type Failure = Exclude<Outcome, { kind: 'done' }>;

/** What a failed request was: a refusal has a text for the member, a fault has none that a member should read. */
export function failureOf(reply: unknown, text = SOMETHING_WENT_WRONG): Failure {
  const { endUserMessage, errorCode } = (isErrorReply(reply) && reply.errors[0]) || {};
  const message = endUserMessage || text;
  return isNetworkFailure(reply) ? { kind: 'noAnswer', message } : { kind: 'refused', message, errorCode };
}

/**
 * Asks the back end for a screen: gives the payload, or nothing once the member was told why. Where a screen
 * has its own words for a fault, they come second; where it tells of failures in another way, a function does.
 *
 *     const wallet = await ask(() => PaymentService.getWallet());
 *     if (wallet) setWallet(wallet);
 */
export async function ask<Payload>(
  call: () => Promise<Reply<Payload>>,
  onFailure: string | ((failure: Failure) => void) = SOMETHING_WENT_WRONG,
): Promise<Payload | undefined> {
  const reply = await call().catch((error: unknown) => {
    console.warn(error);
    return undefined;
  });
  if (reply !== undefined && !isErrorReply(reply)) return reply;
  if (typeof onFailure === 'string') AlertUtil.showErrorMessage(failureOf(reply, onFailure).message);
  else onFailure(failureOf(reply));
}
