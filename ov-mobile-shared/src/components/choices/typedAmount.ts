/**
 * The amount after a change of its field: digits and at most two decimals, as nobody is charged less than a cent. A "$"
 * is dropped; a text that is no amount changes nothing. Some phones' keypads have a comma in place of the point.
 */
export function typedAmount(text: string, before: string): string {
  const amount = text
    .replace(/[$\s]/g, '')
    .replace(',', '.')
    .replace(/^0+(?=\d)/, '');
  return /^\d*\.?\d{0,2}$/.test(amount) ? amount : before;
}
