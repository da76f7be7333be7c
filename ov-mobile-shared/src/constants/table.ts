/** A table of keys that stand for themselves: `table('ACTIVE', 'PAST')` is `{ACTIVE: 'ACTIVE', PAST: 'PAST'}`. */
export function table<const Key extends string>(...keys: Key[]) {
  return Object.fromEntries(keys.map((key) => [key, key])) as { readonly [Name in Key]: Name };
}

/** Whole numbers as texts of two digits at least: "08", "09", "10". */
export function twoDigits(from: number, to: number) {
  return Array.from({ length: to - from + 1 }, (_, index) => String(from + index).padStart(2, '0'));
}
