import type { ErrorCode } from 'ov-mobile-shared/src/api/records.ts';

/** Thrown anywhere below a handler, it becomes the answer. */
export class Refusal extends Error {
  readonly code: ErrorCode;

  constructor(text: string, code: ErrorCode) {
    super(text);
    this.code = code;
  }
}

/** Answers the request with a text for the member. */
export function refuse(text: string, code: ErrorCode = 'VALIDATION_FAILURE'): never {
  throw new Refusal(text, code);
}

/** What a broken back end answers. */
export class Fault extends Error {}

/**
 * Refuses what is not made like the sample: values of the same kind under the same names. Each entry of a list must be
 * like the sample's first; null in the sample stands for anything.
 */
export function check(value: unknown, sample: unknown, name = 'The request'): void {
  if (sample === null) return;
  const fits = Array.isArray(sample)
    ? Array.isArray(value)
    : typeof value === typeof sample && value !== null && !Array.isArray(value) && !Number.isNaN(value);
  if (!fits) refuse(`${name} is missing or not valid.`);
  if (Array.isArray(sample)) {
    if (sample.length > 0) for (const entry of value as unknown[]) check(entry, sample[0], `An entry of ${name}`);
  } else if (typeof sample === 'object')
    for (const [key, part] of Object.entries(sample)) check((value as Record<string, unknown>)[key], part, key);
}

/** Refuses a member's id that is not that of the one who asks. */
export function checkSelf(id: string, memberId: string): void {
  if (id !== memberId) refuse('These records belong to another member.');
}
