const DIRECTION_MARKS = /[\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;
const HYPHENS = /[\u2010-\u2015\u2212]/g;

/** As it would have been typed: what is copied from a contact or a page may hold signs that can't be seen. */
export const typedNumber = (text: string) => text.replace(DIRECTION_MARKS, '').replace(HYPHENS, '-');
