// Each is for a whole text, and takes time in proportion to its length.

export const EMAIL_REGEX = /^[\w+'-][\w.+'-]{0,126}@[A-Za-z\d-]+(?:\.[A-Za-z\d-]+)*\.[A-Za-z]{2,}$/;

/** Words that may stand apart by blanks and hyphens. An empty name passes too. */
export const NAME_REGEX = /^[A-z\d'’.\p{L}\p{M}\s-]*(?<![\s-])$/u;

/** A North American number, with or without country code, area code and extension. */
export const PHONE_REGEX =
  /^(?:(?:\+?1\s*(?:[.-]\s*)?)?(?:\(\s*([2-9]1[02-9]|[2-9][02-8]1|[2-9][02-8][02-9])\s*\)|([2-9]1[02-9]|[2-9][02-8]1|[2-9][02-8][02-9]))\s*(?:[.-]\s*)?)?([2-9]1[02-9]|[2-9][02-9]1|[2-9][02-9]{2})\s*(?:[.-]\s*)?([0-9]{4})(?:\s*(?:#|x\.?|ext\.?|extension)\s*(\d+))?$/;

export const PASSWORD_REGEX = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[@$!%*?&])[\w.!#$%^&*()>@+-=]{8,}$/;

export const AGE_REGEX = /^(?:0?[1-9]|[1-9]\d|10[0-3]|110|1[1-9][1-9])$/;
