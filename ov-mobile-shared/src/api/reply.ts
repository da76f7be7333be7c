import type { ErrorCode, ErrorReply } from './records.ts';

/** What every back-end call comes back with: the payload, or a refusal with the text to show the member. */
export type Reply<T> = T | ErrorResponse;
export type ErrorResponse = ErrorReply;

export function isErrorReply(reply: unknown): reply is ErrorResponse {
  return typeof reply === 'object' && reply !== null && Array.isArray((reply as { errors?: unknown }).errors);
}

const isRefusedAs = (errorCode: ErrorCode) => (reply: unknown) =>
  isErrorReply(reply) && reply.errors[0]?.errorCode === errorCode;
/** The session has ended: only this refusal speaks of the token. */
export const isSignedOut = isRefusedAs('UNAUTHORIZED');
export const isNotFound = isRefusedAs('NOT_FOUND');

/** What a call comes back with that got no answer. */
export const NETWORK_FAILURE: ErrorResponse = {
  errors: [{ endUserMessage: 'Internet connectivity issue', errorCode: 'VALIDATION_FAILURE' }],
};

/** Tells "no answer" from a refusal by the back end. */
export const isNetworkFailure = (reply: unknown) => reply === NETWORK_FAILURE;
