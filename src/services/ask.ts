import { isErrorReply, isSignedOut, type Reply } from 'ov-mobile-shared/src/api/reply';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { AuthStore } from './AuthStore';
import { NavigationService } from './NavigationService';
import { type Failure, failureOf, SOMETHING_WENT_WRONG } from './outcome';

export { type Failure, failureOf, type Outcome, SOMETHING_WENT_WRONG } from './outcome';

export const WHOOPS = 'Whoops ! something went wrong ! ';

/**
 * Waits for something after which more is sent or told. Once the member's session has ended it never settles: what would
 * follow must neither tell the next member anything nor be done in their name.
 */
export async function inSession<Result>(wait: Promise<Result>): Promise<Result> {
  const { session } = AuthStore;
  try {
    return await wait;
  } finally {
    if (session !== AuthStore.session) await new Promise(() => {});
  }
}

/**
 * A pause before something that the member is told or that is done for them, whatever screen shows by then. A bare timer
 * would go on in the next member's name.
 */
export const later = (ms: number) => inSession(new Promise<void>((resolve) => setTimeout(resolve, ms)));

/**
 * Asks the back end for a screen: gives the payload, or nothing once the member was told why. Where a screen
 * has its own words for a fault, they come second; where it tells of failures in another way, a function does.
 *
 *     const wallet = await ask(() => PaymentService.getWallet());
 *     if (wallet) setWallet(wallet);
 *
 * It asks `inSession`.
 */
export async function ask<Payload>(
  call: () => Promise<Reply<Payload>>,
  onFailure: string | ((failure: Failure) => void) = SOMETHING_WENT_WRONG,
): Promise<Payload | undefined> {
  const reply = await inSession(
    call().catch((error: unknown) => {
      console.warn(error);
      return undefined;
    }),
  );
  if (reply !== undefined && !isErrorReply(reply)) return reply;
  if (typeof onFailure !== 'string') return void onFailure(failureOf(reply));
  // On the sign-in screens nobody has to hear that they are signed out.
  if (isSignedOut(reply) && NavigationService.isShowing('Auth')) return;
  AlertUtil.showErrorMessage(failureOf(reply, onFailure).message);
}

/** For `ask`, where a failure shows in another way, or nobody has to know of it. */
export const quietly = () => {};

/**
 * For what must not be done twice: when no good answer comes, `look` finds out whether it was done all the same. The
 * member hears of a failure only when it was not.
 */
export async function askAndLook<Payload, Found>(
  call: () => Promise<Reply<Payload>>,
  look: () => Promise<Found>,
  onFailure: (failure: Failure) => void = ({ message }) => AlertUtil.showErrorMessage(message),
): Promise<Payload | Found> {
  let failure: Failure | undefined;
  const reply = await ask(call, (one) => {
    failure = one;
  });
  const done = reply ?? (await look());
  if (!done && failure) onFailure(failure);
  return done;
}
