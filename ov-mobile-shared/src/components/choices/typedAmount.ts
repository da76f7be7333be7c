/**
 * The amount after a change of its field: digits and at most one point. A "$" is dropped; a text that is no amount
 * changes nothing. What is less than a cent is for the back end to settle.
 */
export function typedAmount(text: string, before: string): string {
  const amount = text.replace(/[$\s]/g, '').replace(/^0+(?=\d)/, '');
  return /^\d*\.?\d*$/.test(amount) ? amount : before;
}
