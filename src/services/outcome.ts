import { type ErrorResponse, isErrorReply, isNetworkFailure } from 'ov-mobile-shared/src/api/reply';

export const SOMETHING_WENT_WRONG = 'Something went wrong, please try later';

/** What a call that failed with an error counts as. The error's own text is for the log. */
export const FAULT: ErrorResponse = {
  errors: [{ endUserMessage: SOMETHING_WENT_WRONG, errorCode: 'VALIDATION_FAILURE' }],
};

/** Whether the back end may have done all the same what it was asked for. */
export const isUnsure = (reply: unknown) => reply === FAULT || isNetworkFailure(reply);

/** How a request ended. After `noAnswer` the back end may have done what it was asked for all the same. */
export type Outcome =
  { kind: 'done' } | { kind: 'refused'; message: string; errorCode?: string } | { kind: 'noAnswer'; message: string };
export type Failure = Exclude<Outcome, { kind: 'done' }>;

/** What a failed request was: a refusal has a text for the member, a fault has none that a member should read. */
export function failureOf(reply: unknown, text = SOMETHING_WENT_WRONG): Failure {
  const { endUserMessage, errorCode } = (reply !== FAULT && isErrorReply(reply) && reply.errors[0]) || {};
  const message = endUserMessage || text;
  return isNetworkFailure(reply) ? { kind: 'noAnswer', message } : { kind: 'refused', message, errorCode };
}
