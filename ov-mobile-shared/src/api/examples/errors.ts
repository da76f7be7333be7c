import type { ErrorCode, ErrorReply } from '../records.ts';

export const makeErrorReply = (
  endUserMessage = 'Please try again later.',
  errorCode: ErrorCode = 'VALIDATION_FAILURE',
): ErrorReply => ({ errors: [{ endUserMessage, errorCode }] });
