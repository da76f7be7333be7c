import type { NativeScrollEvent } from 'react-native';

/** Entries to a page of the library and the progress report. */
export const defaultPageSize = 10;

/** Points from the end of a list at which its next page is wanted. */
const CLOSE = 50;

export function isCloseToBottom({
  layoutMeasurement,
  contentOffset,
  contentSize,
}: Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>): boolean {
  return layoutMeasurement.height + contentOffset.y >= contentSize.height - CLOSE;
}

/** One entry for each value of a field: the last that has it, in the place of the first. */
export function arrayUniqueByKey<Entry>(list: readonly Entry[], key: keyof Entry): Entry[] {
  return [...new Map(list.map((entry) => [entry[key], entry])).values()];
}

/** 0 and false are values too. */
export function valueExists<Value>(value: Value): value is NonNullable<Value> {
  return value !== undefined && value !== null && value !== '' && !(value as { isEmpty?: boolean }).isEmpty;
}

type Lookups = Record<string, { name: string; value: unknown }[] | undefined>;
export const getNamesByLookupKey = (key: string, lookups: Lookups) => (lookups[key] ?? []).map(({ name }) => name);
export const getValuesByLookupKey = (key: string, lookups: Lookups) => (lookups[key] ?? []).map(({ value }) => value);
export const getLookupPair = (key: string, name: string, lookups: Lookups) =>
  lookups[key] ? lookups[key].find((entry) => entry.name === name) : [];

const NUMERALS = { M: 1000, CM: 900, D: 500, CD: 400, C: 100, XC: 90, L: 50, XL: 40, X: 10, IX: 9, V: 5, IV: 4, I: 1 };

export function toRoman(number: number): string | false {
  if (!Number.isFinite(number)) return false;
  let rest = number;
  let roman = '';
  for (const [numeral, value] of Object.entries(NUMERALS)) for (; rest >= value; rest -= value) roman += numeral;
  return roman;
}
