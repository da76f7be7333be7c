export type Id = string;
export type Money = number;
/** Milliseconds since 1970. */
export type Ms = number;
/** "2025-03-07T15:00:00.000Z", UTC. */
export type Iso = string;
/** "YYYY-MM-DD". */
export type Day = string;
/** Media key, shown at the media address followed by the key. */
export type Key = string;

export type ErrorCode = 'UNAUTHORIZED' | 'NOT_FOUND' | 'VALIDATION_FAILURE';
export interface ErrorEntry {
  endUserMessage: string;
  errorCode: ErrorCode;
}
/** A refusal, in the one form that the back end uses for all of them. */
export interface ErrorReply {
  errors: ErrorEntry[];
}
export interface FileRef {
  uri: string;
  name: string;
  /** MIME type. */
  type: string;
}
