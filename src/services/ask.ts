import { isErrorReply, type Reply } from 'ov-mobile-shared/src/api/reply';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { isNetworkFailure } from 'ov-mobile-shared/src/services/HttpClient';

export const SOMETHING_WENT_WRONG = 'Something went wrong, please try later';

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
 * Asks the back end for a screen: gives the payload, or nothing once the member was told why. `onFailure` takes the
 * place of the toast where a screen tells it in another way.
 *
 *     const wallet = await ask(() => PaymentService.getWallet());
 *     if (wallet) setWallet(wallet);
 */
export async function ask<Payload>(
  call: () => Promise<Reply<Payload>>,
  onFailure: (failure: Failure) => void = ({ message }) => AlertUtil.showErrorMessage(message),
): Promise<Payload | undefined> {
  const reply = await call().catch((error: unknown) => {
    console.warn(error);
    return undefined;
  });
  if (reply !== undefined && !isErrorReply(reply)) return reply;
  onFailure(failureOf(reply));
}
